import { ProfileLanguageArrayData } from '../../professionalTables';
import { OnePicker, type PickerProps } from './pickers';

export const LanguagePickerModal = ({ ref }: PickerProps) => (
  <OnePicker
    ref={ref}
    title="Chọn ngoại ngữ"
    placeholder="Ngoại ngữ bạn muốn tìm"
    focusesAtOnce
    takesOwnWords={false}
    find={keyword => ProfileLanguageArrayData.filter(({ name }) => name.includes(keyword))}
  />
);
