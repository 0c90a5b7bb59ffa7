import { getAccessToken } from '#/services/http/accessToken';
import { atPurge } from '#/services/store/purge';
import type { ApplyJobForm } from './cvSources';
import type { Id } from './model';

/** The form that was left without sending it. Who only went back to read on finds it again. */
let draft: { jobId: string; session: string; form: ApplyJobForm } | undefined;

atPurge(() => {
  draft = undefined;
});

export function keepDraft(jobId: Id, form: ApplyJobForm) {
  draft = { jobId: String(jobId), session: getAccessToken(), form };
}
export const draftFor = (jobId?: Id) => (draft?.jobId === String(jobId) && draft.session === getAccessToken() ? draft.form : undefined);
export function dropDraft(jobId: Id) {
  if (draft?.jobId === String(jobId)) draft = undefined;
}
