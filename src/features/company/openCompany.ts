import { gaEvents, trackingEvent } from '#/services/analytics';
import { openCompany as openPage } from '#/services/navigation/openCompany';
import type { CompanySummary } from './model';

/** From a list of companies. */
export function openCompany(company: CompanySummary) {
  trackingEvent(gaEvents.VIEW_COMPANY_DETAIL);
  openPage(company);
}

/** From the top companies, here and on the home tab. */
export function openTopCompany(company: CompanySummary) {
  trackingEvent(gaEvents.VIEW_COMPANY_DETAIL_TOP);
  openPage(company);
}
