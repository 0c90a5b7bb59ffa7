import { settings } from '#/platform/settings';

const text = (name: string, otherwise: string) => {
  const value = settings[name];
  return typeof value === 'string' && value ? value : otherwise;
};

/** Where users find help outside the app. */
export const support = {
  hotline: text('SUPPORT_HOTLINE', '1900\u00a00000'),
  email: text('SUPPORT_EMAIL', 'hotro@velka.example'),
  company: text('COMPANY_NAME', 'Công ty Cổ phần Velka Việt Nam'),
};
