import { CVLanguageEnum } from '../model';
import { OptionPicker } from './OptionPicker';

const languages = [
  { value: CVLanguageEnum.VI, title: 'Tiếng Việt' },
  { value: CVLanguageEnum.EN, title: 'Tiếng Anh' },
  { value: CVLanguageEnum.JP, title: 'Tiếng Nhật' },
];

type CVLanguagePickerProps = { value: CVLanguageEnum; onChangeLanguage: (language: CVLanguageEnum) => void };
export const CVLanguagePicker = ({ value, onChangeLanguage }: CVLanguagePickerProps) => (
  <OptionPicker title="Ngôn ngữ" value={value} options={languages} onChange={onChangeLanguage} />
);
