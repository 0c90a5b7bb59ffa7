import { images } from '#/services/images';
import { Actions, type ModalProps } from '#/services/navigation';
import { Box } from '#/UIComponents/Box';
import { BoxButton } from './BoxButton';
import { BoxButtons, BoxMessage, BoxPicture } from './boxParts';

export function PremiumBox({ confirmMessage, confirmButtonText }: ModalProps<'PremiumBox'>) {
  return (
    <Box>
      <BoxPicture source={images.mimzoRate} size={100} />
      <BoxMessage message={confirmMessage} />
      <BoxButtons>
        <BoxButton title={confirmButtonText} onPress={Actions.pop} />
      </BoxButtons>
    </Box>
  );
}
