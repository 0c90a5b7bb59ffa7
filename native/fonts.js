const inter = weight => `node_modules/@expo-google-fonts/inter/${weight}/Inter_${weight}.ttf`;

/**
 * The font files that are built into the app, by the names under which Android looks for them: a family for each weight, and for
 * formatted texts the bold and slanted twins of the plain one. iOS reads family and weight from the files.
 */
exports.fontFiles = {
  'Inter-Thin': inter('100Thin'),
  'Inter-ExtraLight': inter('200ExtraLight'),
  'Inter-Light': inter('300Light'),
  'Inter-Regular': inter('400Regular'),
  'Inter-Medium': inter('500Medium'),
  'Inter-SemiBold': inter('600SemiBold'),
  'Inter-Bold': inter('700Bold'),
  'Inter-ExtraBold': inter('800ExtraBold'),
  'Inter-Black': inter('900Black'),
  'Inter-Regular_bold': inter('700Bold'),
  'Inter-Regular_italic': inter('400Regular_Italic'),
  'Inter-Regular_bold_italic': inter('700Bold_Italic'),
};
