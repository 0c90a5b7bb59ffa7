import ImagePicker from 'react-native-image-crop-picker';

export type PickedPicture = {
  path: string;
  filename?: string;
  mime: string;
  size: number;
  width: number;
  height: number;
  /** The picture in Base64; empty for one that was not cropped, which may be too large to be held as text. */
  data: string;
};
export type PictureRequest = { from: 'library' | 'camera'; crop: boolean; width: number; height: number };
/** Without a picture: whether the system refused access or the user cancelled. */
export type PictureResult = { picture?: PickedPicture; refused?: boolean };

const texts = {
  cropperChooseText: 'Chọn',
  cropperCancelText: 'Hủy',
  cropperToolbarTitle: 'Chỉnh sửa ảnh',
  loadingLabelText: 'Đang xử lý…',
};

/** Android gives the path as it reads, with the name that the user has given the picture: "Bằng khen #1.png". */
const asAddress = (path: string) => encodeURI(path).replace(/[?#]/g, encodeURIComponent);

const isRefusal = (error: unknown) =>
  error instanceof Error && 'code' in error && (error.code === 'E_NO_LIBRARY_PERMISSION' || error.code === 'E_NO_CAMERA_PERMISSION');

export async function takePicture({ from, crop, width, height }: PictureRequest): Promise<PictureResult> {
  const open = from === 'camera' ? ImagePicker.openCamera : ImagePicker.openPicker;
  try {
    const picked = await open({ mediaType: 'photo', cropping: crop, width, height, includeBase64: crop, forceJpg: true, ...texts });
    // A photo that was turned into a JPEG still has the name of the format it had before. On Android some stay as they are.
    const filename = picked.mime === 'image/jpeg' ? picked.filename?.replace(/\.\w+$/, '.jpg') : picked.filename;
    return { picture: { ...picked, path: asAddress(picked.path), filename, data: picked.data ?? '' } };
  } catch (error) {
    return { refused: isRefusal(error) };
  }
}
