import { createDrafts } from '#/services/store/drafts';
import type { CompanyReviewForm } from './model';

/** Reviews by company. Who has followed a notification out of the form finds theirs again. */
export const reviewDrafts = createDrafts<Omit<CompanyReviewForm, 'id' | 'name'>>();
