import { atPurge } from '#/services/store/purge';
import type { ApplyJobForm } from './cvSources';
import type { Id } from './model';

/** What was entered into forms that were left without sending them, by job. Who only went back to read on finds it again. */
const drafts = new Map<string, Partial<ApplyJobForm>>();
atPurge(() => drafts.clear());

export const keepDraft = (jobId: Id, entered: Partial<ApplyJobForm>) => void drafts.set(String(jobId), entered);
export const draftFor = (jobId?: Id) => drafts.get(String(jobId));
export const dropDraft = (jobId: Id) => drafts.delete(String(jobId));
