import ImagePicker from 'react-native-image-crop-picker';
import { takePicture } from './pictures';

jest.mock('react-native-image-crop-picker', () => ({ openPicker: jest.fn() }));

it('gives the whole address of a picture, whatever its name', async () => {
  const filename = 'Bằng khen #1, hạng 5%?.png';
  const picked = { path: `file:///cache/${filename}`, filename, mime: 'image/png', size: 9, width: 1, height: 1 };
  jest.mocked(ImagePicker.openPicker).mockResolvedValue(picked as never);
  const { picture } = await takePicture({ from: 'library', crop: false, width: 300, height: 300 });
  expect(decodeURIComponent(new URL(picture?.path ?? '').pathname)).toBe(`/cache/${filename}`);
  expect(picture?.filename).toBe(filename);
});
