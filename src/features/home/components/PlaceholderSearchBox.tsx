import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useReducedMotion, useSharedValue, withSequence, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ColorEnum } from '#/services/colors';
import { AppText, appTextStyle, fitted } from '#/UIComponents/AppText';

const WORDS_PLACEHOLDER = ['vị trí', 'công ty', 'ngành nghề', 'địa điểm'];

/** Types by itself what can be searched for. Rests while another screen is in front, and for who wants no motion. */
export function PlaceholderSearchBox() {
  const isShown = useIsFocused();
  const isCalm = useReducedMotion();
  const [{ word, letters }, setTyped] = useState({ word: 0, letters: 0 });
  const text = WORDS_PLACEHOLDER[word];
  const size = useSharedValue(1);
  useEffect(() => {
    if (!isShown || isCalm) return;
    const startNext = () => setTyped({ word: (word + 1) % WORDS_PLACEHOLDER.length, letters: 0 });
    const tick = () => {
      if (letters < text.length) return setTyped({ word, letters: letters + 1 });
      const swell = withSpring(15 / 14);
      const settle = withSpring(1, undefined, isOver => {
        if (isOver) scheduleOnRN(startNext);
      });
      size.set(withSequence(swell, settle));
    };
    const timer = setTimeout(tick, 100);
    return () => clearTimeout(timer);
  }, [isShown, isCalm, word, letters, text, size]);
  const swollen = useAnimatedStyle(() => ({ transform: [{ scale: size.get() }] }));
  return (
    <View style={styles.row}>
      <AppText style={styles.text}>Tìm kiếm theo</AppText>
      <Animated.Text numberOfLines={1} style={[fitted(appTextStyle([styles.text, styles.typed]), {}), swollen]}>
        {isCalm ? text : text.slice(0, letters)}
      </Animated.Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', gap: 4 },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400', letterSpacing: 0.01, color: ColorEnum.neutral40s },
  typed: { flex: 1, transformOrigin: 'left center' },
});
