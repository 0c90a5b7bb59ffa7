import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { ChatScriptAction, ChatScriptType } from './chatScript';
import { BotMessageItemWrapper, MessageTime, messageWidth } from './MessageFrames';
import type { BubbleProps } from './messageModel';

// What the mascot says.

const Line = ({ children }: { children: ReactNode }) => <AppText style={styles.line}>{children}</AppText>;
export const Highlight = ({ children }: { children: ReactNode }) => <AppText style={styles.highlight}>{children}</AppText>;

/** Vietnamese names end in the first name. */
const useFirstName = () => useAppSelector(state => state.userState.info?.profile?.fullname?.trim().split(/\s+/).at(-1) ?? '');

export function Greeting() {
  const firstName = useFirstName();
  return (
    <Line>
      <Highlight>{firstName}</Highlight>
      {' ơi,\nHãy giúp chúng tôi hiểu bạn hơn để chạm đến những '}
      <Highlight>Trải nghiệm cá nhân hoá</Highlight> dành cho bạn nhé!
    </Line>
  );
}

export const WelcomeMessage = () => (
  <View style={styles.group}>
    <View style={styles.welcome}>
      <Greeting />
    </View>
    <MessageTime />
  </View>
);

export const SkipMessage = ({ isSending, onPress }: BubbleProps) => (
  <BotMessageItemWrapper isSending={isSending}>
    <AppText style={styles.title}>Hãy cùng nhau tìm hiểu thêm vào lần tới nhé!</AppText>
    <Line>Cùng nhau khám phá những thông tin hữu ích cho công việc của bạn nào!</Line>
    <Onward onPress={() => onPress(ChatScriptType.SKIP_MESSAGE, { action: ChatScriptAction.SKIP_SURVEY })} />
  </BotMessageItemWrapper>
);

export const CompleteMessage = ({ isSending, onPress }: BubbleProps) => (
  <BotMessageItemWrapper isSending={isSending}>
    <Line>
      Cám ơn bạn đã giúp Velka hiểu về bạn nhiều hơn. Bạn hoàn toàn có thể thay đổi câu trả lời của mình bằng cách chọn biểu tượng{' '}
      <SvgIcon name="edit" size={14} color={ColorEnum.transparent} stroke={ColorEnum.main} />. Nếu không có gì thay đổi{' '}
      <Highlight>hãy bắt đầu trải nghiệm mới</Highlight> cùng Velka ngay nhé!
    </Line>
    <Onward onPress={() => onPress(ChatScriptType.COMPLETE, { action: ChatScriptAction.SUBMIT })} />
  </BotMessageItemWrapper>
);

const Onward = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.onward}>
    <AppText style={styles.onwardLabel}>Bắt đầu ngay</AppText>
    <SvgIcon name="arrowRight" size={18} color={ColorEnum.white} />
  </Touchable>
);

export const ExpYearMessage = (bubble: BubbleProps) => (
  <Question {...bubble} type={ChatScriptType.EXP_YEAR} action={ChatScriptAction.SELECT_EXP_YEAR} button="Chọn số năm đi làm">
    Bạn đã đi làm được <Highlight>bao nhiêu năm</Highlight> rồi?
  </Question>
);

export const JobTitleMessage = (bubble: BubbleProps) => (
  <Question {...bubble} type={ChatScriptType.JOB_TITLE} action={ChatScriptAction.SELECT_JOB_TITLE} button="Chọn vị trí công việc">
    Ok, vậy bạn đang quan tâm đến <Highlight>những vị trí công việc</Highlight> nào?
  </Question>
);

export const AreasMessage = (bubble: BubbleProps) => (
  <Question {...bubble} type={ChatScriptType.AREAS} action={ChatScriptAction.SELECT_AREAS} button="Chọn khu vực">
    Ok nhé, vậy bạn thích làm việc ở <Highlight>khu vực</Highlight> nào nhỉ?
  </Question>
);

type QuestionProps = BubbleProps & { type: ChatScriptType; action: ChatScriptAction; button: string; children: ReactNode };

/** The button goes once the question is answered. */
const Question = ({ isSending, isComplete, onPress, type, action, button, children }: QuestionProps) => (
  <View style={styles.group}>
    <BotMessageItemWrapper isSending={isSending}>
      <Line>{children}</Line>
    </BotMessageItemWrapper>
    {!isSending && !isComplete && (
      <Touchable onPress={() => onPress(type, { action })} style={styles.choose}>
        <AppText style={styles.chooseLabel}>{button}</AppText>
      </Touchable>
    )}
  </View>
);

const button = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 8,
  minHeight: 40,
  paddingHorizontal: 16,
  paddingVertical: 8,
  borderRadius: 20,
} as const;
const styles = StyleSheet.create({
  group: { gap: 8 },
  line: { fontSize: 14, lineHeight: 22, fontWeight: '400' },
  highlight: { fontSize: 14, lineHeight: 22, fontWeight: '600', color: ColorEnum.main },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '600' },
  welcome: { width: messageWidth, padding: 12, borderRadius: 8, borderTopLeftRadius: 0, backgroundColor: ColorEnum.white },
  onward: { ...button, backgroundColor: ColorEnum.main },
  onwardLabel: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.white },
  choose: { ...button, alignSelf: 'flex-start', borderWidth: 1, borderColor: ColorEnum.main, backgroundColor: ColorEnum.white },
  chooseLabel: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.main },
});
