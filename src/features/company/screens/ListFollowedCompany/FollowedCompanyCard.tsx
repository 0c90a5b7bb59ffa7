import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import type { CompanySummary } from '../../model';

type FollowedCompanyCardProps = { item: CompanySummary; onPress: () => void; onPressAction: () => void };

export const FollowedCompanyCard = ({ item, onPress, onPressAction }: FollowedCompanyCardProps) => (
  <View style={styles.card}>
    <Touchable role="link" hitSlop={0} onPress={onPress} style={styles.main}>
      <View style={styles.row}>
        <View style={styles.frame}>
          <FallbackImage source={{ uri: item.logo }} style={styles.logo} resizeMode="contain" fallbackResizeMode="contain" />
        </View>
        <AppText style={styles.name} numberOfLines={2}>
          {item.name}
        </AppText>
      </View>
      {Boolean(item.industry) && (
        <AppText style={styles.text}>
          Lĩnh vực: <AppText style={styles.bold}>{item.industry}</AppText>
        </AppText>
      )}
      <View style={styles.facts}>
        <Fact icon="briefcase" count={item.total_active_jobs} unit="việc làm" />
        <Fact icon="user" count={item.number_followers} unit="lượt theo dõi" />
      </View>
    </Touchable>
    <Button title="Đang theo dõi" size="small" onPress={onPressAction} />
  </View>
);

const Fact = ({ icon, count, unit }: { icon: 'briefcase' | 'user'; count?: number; unit: string }) => (
  <View style={styles.fact}>
    <VectorIcon kind="regular" name={icon} size={16} color={ColorEnum.gray400} />
    <AppText style={styles.text}>
      <AppText style={styles.bold}>{count || 0}</AppText> {unit}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  card: { ...configs.commonStyles.boxShadow, gap: 16, padding: 16, borderRadius: 12, backgroundColor: ColorEnum.white },
  main: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  frame: { width: 48, height: 48, padding: 3, borderWidth: 1, borderColor: ColorEnum.gray50, borderRadius: 10 },
  logo: { flex: 1, borderRadius: 6 },
  name: { flex: 1, fontSize: 15, lineHeight: 21, fontWeight: '600' },
  text: { fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  bold: { fontSize: 13, lineHeight: 18, fontWeight: '600', color: ColorEnum.gray700 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
