import ImagePicker from 'react-native-image-crop-picker';
import { device } from './device';
import { takePicture } from './pictures';

jest.mock('react-native-image-crop-picker', () => ({ openPicker: jest.fn(), openCropper: jest.fn() }));
jest.mock('./device', () => ({ device: { isAndroid: true } }));
const picker = jest.mocked(ImagePicker);
const avatar = { from: 'library', crop: true, width: 300, height: 300 } as const;

it('gives the whole address of a picture, whatever its name', async () => {
  const filename = 'Bằng khen #1, hạng 5%?.png';
  const picked = { path: `file:///cache/${filename}`, filename, mime: 'image/png', size: 9, width: 1, height: 1 };
  jest.mocked(ImagePicker.openPicker).mockResolvedValue(picked as never);
  const { picture } = await takePicture({ ...avatar, crop: false });
  expect(decodeURIComponent(new URL(picture?.path ?? '').pathname)).toBe(`/cache/${filename}`);
  expect(picture?.filename).toBe(filename);
});

it('hands Android’s cropper a picture that it can read', async () => {
  picker.openPicker.mockReset().mockResolvedValue({ path: 'file:///converted.jpg' } as never);
  picker.openCropper.mockResolvedValue({ path: 'file:///cropped.jpg', data: 'AA==' } as never);
  await expect(takePicture(avatar)).resolves.toMatchObject({ picture: { path: 'file:///cropped.jpg', data: 'AA==' } });
  // With "cropping", or without any loss, it would get the picture as it is.
  expect(picker.openPicker).toHaveBeenCalledWith(expect.not.objectContaining({ cropping: true }));
  expect(picker.openPicker.mock.calls[0][0]).toHaveProperty('compressImageQuality', 0.95);
  expect(picker.openCropper).toHaveBeenCalledWith(
    expect.objectContaining({ path: 'file:///converted.jpg', width: 300, height: 300, includeBase64: true }),
  );
});

it.each([
  ['E_PICKER_CANCELLED', undefined],
  ['E_NO_LIBRARY_PERMISSION', 'file'],
  ['E_NO_IMAGE_DATA_FOUND', 'failed'],
])('tells what %s means', async (code, problem) => {
  Object.assign(device, { isAndroid: false });
  picker.openPicker.mockRejectedValue(Object.assign(new Error(code), { code }));
  await expect(takePicture(avatar)).resolves.toEqual({ problem });
});
