import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { moderateScale } from '#/services/scaling';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { clockOf } from '../../grouping';
import type { ChatMessage } from '../../model';

const limit = 112;
/** Around the text: its margin at the top and the room that the toggle takes. */
const margins = 8 + 30;

/** What the user has told the employer about the job they want; a long text can be folded. */
export function MessageAcceptedShareInfo({ message }: { message: ChatMessage }) {
  const [isLong, setLong] = useState(false);
  const [isOpen, setOpen] = useState(false);
  const isFolded = isLong && !isOpen;
  return (
    <View style={styles.column}>
      <View style={styles.bubble}>
        <AppText style={styles.title}>Bạn đã chia sẻ thông tin nhu cầu công việc cho nhà tuyển dụng</AppText>
        <View style={styles.box}>
          <View style={isFolded && styles.folded}>
            <AppText
              selectable
              style={styles.text}
              onLayout={({ nativeEvent }) => {
                if (nativeEvent.layout.height + margins > limit) setLong(true);
              }}
            >
              {message.message_body.trimEnd()}
            </AppText>
            {isFolded && <LinearGradient colors={['#E3FAED00', '#E3FAED']} style={styles.fade} pointerEvents="none" />}
          </View>
          {isLong && (
            <Touchable onPress={() => setOpen(!isOpen)} style={styles.toggle}>
              <AppText style={styles.toggleText}>{isOpen ? 'Thu gọn' : 'Xem thêm'}</AppText>
            </Touchable>
          )}
        </View>
      </View>
      <AppText style={styles.time}>{clockOf(message)}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: 4 },
  bubble: { width: moderateScale(260), gap: 8, padding: 12, borderRadius: 16, backgroundColor: ColorEnum.main },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '600', color: ColorEnum.white },
  box: { padding: 8, borderRadius: 8, backgroundColor: '#E3FAED' },
  folded: { maxHeight: limit, overflow: 'hidden' },
  text: { fontSize: 14, lineHeight: 20, fontWeight: '400' },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 40 },
  toggle: { alignSelf: 'center', paddingTop: 8 },
  toggleText: { fontSize: 13, lineHeight: 18, fontWeight: '600', color: ColorEnum.main },
  time: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
});
