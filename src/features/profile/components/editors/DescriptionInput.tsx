import { ColorEnum } from '#/services/colors';
import { AppText } from '#/UIComponents/AppText';
import { TextArea, type TextAreaProps } from '#/UIComponents/Form/TextArea';

/** A text box that counts. A longer text from elsewhere stays whole; it can only become shorter. */
export function DescriptionInput({ value, longest = 250, ...input }: Omit<TextAreaProps, 'maxLength'> & { longest?: number }) {
  const length = value?.length ?? 0;
  return (
    <>
      <TextArea {...input} value={value ?? ''} maxLength={Math.max(length, longest)} />
      <AppText style={{ alignSelf: 'flex-end', fontSize: 12, lineHeight: 18, color: ColorEnum.neutral40 }}>
        {length}/{longest}
      </AppText>
    </>
  );
}
