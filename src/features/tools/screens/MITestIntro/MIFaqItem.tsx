import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { Unfolded } from '../../components/Unfolded';

type MIFaqItemProps = { question: string; isOpen: boolean; onPress: () => void; children: ReactNode };

export const MIFaqItem = ({ question, isOpen, onPress, children }: MIFaqItemProps) => (
  <View>
    <Touchable onPress={onPress} hitSlop={0} aria-expanded={isOpen} style={styles.row}>
      <VectorIcon kind="solid" name="circle-question" size={20} color={ColorEnum.main} />
      <AppText style={styles.question}>{question}</AppText>
      <VectorIcon kind="solid" name="caret-down" size={16} color={ColorEnum.gray500} style={isOpen && styles.up} />
    </Touchable>
    {isOpen && <Unfolded>{children}</Unfolded>}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingVertical: 8 },
  question: { flex: 1, fontSize: 14, lineHeight: 22, fontWeight: '700', color: ColorEnum.main },
  up: { transform: [{ rotate: '180deg' }] },
});
