import { userActions } from '#/features/user/state/userState';
import { Actions } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { ActionSheet } from '#/UIComponents/ActionSheet';

export function AvatarActions({ open, onClose }: { open: boolean; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const take = (picture: ReturnType<typeof utilities.openCamera>) => {
    void picture.then(avatar => dispatch(userActions.updateAvatar({ avatar })));
  };
  const remove = () =>
    Actions.ConfirmBox({
      confirmTitle: 'Thông báo',
      confirmMessage: 'Bạn có chắc chắn muốn xóa ảnh đại diện này không?',
      cancelButtonText: 'Hủy',
      confirmButtonText: 'Xóa',
      showType: 'danger',
      onConfirm: () => dispatch(userActions.updateAvatar({ avatar: null })),
    });
  return (
    <ActionSheet
      open={open}
      onClose={onClose}
      title="Cập nhật ảnh đại diện"
      options={[
        { title: 'Chụp ảnh', onPress: () => take(utilities.openCamera(true)) },
        { title: 'Chọn từ thư viện', onPress: () => take(utilities.pickerImage(true)) },
        { title: 'Xóa ảnh đại diện', onPress: remove, destructive: true },
      ]}
    />
  );
}
