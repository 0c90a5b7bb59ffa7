import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from './AppText';
import { type IconName, SvgIcon } from './Icon';
import { Touchable } from './Touchable';

const kinds = {
  primary: { fill: ColorEnum.main, edge: ColorEnum.main, ink: ColorEnum.white },
  secondary: { fill: ColorEnum.neutral10, edge: ColorEnum.neutral10, ink: ColorEnum.gray700 },
  outline: { fill: ColorEnum.white, edge: ColorEnum.main, ink: ColorEnum.main },
  /** An outline on dark ground */
  onDark: { fill: ColorEnum.transparent, edge: ColorEnum.white, ink: ColorEnum.white },
  danger: { fill: ColorEnum.danger, edge: ColorEnum.danger, ink: ColorEnum.white },
  text: { fill: ColorEnum.transparent, edge: ColorEnum.transparent, ink: ColorEnum.main },
  disabled: { fill: ColorEnum.neutral20, edge: ColorEnum.neutral20, ink: ColorEnum.gray500 },
};
const heights = { large: 48, medium: 40, small: 32 };

/** The button of newer screens: as wide as its place, or as its label with `alignSelf` in `style`. */
export function Button({
  title,
  onPress,
  kind = 'primary',
  size = 'large',
  icon,
  isLoading,
  disabled,
  about,
  style,
  textStyle,
}: ButtonProps) {
  const { fill, edge, ink } = kinds[disabled ? 'disabled' : kind];
  const minHeight = heights[size];
  return (
    <Touchable
      aria-label={about ? `${title}: ${about}` : title}
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      onPress={onPress}
      hitSlop={Math.max(44 - minHeight, 0) / 2}
      style={[styles.button, { minHeight, backgroundColor: fill, borderColor: edge }, style]}
    >
      {isLoading && <ActivityIndicator size="small" color={ink} />}
      {!isLoading && icon && <SvgIcon name={icon} size={size === 'small' ? 16 : 20} color={ink} />}
      {!isLoading && (
        <AppText style={[size === 'small' ? styles.smallLabel : styles.label, { color: ink }, StyleSheet.flatten(textStyle)]}>
          {title}
        </AppText>
      )}
    </Touchable>
  );
}
type ButtonProps = {
  title: string;
  onPress?: () => void;
  kind?: 'primary' | 'secondary' | 'outline' | 'onDark' | 'danger' | 'text';
  size?: keyof typeof heights;
  icon?: IconName;
  isLoading?: boolean;
  disabled?: boolean;
  /** Screen readers tell it too, where several buttons have one title. */
  about?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 100,
  },
  label: { flexShrink: 1, textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '600' },
  smallLabel: { flexShrink: 1, textAlign: 'center', fontSize: 12, lineHeight: 16, fontWeight: '600' },
});
