import Slider from '@react-native-community/slider';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { RoundButton } from '#/UIComponents/RoundButton';

type RadiusBarProps = { radius: number; onChange: (radius: number) => void; onSearch: () => void };

export function RadiusBar({ radius, onChange, onSearch }: RadiusBarProps) {
  const [sliding, setSliding] = useState<number>();
  return (
    <View style={styles.bar} onTouchStart={Keyboard.dismiss}>
      <AppText style={styles.text}>Phạm vi: {Math.round(sliding ?? radius)} km</AppText>
      <Slider
        aria-label="Phạm vi"
        style={styles.slider}
        minimumValue={1}
        maximumValue={10}
        value={radius}
        minimumTrackTintColor={ColorEnum.main}
        maximumTrackTintColor={ColorEnum.neutral20}
        thumbTintColor={ColorEnum.main}
        onValueChange={setSliding}
        onSlidingComplete={value => {
          setSliding(undefined);
          onChange(value);
        }}
      />
      <RoundButton title="Tìm" backgroundColor={ColorEnum.main} onPress={onSearch} style={styles.button} textStyle={styles.buttonText} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingHorizontal: 16, paddingBottom: 8 },
  text: { minWidth: 104, fontSize: 13, fontWeight: '500' },
  slider: { flex: 1, minWidth: 0, height: 40 },
  button: { height: 34, minWidth: 64, paddingHorizontal: 16 },
  buttonText: { fontSize: 14 },
});
