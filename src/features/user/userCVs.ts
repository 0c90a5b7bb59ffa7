import { type FetchedProfile, profileActions } from '#/features/profile/state/profileState';
import type { OnlineCVItem, UploadedCVItem } from '#/features/upload-cv/model';
import { dataServices } from '#/services/dataServices';
import { answerTo } from '#/services/http/replies';
import { dispatch, getState } from '#/services/store/current';
import { userActions } from './state/userState';

const { user, profileOnline } = dataServices;

/** The user's CVs. A list that could not be had is missing, and `refusal` says why. */
export async function askForCVs() {
  const [online, uploaded] = await Promise.all([answerTo(() => user.getListUserCVs()), answerTo(() => user.getListUploadCVs())]);
  const listCVs = online.ok ? (online.data?.cvs ?? []) : undefined;
  const listUploadCVs = uploaded.ok ? (uploaded.data?.cv_uploads ?? []) : undefined;
  return { listCVs, listUploadCVs, refusal: (listCVs ? undefined : online) ?? (listUploadCVs ? undefined : uploaded) };
}

/** Who has no profile yet is refused. */
async function askForProfile(): Promise<FetchedProfile> {
  const since = getState()?.profileState.asked;
  const own = await answerTo(() => profileOnline.getUserProfile());
  return own.ok ? { profileOnlineInfo: own.data, since } : {};
}

/** The same with the online profile: everything that a user can apply with. */
export async function askForCVsAndProfile() {
  const [found, own] = await Promise.all([askForCVs(), askForProfile()]);
  return { ...found, ...own };
}

type Found = FetchedProfile & { listCVs?: OnlineCVItem[]; listUploadCVs?: UploadedCVItem[] };

/** Into the store, where the choice of a CV reads them. */
export function keepCVs({ listCVs, listUploadCVs, profileOnlineInfo, since }: Found) {
  if (profileOnlineInfo) dispatch(profileActions.getProfileOnlineSucceeded({ profileOnlineInfo, since }));
  if (listCVs) dispatch(userActions.getListCvSucceeded({ listCVs, currentPage: 1, canLoadMoreCVs: false }));
  if (listUploadCVs) dispatch(userActions.getListUploadCvSucceeded({ listUploadCVs }));
}
