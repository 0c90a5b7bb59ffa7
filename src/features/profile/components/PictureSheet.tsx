import { utilities } from '#/services/utilities';
import { ActionSheet } from '#/UIComponents/ActionSheet';

type PictureSheetProps = {
  open: boolean;
  onClose: () => void;
  title: string;
  /** Width to height, as "721/248"; a square without it */
  ratio?: string;
  /** Gets the picture as a data address. */
  onTake: (picture: string) => void;
};

/** Asks where a new picture of the user comes from, and takes it from there. */
export function PictureSheet({ ratio, onTake, ...sheet }: PictureSheetProps) {
  const take = (picture: ReturnType<typeof utilities.openCamera>) => {
    void picture.then(({ mime, data }) => onTake(`data:${mime};base64,${data}`));
  };
  return (
    <ActionSheet
      {...sheet}
      options={[
        { title: 'Chụp ảnh', onPress: () => take(utilities.openCamera(true, ratio)) },
        { title: 'Chọn từ thư viện', onPress: () => take(utilities.pickerImage(true, ratio)) },
      ]}
    />
  );
}
