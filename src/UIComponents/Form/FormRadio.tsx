import { ChoiceLabel, type ChoiceProps, ChoiceRow, RadioMark } from './ChoiceRow';

/** One of several choices. The owner moves `active`. */
export function FormRadio({ active, label, onPress, style }: ChoiceProps) {
  return (
    <ChoiceRow role="radio" active={active} onPress={onPress} style={style} mark={<RadioMark active={active} />}>
      <ChoiceLabel label={label} fontWeight="400" />
    </ChoiceRow>
  );
}
