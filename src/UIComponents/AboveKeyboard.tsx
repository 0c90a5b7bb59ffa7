import { KeyboardAvoidingView, Platform, type ViewProps } from 'react-native';
import { useKeyboardHeight } from './useKeyboardHeight';

/**
 * Keeps its content above the keyboard. Android tells the place of a closed keyboard too high up, and a strip would stay free
 * there; iOS moves only what waits for the keyboard before it comes.
 */
export function AboveKeyboard(props: ViewProps) {
  const isUp = useKeyboardHeight() > 0;
  return <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'ios' || isUp} {...props} />;
}
