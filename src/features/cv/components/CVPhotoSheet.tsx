import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { PhotoSheet } from '#/UIComponents/PhotoSheet';
import { cvActions } from '../state/cvState';

/** Takes a new photo for the CV. It goes to the server at once. */
export function CVPhotoSheet({ open, onClose }: { open: boolean; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const ratio = useAppSelector(({ cvState }) => cvState.cvStructure.template?.cropRatio);
  return (
    <PhotoSheet
      open={open}
      onClose={onClose}
      title="Cập nhật ảnh đại diện CV"
      ratio={ratio}
      onTake={avatar => dispatch(cvActions.uploadCVAvatar({ avatar }))}
    />
  );
}
