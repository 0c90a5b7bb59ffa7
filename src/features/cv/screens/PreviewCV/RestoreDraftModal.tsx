import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { timeText } from '#/services/utilities/timeText';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { CloseButton } from '#/UIComponents/CloseButton';
import { Dialog } from '#/UIComponents/Dialog';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import type { RecoveryCVData } from '../../model';

type RestoreDraftModalProps = {
  draft?: RecoveryCVData | null;
  visible: boolean;
  /** Hides it without an answer. */
  onClose: () => void;
  /** The draft is not wanted. */
  onCancel: () => void;
  onAccept: () => void;
};

/** Offers what was typed into the open CV and never saved. */
export function RestoreDraftModal({ draft, visible, onClose, onCancel, onAccept }: RestoreDraftModalProps) {
  if (!draft) return null;
  const view = () => {
    onClose();
    Actions.PreviewRecovery();
  };
  return (
    <Dialog open={visible} onClose={onClose} closable={false} label="Khôi phục CV" contentStyle={styles.box}>
      <View style={styles.head}>
        <View style={styles.side} />
        <AppText style={styles.title} role="heading">
          Khôi phục CV
        </AppText>
        <CloseButton onPress={onCancel} />
      </View>
      <AppText style={styles.text}>Bạn có muốn khôi phục bản chỉnh sửa chưa được lưu không?</AppText>
      <View style={styles.draft}>
        <Touchable onPress={view} hitSlop={6} style={styles.row}>
          <VectorIcon kind="regular" name="paperclip-vertical" color={ColorEnum.gray500} />
          <AppText style={styles.name} numberOfLines={1}>
            {draft.cvoData.global?.cv_title}
          </AppText>
          <AppText style={styles.view}> (Xem)</AppText>
        </Touchable>
        <View style={styles.row}>
          <VectorIcon kind="regular" name="clock" color={ColorEnum.gray500} />
          <AppText style={styles.text}>Cập nhật lúc {timeText(draft.createdAt)}</AppText>
        </View>
      </View>
      <View style={styles.buttons}>
        <Button title="Huỷ" kind="secondary" size="medium" onPress={onCancel} style={styles.button} />
        <Button title="Khôi phục" size="medium" onPress={onAccept} style={styles.button} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  box: { gap: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  side: { width: 32 },
  title: { flex: 1, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
  draft: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: ColorEnum.bgLight },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 22, fontWeight: '600' },
  view: { marginLeft: -8, fontSize: 14, lineHeight: 22, color: ColorEnum.main },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
