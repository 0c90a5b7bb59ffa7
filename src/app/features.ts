import * as auth from '#/features/auth';
import * as company from '#/features/company';
import * as cv from '#/features/cv';
import * as home from '#/features/home';
import * as jobs from '#/features/jobs';
import * as linkra from '#/features/linkra';
import * as notification from '#/features/notification';
import * as onboarding from '#/features/onboarding';
import * as plyx from '#/features/plyx';
import * as profile from '#/features/profile';
import * as survey from '#/features/survey';
import * as tools from '#/features/tools';
import * as uploadCV from '#/features/upload-cv';
import * as user from '#/features/user';

/** What the features add to the store. Each that has a part in it lists its own in its index. */
export const slices = {
  ...auth.slices,
  ...company.slices,
  ...cv.slices,
  ...home.slices,
  ...jobs.slices,
  ...linkra.slices,
  ...notification.slices,
  ...onboarding.slices,
  ...plyx.slices,
  ...profile.slices,
  ...survey.slices,
  ...tools.slices,
  ...uploadCV.slices,
  ...user.slices,
};

export const watchers = {
  ...auth.watchers,
  ...company.watchers,
  ...cv.watchers,
  ...home.watchers,
  ...jobs.watchers,
  ...linkra.watchers,
  ...notification.watchers,
  ...onboarding.watchers,
  ...plyx.watchers,
  ...profile.watchers,
  ...survey.watchers,
  ...tools.watchers,
  ...uploadCV.watchers,
  ...user.watchers,
};
