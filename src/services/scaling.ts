import { screenHeight, screenWidth } from '#/services/configs';

// The canvas on which the screens were designed.
const canvas = { width: 375, height: 812 };

export const scale = (size: number) => (screenWidth / canvas.width) * size;
export const verticalScale = (size: number) => (screenHeight / canvas.height) * size;
export const moderateScale = (size: number, factor = 1) => size + (scale(size) - size) * factor;
