import { StyleSheet, View } from 'react-native';
import { CompanyListCardSkeleton } from './CompanyListCard';

export const CompanyListSkeleton = () => (
  <View aria-busy aria-label="Đang tải" style={styles.list}>
    <CompanyListCardSkeleton />
    <CompanyListCardSkeleton />
  </View>
);

const styles = StyleSheet.create({ list: { gap: 12 } });
