import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';

/** Keeps the place of a tab whose content is still to come. */
export const TabToCome = () => (
  <View style={styles.tab}>
    <AppText style={styles.text}>Nội dung đang được cập nhật</AppText>
  </View>
);

const styles = StyleSheet.create({
  tab: { alignItems: 'center', paddingTop: 48, paddingHorizontal: 16 },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray500 },
});
