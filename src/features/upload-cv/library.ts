import { clActions } from '#/features/cv/state/clState';
import { cvActions } from '#/features/cv/state/cvState';
import { type LibraryCV, TypeCVFromLibrary } from '#/features/jobs/cvSources';
import type { OnlineProfile } from '#/features/profile/model';
import { gaEvents, trackingEvent } from '#/services/analytics';
import type { Id } from '#/services/dataServices/wire';
import { whileLoading } from '#/services/navigation';
import { dispatch } from '#/services/store/current';
import { utilities } from '#/services/utilities';
import type { CoverLetterItem, OnlineCVItem, UploadedCVItem } from './model';

/** A CV of any kind, as its actions need it. */
export type LibraryCVItem = LibraryCV & {
  view_url?: string;
  is_primary?: boolean;
  download_url?: string;
  template_name?: string;
  is_cv_builder?: boolean;
};

export const onlineCV = ({ cv_id, title, preview_url, is_primary, download_url, template_name, is_cv_builder }: OnlineCVItem) => ({
  ...{ id: cv_id, type: TypeCVFromLibrary.ONLINE, title, view_url: preview_url },
  ...{ is_primary: Boolean(is_primary), download_url, template_name, is_cv_builder },
});
export const uploadedCV = ({ id, title, view_url, is_primary }: UploadedCVItem) => ({
  ...{ id, type: TypeCVFromLibrary.UPLOAD, title, view_url, is_primary: Boolean(is_primary) },
});
export const profileCV = ({ cv_id, preview_url, is_primary, download_url }: OnlineProfile) => ({
  ...{ id: cv_id, type: TypeCVFromLibrary.PROFILE, title: 'Velka Profile', view_url: preview_url, is_primary, download_url },
});

/** The workers open the editor once the document has come. */
export function editCV(cv_id: Id, template_name: string) {
  dispatch(cvActions.resetCVData());
  dispatch(cvActions.getEditCV({ cv_id: String(cv_id), template_name, color: null }));
}
export function editLetter({ cover_letter_id: cl_id, template_name }: CoverLetterItem) {
  dispatch(clActions.resetCLData());
  dispatch(clActions.getEditCL({ cl_id, template_name }));
}

export function setPrimary({ id, type }: LibraryCVItem) {
  dispatch(type === TypeCVFromLibrary.UPLOAD ? cvActions.setPrimaryUploadCV({ id }) : cvActions.setPrimaryCV({ cv_id: id }));
}

export function downloadLibraryCV({ id, type, title: downloadFileName, download_url }: LibraryCVItem) {
  if (type === TypeCVFromLibrary.UPLOAD) return save(() => utilities.downloadUploadCV(id, { downloadFileName }));
  return downloadDocument(downloadFileName, download_url);
}
export const downloadDocument = async (downloadFileName: string, url?: string) =>
  url ? save(() => utilities.downloadCV(url, { downloadFileName })) : undefined;

async function save(download: () => Promise<boolean | undefined>) {
  if (await whileLoading(download)) trackingEvent(gaEvents.DOWNLOAD_CV);
}
