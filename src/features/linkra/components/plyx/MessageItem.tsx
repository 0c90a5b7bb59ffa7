import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { useAge } from '#/UIComponents/useAge';
import { dayLabel, groupingOf, type Neighbours, timeOf } from '../../grouping';
import { type ChatMessage, MessageTypeEnum } from '../../model';
import { MessageEmployerAvatar } from '../EmployerAvatar';
import { MessageRow } from '../MessageRow';
import { UnsentNote } from '../UnsentNote';
import { MessageAcceptedShareInfo } from './MessageAcceptedShareInfo';
import { MessageRequestShareInfo } from './MessageRequestShareInfo';
import { ProBenefitCard, TipsCard } from './TipCards';

type MessageItemProps = Neighbours & {
  data: ChatMessage;
  isUserSend: boolean;
  isShowTip: boolean;
  isShowProBenefit: boolean;
  onHideTip: () => void;
  onHideProBenefit: () => void;
  onRejectShareInfo: (messageId?: string) => void;
  onAcceptShareInfo: (messageId?: string) => void;
  canGiveMedal: boolean;
  /** Sends it again; only for what the server did not take. */
  onSendAgain?: () => void;
};

export function MessageItem(item: MessageItemProps) {
  const { data, isUserSend } = item;
  const grouping = groupingOf(data, item);
  return (
    <View style={grouping.isJoinedBelow ? styles.joined : styles.last}>
      {grouping.opensDay && <DaySeparator time={timeOf(data)} />}
      {isUserSend ? <UserMessage {...item} {...grouping} /> : <EmployerMessage {...item} {...grouping} />}
    </View>
  );
}

const DaySeparator = ({ time }: { time: string }) => (
  <View style={styles.day}>
    <View style={styles.line} />
    <View style={styles.pill}>
      <AppText style={styles.dayText}>{useAge(time, dayLabel)}</AppText>
    </View>
    <View style={styles.line} />
  </View>
);

type Drawn = MessageItemProps & ReturnType<typeof groupingOf>;

function UserMessage({ data, nextDate, isJoinedAbove, isJoinedBelow, time, onSendAgain }: Drawn) {
  const isMultipleWay = useAppSelector(state => state.chatState.conversation?.is_multiple_way);
  // On its way, it has asked for nothing yet.
  const isRequest = !isMultipleWay && nextDate === undefined && data.status !== configs.statusSendMessage.isSending;
  return (
    <>
      {data.message_type === MessageTypeEnum.REJECT_SHARE_INFO ? (
        <Note>Bạn đã từ chối chia sẻ thông tin nhu cầu công việc cho nhà tuyển dụng</Note>
      ) : data.message_type === MessageTypeEnum.ACCEPT_SHARE_INFO ? (
        <MessageAcceptedShareInfo message={data} />
      ) : (
        <MessageRow message={data} style={styles.mine}>
          <View style={[styles.bubble, styles.myBubble, isJoinedAbove && styles.squareTopRight, isJoinedBelow && styles.squareBottomRight]}>
            <AppText selectable style={[styles.text, styles.myText]}>
              {data.message_body}
            </AppText>
          </View>
          {Boolean(time) && <AppText style={styles.time}>{time}</AppText>}
        </MessageRow>
      )}
      {onSendAgain && <UnsentNote onPress={onSendAgain} />}
      {isRequest && (
        <View style={styles.request}>
          <Note>Bạn đã gửi yêu cầu kết nối,</Note>
          <Note>Vui lòng chờ nhà tuyển dụng phản hồi.</Note>
        </View>
      )}
    </>
  );
}

const Note = ({ children }: { children: ReactNode }) => <AppText style={styles.note}>{children}</AppText>;

function EmployerMessage({ data, isJoinedAbove, isJoinedBelow, time, ...screen }: Drawn) {
  return (
    <>
      {data.message_type === MessageTypeEnum.REQUEST_SHARE_INFO ? (
        <MessageRequestShareInfo
          message={data}
          onPressAccept={() => screen.onAcceptShareInfo(data._id)}
          onPressReject={() => screen.onRejectShareInfo(data._id)}
        />
      ) : (
        <MessageRow message={data} style={styles.theirs}>
          <View style={styles.avatar}>{!isJoinedAbove && <MessageEmployerAvatar />}</View>
          <View style={styles.column}>
            <View
              style={[styles.bubble, styles.theirBubble, isJoinedAbove && styles.squareTopLeft, isJoinedBelow && styles.squareBottomLeft]}
            >
              <AppText selectable style={styles.text}>
                {data.message_body}
              </AppText>
            </View>
            {Boolean(time) && <AppText style={styles.time}>{time}</AppText>}
          </View>
        </MessageRow>
      )}
      {data.is_first && screen.isShowTip && <TipsCard onHide={screen.onHideTip} />}
      {data.is_first && screen.isShowProBenefit && <ProBenefitCard onHide={screen.onHideProBenefit} canGiveMedal={screen.canGiveMedal} />}
    </>
  );
}

const styles = StyleSheet.create({
  joined: { marginBottom: 2 },
  last: { marginBottom: 4 },
  day: { flexDirection: 'row', alignItems: 'center', marginVertical: 16 },
  line: { flex: 1, height: 1, backgroundColor: ColorEnum.gray50 },
  pill: {
    minWidth: 76,
    minHeight: 20,
    paddingHorizontal: 8,
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: ColorEnum.gray50,
  },
  dayText: { textAlign: 'center', fontSize: 12, lineHeight: 16, color: ColorEnum.gray500 },
  mine: { alignItems: 'flex-end', gap: 4 },
  theirs: { flexDirection: 'row', gap: 8 },
  avatar: { width: 50 },
  column: { flex: 1, alignItems: 'flex-start', gap: 4 },
  bubble: { maxWidth: '80%', paddingHorizontal: 12, paddingVertical: 8, borderRadius: 16 },
  myBubble: { backgroundColor: ColorEnum.main },
  theirBubble: { maxWidth: '95%', backgroundColor: ColorEnum.gray10 },
  squareTopRight: { borderTopRightRadius: 0 },
  squareTopLeft: { borderTopLeftRadius: 0 },
  squareBottomRight: { borderBottomRightRadius: 0 },
  squareBottomLeft: { borderBottomLeftRadius: 0 },
  text: { fontSize: 15, lineHeight: 22, fontWeight: '400' },
  myText: { color: ColorEnum.white },
  time: { fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
  request: { marginVertical: 12 },
  note: { textAlign: 'center', fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
});
