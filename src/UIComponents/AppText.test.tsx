import { render, screen } from '@testing-library/react-native';
import { Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AppText } from './AppText';

const drawn = (style?: StyleProp<TextStyle>) => {
  render(<AppText style={style}>Chữ</AppText>);
  const { fontFamily, fontWeight } = StyleSheet.flatten(screen.getByText('Chữ').props.style);
  return `${fontFamily} ${fontWeight}`;
};

test.each<[StyleProp<TextStyle>, string, string]>([
  [undefined, 'Inter-Regular 500', 'Inter normal'],
  [{ fontWeight: 'bold' }, 'Inter-Bold normal', 'Inter bold'],
  [{ fontWeight: 600 }, 'Inter-SemiBold normal', 'Inter 600'],
  [[{ fontWeight: '300' }, null, { fontWeight: '800' }], 'Inter-ExtraBold normal', 'Inter 800'],
  [[{ fontFamily: 'Inter-Regular' }, { fontWeight: '600' }], 'Inter-Regular 600', 'Inter-Regular 600'],
])('the font file of %j', (style, android, ios) => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  expect(drawn(style)).toBe(android);
  system.replaceValue('ios');
  expect(drawn(style)).toBe(ios);
});
