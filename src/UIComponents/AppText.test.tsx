import { render, screen } from '@testing-library/react-native';
import { PixelRatio, Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AppText } from './AppText';

const styleOf = (style?: StyleProp<TextStyle>): TextStyle => {
  render(<AppText style={style}>Chữ</AppText>);
  return StyleSheet.flatten(screen.getByText('Chữ').props.style);
};
const drawn = (style?: StyleProp<TextStyle>) => {
  const { fontFamily, fontWeight } = styleOf(style);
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

test.each(['android', 'ios'] as const)('%s has room for the upper accents of a text with close lines, which stays in its place', system => {
  jest.replaceProperty(Platform, 'OS', system);
  const close = { fontSize: 20, lineHeight: 24 };
  const { paddingTop = 0, marginTop } = styleOf([close, { marginVertical: 4 }]);
  expect(paddingTop).toBeGreaterThan(2);
  expect(marginTop).toBe(4 - Number(paddingTop));
  expect(styleOf({ fontSize: 20, lineHeight: 30 }).paddingTop).toBeUndefined();
  expect(styleOf([close, { backgroundColor: 'red' }]).paddingTop).toBeUndefined();
  expect(styleOf([close, { minHeight: 48 }]).paddingTop).toBeUndefined();
  expect(styleOf({ fontSize: 20 }).paddingTop !== undefined).toBe(system === 'ios');
});

test("an iPhone rounds a text's box up, so that its last line is drawn, and moves nothing below it", () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const below = (style: TextStyle) => {
    const { paddingBottom, marginBottom } = styleOf(style);
    return [Number(paddingBottom), Number(paddingBottom) + Number(marginBottom)];
  };
  expect(below({ lineHeight: 20 })).toEqual([expect.closeTo(0.02), 0]);
  expect(below({ lineHeight: 20, padding: 8, marginVertical: 4 })).toEqual([expect.closeTo(8.02), 12]);
  expect(styleOf({ lineHeight: 20, height: 20 }).paddingBottom).toBeUndefined();
});

test('lines grow no further than the letters in them, which Android leaves to the app', () => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(2);
  const lineHeight = (maxFontSizeMultiplier?: number) => {
    render(
      <AppText maxFontSizeMultiplier={maxFontSizeMultiplier} style={{ fontSize: 16, lineHeight: 24 }}>
        Chữ
      </AppText>,
    );
    return StyleSheet.flatten(screen.getByText('Chữ').props.style).lineHeight;
  };
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  expect([lineHeight(1.25), lineHeight(3), lineHeight()]).toEqual([15, 24, 24]);
  system.replaceValue('ios');
  expect(lineHeight(1.25)).toBe(24);
});

test('lines grow as much as the letters in them also from Android 14 on, which enlarges large sizes less', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(34);
  const scale = jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1.5);
  const asked = (fontSize: number, lineHeight: number) => Number(styleOf({ fontSize, lineHeight }).lineHeight);
  // There letters of 12, 14 and 20 come out as 18, 22 and 26, and what is asked for as 18 and more than 30 as 24 and the same.
  expect(asked(12, 16)).toBeCloseTo(18);
  expect(asked(14, 20)).toBeCloseTo((22 * 20) / 14);
  expect(asked(20, 28)).toBeCloseTo((26 * 28) / 20);
  scale.mockReturnValue(1);
  expect(asked(14, 20)).toBe(20);
});
