import type { Routes } from '#/services/navigation';
import { CreateCV } from './screens/CreateCV';
import { UploadCV } from './screens/UploadCV';
import { ViewCV } from './screens/ViewCV';

declare module '#/services/navigation' {
  interface RouteParams {
    /** `tabIndex` 1 shows the cover letters. */
    CreateCV: { tabIndex?: number; showBackButton?: boolean } | undefined;
    UploadCV: undefined;
    ViewCV: { url?: string; title?: string };
  }
}

export const routes: Routes = {
  tabs: [{ name: 'CreateCV', getScreen: () => CreateCV }],
  main: [
    { name: 'CreateCV', getScreen: () => CreateCV },
    { name: 'UploadCV', getScreen: () => UploadCV },
    { name: 'ViewCV', getScreen: () => ViewCV },
  ],
};
