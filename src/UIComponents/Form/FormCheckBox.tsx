import { ChoiceLabel, type ChoiceProps, ChoiceRow, TickMark } from './ChoiceRow';

/** A tick box with a semi-bold label. The owner flips `active`. */
export function FormCheckBox(props: ChoiceProps) {
  return <TickBox {...props} fontWeight="600" />;
}

/** The same with a plain label, or with none. */
export function CheckBox(props: ChoiceProps) {
  return <TickBox {...props} fontWeight="400" />;
}

function TickBox({ active, label, onPress, style, fontWeight }: ChoiceProps & { fontWeight: '400' | '600' }) {
  return (
    <ChoiceRow role="checkbox" active={active} onPress={onPress} style={style} mark={<TickMark active={active} />}>
      {label == null ? null : <ChoiceLabel label={label} fontWeight={fontWeight} />}
    </ChoiceRow>
  );
}
