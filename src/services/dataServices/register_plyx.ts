import type { RegisterPlyxData } from '#/features/plyx/model';
import type { FormFields } from '#/services/http/form';
import { get, postForm, type Reply } from './wire';

/** Why a form was refused, by field. */
type Refusal = { errors?: Record<string, string | string[]> };

export const register_plyx = {
  getDataRegisterPlyx: () => get<Reply<RegisterPlyxData>>('/user/get-data-register-plyx'),
  submitForm: (form: FormFields) => postForm<Reply<Refusal>>('/register-user-potential-plyx', form),
};
