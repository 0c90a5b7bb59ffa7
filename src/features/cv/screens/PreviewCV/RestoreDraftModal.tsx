import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { timeText } from '#/services/utilities/timeText';
import { AppText } from '#/UIComponents/AppText';
import { Question } from '#/UIComponents/Question';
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
    <Question
      open={visible}
      onClose={onCancel}
      closable={false}
      title="Khôi phục CV"
      text="Bạn có muốn khôi phục bản chỉnh sửa chưa được lưu không?"
      textAlign="left"
      action="Khôi phục"
      onAction={onAccept}
    >
      <View style={styles.draft}>
        <Touchable onPress={view} hitSlop={6} style={styles.row}>
          <VectorIcon kind="regular" name="paperclip-vertical" color={ColorEnum.gray500} />
          <AppText style={styles.name} numberOfLines={1}>
            {draft.cvoData.global?.cv_title || 'CV chưa lưu'}
          </AppText>
          <AppText style={styles.view}> (Xem)</AppText>
        </Touchable>
        <View style={styles.row}>
          <VectorIcon kind="regular" name="clock" color={ColorEnum.gray500} />
          <AppText style={styles.text}>Cập nhật lúc {timeText(draft.createdAt)}</AppText>
        </View>
      </View>
    </Question>
  );
}

const styles = StyleSheet.create({
  text: { flexShrink: 1, fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
  draft: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: ColorEnum.bgLight },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 22, fontWeight: '600' },
  view: { flexShrink: 0, marginLeft: -8, fontSize: 14, lineHeight: 22, color: ColorEnum.main },
});
