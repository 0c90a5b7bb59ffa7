import { OptionPicker } from '../../components/OptionPicker';
import { FilterCVTemplateEnum } from '../../model';

const orders = [
  { value: FilterCVTemplateEnum.NEWEST, title: 'Mới nhất' },
  { value: FilterCVTemplateEnum.MOST_USE, title: 'Dùng nhiều nhất' },
];

type CVTemplateSortFilterProps = { value: FilterCVTemplateEnum; onChangeFilter: (order: FilterCVTemplateEnum) => void };
export const CVTemplateSortFilter = ({ value, onChangeFilter }: CVTemplateSortFilterProps) => (
  <OptionPicker title="Sắp xếp theo" value={value} options={orders} onChange={onChangeFilter} />
);
