import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { gaEvents } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { CARD_SHADOW } from '#/services/configs';
import type { Id } from '#/services/dataServices/wire';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { useHint } from '#/UIComponents/useHint';
import { fillGreeting, UserSuggestGreetingContents } from '../../greetings';
import { trackChat } from '../../tracking';

type UserSuggestGreetingProps = { employerID?: Id; onPressSuggestItem: (text: string) => void; containerStyle?: StyleProp<ViewStyle> };

/** Ready-made first texts; the chosen one goes into the field. */
export function UserSuggestGreeting({ employerID, onPressSuggestItem, containerStyle }: UserSuggestGreetingProps) {
  const employerName = useAppSelector(state => state.chatState.employer?.fullname) ?? '';
  const userName = useUserName();
  const [isShown, close] = useHint(`hidden_suggest_${employerID}`, 'OK');
  if (!isShown) return null;

  const greetings = Object.values(UserSuggestGreetingContents).map(greeting => {
    const text = fillGreeting(greeting.text, employerName, userName);
    const choose = () => {
      trackChat(gaEvents.PLYX_USER_MESSAGE_TEMPLATE, { t: greeting.type });
      onPressSuggestItem(text);
    };
    return { ...greeting, text, choose };
  });
  return (
    <View style={[styles.box, containerStyle]}>
      <View style={styles.header}>
        <AppText style={styles.heading}>Mẫu gửi lời chào tới nhà tuyển dụng</AppText>
        <Touchable onPress={close} aria-label="Đóng">
          <SvgIcon name="close" size={16} color={ColorEnum.gray600} />
        </Touchable>
      </View>
      {greetings.map(({ type, title, text, choose, color, headerColor, titleColor, numberColor }, index) => (
        <Touchable key={type} hitSlop={0} onPress={choose} style={[styles.card, { backgroundColor: color }]}>
          <View style={[styles.strip, { backgroundColor: headerColor }]}>
            <View style={styles.number}>
              <AppText style={[styles.numberText, { color: numberColor }]} maxFontSizeMultiplier={1.2}>
                {index + 1}
              </AppText>
            </View>
            <AppText style={[styles.title, { color: titleColor }]}>{title}</AppText>
          </View>
          <AppText style={styles.text}>{text}</AppText>
        </Touchable>
      ))}
      <View style={styles.buttons}>
        {greetings.map(({ type, label, choose }) => (
          <Button key={type} title={label} kind="outline" size="small" onPress={choose} style={styles.button} />
        ))}
      </View>
    </View>
  );
}

function useUserName() {
  const own = useAppSelector(state => state.profileState.profileOnlineInfo.profile?.name);
  const account = useAppSelector(state => state.userState.info?.profile?.fullname);
  return own || account || '';
}

const styles = StyleSheet.create({
  box: { gap: 12, marginVertical: 12, padding: 12, borderRadius: 12, backgroundColor: ColorEnum.white, ...CARD_SHADOW },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  card: { overflow: 'hidden', borderRadius: 8 },
  strip: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 6 },
  number: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 10, backgroundColor: ColorEnum.white },
  numberText: { fontSize: 12, lineHeight: 16, fontWeight: '600' },
  title: { fontSize: 13, lineHeight: 18, fontWeight: '600' },
  text: { padding: 12, fontSize: 13, lineHeight: 20, fontWeight: '400' },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
});
