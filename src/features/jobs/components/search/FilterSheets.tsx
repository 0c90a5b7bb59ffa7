import { type Ref, useImperativeHandle, useRef } from 'react';
import { citiesOf, experienceName, optionAt } from '#/services/options';
import { useAppSelector } from '#/services/store/hooks';
import { AreaSheets, type AreaSheetsHandle } from '#/UIComponents/Form/AreaSheets';
import { ExperienceFilterSheet, SalaryFilterSheet } from '#/UIComponents/Form/optionSheets';
import type { FilterSheetHandle } from '#/UIComponents/Form/SearchableSelectSheet';
import type { Id } from '../../model';
import type { SearchFilterState } from '../../search';

export type SheetName = 'city' | 'district' | 'exp' | 'salary';
export type FilterSheetsHandle = { show: (sheet: SheetName) => void };
type FilterSheetsProps = {
  ref?: Ref<FilterSheetsHandle>;
  filters: SearchFilterState;
  onChange: (change: SearchFilterState) => void;
};

/** The sheets of a search screen. */
export function FilterSheets({ ref, filters, onChange }: FilterSheetsProps) {
  const systemConfigs = useAppSelector(state => state.systemState.systemConfigs);
  const cities = citiesOf(systemConfigs);
  const find = (wanted?: Id) => cities.find(({ id }) => id === wanted);
  const { salary, exp } = systemConfigs.config ?? {};
  const experience = optionAt(exp, filters.expID);

  const area = useRef<AreaSheetsHandle>(null);
  const experiences = useRef<FilterSheetHandle>(null);
  const salaries = useRef<FilterSheetHandle>(null);
  const sheets = {
    city: () => area.current?.show(),
    district: () => area.current?.showDistricts(),
    exp: () => experiences.current?.show(),
    salary: () => salaries.current?.show(),
  };
  useImperativeHandle(ref, () => ({ show: sheet => sheets[sheet]() }));
  return (
    <>
      <AreaSheets
        ref={area}
        city={find(filters.cityID)}
        district={find(filters.districtID)}
        onSelect={({ city, district }) => onChange({ cityID: city?.id, districtID: district?.id })}
      />
      <ExperienceFilterSheet
        ref={experiences}
        defaultSelected={experience && { ...experience, name: experienceName(experience.name) }}
        onSelect={choice => onChange({ expID: choice?.id })}
      />
      <SalaryFilterSheet
        ref={salaries}
        defaultSelected={optionAt(salary, filters.salaryID && String(filters.salaryID))}
        onSelect={choice => onChange({ salaryID: choice?.id })}
      />
    </>
  );
}
