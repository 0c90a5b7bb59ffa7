import type { ImageRequireSource } from 'react-native';
import { images } from '#/services/images';
import { Actions, type ModalProps } from '#/services/navigation';
import { Box } from '#/UIComponents/Box';
import { BoxButton } from './BoxButton';
import { BoxButtons, BoxMessage, BoxPicture } from './boxParts';

export function ConfirmBox({
  confirmMessage,
  confirmButtonText,
  cancelButtonText,
  onConfirm,
  onCancel,
  showType,
  imageName = 'confirm',
}: ModalProps<'ConfirmBox'>) {
  const picture = pictureOf(imageName);
  const confirm = () => {
    Actions.pop();
    onConfirm?.();
  };
  return (
    <Box>
      {isPicture(picture) && <BoxPicture source={picture} />}
      <BoxMessage message={confirmMessage} />
      <BoxButtons>
        <BoxButton title={cancelButtonText} kind="quiet" onPress={onCancel ?? Actions.pop} />
        <BoxButton title={confirmButtonText} kind={showType === 'danger' ? 'danger' : 'main'} onPress={confirm} />
      </BoxButtons>
    </Box>
  );
}

/** The name comes from callers all over the app; some keys hold groups of pictures. */
const pictureOf = (name: string) => Object.entries(images).find(([key]) => key === name)?.[1];
const isPicture = (value: unknown): value is ImageRequireSource =>
  typeof value === 'number' || (typeof value === 'object' && value !== null && 'uri' in value);
