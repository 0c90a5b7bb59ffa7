import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

/** Stands for a job's cover once that has scrolled away. */
export const JobTitleBar = ({ title, onPressMenu }: { title?: string; onPressMenu: () => void }) => (
  <View style={styles.row}>
    <Touchable aria-label="Quay lại" hitSlop={0} onPress={() => Actions.pop()} style={styles.button}>
      <SvgIcon name="outlineArrowLeft" size={24} color={ColorEnum.gray700} />
    </Touchable>
    <AppText style={styles.title} numberOfLines={2}>
      {title}
    </AppText>
    <Touchable aria-label="Thao tác" hitSlop={0} onPress={onPressMenu} style={styles.button}>
      <SvgIcon name="more2" size={24} color={ColorEnum.gray700} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, textAlign: 'center', fontSize: 14, lineHeight: 20, fontWeight: '600' },
});
