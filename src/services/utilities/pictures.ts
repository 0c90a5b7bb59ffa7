import { linking } from '#/platform/linking';
import { type PickedPicture, takePicture } from '#/platform/pictures';
import { showConfirm, showMessage } from './feedback';

const DEFAULT_IMAGE_SIZE = { width: 300, height: 300 };

/** "721/248" as a number; 1 for what cannot be read. */
function readRatio(ratio?: string | number | null) {
  const [width, height = 1] = String(ratio ?? '')
    .split('/')
    .map(Number);
  const value = Number(width) / height;
  return Number.isFinite(value) && value > 0 ? value : 1;
}

const missing = (what: string) =>
  showConfirm(
    'Thông báo',
    `Vui lòng kiểm tra và cấp quyền truy cập ${what} để sử dụng tính năng này, bạn có muốn thay đổi cài đặt?`,
    'Cài đặt',
    'Hủy',
    linking.openSettings,
  );

/** Completes with a picture only: after a cancelled or failed choice the caller hears nothing, but the user hears of a failure. */
const taking =
  (from: 'library' | 'camera') =>
  (crop = false, ratio?: string | number | null) =>
    new Promise<PickedPicture>(resolve => {
      const { width, height } = DEFAULT_IMAGE_SIZE;
      void takePicture({ from, crop, width: width * readRatio(ratio), height }).then(({ picture, problem }) => {
        if (picture) resolve(picture);
        else if (problem === 'failed') showMessage('Không lấy được ảnh này, vui lòng thử lại hoặc chọn ảnh khác');
        else if (problem) missing(problem);
      });
    });

export const pickerImage = taking('library');
export const openCamera = taking('camera');
