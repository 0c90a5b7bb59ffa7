import { openCompany as openPage } from '#/features/jobs/companyPage';
import { gaEvents, trackingEvent } from '#/services/analytics';
import type { CompanySummary } from './model';

/** From a list of companies. */
export function openCompany(company: CompanySummary) {
  trackingEvent(gaEvents.VIEW_COMPANY_DETAIL);
  openPage(company);
}
