import { ActivityIndicator, type ColorValue, Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { moderateScale } from '#/services/scaling';
import { AppText } from './AppText';
import { Glyph } from './Glyph';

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
    <Pressable
      role="button"
      aria-label={title}
      aria-busy={isLoading}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={isLoading ? undefined : onPress}
      hitSlop={2}
      style={({ pressed }) => [
        styles.pill,
        { backgroundColor: disabled ? 'gray' : backgroundColor },
        style,
        pressed && !isLoading && styles.pressed,
      ]}
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={textColor} />
      ) : (
        <>
          {icon && <Glyph set={iconClassName} name={icon} size={iconSize} color={textColor} style={[styles.icon, iconStyle]} />}
          <AppText style={[styles.label, { color: textColor }, StyleSheet.flatten(textStyle)]}>{title}</AppText>
        </>
      )}
    </Pressable>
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
    minHeight: moderateScale(40),
    paddingHorizontal: 16,
    borderRadius: moderateScale(25),
  },
  pressed: { opacity: 0.7 },
  icon: { width: 30, marginRight: 6 },
  label: { flexShrink: 1, textAlign: 'center', fontSize: moderateScale(13), fontWeight: '600' },
});
