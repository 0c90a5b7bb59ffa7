import { Image, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { emptyImages } from '#/UIComponents/emptyImages';

export const SavedJobsEmpty = () => (
  <View style={styles.column}>
    <View style={styles.circle}>
      <Image source={emptyImages.empty3} style={styles.picture} resizeMode="contain" />
    </View>
    <AppText style={styles.title}>Bạn chưa lưu việc làm nào</AppText>
    <AppText style={styles.text}>Bạn có thể tìm kiếm và lưu việc làm mà bạn thích để xem lại sau</AppText>
    <Button title="Danh sách việc làm" size="medium" onPress={() => Actions.SearchScreen()} />
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingTop: 56, paddingHorizontal: 24 },
  circle: {
    width: 168,
    height: 168,
    borderRadius: 84,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorEnum.neutral10,
  },
  picture: { width: 120, height: 120 },
  title: { marginTop: 24, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { marginTop: 8, marginBottom: 24, textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray500 },
});
