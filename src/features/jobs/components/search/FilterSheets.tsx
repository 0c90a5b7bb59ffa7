import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { citiesOf, experienceName, optionAt } from '#/services/options';
import { useAppSelector } from '#/services/store/hooks';
import { CityFilterSheet, DistrictFilterSheet, ExperienceFilterSheet, SalaryFilterSheet } from '#/UIComponents/Form/optionSheets';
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

  // A province counts only together with the answer about its district.
  const [pending, setPending] = useState<{ cityID?: Id }>();
  const { cityID } = pending ?? filters;

  const sheets = {
    city: useRef<FilterSheetHandle>(null),
    district: useRef<FilterSheetHandle>(null),
    exp: useRef<FilterSheetHandle>(null),
    salary: useRef<FilterSheetHandle>(null),
  };
  useImperativeHandle(ref, () => ({ show: sheet => sheets[sheet].current?.show() }));
  return (
    <>
      <CityFilterSheet
        ref={sheets.city}
        defaultSelected={find(filters.cityID)}
        onSelect={city => {
          setPending({ cityID: city?.id });
          // The first sheet has gone by then.
          setTimeout(() => sheets.district.current?.show(), 400);
        }}
      />
      <DistrictFilterSheet
        ref={sheets.district}
        cityID={cityID}
        defaultSelected={find(filters.districtID)}
        onSelect={district => {
          setPending(undefined);
          onChange({ cityID, districtID: district?.id });
        }}
      />
      <ExperienceFilterSheet
        ref={sheets.exp}
        defaultSelected={experience && { ...experience, name: experienceName(experience.name) }}
        onSelect={choice => onChange({ expID: choice?.id })}
      />
      <SalaryFilterSheet
        ref={sheets.salary}
        defaultSelected={optionAt(salary, filters.salaryID && String(filters.salaryID))}
        onSelect={choice => onChange({ salaryID: choice?.id })}
      />
    </>
  );
}
