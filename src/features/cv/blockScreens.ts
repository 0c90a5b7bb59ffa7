import type { RouteName } from '#/services/navigation';
import type { CVBlockKey } from './model';

/** Where each block of a CV is edited. */
export const SCREEN_OF_BLOCK = {
  profile: 'ProfileInfo',
  objective: 'Target',
  experience: 'Experience',
  research_experience: 'ResearchExp',
  education: 'Education',
  skillrate: 'SkillRate',
  skillgroup: 'SkillGroup',
  skills: 'Skills',
  activity: 'Activity',
  award: 'Award',
  certification: 'Certificate',
  interest: 'Interest',
  interests: 'Interests',
  project: 'Project',
  reference: 'ReferencePerson',
  additional_info: 'AdditionInfo',
} as const satisfies Record<CVBlockKey, RouteName>;

/** A layout may name blocks that this app does not know. */
export const isCVBlock = (name: string): name is CVBlockKey => Object.hasOwn(SCREEN_OF_BLOCK, name);
export const screenOfBlock = (name: string) => (isCVBlock(name) ? SCREEN_OF_BLOCK[name] : undefined);
