import { chooseDocument } from '#/platform/documents';
import { showMessage } from './feedback';

/** One file of any type; nothing when the user cancels, or has heard that it cannot be read. */
export async function pickDocument() {
  try {
    return await chooseDocument();
  } catch {
    showMessage('Không đọc được file này. Vui lòng thử lại hoặc chọn file khác.');
  }
}
