import { StatusBar } from 'expo-status-bar';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { moderateScale, verticalScale } from '#/services/scaling';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Greeting, Highlight } from '../../components/botMessages';
import { ChatScriptAction, ChatScriptType } from '../../components/chatScript';
import type { BubbleProps } from '../../components/messageModel';

export function SurveyWelcomeCard({ onPress }: Pick<BubbleProps, 'onPress'>) {
  const { bottom } = useSafeAreaInsets();
  const press = (action: ChatScriptAction) => () => onPress(ChatScriptType.WELCOME, { action });
  return (
    <View style={styles.page}>
      <StatusBar style="dark" />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Image source={images.survey.welcome} style={styles.picture} resizeMode="cover" />
        <View style={styles.texts}>
          <AppText style={styles.title} role="heading">
            Chào mừng bạn đến với phiên bản mới nhất của Velka
          </AppText>
          <AppText style={styles.text}>
            Velka với nhiều <Highlight>nâng cấp mới</Highlight> giúp bạn thể hiện định vị cá nhân.
          </AppText>
          <Greeting />
        </View>
      </ScrollView>
      <View style={[styles.buttons, { paddingBottom: 16 + bottom }]}>
        <Button title="👉 Bắt đầu ngay đi Velka ơi! 🤩" icon="send" onPress={press(ChatScriptAction.WELCOME_START)} />
        <Button title="Để sau nhé" kind="outline" onPress={press(ChatScriptAction.WELCOME_SKIP)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  content: { flexGrow: 1, paddingBottom: 16 },
  picture: { width: '100%', height: verticalScale(300) },
  texts: { gap: 12, paddingHorizontal: 24, paddingTop: 16 },
  title: { fontSize: moderateScale(22), lineHeight: moderateScale(30), fontWeight: '700' },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400' },
  buttons: { gap: 12, paddingHorizontal: 24, paddingTop: 12 },
});
