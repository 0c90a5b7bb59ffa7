import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';

type HeaderProps = { title: string; hasBack?: boolean; right?: ReactNode };

/** Keeps to one line, however long the name of a document is. */
export const Header = ({ title, hasBack, right }: HeaderProps) => (
  <View style={styles.bar}>
    <View style={styles.side}>
      {hasBack && (
        <Touchable onPress={() => Actions.pop()} aria-label="Quay lại">
          <VectorIcon kind="regular" name="arrow-left" size={20} color={ColorEnum.gray700} />
        </Touchable>
      )}
    </View>
    <AppText style={styles.title} numberOfLines={1} role="heading" level={1}>
      {title}
    </AppText>
    <View style={[styles.side, styles.right]}>{right}</View>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48 + statusBarHeight,
    paddingTop: statusBarHeight,
    paddingHorizontal: 16,
    backgroundColor: ColorEnum.white,
  },
  side: { width: 32, height: 32, justifyContent: 'center', alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  title: { flex: 1, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '600' },
});
