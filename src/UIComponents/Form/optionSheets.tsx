import { type Ref, useImperativeHandle, useRef } from 'react';
import type { Id } from '#/services/dataServices/wire';
import { type CityEntry, citiesOf, experienceName, type FilterOption, optionsOf } from '#/services/options';
import { verticalScale } from '#/services/scaling';
import { useAppSelector } from '#/services/store/hooks';
import type { Option } from '#/services/systemModel';
import { answerOf, everything, type FilterSheetHandle, SearchableSelectSheet } from './SearchableSelectSheet';
import { WheelPickerModal, type WheelPickerModalHandle } from './WheelPickerModal';

// One sheet for each filter. A screen keeps them mounted, opens them through their handle and hears the choice through
// `onSelect`: nothing stands for "Tất cả".

type Common<Item> = {
  ref?: Ref<FilterSheetHandle>;
  onSelect: (choice?: Item) => void;
  /** The configuration's own entry, or a key as text with its label */
  defaultSelected?: Item;
  /** Closed without a choice */
  onCloseModal?: () => void;
  /** It has left the screen, with a choice or without. */
  onHidden?: () => void;
};
type OfCities = Common<CityEntry> & { disableDefaultSelected?: boolean };

const useConfigs = () => useAppSelector(state => state.systemState.systemConfigs);
const withEverything = <Item,>(options: Item[], entry: Item) => (options.length ? [entry, ...options] : []);

export function CityFilterSheet({
  onSelect,
  onCloseModal,
  disableOptionAllCity,
  ...others
}: OfCities & { disableOptionAllCity?: boolean }) {
  const provinces = citiesOf(useConfigs()).filter(({ parent }) => parent === 0);
  const all = { ...everything, parent: 0, short_name: '', postal_code: 0 };
  return (
    <SearchableSelectSheet
      {...others}
      title="Chọn tỉnh thành"
      data={disableOptionAllCity ? provinces : withEverything(provinces, all)}
      onSelectItem={entry => onSelect(answerOf(entry))}
      onClose={onCloseModal}
    />
  );
}

/** Answers exactly once each time it is shown, also when it is closed without a choice or has nothing to show. */
export function DistrictFilterSheet({ ref, cityID, onSelect, onCloseModal, defaultSelected, ...others }: OfCities & { cityID?: Id }) {
  const districts = citiesOf(useConfigs()).filter(({ parent }) => parent === cityID);
  const all = { ...everything, parent: 0, short_name: everything.name, postal_code: 0 };
  const sheet = useRef<FilterSheetHandle>(null);
  const hasAnswered = useRef(true);
  const answer = (district?: CityEntry) => {
    if (hasAnswered.current) return;
    hasAnswered.current = true;
    onSelect(district);
  };
  useImperativeHandle(ref, () => ({
    show: () => {
      hasAnswered.current = false;
      if (districts.length) return sheet.current?.show();
      answer();
      others.onHidden?.();
    },
    close: () => sheet.current?.close(),
  }));
  return (
    <SearchableSelectSheet
      {...others}
      ref={sheet}
      title="Chọn Quận / huyện"
      data={withEverything(districts, all)}
      renderItem={({ short_name }) => short_name}
      defaultSelected={defaultSelected}
      onSelectItem={entry => answer(answerOf(entry))}
      onClose={() => {
        answer(districts.some(({ id }) => id === defaultSelected?.id) ? defaultSelected : undefined);
        onCloseModal?.();
      }}
    />
  );
}

export function SalaryFilterSheet({ onSelect, onCloseModal, ...others }: Common<FilterOption>) {
  const salary = useConfigs().config?.salary;
  return (
    <SearchableSelectSheet
      {...others}
      title="Chọn mức lương"
      data={salary ? [everything, ...optionsOf(salary)] : []}
      disableSearch
      onSelectItem={entry => onSelect(answerOf(entry))}
      onClose={onCloseModal}
    />
  );
}

/** A wheel. Its answer carries the name as it shows it. */
export function ExperienceFilterSheet({ ref, onSelect, defaultSelected }: Omit<Common<FilterOption>, 'onCloseModal'>) {
  const exp = useConfigs().config?.exp;
  const options = optionsOf(exp).map(({ id, name }) => ({ id, name: experienceName(name) }));
  const wheel = useRef<WheelPickerModalHandle>(null);
  useImperativeHandle(ref, () => ({ show: () => wheel.current?.show(), close: () => wheel.current?.hide() }));
  return (
    <WheelPickerModal
      ref={wheel}
      title="Chọn số năm kinh nghiệm"
      data={exp ? [everything.name, ...options.map(({ name }) => name)] : []}
      defaultSelected={[defaultSelected?.name ?? everything.name]}
      onSelectItem={([chosen]) => {
        const id = options.find(({ name }) => name === chosen)?.id ?? 0;
        onSelect(chosen === everything.name ? undefined : { id, name: chosen });
      }}
    />
  );
}

export function CategoryFilterSheet({ onSelect, ...others }: Omit<Common<Option>, 'onCloseModal'>) {
  const { categories = [] } = useConfigs();
  return (
    <SearchableSelectSheet
      {...others}
      title="Chọn ngành nghề"
      data={[everything, ...categories]}
      onSelectItem={entry => onSelect(answerOf(entry))}
    />
  );
}

export function JobTypeFilterSheet({ onSelect, ...others }: Omit<Common<FilterOption>, 'onCloseModal'>) {
  const types = useConfigs().config?.job_type;
  return (
    <SearchableSelectSheet
      {...others}
      title="Chọn loại hình"
      data={types ? [everything, ...optionsOf(types)] : []}
      disableSearch
      height={verticalScale(300)}
      onSelectItem={entry => onSelect(answerOf(entry))}
    />
  );
}
