import type { Id } from '#/services/dataServices/wire';
import type { Routes } from '#/services/navigation';
import { BadgeCandidateDetail } from './screens/BadgeCandidateDetail';
import { BenefitsUsingPlyx } from './screens/BenefitsUsingPlyx';
import { EmployerGiveBadges } from './screens/EmployerGiveBadges';
import { EmployerProfile } from './screens/EmployerProfile';
import { IntroRegisterPlyx } from './screens/IntroRegisterPlyx';
import { RegisterPlyx } from './screens/RegisterPlyx';
import { UpdateDesiredJob } from './screens/UpdateDesiredJob';
import { UploadCVLinkedin } from './screens/UploadCVLinkedin';
import { UploadCVOnline } from './screens/UploadCVOnline';

declare module '#/services/navigation' {
  interface RouteParams {
    UploadCVOnline: undefined;
    UploadCVLinkedin: undefined;
    /** `responseRate` is told only by a conversation; `showAction` offers to dismiss the employer or to write to them. */
    EmployerProfile: { employerID?: Id; responseRate?: string; showAction?: boolean };
    BadgeCandidateDetail: { type: string; quantity?: number };
    /** As a notification names them */
    EmployerGiveBadges: { types?: unknown; employer_id?: Id; employer_name?: string; company_name?: string };
    BenefitsUsingPlyx: undefined;
    /** `onPressLater` leads back to where the invitation was opened. The form sets `isSent`. */
    IntroRegisterPlyx: { onPressLater?: () => void; isSent?: boolean };
    RegisterPlyx: { onPressLater?: () => void };
    UpdateDesiredJob: undefined;
  }
}

export const routes: Routes = {
  main: [
    { name: 'UploadCVOnline', getScreen: () => UploadCVOnline },
    { name: 'UploadCVLinkedin', getScreen: () => UploadCVLinkedin },
    { name: 'UpdateDesiredJob', getScreen: () => UpdateDesiredJob },
    { name: 'EmployerProfile', getScreen: () => EmployerProfile },
    { name: 'BadgeCandidateDetail', getScreen: () => BadgeCandidateDetail },
    { name: 'EmployerGiveBadges', getScreen: () => EmployerGiveBadges },
    { name: 'IntroRegisterPlyx', getScreen: () => IntroRegisterPlyx },
    { name: 'RegisterPlyx', getScreen: () => RegisterPlyx },
    { name: 'BenefitsUsingPlyx', getScreen: () => BenefitsUsingPlyx },
  ],
};
