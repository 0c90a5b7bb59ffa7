import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { type IconName, SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';

const tones = {
  warning: { ground: ColorEnum.warning100, edge: ColorEnum.warning, ink: ColorEnum.orange500 },
  good: { ground: ColorEnum.accentPrimary20, edge: ColorEnum.main, ink: ColorEnum.main },
  info: { ground: ColorEnum.semanticBlue01, edge: ColorEnum.semanticBlue03, ink: ColorEnum.semanticBlue05 },
  plain: { ground: ColorEnum.white, edge: ColorEnum.semanticBlue03, ink: ColorEnum.semanticBlue05 },
};
type EdgeBoxProps = { tone: keyof typeof tones; icon: IconName; title?: string; text?: string; children?: ReactNode };

/** A notice with a coloured left edge. */
export function EdgeBox({ tone, icon, title, text, children }: EdgeBoxProps) {
  const { ground, edge, ink } = tones[tone];
  return (
    <View style={[styles.box, { backgroundColor: ground, borderLeftColor: edge }]}>
      <SvgIcon name={icon} size={20} color={ink} />
      <View style={styles.content}>
        {title && <AppText style={styles.title}>{title}</AppText>}
        {text && <AppText style={styles.text}>{text}</AppText>}
        {children}
      </View>
    </View>
  );
}

export const EdgeBoxLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.link}>
    <AppText style={styles.linkText}>{title}</AppText>
  </Touchable>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 8, padding: 12, borderLeftWidth: 3, borderRadius: 8 },
  content: { flex: 1, gap: 4 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  text: { fontSize: 14, lineHeight: 20, fontWeight: '400' },
  link: { alignSelf: 'flex-start' },
  linkText: { fontSize: 14, lineHeight: 22, fontWeight: '600', color: ColorEnum.main },
});
