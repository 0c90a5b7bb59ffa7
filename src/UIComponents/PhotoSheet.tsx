import type { PickedPicture } from '#/platform/pictures';
import { openCamera, pickerImage } from '#/services/utilities/pictures';
import { ActionSheet, type ActionSheetProps } from './ActionSheet';

type PhotoSheetProps = Pick<ActionSheetProps, 'open' | 'onClose' | 'title'> & {
  /** The whole picture counts, so the user is not asked to crop it. */
  isWhole?: boolean;
  /** Width to height, as "721/248"; a square without it */
  ratio?: string | number | null;
  /** Gets a picture only, never a cancelled choice. */
  onTake: (picture: PickedPicture) => void;
  /** Further rows */
  more?: ActionSheetProps['options'];
};

/** Asks where a new picture comes from, and takes it from there. */
export function PhotoSheet({ isWhole = false, ratio, onTake, more = [], ...sheet }: PhotoSheetProps) {
  const take = (from: typeof openCamera) => void from(!isWhole, ratio).then(onTake);
  return (
    <ActionSheet
      {...sheet}
      options={[
        { title: 'Chụp ảnh', onPress: () => take(openCamera) },
        { title: 'Chọn từ thư viện', onPress: () => take(pickerImage) },
        ...more,
      ]}
    />
  );
}
