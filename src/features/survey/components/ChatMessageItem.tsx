import { Image, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';
import { AreasMessage, CompleteMessage, ExpYearMessage, JobTitleMessage, SkipMessage, WelcomeMessage } from './botMessages';
import { ChatScriptType } from './chatScript';
import type { BubbleProps } from './messageModel';
import { UserAreasMessage, UserExpYearMessage, UserJobTitleMessage, UserTextMessage } from './userMessages';

const bubbles = {
  [ChatScriptType.WELCOME]: WelcomeMessage,
  [ChatScriptType.USER_TEXT_MESSAGE]: UserTextMessage,
  [ChatScriptType.SKIP_MESSAGE]: SkipMessage,
  [ChatScriptType.EXP_YEAR]: ExpYearMessage,
  [ChatScriptType.JOB_TITLE]: JobTitleMessage,
  [ChatScriptType.AREAS]: AreasMessage,
  [ChatScriptType.USER_EXP_YEAR]: UserExpYearMessage,
  [ChatScriptType.USER_JOB_TITLE]: UserJobTitleMessage,
  [ChatScriptType.USER_AREAS]: UserAreasMessage,
  [ChatScriptType.COMPLETE]: CompleteMessage,
};

/** One message of the chat, the mascot's with its face and name. */
export function ChatMessageItem(message: BubbleProps) {
  const Bubble = bubbles[message.type];
  return (
    <Animated.View entering={FadeInDown.duration(250)}>
      {message.isAiSend ? (
        <View style={styles.row}>
          <Image source={images.survey.aiAvatar} style={styles.avatar} />
          <View style={styles.said}>
            <AppText style={styles.name}>Mimzo AI</AppText>
            <Bubble {...message} />
          </View>
        </View>
      ) : (
        <Bubble {...message} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  avatar: { width: 32, height: 32, borderWidth: 1, borderRadius: 16, borderColor: ColorEnum.main },
  said: { flex: 1, gap: 4 },
  name: { fontSize: 12, lineHeight: 16, color: ColorEnum.gray500 },
});
