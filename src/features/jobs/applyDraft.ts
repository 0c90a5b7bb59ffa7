import { atPurge } from '#/services/store/purge';
import type { ApplyJobForm } from './cvSources';
import type { Id } from './model';

/** Forms that were left without sending them, by job. Who only went back to read on finds them again. */
const drafts = new Map<string, ApplyJobForm>();
atPurge(() => drafts.clear());

export const keepDraft = (jobId: Id, form: ApplyJobForm) => void drafts.set(String(jobId), form);
export const draftFor = (jobId?: Id) => drafts.get(String(jobId));
export const dropDraft = (jobId: Id) => drafts.delete(String(jobId));
