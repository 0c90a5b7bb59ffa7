import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import type { RadiusSliderProps } from './RadiusSlider';

/** The phones' slider measures itself in the browser while its screen is still moving in, and misses every press after that. */
export function RadiusSlider({ radius, onSlide, onRelease }: RadiusSliderProps) {
  const input = useRef<HTMLInputElement>(null);
  const [value, setValue] = useState(radius);
  const release = useEffectEvent(onRelease);
  useEffect(() => {
    const slider = input.current;
    // React takes every step on the way for a change.
    const change = () => slider && release(slider.valueAsNumber);
    slider?.addEventListener('change', change);
    return () => slider?.removeEventListener('change', change);
  }, []);
  const left = `${((value - 1) / 9) * 100}%` as const;
  return (
    <View style={styles.slider}>
      <View style={styles.track}>
        <View style={[styles.passed, { width: left }]} />
        <View style={[styles.thumb, { left }]} />
      </View>
      <input
        ref={input}
        type="range"
        aria-label="Phạm vi"
        min={1}
        max={10}
        defaultValue={radius}
        onInput={({ currentTarget }) => {
          setValue(currentTarget.valueAsNumber);
          onSlide(currentTarget.valueAsNumber);
        }}
        style={{ position: 'absolute', inset: 0, width: '100%', margin: 0, opacity: 0, touchAction: 'none' }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { flex: 1, minWidth: 0, height: 40, justifyContent: 'center' },
  track: { height: 4, marginHorizontal: 10, borderRadius: 2, backgroundColor: ColorEnum.neutral20 },
  passed: { height: 4, borderRadius: 2, backgroundColor: ColorEnum.main },
  thumb: { position: 'absolute', top: -8, width: 20, height: 20, marginLeft: -10, borderRadius: 10, backgroundColor: ColorEnum.main },
});
