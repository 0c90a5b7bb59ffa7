import ImagePicker, { type Options } from 'react-native-image-crop-picker';
import { device } from './device';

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
/** Without a picture and a problem the user has cancelled. "camera", "file": the system gives no access to it. */
export type PictureResult = { picture?: PickedPicture; problem?: 'camera' | 'file' | 'failed' };

const texts = {
  cropperChooseText: 'Chọn',
  cropperCancelText: 'Hủy',
  cropperToolbarTitle: 'Chỉnh sửa ảnh',
  loadingLabelText: 'Đang xử lý…',
};

/** Android gives the path as it reads, with the name that the user has given the picture: "Bằng khen #1.png". */
const asAddress = (path: string) => encodeURI(path).replace(/[?#]/g, encodeURIComponent);

const problems: Record<string, PictureResult['problem']> = {
  E_PICKER_CANCELLED: undefined,
  // Older Android phones ask for files as well before they open the camera.
  E_NO_LIBRARY_PERMISSION: 'file',
  E_NO_CAMERA_PERMISSION: 'camera',
};
const problemOf = (error: unknown) => {
  const code = error instanceof Error && 'code' in error ? String(error.code) : '';
  return code in problems ? problems[code] : 'failed';
};

/**
 * Android's cropper cannot read HEIC or WebP, and says so only once the user is done. Picked without cropping but with less quality,
 * every picture becomes a JPEG first; a smaller one, so that those of 50 megapixels fit into the memory.
 */
async function pickAndCrop(options: Options) {
  const jpeg = { compressImageQuality: 0.95, compressImageMaxWidth: 2000, compressImageMaxHeight: 2000 };
  const { path } = await ImagePicker.openPicker({ mediaType: 'photo', ...jpeg });
  return ImagePicker.openCropper({ ...options, mediaType: 'photo', path });
}

export async function takePicture({ from, crop, width, height }: PictureRequest): Promise<PictureResult> {
  const openPicker = crop && device.isAndroid ? pickAndCrop : ImagePicker.openPicker;
  const open = from === 'camera' ? ImagePicker.openCamera : openPicker;
  try {
    const picked = await open({ mediaType: 'photo', cropping: crop, width, height, includeBase64: crop, forceJpg: true, ...texts });
    // A photo that was turned into a JPEG still has the name of the format it had before. On Android some stay as they are.
    const filename = picked.mime === 'image/jpeg' ? picked.filename?.replace(/\.\w+$/, '.jpg') : picked.filename;
    return { picture: { ...picked, path: asAddress(picked.path), filename, data: picked.data ?? '' } };
  } catch (error) {
    return { problem: problemOf(error) };
  }
}
