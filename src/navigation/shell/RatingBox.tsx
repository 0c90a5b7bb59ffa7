import { Platform, StyleSheet } from 'react-native';
import { storage } from '#/platform/storage';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { Box } from '#/UIComponents/Box';
import { Touchable } from '#/UIComponents/Touchable';
import { BoxButton } from './BoxButton';
import { BoxButtons, BoxMessage, BoxPicture, BoxTitle } from './boxParts';

const { RATED, NEVER_ASK_AGAIN } = configs.rateAppStatus;
const remember = (status: string) => storage.setItem(configs.constant.IS_RATED_APP, status).catch(() => {});
const storeName = Platform.OS === 'ios' ? 'App Store' : 'Play Store';

export function RatingBox() {
  const rate = async () => {
    Actions.pop();
    await utilities.rateApp().catch(() => {});
    await remember(RATED);
  };
  const refuse = () => {
    Actions.pop();
    void remember(NEVER_ASK_AGAIN);
  };
  return (
    <Box>
      <BoxTitle>Bạn thích App Velka?</BoxTitle>
      <BoxPicture source={images.mimzoRate} framed />
      <BoxMessage message={`Hãy chạm nhẹ 5 sao để ủng hộ\nVelka trên ${storeName} nhé ^^!`} />
      <BoxButtons>
        <BoxButton title="Để sau" kind="quiet" onPress={Actions.pop} />
        <BoxButton title="Đánh giá" onPress={rate} />
      </BoxButtons>
      <Touchable onPress={refuse}>
        <AppText style={styles.refusal}>Không hỏi lại</AppText>
      </Touchable>
    </Box>
  );
}

const styles = StyleSheet.create({
  refusal: { textAlign: 'center', fontSize: 14, lineHeight: 20, color: configs.colors.flat.alizarin },
});
