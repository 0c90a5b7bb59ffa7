/*
 * Gathers the operations of all groups into one flat list and finds those that answer a path. Each
 * operation gets its group name, a test for whether a path fits, and a reader for the parameters
 * in it, the last two sharing one pattern built at load.
 */
import type { Operation } from '../operation';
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

/** In the order of the app's catalogue. */
const groups: Record<string, Operation[]> = {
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

export const operations = Object.entries(groups).flatMap(([group, members]) =>
  members.map(member => {
    // '/conversations/{id}' becomes ^/conversations/(?<id>[^/]+)$, so a parameter takes exactly
    // one non-empty segment and the whole path must fit.
    const pattern = new RegExp(`^${member.path.replace(/\{(\w+)\}/g, '(?<$1>[^/]+)')}$`);
    return {
      ...member,
      group,
      fits: (path: string) => pattern.test(path),
      // Values are decoded after the match, so an encoded slash stays inside its parameter. A path
      // that doesn't fit gives an empty object.
      paramsOf: (path: string) =>
        Object.fromEntries(Object.entries(pattern.exec(path)?.groups ?? {}).map(([name, value]) => [name, decodeURIComponent(value)])),
    };
  }),
);

/** The operations at an address. One with a literal path comes before one where {id} would also fit. */
export function findOperations(path: string) {
  // '/conversations/find-conversation' also fits '/conversations/{id}', and the literal one wins.
  // Several can still remain, such as GET and POST on '/job-notification-setting', so the caller
  // has to choose among them.
  const found = operations.filter(({ fits }) => fits(path));
  const literal = found.filter(candidate => candidate.path === path);
  return literal.length ? literal : found;
}
