import { CheckBox } from './FormCheckBox';
import { FormInput } from './FormInput';
import { FormLabel } from './FormLabel';
import { FormOpenModal } from './FormOpenModal';
import { ItemSelectType } from './ItemSelectType';
import { LinkInput } from './LinkInput';
import { SelectPhotoButton } from './SelectPhotoButton';
import { SwitchBlock } from './SwitchBlock';
import { Tag } from './Tag';
import { TagsContainer } from './TagsContainer';
import { TextArea } from './TextArea';
import { TimeInput } from './TimeInput';

export const FormKit = {
  FormLabel,
  FormInput,
  FormOpenModal,
  TimeInput,
  CheckBox,
  TextArea,
  SelectPhotoButton,
  LinkInput,
  SwitchBlock,
  ItemSelectType,
  Tag,
  TagsContainer,
};
