import type { Routes } from '#/services/navigation';

export const routes: Routes = {
  main: [
    { name: 'UploadCVOnline' },
    { name: 'UploadCVLinkedin' },
    { name: 'UpdateIntroduceYourSelf' },
    { name: 'CUDAchievement' },
    { name: 'CUDProfileWebsite' },
    { name: 'UpdateProfileSkill' },
    { name: 'CUDProfileLanguage' },
    { name: 'UpdatePersonalInformationProfile' },
    { name: 'UpdateDesiredJob' },
    { name: 'EmployerProfile' },
    { name: 'BadgeCandidateDetail' },
    { name: 'EmployerGiveBadges' },
    { name: 'IntroRegisterPlyx' },
    { name: 'RegisterPlyx' },
    { name: 'BenefitsUsingPlyx' },
  ],
};
