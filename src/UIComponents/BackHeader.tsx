import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { AppText } from './AppText';
import { Touchable } from './Touchable';
import { VectorIcon } from './VectorIcon';

/** Back arrow, centred title, something on the right. Callers add the space of the status bar through `style`. */
export function BackHeader({ title, style, rightChildren }: BackHeaderProps) {
  return (
    <View style={[styles.bar, style]}>
      <Touchable onPress={() => Actions.pop()} aria-label="Quay lại" style={styles.back}>
        <VectorIcon kind="light" name="arrow-left" size={20} color={ColorEnum.gray700} />
      </Touchable>
      <AppText style={styles.title} role="heading" level={1}>
        {title}
      </AppText>
      {rightChildren ?? <View style={styles.space} />}
    </View>
  );
}
export type BackHeaderProps = { title?: string; style?: StyleProp<ViewStyle>; rightChildren?: ReactNode };

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 6,
    backgroundColor: ColorEnum.white,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral10,
  },
  back: { width: 32, height: 32, justifyContent: 'center' },
  title: { flex: 1, textAlign: 'center', fontSize: 16, fontWeight: '600', color: ColorEnum.gray700 },
  space: { width: 32 },
});
