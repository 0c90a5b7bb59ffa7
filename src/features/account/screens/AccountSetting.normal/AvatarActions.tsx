import { userActions } from '#/features/user/state/userState';
import { useAppDispatch } from '#/services/store/hooks';
import { confirmDelete } from '#/services/utilities/feedback';
import { PhotoSheet } from '#/UIComponents/PhotoSheet';

export function AvatarActions({ open, onClose }: { open: boolean; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const remove = () =>
    confirmDelete('Bạn có chắc chắn muốn xóa ảnh đại diện này không?', () => dispatch(userActions.updateAvatar({ avatar: null })));
  return (
    <PhotoSheet
      open={open}
      onClose={onClose}
      title="Cập nhật ảnh đại diện"
      onTake={avatar => dispatch(userActions.updateAvatar({ avatar }))}
      more={[{ title: 'Xóa ảnh đại diện', onPress: remove, destructive: true }]}
    />
  );
}
