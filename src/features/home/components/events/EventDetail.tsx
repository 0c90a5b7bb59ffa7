import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { type IconName, SvgIcon } from '#/UIComponents/Icon';

/** When, how or where an event takes place, where that is known. */
export function EventDetail({ icon, text }: { icon: IconName; text?: string }) {
  if (!text) return null;
  return (
    <View style={styles.row}>
      <SvgIcon name={icon} size={20} color={ColorEnum.gray500} />
      <AppText style={styles.text}>{text}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray600 },
});
