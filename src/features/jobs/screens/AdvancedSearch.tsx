import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions } from '#/services/navigation';
import { type FilterOption, optionsOf } from '#/services/options';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { SelectBox } from '#/UIComponents/Form/SelectBox';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';
import { NavBar } from '#/UIComponents/NavBar';
import { PageFooter } from '#/UIComponents/PageFooter';
import type { FilterChoice, FilterChoices } from '../model';
import { filterId, placeFilters } from '../search';
import { jobActions } from '../state/jobState';

const everything = { id: undefined, name: 'Tất cả' };

/** The filters of the job map. */
export function AdvancedSearch() {
  const dispatch = useAppDispatch();
  const { cities = [], categories = [], config } = useAppSelector(state => state.systemState.systemConfigs);
  const { city, district, category, salary, exp, jobType } = useAppSelector(state => state.jobState);
  // Provinces and districts share a field.
  const place = typeof district === 'object' && district?.id ? district : city;
  const [chosen, setChosen] = useState<FilterChoices>({ city: place, category, salary, exp, jobType });

  const leaveWith = (filterOptions: FilterChoices) => {
    dispatch(jobActions.setFilterCriteria({ filterOptions }));
    Actions.pop();
  };
  const field = (key: keyof FilterChoices, label: string, title: string, options: FilterOption[]) => (
    <View style={styles.field}>
      <AppText style={styles.label}>{label}</AppText>
      <SelectBox
        title={nameIn(options, chosen[key])}
        popupTitle={title}
        data={[everything, ...options]}
        onSelectItem={option => setChosen(held => ({ ...held, [key]: option }))}
      />
    </View>
  );
  return (
    <View style={styles.screen}>
      <NavBar title="Tìm kiếm nâng cao" />
      <KeyboardScrollView
        contentContainerStyle={styles.form}
        footer={
          <PageFooter style={styles.footer}>
            <Button title="Hủy bộ lọc" kind="outline" style={styles.button} onPress={() => leaveWith({})} />
            <Button title="Tìm kiếm" style={styles.button} onPress={() => leaveWith({ ...chosen, ...placeFilters(chosen.city, cities) })} />
          </PageFooter>
        }
      >
        {field('city', 'Khu vực', 'Chọn khu vực', cities)}
        {field('category', 'Ngành nghề', 'Chọn ngành nghề', categories)}
        {field('salary', 'Mức lương', 'Chọn mức lương', optionsOf(config?.salary))}
        {field('exp', 'Kinh nghiệm', 'Kinh nghiệm làm việc', optionsOf(config?.exp))}
        {field('jobType', 'Loại hình', 'Loại hình công việc', optionsOf(config?.job_type))}
      </KeyboardScrollView>
    </View>
  );
}

/** Other screens keep ids alone, and the map goes by those as well. */
const nameIn = (options: FilterOption[], choice: FilterChoice) =>
  options.find(({ id }) => String(id) === String(filterId(choice)))?.name ?? everything.name;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  form: { gap: 20, paddingHorizontal: 16, paddingTop: 20, paddingBottom: 80 },
  field: { gap: 8 },
  label: { fontSize: 15, lineHeight: 22, fontWeight: '700' },
  footer: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
