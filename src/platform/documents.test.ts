import { getDocumentAsync } from 'expo-document-picker';
import { chooseDocument } from './documents';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('expo-file-system', () => ({ File: jest.fn(() => ({ bytes: async () => new Uint8Array(7) })) }));

test.each([
  ['CV Nguyễn An.PDF', 'application/octet-stream', 'application/pdf'],
  ['cv.v2.docx', undefined, 'application/vnd.openxmlformats-officedocument.wordprocessingml.document'],
  ['ảnh.png', 'image/png', 'image/png'],
  ['pdf.xyz', undefined, 'application/octet-stream'],
])('%s, told as %s, is %s', async (name, mimeType, type) => {
  jest
    .mocked(getDocumentAsync)
    .mockResolvedValue({ canceled: false, assets: [{ uri: 'content://1', name, mimeType, size: 9, lastModified: 0 }] });
  await expect(chooseDocument()).resolves.toMatchObject({ name, type });
});

it('measures a file whose size Android is not told', async () => {
  const file = { uri: 'content://1', name: 'CV.pdf', mimeType: 'application/pdf', size: undefined, lastModified: 0 };
  jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets: [file] });
  await expect(chooseDocument()).resolves.toMatchObject({ size: 7 });
});
