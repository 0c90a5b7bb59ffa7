import type { PickedPicture, PictureRequest, PictureResult } from './pictures';
import { logCall } from './standIn.web';

export type { PickedPicture, PictureRequest, PictureResult };

const jpeg = 'image/jpeg';

const chooseFile = (from: PictureRequest['from']) =>
  new Promise<File | undefined>(resolve => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
    if (from === 'camera') input.capture = 'environment';
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });

/** The largest part from the middle that has the wanted shape. */
async function cropMiddle(source: ImageBitmap, width: number, height: number): Promise<Blob> {
  const scale = Math.max(width / source.width, height / source.height);
  const [shownWidth, shownHeight] = [source.width * scale, source.height * scale];
  const canvas = Object.assign(document.createElement('canvas'), { width: Math.round(width), height: Math.round(height) });
  canvas.getContext('2d')?.drawImage(source, (width - shownWidth) / 2, (height - shownHeight) / 2, shownWidth, shownHeight);
  return new Promise((resolve, reject) =>
    canvas.toBlob(blob => (blob ? resolve(blob) : reject(new Error('The picture could not be cropped'))), jpeg, 0.9),
  );
}

const readBase64 = (file: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '');
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });

export async function takePicture({ from, crop, width, height }: PictureRequest): Promise<PictureResult> {
  logCall('pictures.take', { from, crop, width, height });
  const chosen = await chooseFile(from);
  if (!chosen) return {};
  try {
    const bitmap = await createImageBitmap(chosen);
    const file = crop ? new File([await cropMiddle(bitmap, width, height)], chosen.name, { type: jpeg }) : chosen;
    const size = crop ? { width: Math.round(width), height: Math.round(height) } : { width: bitmap.width, height: bitmap.height };
    const data = await readBase64(file);
    return { picture: { path: URL.createObjectURL(file), filename: chosen.name, mime: file.type, size: file.size, ...size, data } };
  } catch {
    return { problem: 'failed' };
  }
}
