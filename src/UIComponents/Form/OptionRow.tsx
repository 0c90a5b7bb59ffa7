import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '../AppText';
import { SvgIcon } from '../Icon';
import { Touchable, type TouchableProps } from '../Touchable';

/** One entry of a sheet that picks one. The caller tells screen readers what kind of choice it is. */
export const OptionRow = ({ name, isChosen, ...others }: { name: string; isChosen: boolean } & TouchableProps) => (
  <Touchable hitSlop={0} {...others} style={styles.row}>
    <AppText style={[styles.name, isChosen && styles.chosen]}>{name}</AppText>
    {isChosen && <SvgIcon name="checkCircle" size={20} color={ColorEnum.main} />}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral10,
  },
  name: { flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '400' },
  chosen: { fontWeight: '600', color: ColorEnum.main },
});
