import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { configs } from '#/services/configs';
import { AppText } from '../AppText';
import { ChoiceRow } from './ChoiceRow';

export type AnimatedCheckBoxProps = {
  text: string;
  isChecked?: boolean;
  onPress?: () => void;
  /** Of the mark in the box, its colour above all */
  innerStyle?: StyleProp<ViewStyle>;
  containerStyles?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A tick box whose mark springs in and shrinks away. The owner flips `isChecked`. */
export function AnimatedCheckBox({ text, isChecked = false, onPress, innerStyle, containerStyles, textStyle }: AnimatedCheckBoxProps) {
  const size = useSharedValue(isChecked ? full : 0);
  useEffect(() => {
    size.set(isChecked ? withSpring(full, { stiffness: 230, damping: 13, mass: 1 }) : withTiming(0, { duration: 100 }));
  }, [isChecked, size]);
  const mark = useAnimatedStyle(() => ({ width: size.get(), height: size.get() }));
  return (
    <ChoiceRow
      role="checkbox"
      active={isChecked}
      onPress={onPress}
      style={containerStyles}
      mark={
        <View style={styles.box}>
          <Animated.View style={[styles.mark, mark, innerStyle]} />
        </View>
      }
    >
      <AppText style={[styles.text, textStyle]}>{text}</AppText>
    </ChoiceRow>
  );
}

const full = 14;
const styles = StyleSheet.create({
  box: {
    width: 20,
    height: 20,
    marginRight: 4,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: '#333',
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: { borderRadius: 3, backgroundColor: configs.mainColor },
  text: { fontSize: 14, lineHeight: 22, color: '#333' },
});
