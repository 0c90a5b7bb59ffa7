import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { ActionSheet } from '#/UIComponents/ActionSheet';
import { cvActions } from '../state/cvState';

/** Takes a new photo for the CV. It goes to the server at once. */
export function CVPhotoSheet({ open, onClose }: { open: boolean; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const ratio = useAppSelector(({ cvState }) => cvState.cvStructure.template?.cropRatio);
  const take = (picture: ReturnType<typeof utilities.openCamera>) => {
    void picture.then(avatar => dispatch(cvActions.uploadCVAvatar({ avatar })));
  };
  return (
    <ActionSheet
      open={open}
      onClose={onClose}
      title="Cập nhật ảnh đại diện CV"
      options={[
        { title: 'Chụp ảnh', onPress: () => take(utilities.openCamera(true, ratio)) },
        { title: 'Chọn từ thư viện', onPress: () => take(utilities.pickerImage(true, ratio)) },
      ]}
    />
  );
}
