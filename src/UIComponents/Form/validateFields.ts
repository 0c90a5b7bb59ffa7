export type ValidatedHandle = {
  /** Shows and returns the message of the first rule that the text breaks; the empty text when it keeps them all. */
  validate: (text?: string) => string;
  focus: () => void;
};

/** For a submit button: every field shows its message, the first failing one gets the focus. True when all pass. */
export function validateFields(fields: readonly (ValidatedHandle | null)[]) {
  const failing = fields.filter(field => field?.validate());
  failing[0]?.focus();
  return failing.length === 0;
}
