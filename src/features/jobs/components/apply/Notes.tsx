import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { AppText } from '#/UIComponents/AppText';
import { openSafetyArticle } from '../../safety';

/** Advice in numbered paragraphs. */
export const Notes = ({ children }: { children: ReactNode[] }) => (
  <View style={styles.column}>
    {children.map((note, index) => (
      <View key={index} style={styles.note}>
        <AppText style={[styles.text, styles.number]}>{index + 1}.</AppText>
        <AppText style={[styles.text, styles.fill]}>{note}</AppText>
      </View>
    ))}
  </View>
);

export const Highlight = ({ children }: { children: string }) => <AppText style={styles.highlight}>{children}</AppText>;

export const SupportEmail = () => <Highlight>{configs.support.email}</Highlight>;

export const HereLink = ({ onPress }: { onPress: () => void }) => (
  <AppText role="link" style={styles.highlight} onPress={onPress}>
    tại đây
  </AppText>
);

/** The whole note leads to the article, but for its full stop: see `onPress` of `AppText`. */
export const SafetyNote = () => (
  <>
    <AppText role="link" style={styles.text} onPress={openSafetyArticle}>
      Tìm hiểu thêm kinh nghiệm phòng tránh lừa đảo <Highlight>tại đây</Highlight>
    </AppText>
    .
  </>
);

const text = { fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray600 } as const;
const styles = StyleSheet.create({
  column: { gap: 8 },
  note: { flexDirection: 'row', gap: 4 },
  number: { minWidth: 16 },
  fill: { flex: 1 },
  text,
  highlight: { ...text, fontWeight: '600', color: ColorEnum.main },
});
