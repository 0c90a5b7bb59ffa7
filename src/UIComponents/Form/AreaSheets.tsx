import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { CityEntry } from '#/services/options';
import { CityFilterSheet, DistrictFilterSheet } from './optionSheets';
import type { FilterSheetHandle } from './SearchableSelectSheet';

/** A province and a district in it. Without the district it is the whole province, without both the whole country. */
export type Area = { city?: CityEntry; district?: CityEntry };
export type AreaSheetsHandle = {
  show: () => void;
  /** Asks for a district of the present province only. */
  showDistricts: () => void;
};
type AreaSheetsProps = Area & {
  ref?: Ref<AreaSheetsHandle>;
  /** For a form that shows the province before its district is known. */
  onSelectCity?: (city?: CityEntry) => void;
  /** The province counts only together with the answer about its district. */
  onSelect: (area: Area) => void;
  /** The last of the two has left the screen, with an answer or without. */
  onHidden?: () => void;
  disableOptionAllCity?: boolean;
  disableDefaultSelected?: boolean;
};

/** Asks for a province and, once that sheet has gone, for a district in it. */
export function AreaSheets({
  ref,
  city,
  district,
  onSelectCity,
  onSelect,
  onHidden,
  disableOptionAllCity,
  disableDefaultSelected,
}: AreaSheetsProps) {
  const cities = useRef<FilterSheetHandle>(null);
  const districts = useRef<FilterSheetHandle>(null);
  const [picked, setPicked] = useState<{ city?: CityEntry }>();
  const province = picked ? picked.city : city;
  useImperativeHandle(ref, () => ({
    show: () => {
      setPicked(undefined);
      cities.current?.show();
    },
    showDistricts: () => {
      if (city) districts.current?.show();
    },
  }));
  return (
    <>
      <CityFilterSheet
        ref={cities}
        defaultSelected={city}
        disableOptionAllCity={disableOptionAllCity}
        disableDefaultSelected={disableDefaultSelected}
        onSelect={chosen => {
          setPicked({ city: chosen });
          onSelectCity?.(chosen);
        }}
        onHidden={picked ? () => districts.current?.show() : onHidden}
      />
      <DistrictFilterSheet
        ref={districts}
        cityID={province?.id}
        defaultSelected={district}
        disableDefaultSelected={disableDefaultSelected}
        onSelect={chosen => {
          setPicked(undefined);
          onSelect({ city: province, district: chosen });
        }}
        onHidden={onHidden}
      />
    </>
  );
}
