import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { isSignedIn, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { NavBar } from '#/UIComponents/NavBar';
import { RoomBelow } from '#/UIComponents/RoomBelow';
import { RoundButton } from '#/UIComponents/RoundButton';
import { MIAnswerLabels } from '../content/miScale';
import { signInFor } from '../signInFor';

/** How the statements are rated. A push message may bring guests here. */
export function MIInstruction() {
  const hasAccount = useAppSelector(isSignedIn);
  useEffect(() => trackingEvent(gaEvents.MI_VIEW), []);
  return (
    <View style={styles.page}>
      <NavBar title="Trắc nghiệm MI" />
      <ScrollView contentContainerStyle={styles.content}>
        <AppText style={styles.title} role="heading">
          {'Bài trắc nghiệm\nđa trí thông minh MI'}
        </AppText>
        <AppText style={styles.text}>
          Bạn hãy đọc những mệnh đề dưới đây và nhận định về độ chính xác của những mệnh đề đó với bản thân mình, với (1 - Hoàn toàn sai)
          đến (5 - Hoàn toàn đúng).
        </AppText>
        <View style={styles.box}>
          {Object.entries(MIAnswerLabels).map(([point, label]) => (
            <AppText key={point} style={styles.point}>
              {`${point} - ${label}`}
            </AppText>
          ))}
          <Image source={images.mi.miInstruction} style={styles.picture} resizeMode="contain" />
        </View>
        <RoundButton
          title="Bắt đầu ngay"
          onPress={() => (hasAccount ? Actions.MIDoTest() : signInFor(Actions.pop))}
          backgroundColor={ColorEnum.main}
          style={styles.button}
        />
        <RoomBelow />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  content: { gap: 16, padding: 16, paddingBottom: 32 },
  title: { fontSize: 24, lineHeight: 34, fontWeight: '700' },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
  box: { gap: 8, minHeight: 200, padding: 16, borderWidth: 1, borderStyle: 'dashed', borderRadius: 8, borderColor: ColorEnum.main },
  point: { fontSize: 14, lineHeight: 24 },
  picture: { position: 'absolute', right: 8, bottom: 8, width: 130, height: 130 },
  button: { minWidth: 200 },
});
