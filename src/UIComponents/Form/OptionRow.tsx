import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '../AppText';
import { SvgIcon } from '../Icon';
import { Touchable } from '../Touchable';
import { TickMark } from './ChoiceRow';

/** One entry of a list to choose from. With the role of a checkbox it is one of several. */
export const OptionRow = ({ name, isChosen, role = 'button', onPress }: OptionRowProps) => (
  <Touchable
    role={role}
    {...(role === 'button' ? { 'aria-selected': isChosen } : { 'aria-checked': isChosen })}
    hitSlop={0}
    onPress={onPress}
    style={styles.row}
  >
    <AppText style={[styles.name, role !== 'checkbox' && isChosen && styles.chosen]}>{name}</AppText>
    {role === 'checkbox' && <TickMark active={isChosen} />}
    {role !== 'checkbox' && isChosen && <SvgIcon name="checkCircle" size={20} color={ColorEnum.main} />}
  </Touchable>
);
type OptionRowProps = { name: string; isChosen: boolean; role?: 'button' | 'radio' | 'checkbox'; onPress: () => void };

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
