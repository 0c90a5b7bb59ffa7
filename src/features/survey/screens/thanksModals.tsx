import { Image, StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { Box } from '#/UIComponents/Box';
import { Button } from '#/UIComponents/Button';

type ThanksProps = { onClose?: () => void };

export const DoneJobDemandSurveyModal = ({ onClose }: ThanksProps) => (
  <Thanks text="Mimzo cảm ơn bạn đã chia sẻ. Hãy chờ những cập nhật mới từ Mimzo nhé. Chúc bạn một ngày tốt lành!" onClose={onClose} />
);

export const DoneTopicSurveyModal = ({ onClose }: ThanksProps) => (
  <Thanks text="Cảm ơn bạn đã tham gia khảo sát. Hãy chờ đón những sự kiện, podcast mới trong thời gian tới nhé!" onClose={onClose} />
);

/** The end of a survey. */
function Thanks({ text, onClose = Actions.pop }: ThanksProps & { text: string }) {
  return (
    <Box contentStyle={styles.content}>
      <Image source={images.mimzo_mascot.press_heart} style={styles.picture} resizeMode="contain" />
      <AppText style={styles.title} role="heading">
        Hoàn thành khảo sát
      </AppText>
      <AppText style={styles.text}>{text}</AppText>
      <Button title="Đóng" onPress={() => onClose()} />
    </Box>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12 },
  picture: { alignSelf: 'center', width: 160, height: 160 },
  title: { textAlign: 'center', fontSize: 18, lineHeight: 26, fontWeight: '700' },
  text: { marginBottom: 8, textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray600 },
});
