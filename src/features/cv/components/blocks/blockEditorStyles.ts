import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';

/** What all screens of the blocks have in common. */
export const blockEditorStyles = StyleSheet.create({
  screen: { flex: 1, paddingTop: statusBarHeight, backgroundColor: ColorEnum.white },
  body: { padding: 16, gap: 16 },
  footer: {
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 12,
    backgroundColor: ColorEnum.white,
    boxShadow: '0 -4px 12px rgba(1, 18, 34, 0.06)',
  },
  footerButton: { flex: 1 },
});
