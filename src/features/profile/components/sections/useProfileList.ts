import { useAppSelector } from '#/services/store/hooks';
import type { ProfileItems, ProfileSection } from '../../model';

const none: never[] = [];

/** A list of the online profile; empty while there is none. */
export const useProfileList = <Section extends ProfileSection>(section: Section): ProfileItems[Section][] =>
  useAppSelector(state => state.profileState.profileOnlineInfo.profile?.[section]) ?? none;
