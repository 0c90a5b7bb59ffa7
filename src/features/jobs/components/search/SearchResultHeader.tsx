import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { citiesOf, experienceName, optionAt } from '#/services/options';
import { useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { sideways } from '#/UIComponents/sideways';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import type { SearchFilterState } from '../../search';
import type { SheetName } from './FilterSheets';
import { useOneKeywordEntry } from './useOneKeywordEntry';

type SearchResultHeaderProps = {
  /** Of a search that does not begin with a place: the place comes after it, among the other filters. */
  title?: string;
  keyword: string;
  filters: SearchFilterState;
  onOpen: (sheet: SheetName) => void;
};

/** What is searched for, and the ways to change it. */
export function SearchResultHeader({ title, keyword, filters, onOpen }: SearchResultHeaderProps) {
  useOneKeywordEntry();
  const { name: to } = useRoute();
  const systemConfigs = useAppSelector(state => state.systemState.systemConfigs);
  const cities = citiesOf(systemConfigs);
  const province = cities.find(({ id }) => String(id) === String(filters.cityID));
  const district = cities.find(({ id }) => id === filters.districtID);
  const salary = optionAt(systemConfigs.config?.salary, filters.salaryID);
  const experience = optionAt(systemConfigs.config?.exp, filters.expID);
  const { cityID, expID, salaryID, categoryID, jobTypeID } = filters;

  const changeKeyword = () => Actions.push('KeywordSearchScreen', { keyword, to, filters });
  return (
    <View style={styles.header}>
      <View style={styles.line}>
        <Touchable aria-label="Quay lại" onPress={() => Actions.pop()} style={styles.back}>
          <VectorIcon kind="light" name="arrow-left" size={22} color={ColorEnum.gray700} />
        </Touchable>
        {title ? (
          <AppText role="heading" level={1} numberOfLines={1} style={styles.title}>
            {title}
          </AppText>
        ) : (
          <Place text={province?.name} name="Khu vực" onPress={() => onOpen('city')} />
        )}
        {!title && district && (
          <AppText aria-hidden style={styles.slash}>
            /
          </AppText>
        )}
        {!title && district && <Place isDistrict text={district.short_name} name="Quận / huyện" onPress={() => onOpen('district')} />}
      </View>

      <Touchable hitSlop={0} aria-label={`Từ khóa: ${keyword}`} onPress={changeKeyword} style={styles.keywordBox}>
        <SvgIcon name="search" size={20} color={ColorEnum.gray400} />
        <AppText numberOfLines={1} style={[styles.keyword, !keyword && styles.placeholder]}>
          {keyword || 'Địa điểm - Công ty - Vị trí - Ngành nghề'}
        </AppText>
      </Touchable>

      <View style={styles.filters}>
        <AllFilters
          isActive={Boolean(cityID || expID || salaryID || categoryID || jobTypeID)}
          onPress={() => Actions.AllFilterSearch({ filters })}
        />
        <View style={styles.separator} />
        <ScrollView {...sideways} contentContainerStyle={styles.chips}>
          {title && (
            <Chip
              text={province && [province.name, district?.short_name].filter(Boolean).join(' / ')}
              name="Khu vực"
              onPress={() => onOpen('city')}
            />
          )}
          <Chip text={experience && experienceName(experience.name)} name="Kinh nghiệm" onPress={() => onOpen('exp')} />
          <Chip text={salary?.name} name="Mức lương" onPress={() => onOpen('salary')} />
        </ScrollView>
      </View>
    </View>
  );
}

/** A long district takes what the province leaves. */
const Place = ({ text, name, isDistrict = false, onPress }: { text?: string; name: string; isDistrict?: boolean; onPress: () => void }) => (
  <Touchable
    aria-label={text ? `${name}: ${text}` : name}
    onPress={onPress}
    style={[styles.place, isDistrict ? styles.district : styles.province]}
  >
    <SvgIcon name="locationOutline" size={18} color={ColorEnum.main} />
    <AppText numberOfLines={isDistrict ? 3 : 1} style={styles.placeName}>
      {text ?? name}
    </AppText>
    <View style={styles.round}>
      <SvgIcon name="arrowDown" size={12} color={ColorEnum.gray600} />
    </View>
  </Touchable>
);

const AllFilters = ({ isActive, onPress }: { isActive: boolean; onPress: () => void }) => {
  const color = isActive ? ColorEnum.main : ColorEnum.gray700;
  return (
    <Touchable aria-selected={isActive} onPress={onPress} style={styles.all}>
      <View style={[styles.ring, isActive && styles.activeRing]}>
        <SvgIcon name="setting4" size={16} color={color} />
      </View>
      <AppText style={[styles.chipText, { color }]}>Lọc</AppText>
    </Touchable>
  );
};

/** Shows what is chosen, or what can be chosen. */
const Chip = ({ text, name, onPress }: { text?: string; name: string; onPress: () => void }) => {
  const color = text ? ColorEnum.main : ColorEnum.gray700;
  return (
    <Touchable
      hitSlop={configs.iconHitSlop}
      aria-label={text ? `${name}: ${text}` : name}
      onPress={onPress}
      style={[styles.chip, text ? styles.activeChip : null]}
    >
      <AppText style={[styles.chipText, { color }]}>{text ?? name}</AppText>
      <SvgIcon name="arrowDown" size={14} color={color} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  header: {
    paddingTop: configs.statusBarHeight + 8,
    backgroundColor: ColorEnum.white,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral10,
  },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 32, paddingHorizontal: 16 },
  back: { marginRight: 16 },
  title: { flex: 1, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  place: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  province: { maxWidth: '70%' },
  district: { flexShrink: 1 },
  placeName: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  round: { width: 18, height: 18, borderRadius: 9, alignItems: 'center', justifyContent: 'center', backgroundColor: ColorEnum.neutral10 },
  slash: { marginHorizontal: 8, color: ColorEnum.gray300 },

  keywordBox: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    marginHorizontal: 16,
    marginTop: 8,
    paddingHorizontal: 12,
    borderRadius: 22,
    backgroundColor: ColorEnum.neutral10,
  },
  keyword: { flex: 1, fontSize: 15, lineHeight: 22 },
  placeholder: { fontSize: 14, fontWeight: '400', color: ColorEnum.gray500 },

  filters: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  all: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ring: {
    width: 28,
    height: 28,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: ColorEnum.neutral20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  activeRing: { borderColor: ColorEnum.main, backgroundColor: ColorEnum.green100 },
  separator: { width: 1, height: 20, marginLeft: 12, backgroundColor: ColorEnum.neutral20 },
  chips: { gap: 8, paddingHorizontal: 12, paddingVertical: 12 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: ColorEnum.neutral20,
  },
  activeChip: { borderColor: ColorEnum.main, backgroundColor: ColorEnum.green100 },
  chipText: { fontSize: 13, lineHeight: 18 },
});
