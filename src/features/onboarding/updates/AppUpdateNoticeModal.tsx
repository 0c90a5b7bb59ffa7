import { useEffect } from 'react';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { uiActions } from '#/services/store/uiState';
import { utilities } from '#/services/utilities';
import { Button } from '#/UIComponents/Button';
import { useBackPress } from '#/UIComponents/useBackPress';
import { shared, UpdateCard } from './UpdateCard';
import { latestVersionOf, needsNotice, rememberNotice } from './versions';

/** Tells of a newer version in the store, once for each. One of these stands over the whole app. */
export function AppUpdateNoticeModal() {
  const dispatch = useAppDispatch();
  const open = useAppSelector(state => state.uiState.showUpdateNoticeModal);
  const latest = useAppSelector(state => latestVersionOf(state.systemState.systemConfigs));
  useEffect(() => {
    const asking = setTimeout(async () => {
      if (await needsNotice(latest)) dispatch(uiActions.setShowUpdateNoticeModal({ value: true }));
    }, 2000);
    return () => clearTimeout(asking);
  }, [latest, dispatch]);

  const dismiss = () => {
    dispatch(uiActions.setShowUpdateNoticeModal({ value: false }));
    if (latest) void rememberNotice(latest);
  };
  const update = () => {
    dismiss();
    void utilities.openAppStore();
  };
  return (
    <>
      <UpdateCard
        open={open}
        onClose={dismiss}
        closeButton
        picture={images.update}
        title="Hệ thống đã được nâng cấp."
        text="Ứng dụng Velka đã có phiên bản mới. Cập nhật ứng dụng ngay để có trải nghiệm tốt hơn và nâng cao cơ hội tìm kiếm việc làm của bạn!"
      >
        <Button
          title="Bỏ qua"
          kind="outline"
          onPress={dismiss}
          style={[shared, { borderColor: ColorEnum.gray200 }]}
          textStyle={{ color: ColorEnum.gray700 }}
        />
        <Button title="Cập nhật ngay" onPress={update} style={shared} />
      </UpdateCard>
      <NoWayBack active={open} />
    </>
  );
}

/** The system's back action does nothing here. Drawn after the card, so that it is asked first. */
function NoWayBack({ active }: { active: boolean }) {
  useBackPress(active, () => {});
  return null;
}
