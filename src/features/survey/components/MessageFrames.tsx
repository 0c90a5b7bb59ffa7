import { format } from 'date-fns/format';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { moderateScale } from '#/services/scaling';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

export const messageWidth = moderateScale(300);
const typingWidth = moderateScale(60);
const typingHeight = moderateScale(32);

/** The mascot's bubble: first the typing dots, then it opens to what is said. */
export function BotMessageItemWrapper({ isSending, children }: { isSending: boolean; children: ReactNode }) {
  const width = useSharedValue(isSending ? typingWidth : messageWidth);
  const maxHeight = useSharedValue(isSending ? typingHeight : unlimited);
  useEffect(() => {
    if (isSending) return;
    width.set(withTiming(messageWidth, { duration: 200, easing: Easing.linear }));
    maxHeight.set(withTiming(moderateScale(300), { duration: 200 }));
    // Long texts in a large font need more.
    maxHeight.set(withDelay(200, withTiming(unlimited, { duration: 0 })));
  }, [isSending, width, maxHeight]);
  const size = useAnimatedStyle(() => ({ width: width.get(), maxHeight: maxHeight.get() }));
  return (
    <View style={styles.sent}>
      <Animated.View style={[styles.bubble, styles.bot, size]}>
        {isSending ? <BotTyping /> : <View style={styles.text}>{children}</View>}
      </Animated.View>
      {!isSending && <MessageTime />}
    </View>
  );
}
const unlimited = 10_000;

function BotTyping() {
  const [count, setCount] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setCount(last => last + 1), 250);
    return () => clearInterval(timer);
  }, []);
  return (
    <View style={styles.typing} accessible aria-label="Mimzo AI đang nhập">
      {[0, 1, 2].map(index => (
        <View key={index} style={styles.dotPlace}>
          <View style={[styles.dot, count % 3 === index && styles.largeDot]} />
        </View>
      ))}
    </View>
  );
}

/** The user's bubble, with a way back to what was chosen. */
export function UserMessageItemWrapper({ isSending, onEdit, children }: { isSending: boolean; onEdit?: () => void; children: ReactNode }) {
  return (
    <View style={[styles.sent, styles.right]}>
      <View style={styles.row}>
        {onEdit && (
          <Touchable onPress={onEdit} aria-label="Sửa câu trả lời" style={styles.edit}>
            <SvgIcon name="edit" size={16} color={ColorEnum.transparent} stroke={ColorEnum.main} />
          </Touchable>
        )}
        <View style={[styles.bubble, styles.user]}>{children}</View>
      </View>
      {isSending ? <AppText style={styles.time}>Đang gửi...</AppText> : <MessageTime />}
    </View>
  );
}

/** When the message came; later drawings keep it. */
export function MessageTime() {
  const [time] = useState(() => format(new Date(), 'HH:mm'));
  return <AppText style={styles.time}>{time}</AppText>;
}

const styles = StyleSheet.create({
  sent: { gap: 4 },
  right: { alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bubble: { borderRadius: 8, overflow: 'hidden' },
  bot: { borderTopLeftRadius: 0, backgroundColor: ColorEnum.white },
  // As wide as the open bubble from the first, so that no line breaks anew on the way.
  text: { width: messageWidth, gap: 12, padding: 12 },
  user: { maxWidth: moderateScale(256), padding: 12, borderTopRightRadius: 0, backgroundColor: ColorEnum.main },
  edit: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: ColorEnum.white,
  },
  typing: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, width: typingWidth, height: typingHeight },
  dotPlace: { width: 8, height: 8, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: ColorEnum.gray200 },
  largeDot: { width: 8, height: 8, borderRadius: 4, backgroundColor: ColorEnum.main },
  time: { fontSize: 11, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
});
