import { useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';

/** Closes the screen it is used in, and no other one, however often the user presses. */
export function useGoBack() {
  const navigation = useNavigation();
  return () => {
    if (!navigation.isFocused()) return;
    Keyboard.dismiss();
    navigation.goBack();
  };
}
