import { useState } from 'react';

type Messages<Name extends string> = { [Field in Name]?: string };

/** What a form holds, and the messages of its last check. They stay until the next one. */
export function useCheckedForm<Form extends object, Name extends string>(start: Form, check: (form: Form) => Messages<Name>) {
  const [form, setForm] = useState(start);
  const [errors, setErrors] = useState<Messages<Name>>({});
  return {
    form,
    errors,
    change: (values: Partial<Form>) => setForm(held => ({ ...held, ...values })),
    isRight: () => {
      const found = check(form);
      setErrors(found);
      return !Object.values(found).some(Boolean);
    },
  };
}

export const required = (text: string | null | undefined, message: string) => (text?.trim() ? undefined : message);
