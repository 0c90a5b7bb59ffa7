import { type FieldErrors, type FieldValues, get, type Resolver, set } from 'react-hook-form';
import { type Schema, ValidationError } from 'yup';

/** Lets a yup schema check a form: `useForm({ resolver: yupResolver(schema) })`. A field shows the first message it gets. */
export function yupResolver<Input extends FieldValues, Output extends FieldValues>(
  schema: Schema<Output>,
): Resolver<Input, unknown, Output> {
  return async values => {
    try {
      return { values: await schema.validate(values, { abortEarly: false }), errors: {} };
    } catch (error) {
      if (!(error instanceof ValidationError)) throw error;
      const errors: FieldErrors<Input> = {};
      for (const { path = 'root', type, message } of error.inner.length > 0 ? error.inner : [error]) {
        if (!get(errors, path)) set(errors, path, { type, message });
      }
      return { values: {}, errors };
    }
  };
}
