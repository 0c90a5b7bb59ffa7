import { StyleSheet } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { screenHeight } from '#/services/configs';

const frame = { borderWidth: 1, borderRadius: 4, borderColor: ColorEnum.neutral20 } as const;

export const applyFormStyles = StyleSheet.create({
  /** A message under its field */
  error: { fontSize: 12, lineHeight: 18, fontWeight: '400', color: ColorEnum.red50 },
  textArea: { ...frame, height: screenHeight / 2, padding: 12, fontSize: 16, lineHeight: 24, textAlignVertical: 'top' },
  submitButton: { width: 150, alignSelf: 'center' },
  scrollContainer: { backgroundColor: ColorEnum.white },
  cvButton: { ...frame, width: '100%', minHeight: 45, justifyContent: 'center', paddingHorizontal: 12 },
  cvButtonText: { textAlign: 'left', fontSize: 14, color: '#444' },
});
