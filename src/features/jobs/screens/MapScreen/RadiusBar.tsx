import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { RoundButton } from '#/UIComponents/RoundButton';
import { RadiusSlider } from './RadiusSlider';

type RadiusBarProps = { radius: number; onChange: (radius: number) => void; onSearch: () => void };

export function RadiusBar({ radius, onChange, onSearch }: RadiusBarProps) {
  const [sliding, setSliding] = useState<number>();
  return (
    <View style={styles.bar} onTouchStart={Keyboard.dismiss}>
      <AppText style={styles.text}>Phạm vi: {sliding ?? radius} km</AppText>
      <RadiusSlider
        radius={radius}
        onSlide={setSliding}
        onRelease={value => {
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
  button: { height: 34, minWidth: 64, paddingHorizontal: 16 },
  buttonText: { fontSize: 14 },
});
