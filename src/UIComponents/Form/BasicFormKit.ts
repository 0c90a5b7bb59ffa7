import { FormCheckBox } from './FormCheckBox';
import { FormInput, FormInputEye } from './FormInput';
import { FormLabel } from './FormLabel';
import { FormRadio } from './FormRadio';

export const BasicFormKit = { FormInput, FormLabel, FormInputEye, FormRadio, FormCheckBox };
