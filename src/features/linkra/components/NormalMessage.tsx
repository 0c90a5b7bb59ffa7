import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs, screenWidth } from '#/services/configs';
import { AppText } from '#/UIComponents/AppText';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import type { ChatEmployer } from '../model';
import type { DisplayItem } from '../sections';
import { EmployerPicture } from './LetterAvatar';
import { MessageRow } from './MessageRow';
import { UnsentNote } from './UnsentNote';

type NormalMessageProps = {
  item: DisplayItem;
  /** The neighbours in the section, as far as it has any */
  older?: DisplayItem;
  newer?: DisplayItem;
  employer: ChatEmployer | null;
  /** Sends it again; only for what the server did not take. */
  onSendAgain?: () => void;
};

/** A message of the ordinary conversation. */
export function NormalMessage({ item, older, newer, employer, onSendAgain }: NormalMessageProps) {
  const { isMe, renderAvar, message } = item;
  const joinsAbove = older && older.isMe === isMe;
  const joinsBelow = newer && newer.isMe === isMe;
  return (
    <View style={joinsBelow ? styles.joined : styles.last}>
      <MessageRow message={message} state={isMe ? stateOf(item) : undefined} style={[styles.row, Boolean(isMe) && styles.mine]}>
        <View style={styles.avatar}>{!isMe && renderAvar && <EmployerPicture employer={employer} size={30} />}</View>
        <View
          style={[
            styles.bubble,
            isMe ? styles.myBubble : styles.theirBubble,
            joinsAbove && (isMe ? styles.squareTopRight : styles.squareTopLeft),
            joinsBelow && (isMe ? styles.squareBottomRight : styles.squareBottomLeft),
          ]}
        >
          <AppText selectable style={[styles.text, isMe ? styles.myText : styles.theirText]}>
            {message.message_body}
          </AppText>
        </View>
        {Boolean(isMe) && <Mark item={item} employer={employer} />}
      </MessageRow>
      {onSendAgain && <UnsentNote onPress={onSendAgain} />}
    </View>
  );
}

const isSending = ({ isShowIcon }: DisplayItem) => isShowIcon === configs.statusSendMessage.isSending;
const stateOf = (item: DisplayItem) => (item.isSeen ? 'Đã xem' : isSending(item) ? 'Đang gửi' : 'Đã gửi');

/** How far a message of the user's has come. */
function Mark({ item, employer }: Pick<NormalMessageProps, 'item' | 'employer'>) {
  const { isShowAvatar, isSeen } = item;
  return (
    <View style={styles.mark}>
      {isShowAvatar ? (
        <EmployerPicture employer={employer} size={14} />
      ) : (
        <VectorIcon
          kind={isSending(item) ? 'regular' : 'solid'}
          name="circle-check"
          size={14}
          color={isSeen ? ColorEnum.white : ColorEnum.main}
        />
      )}
    </View>
  );
}

const radius = 15;
const styles = StyleSheet.create({
  joined: { marginBottom: 2 },
  last: { marginBottom: 10 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 6 },
  mine: { justifyContent: 'flex-end' },
  avatar: { width: 30 },
  bubble: { maxWidth: screenWidth * 0.6, paddingHorizontal: 12, paddingVertical: 8, borderRadius: radius },
  myBubble: { backgroundColor: '#00B14F' },
  theirBubble: { backgroundColor: '#EEEEEE' },
  squareTopRight: { borderTopRightRadius: 0 },
  squareTopLeft: { borderTopLeftRadius: 0 },
  squareBottomRight: { borderBottomRightRadius: 0 },
  squareBottomLeft: { borderBottomLeftRadius: 0 },
  text: { fontSize: 16, lineHeight: 22, fontWeight: '400' },
  myText: { color: ColorEnum.white },
  theirText: { color: '#51565e' },
  mark: { width: 14, height: 14 },
});
