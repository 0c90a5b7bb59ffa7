import { gaEvents } from '#/services/analytics';
import { HomePage } from './HomePage';

/** For guests and for everybody without a page of their own. */
export const JuniorHome = () => <HomePage displayEvent={gaEvents.JUNIOR_HOMEPAGE_DISPLAY} />;
export const SeniorHome = () => <HomePage displayEvent={gaEvents.SENIOR_HOMEPAGE_DISPLAY} />;
export const GraduateHome = () => <HomePage displayEvent={gaEvents.GRAD_HOMEPAGE_DISPLAY} />;
