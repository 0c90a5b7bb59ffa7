import { PixelRatio, Platform, useWindowDimensions } from 'react-native';

const sizes = [0, 12, 14, 18, 20, 24, 30, 100];
/** What each of these gains on the way to letters of twice the size, at the pace of the first half and of the second. */
const gains = [
  [0, 0],
  [12, 12],
  [16, 8],
  [12, 12],
  [12, 16],
  [8, 16],
  [0, 16],
  [0, 0],
];

/**
 * How large the sizes above come out where that is no matter of one factor: from version 14 on, Android enlarges small letters more than
 * large ones. It takes the height of a line for the size of a letter, so that lines would stay behind the letters in them.
 */
function unevenly(scale: number) {
  if (Platform.OS !== 'android' || !(Number(Platform.Version) >= 34) || scale < 1.15 || scale > 2) return;
  const [first, second] = [Math.min(scale, 1.5) - 1, Math.max(scale, 1.5) - 1.5];
  return sizes.map((size, index) => size + first * gains[index][0] + second * gains[index][1]);
}

/** What stands for a value among `from` in the other list, which goes along with it. */
function convert(value: number, from: number[], to: number[]) {
  const found = from.findIndex((entry, index) => index > 0 && entry >= value);
  const end = found < 0 ? from.length - 1 : found;
  const start = end - 1;
  return to[start] + ((value - from[start]) * (to[end] - to[start])) / (from[end] - from[start]);
}

/** How many times as large letters of this size come out, as the user has chosen in the phone's settings. */
export function growthOf(fontSize: number) {
  const scale = PixelRatio.getFontScale();
  const enlarged = unevenly(scale);
  return enlarged ? convert(fontSize, sizes, enlarged) / fontSize : scale;
}

/** The line height to ask for, so that it grows as much as the letters do. */
export function lineFor(lineHeight: number, growth: number) {
  const scale = PixelRatio.getFontScale();
  const enlarged = unevenly(scale);
  return enlarged ? convert(lineHeight * growth, enlarged, sizes) : lineHeight * (growth / scale);
}

/** The same for letters without a bound. */
export const lineOf = (fontSize: number, lineHeight: number) => lineFor(lineHeight, growthOf(fontSize));

/** The height of a card that grows with the letters in it. The user may change them while the app lies behind. */
export const useGrown = (height: number) => Math.round(height * Math.max(useWindowDimensions().fontScale, 1));
