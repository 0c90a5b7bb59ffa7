import { profileActions } from '#/features/profile/state/profileState';
import { userActions } from '#/features/user/state/userState';
import { dataServices } from '#/services/dataServices';
import { answerTo } from '#/services/http/replies';
import { dispatch } from '#/services/store/current';

const { user, profileOnline } = dataServices;

/** Everything a user can apply with, one kind after the other; what could not be had is missing. Nothing once it is over. */
export async function askForCVs(isOver: () => boolean) {
  const online = await answerTo(() => user.getListUserCVs());
  if (isOver()) return;
  const uploaded = await answerTo(() => user.getListUploadCVs());
  if (isOver()) return;
  const own = await answerTo(() => profileOnline.getUserProfile());
  if (isOver()) return;
  return {
    listCVs: online.ok ? online.data?.cvs : undefined,
    listUploadCVs: uploaded.ok ? uploaded.data?.cv_uploads : undefined,
    profileOnlineInfo: own.ok ? own.data : undefined,
  };
}

/** Into the store, where the choice of a CV reads them. */
export function keepCVs({ listCVs, listUploadCVs, profileOnlineInfo }: NonNullable<Awaited<ReturnType<typeof askForCVs>>>) {
  if (profileOnlineInfo) dispatch(profileActions.getProfileOnlineSucceeded({ profileOnlineInfo }));
  if (listCVs) dispatch(userActions.getListCvSucceeded({ listCVs, currentPage: 1, canLoadMoreCVs: false }));
  if (listUploadCVs) dispatch(userActions.getListUploadCvSucceeded({ listUploadCVs }));
}
