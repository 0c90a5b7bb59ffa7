import { ActivityIndicator, type ColorValue, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { moderateScale } from '#/services/scaling';
import { AppText } from './AppText';
import { Glyph } from './Glyph';
import { Touchable } from './Touchable';

/** The pill of form footers and message boxes. */
export function RoundButton({
  title,
  onPress,
  backgroundColor,
  textColor = '#fff',
  style,
  textStyle,
  icon,
  iconClassName,
  iconSize = 28,
  iconStyle,
  disabled = false,
  isLoading = false,
}: RoundButtonProps) {
  return (
    <Touchable
      aria-label={title}
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      onPress={onPress}
      hitSlop={{ top: 5, bottom: 5 }}
      style={[styles.pill, { backgroundColor: disabled ? 'gray' : backgroundColor }, style]}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={textColor} />
      ) : (
        <>
          {icon && <Glyph set={iconClassName} name={icon} size={iconSize} color={textColor} style={[styles.icon, iconStyle]} />}
          <AppText style={[styles.label, { color: textColor }, StyleSheet.flatten(textStyle)]}>{title}</AppText>
        </>
      )}
    </Touchable>
  );
}
type RoundButtonProps = {
  title?: string;
  onPress?: () => void;
  backgroundColor?: ColorValue;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  icon?: string;
  /** "Icon" (the app's own font), "MDIcon" or "Ionicons" */
  iconClassName?: string;
  iconSize?: number;
  iconStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  /** Shows a spinner in place of icon and label, and takes no presses. */
  isLoading?: boolean;
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    minWidth: 88,
    minHeight: moderateScale(40),
    paddingHorizontal: 12,
    borderRadius: moderateScale(25),
  },
  icon: { width: 30, marginRight: 6 },
  label: { flexShrink: 1, textAlign: 'center', fontSize: moderateScale(13), fontWeight: '600' },
});
