import { StyleSheet } from 'react-native';
import { Touchable } from './Touchable';

/** The ground under a sheet or box, which a press closes. Screen readers have its buttons and their own way to close it. */
export const Backdrop = ({ onPress }: { onPress: () => void }) => (
  <Touchable
    style={StyleSheet.absoluteFill}
    role="none"
    accessible={false}
    tabIndex={-1}
    activeOpacity={1}
    hitSlop={0}
    onPress={onPress}
    testID="backdrop"
  />
);
