import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { clockOf } from '../../grouping';
import type { ChatMessage } from '../../model';
import { MessageEmployerAvatar } from '../EmployerAvatar';

type MessageRequestShareInfoProps = { message: ChatMessage; onPressReject: () => void; onPressAccept: () => void };

/** The employer would like to know what job the user wants. */
export function MessageRequestShareInfo({ message, onPressReject, onPressAccept }: MessageRequestShareInfoProps) {
  const name = useAppSelector(state => state.chatState.employer?.fullname) || 'Nhà tuyển dụng';
  return (
    <View style={styles.row}>
      <MessageEmployerAvatar />
      <View style={styles.column}>
        <View style={styles.bubble}>
          <AppText style={styles.title}>{name} muốn biết nhu cầu công việc của bạn</AppText>
          <View style={styles.inset}>
            <AppText selectable style={styles.text}>
              {message.message_body}
            </AppText>
          </View>
          {!message.is_responded && (
            <View style={styles.buttons}>
              <Touchable hitSlop={4} onPress={onPressReject} style={[styles.button, styles.reject]}>
                <AppText style={[styles.label, styles.rejectLabel]}>Từ chối</AppText>
              </Touchable>
              <Touchable hitSlop={4} onPress={onPressAccept} style={[styles.button, styles.accept]}>
                <AppText style={[styles.label, styles.acceptLabel]}>Chia sẻ</AppText>
              </Touchable>
            </View>
          )}
        </View>
        <AppText style={styles.time}>{clockOf(message)}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  column: { flex: 1, gap: 4 },
  bubble: { maxWidth: '95%', gap: 8, padding: 12, borderRadius: 16, backgroundColor: ColorEnum.gray10 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '700' },
  inset: { padding: 8, borderRadius: 8, backgroundColor: ColorEnum.gray50 },
  text: { fontSize: 14, lineHeight: 20, fontWeight: '400' },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1, minHeight: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  reject: { backgroundColor: ColorEnum.semanticRed10 },
  accept: { backgroundColor: ColorEnum.main },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  rejectLabel: { color: ColorEnum.semanticRed50 },
  acceptLabel: { color: ColorEnum.white },
  time: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
});
