import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';

/** Under a message that the server did not take. */
export const UnsentNote = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.note}>
    <AppText style={styles.text}>Chưa gửi được. Nhấn để gửi lại</AppText>
  </Touchable>
);

const styles = StyleSheet.create({
  note: { alignSelf: 'flex-end', paddingVertical: 4 },
  text: { fontSize: 12, lineHeight: 16, color: ColorEnum.red500 },
});
