import { Actions } from '#/services/navigation';
import { utilities } from '#/services/utilities';
import { isWebAddress } from '#/services/utilities/links';

/** Shows a CV inside the app. */
export function viewCV(url?: string, title?: string) {
  if (isWebAddress(url)) Actions.ViewCV({ url, title });
  else utilities.showMessage('Không mở được url');
}
