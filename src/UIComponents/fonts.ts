/** Phones have the fonts built in (native/fonts.js). */
export const loadFonts = () => {};
