import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { type GestureResponderEvent, Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

/**
 * Anything that can be pressed: a button for screen readers, fading while held, with a touch area 10 wider on every side.
 * On a screen that is on its way out a press does nothing, so the second tap of a double one never reaches the screen below.
 */
export function Touchable({ style, activeOpacity = 0.7, disabled, onPress, ...others }: TouchableProps) {
  const navigation = use(NavigationContext);
  const press = (event: GestureResponderEvent) => {
    if (!navigation || navigation.isFocused()) onPress?.(event);
  };
  return (
    <Pressable
      role="button"
      hitSlop={10}
      {...others}
      onPress={onPress && press}
      disabled={disabled}
      aria-disabled={disabled ?? undefined}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    />
  );
}
export type TouchableProps = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle>; activeOpacity?: number };
