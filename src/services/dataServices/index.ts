import { achievement } from './achievement';
import { auth } from './auth';
import { blog } from './blog';
import { CL } from './CL';
import { CV } from './CV';
import { chat } from './chat';
import { company } from './company';
import { companyList } from './companyList';
import { cvLibraryByIndustry } from './cvLibraryByIndustry';
import { eventList } from './eventList';
import { jobNotification } from './jobNotification';
import { jobs } from './jobs';
import { lightningJob } from './lightningJob';
import { miTest } from './miTest';
import { notification } from './notification';
import { others } from './others';
import { podcast } from './podcast';
import { profileOnline } from './profileOnline';
import { register_plyx } from './register_plyx';
import { survey } from './survey';
import { system } from './system';
import { topCompany } from './topCompany';
import { user } from './user';
import { userSenior } from './userSenior';
import { verifyPhoneNumber } from './verifyPhoneNumber';

/** Every operation of the platform's servers that the app uses, by group. */
export const dataServices = {
  notification,
  profileOnline,
  userSenior,
  auth,
  jobs,
  CV,
  CL,
  user,
  others,
  system,
  miTest,
  company,
  blog,
  topCompany,
  companyList,
  eventList,
  lightningJob,
  chat,
  survey,
  podcast,
  cvLibraryByIndustry,
  jobNotification,
  verifyPhoneNumber,
  achievement,
  register_plyx,
};
