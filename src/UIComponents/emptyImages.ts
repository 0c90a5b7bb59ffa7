// Written by art/build.ts.
import type { ImageRequireSource } from 'react-native';

const empty_company: ImageRequireSource = require('../assets/images/empty_images/empty_company.png');
const empty_cv: ImageRequireSource = require('../assets/images/empty_images/empty_cv.png');
const empty_cv_2: ImageRequireSource = require('../assets/images/empty_images/empty_cv_2.png');
const empty_cv_3: ImageRequireSource = require('../assets/images/empty_images/empty_cv_3.png');
const empty_cv_4: ImageRequireSource = require('../assets/images/empty_images/empty_cv_4.png');
const empty_employer_view_profile: ImageRequireSource = require('../assets/images/empty_images/empty_employer_view_profile.png');
const empty_job: ImageRequireSource = require('../assets/images/empty_images/empty_job.png');
const empty_1: ImageRequireSource = require('../assets/images/empty_images/empty_1.png');
const empty_notification: ImageRequireSource = require('../assets/images/empty_images/empty_notification.png');
const empty_blog_list: ImageRequireSource = require('../assets/images/empty_images/empty_blog_list.png');
const empty_2: ImageRequireSource = require('../assets/images/empty_images/empty_2.png');
const empty_3: ImageRequireSource = require('../assets/images/empty_images/empty_3.png');
const empty_outline_2: ImageRequireSource = require('../assets/images/empty_images/empty_outline_2.png');

/** The pictures of empty states by key. */
export const emptyImages = {
  company: empty_company,
  cv: empty_cv,
  cv2: empty_cv_2,
  cv3: empty_cv_3,
  cv4: empty_cv_4,
  employerViewCV: empty_employer_view_profile,
  job: empty_job,
  searchJob: empty_1,
  notification: empty_notification,
  blogList: empty_blog_list,
  empty1: empty_1,
  empty2: empty_2,
  empty3: empty_3,
  empty_outline_2,
} as const;
