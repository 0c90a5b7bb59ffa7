import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { type CityEntry, citiesOf, experienceName, type FilterOption, optionAt } from '#/services/options';
import { moderateScale } from '#/services/scaling';
import { useAppSelector } from '#/services/store/hooks';
import type { Option, SystemConfigs } from '#/services/systemModel';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { AreaSheets, type AreaSheetsHandle } from '#/UIComponents/Form/AreaSheets';
import { CategoryFilterSheet, ExperienceFilterSheet, JobTypeFilterSheet, SalaryFilterSheet } from '#/UIComponents/Form/optionSheets';
import type { FilterSheetHandle } from '#/UIComponents/Form/SearchableSelectSheet';
import { type IconName, SvgIcon } from '#/UIComponents/Icon';
import { PageFooter } from '#/UIComponents/PageFooter';
import { Touchable } from '#/UIComponents/Touchable';
import type { SearchFilterState } from '../../search';

type Choices = {
  city?: CityEntry;
  district?: CityEntry;
  exp?: FilterOption;
  salary?: FilterOption;
  category?: Option;
  jobType?: FilterOption;
};

function choicesOf(
  { cityID, districtID, expID, salaryID, categoryID, jobTypeID }: SearchFilterState,
  systemConfigs: SystemConfigs,
): Choices {
  const cities = citiesOf(systemConfigs);
  const { exp, salary, job_type } = systemConfigs.config ?? {};
  const experience = optionAt(exp, expID);
  return {
    city: cities.find(({ id }) => id === cityID),
    district: cities.find(({ id }) => id === districtID),
    exp: experience && { ...experience, name: experienceName(experience.name) },
    salary: optionAt(salary, salaryID),
    category: systemConfigs.categories?.find(({ id }) => String(id) === String(categoryID)),
    jobType: optionAt(job_type, jobTypeID),
  };
}

type AllFilterPageProps = {
  /** What the page starts with */
  filters: SearchFilterState;
  /** The user has made up their mind: the six filters, none of them after "Xoá lọc". */
  onApply: (filters: SearchFilterState) => void;
};

/** All filters on one page. Nothing counts before the user applies it. */
export function AllFilterPage({ filters, onApply }: AllFilterPageProps) {
  const systemConfigs = useAppSelector(state => state.systemState.systemConfigs);
  const [chosen, setChosen] = useState(() => choicesOf(filters, systemConfigs));
  const change = (part: Choices) => setChosen(held => ({ ...held, ...part }));
  const { city, exp, salary, category, jobType } = chosen;
  // The district of a former province may still be there until its sheet has answered.
  const district = chosen.district?.parent === city?.id ? chosen.district : undefined;

  const area = useRef<AreaSheetsHandle>(null);
  const experiences = useRef<FilterSheetHandle>(null);
  const salaries = useRef<FilterSheetHandle>(null);
  const categories = useRef<FilterSheetHandle>(null);
  const jobTypes = useRef<FilterSheetHandle>(null);

  const apply = () =>
    onApply({
      cityID: city?.id,
      districtID: district?.id,
      categoryID: category?.id,
      salaryID: salary?.id,
      expID: exp?.id,
      jobTypeID: jobType?.id,
    });
  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <Touchable aria-label="Đóng" onPress={() => Actions.pop()}>
          <SvgIcon name="close" size={moderateScale(24)} color={ColorEnum.gray700} />
        </Touchable>
        <AppText role="heading" level={1} style={styles.title}>
          Bộ lọc
        </AppText>
      </View>
      <ScrollView style={styles.fill} contentContainerStyle={styles.rows}>
        <Filter
          icon="locationOutline"
          title="Khu vực"
          chosen={city && [city.name, district?.short_name].filter(Boolean).join(' / ')}
          onPress={() => area.current?.show()}
          onClear={() => change({ city: undefined, district: undefined })}
        />
        <Filter
          icon="briefcaseOutline"
          title="Kinh nghiệm"
          chosen={exp?.name}
          onPress={() => experiences.current?.show()}
          onClear={() => change({ exp: undefined })}
        />
        <Filter
          icon="dollarCircleOutline"
          title="Mức lương"
          chosen={salary?.name}
          onPress={() => salaries.current?.show()}
          onClear={() => change({ salary: undefined })}
        />
        <Filter
          icon="element3"
          title="Ngành nghề"
          chosen={category?.name}
          onPress={() => categories.current?.show()}
          onClear={() => change({ category: undefined })}
        />
        <Filter
          icon="documentText"
          title="Loại hình"
          chosen={jobType?.name}
          onPress={() => jobTypes.current?.show()}
          onClear={() => change({ jobType: undefined })}
        />
      </ScrollView>
      <PageFooter style={styles.footer}>
        <Button title="Xoá lọc" kind="outline" onPress={() => onApply({})} style={styles.fill} />
        <Button title="Áp dụng" onPress={apply} style={styles.fill} />
      </PageFooter>

      <AreaSheets ref={area} city={city} district={chosen.district} onSelectCity={next => change({ city: next })} onSelect={change} />
      <ExperienceFilterSheet ref={experiences} defaultSelected={exp} onSelect={next => change({ exp: next })} />
      <SalaryFilterSheet ref={salaries} defaultSelected={salary} onSelect={next => change({ salary: next })} />
      <CategoryFilterSheet ref={categories} defaultSelected={category} onSelect={next => change({ category: next })} />
      <JobTypeFilterSheet ref={jobTypes} defaultSelected={jobType} onSelect={next => change({ jobType: next })} />
    </View>
  );
}

const Filter = ({ icon, title, chosen, onPress, onClear }: FilterProps) => (
  <View style={styles.filter}>
    <Touchable hitSlop={0} onPress={onPress} style={styles.row}>
      <SvgIcon name={icon} size={24} color={ColorEnum.gray600} />
      <AppText style={styles.name}>{title}</AppText>
      <SvgIcon name="arrowRight" size={20} color={ColorEnum.gray400} />
    </Touchable>
    {chosen && (
      <View style={styles.chip}>
        <AppText style={styles.chosen}>{chosen}</AppText>
        <Touchable aria-label={`Bỏ ${chosen}`} onPress={onClear}>
          <SvgIcon name="close" size={16} color={ColorEnum.main} />
        </Touchable>
      </View>
    )}
  </View>
);
type FilterProps = { icon: IconName; title: string; chosen?: string; onPress: () => void; onClear: () => void };

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: configs.statusBarHeight, backgroundColor: ColorEnum.white },
  fill: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 56,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: ColorEnum.neutral10,
  },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '600' },
  rows: { paddingHorizontal: 16 },
  filter: { borderBottomWidth: 1, borderBottomColor: ColorEnum.neutral10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  name: { flex: 1, fontSize: 15, lineHeight: 22 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    marginLeft: 36,
    marginBottom: 16,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: ColorEnum.main,
  },
  chosen: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: ColorEnum.main },
  footer: { flexDirection: 'row', gap: 12 },
});
