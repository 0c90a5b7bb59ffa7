import { type ReactNode, useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { moderateScale } from '#/services/scaling';
import { SvgIcon } from '../Icon';
import { Touchable } from '../Touchable';

export type LabeledCheckboxProps = {
  isChecked?: boolean;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  activeColor?: string;
  /** May hold links of its own */
  children?: ReactNode;
};

/** A tick box beside any content. Screen readers get the box and the content one by one, so that links in it can be reached. */
export function LabeledCheckbox({
  isChecked = false,
  onPress,
  containerStyle,
  activeColor = ColorEnum.main,
  children,
}: LabeledCheckboxProps) {
  const id = useId();
  return (
    <Touchable
      role="none"
      accessible={false}
      tabIndex={-1}
      hitSlop={0}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.row, containerStyle]}
    >
      <Touchable
        role="checkbox"
        aria-checked={isChecked}
        aria-label="Đồng ý"
        aria-labelledby={id}
        hitSlop={12}
        onPress={onPress}
        style={[styles.box, isChecked && { backgroundColor: activeColor }]}
      >
        {isChecked && <SvgIcon name="check" size={moderateScale(12)} color={ColorEnum.white} />}
      </Touchable>
      <View id={id} style={styles.content}>
        {children}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 44 },
  box: {
    width: moderateScale(20),
    height: moderateScale(20),
    marginTop: 4,
    marginRight: moderateScale(8),
    borderWidth: 1,
    borderRadius: 4,
    borderColor: ColorEnum.main,
    alignItems: 'center',
    justifyContent: 'center',
  },
  content: { flex: 1 },
});
