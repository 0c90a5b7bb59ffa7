import type { Routes } from '#/services/navigation';
import { CreateCV } from './screens/CreateCV';
import { CVLibraryByIndustryList } from './screens/CVLibraryByIndustryList';
import { EmployerViewCV } from './screens/EmployerViewCV';
import { UploadCV } from './screens/UploadCV';
import { ViewCV } from './screens/ViewCV';
import { ViewCVTemplateByIndustry } from './screens/ViewCVTemplateByIndustry';

declare module '#/services/navigation' {
  interface RouteParams {
    /** `tabIndex` 1 shows the cover letters. */
    CreateCV: { tabIndex?: number; showBackButton?: boolean } | undefined;
    UploadCV: undefined;
    ViewCV: { url?: string; title?: string };
    EmployerViewCV: undefined;
    CVLibraryByIndustryList: undefined;
    /** `description` is the industry, `level` and `language` are names to show. */
    ViewCVTemplateByIndustry: { link: string; title: string; description: string; level: string; language?: string };
  }
}

export const routes: Routes = {
  tabs: [{ name: 'CreateCV', getScreen: () => CreateCV }],
  main: [
    { name: 'CreateCV', getScreen: () => CreateCV },
    { name: 'UploadCV', getScreen: () => UploadCV },
    { name: 'ViewCV', getScreen: () => ViewCV },
    { name: 'EmployerViewCV', getScreen: () => EmployerViewCV },
    { name: 'CVLibraryByIndustryList', getScreen: () => CVLibraryByIndustryList },
    { name: 'ViewCVTemplateByIndustry', getScreen: () => ViewCVTemplateByIndustry },
  ],
};
