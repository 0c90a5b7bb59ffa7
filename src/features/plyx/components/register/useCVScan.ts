import { useEffect, useState } from 'react';
import { userSeniorActions } from '#/features/profile/state/userSeniorState';
import { userActions } from '#/features/user/state/userState';
import type { Reply } from '#/services/dataServices/wire';
import { useRequests } from '#/services/http/lateness';
import { answerTo } from '#/services/http/replies';
import type { ApiResult } from '#/services/http/request';
import { sayWhy } from '#/services/store/change';
import { useAppDispatch } from '#/services/store/hooks';

/** Lets the server read a CV, and puts what it found into the profile once the user agrees. */
export function useCVScan() {
  const dispatch = useAppDispatch();
  const begin = useRequests();
  const [isReading, setReading] = useState(false);
  const [found, setFound] = useState<object>();
  const [isAsking, setAsking] = useState(false);
  useEffect(() => {
    dispatch(userActions.getListUserCVs({ refreshing: true }));
    dispatch(userActions.getListUploadCVs({ refreshing: true }));
  }, [dispatch]);
  return {
    read: async (request: () => Promise<ApiResult<Reply<object>>>) => {
      const isLate = begin();
      setReading(true);
      setFound(undefined);
      const reply = await answerTo(request);
      if (isLate()) return;
      setReading(false);
      if (reply.ok && reply.data) setFound(reply.data);
      else sayWhy(reply, 'Đã có lỗi xảy ra. Vui lòng thử lại.');
    },
    isReading,
    /** The question comes once the view before it has moved out. */
    ask: () => setAsking(Boolean(found)),
    isAsking,
    cancel: () => setAsking(false),
    confirm: () => {
      setAsking(false);
      if (found) dispatch(userSeniorActions.confirmParsedDataFromCVUpload({ formData: { data_cv: found } }));
    },
  };
}
export type CVScan = ReturnType<typeof useCVScan>;
