import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { MouseDrag } from './MouseDrag';
import { sideways } from './sideways';

type Props = {
  /** From the start of one card to the start of the next, where the row shall come to rest at a card. */
  pitch?: number;
  children: ReactNode;
};

/** A few cards side by side. */
export const CardRow = ({ pitch, children }: Props) => (
  <MouseDrag snap={pitch} inset={edge}>
    <ScrollView
      {...sideways}
      // Within pages that are swiped, Android would turn the page instead.
      nestedScrollEnabled
      decelerationRate="fast"
      snapToInterval={pitch}
      contentContainerStyle={styles.row}
    >
      {children}
    </ScrollView>
  </MouseDrag>
);

export const cardGap = 12;
const edge = 16;
const styles = StyleSheet.create({ row: { gap: cardGap, paddingHorizontal: edge, paddingVertical: 2 } });
