import { KeyboardAvoidingView, type ViewProps } from 'react-native';
import { device } from '#/platform/device';
import { useKeyboardHeight } from './useKeyboardHeight';

/**
 * Keeps its content above the keyboard. Android tells the place of a closed keyboard too high up, and a strip would stay free
 * there; iOS moves only what waits for the keyboard before it comes.
 */
export function AboveKeyboard(props: ViewProps) {
  const isUp = useKeyboardHeight() > 0;
  return <KeyboardAvoidingView behavior="padding" enabled={device.isIOS || isUp} {...props} />;
}
