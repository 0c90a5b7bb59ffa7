import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { images } from '#/services/images';
import { AppText } from '#/UIComponents/AppText';

/** One analysis: what it tells, and the box with its rows. Without rows the box says that there is nothing to compare. */
export const ListBox = ({ heading, children }: { heading: ReactNode; children: ReactNode }) => (
  <>
    <AppText style={styles.heading}>{heading}</AppText>
    <View style={styles.box}>{children || <NotEnoughDataToCompare />}</View>
  </>
);

const NotEnoughDataToCompare = () => (
  <View style={styles.empty}>
    <Image source={images.level_competition.skill_match_list_empty} style={styles.picture} />
    <AppText style={styles.emptyText}>Chưa có đủ dữ liệu so sánh</AppText>
  </View>
);

const styles = StyleSheet.create({
  heading: { fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.white },
  box: { gap: 16, padding: 12, borderWidth: 1, borderRadius: 12, borderColor: '#00B14F66', backgroundColor: '#10182080' },
  empty: { alignItems: 'center', gap: 32, paddingVertical: 24 },
  picture: { width: 177.08, height: 56 },
  emptyText: { textAlign: 'center', fontSize: 12, lineHeight: 18, fontWeight: '400', color: ColorEnum.white },
});
