import { useEffect, useState } from 'react';
import { Actions } from '#/services/navigation';
import { useAppSelector } from '#/services/store/hooks';
import { discardDraft } from '../autosave';
import { markBlocks, saveCV } from '../saveCV';
import { ConfirmModal } from './ConfirmModal';

export const discardQuestion = {
  title: 'Huỷ thay đổi',
  message: 'Các thay đổi bạn đã thực hiện có thể không được lưu. Bạn có chắc chắc muốn hủy bỏ tất cả các thay đổi không?',
  cancelText: 'Tiếp tục sửa',
  okText: 'Huỷ bỏ thay đổi',
};

/** "Lưu" and "Huỷ" of both editor screens. `steps` is how far the way out of the editor is. */
export function useCreateCVAction({ isChanged, steps }: { isChanged: boolean; steps: number }) {
  const { cv_id, cvoData, cvDataError } = useAppSelector(state => state.cvState);
  const [isAsking, setAsking] = useState(false);
  const isChecked = cvDataError !== undefined;
  useEffect(() => {
    if (isChecked) markBlocks();
  }, [isChecked, cvoData]);

  const leave = () => {
    for (let step = 0; step < steps; step++) Actions.pop();
  };
  const discard = () => {
    setAsking(false);
    void discardDraft(cv_id);
    leave();
  };
  return {
    saveCV,
    cancel: () => (isChanged ? setAsking(true) : leave()),
    confirmExitModal: <ConfirmModal {...discardQuestion} visible={isAsking} onClose={() => setAsking(false)} onOk={discard} />,
  };
}
