import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isFresh } from '#/services/store/freshness';
import { purge } from '#/services/store/purge';
import type { BasicInfo, ItemChange, PersonalInfo, ProfileItems, ProfileOnlineInfo, ProfileSection } from '../model';

type ProfileState = {
  isLoadingProfileOnline: boolean;
  profileOnlineInfo: ProfileOnlineInfo;
  /** The server said last that the user has no profile. */
  hasNoProfile: boolean;
  /** Loads are counted as they are sent. Here: all of them, the one whose answer is held, and the last one before a change. */
  asked: number;
  answered: number;
  outdated: number;
  /** When the record came that is held */
  answeredAt: number;
  /** Lists on their way to the server */
  saving: ProfileSection[];
};
export type FetchedProfile = { profileOnlineInfo?: ProfileOnlineInfo | null; since?: number };

const initialState: ProfileState = {
  isLoadingProfileOnline: false,
  profileOnlineInfo: {},
  hasNoProfile: false,
  asked: 0,
  answered: -1,
  outdated: -1,
  answeredAt: 0,
  saving: [],
};

type Saving<Key extends string, Item> = PayloadAction<
  { [Name in Key]: Item[] } & {
    /** What a success says, in place of the server's own words. */
    message?: string;
    /** Key of the route that gives way to a success; without it the one in front. */
    form?: string;
  }
>;
const begin = (state: ProfileState, section: ProfileSection) => {
  state.saving.push(section);
};

/** Answers come in any order; what was asked for last wins. */
const take = (state: ProfileState, asked: number) => {
  if (asked < state.answered) return false;
  state.answered = asked;
  state.answeredAt = Date.now();
  state.asked = Math.max(state.asked, asked);
  return true;
};
const endLoad = (state: ProfileState, asked: number) => {
  if (asked === state.asked) state.isLoadingProfileOnline = false;
};

const slice = createSlice({
  name: 'profileState',
  initialState,
  reducers: {
    getProfileOnline: state => {
      state.isLoadingProfileOnline = true;
      state.asked += 1;
    },
    /**
     * A record that a screen has fetched itself comes without `asked` and counts as the latest, unless there was a change after
     * it was sent for: `since` is the count of loads at that time.
     */
    getProfileOnlineSucceeded: (state, { payload }: PayloadAction<FetchedProfile & { asked?: number }>) => {
      const { asked = state.asked + 1, since } = payload;
      if (since !== undefined && state.outdated >= since) return;
      if (take(state, asked)) {
        const { profile } = payload.profileOnlineInfo ?? {};
        state.profileOnlineInfo = profile ? { profile } : {};
        state.hasNoProfile = !profile;
      }
      endLoad(state, asked);
    },
    getProfileOnlineFailed: (state, { payload }: PayloadAction<{ asked: number; hasNoProfile: boolean } | undefined>) => {
      const { asked = state.asked, hasNoProfile = false } = payload ?? {};
      if (hasNoProfile && take(state, asked)) state.hasNoProfile = true;
      endLoad(state, asked);
    },

    /** The text that was just saved shows before the record has been loaded again. */
    setIntroduceYourSelfProfile: (state, { payload }: PayloadAction<{ description: string }>) => {
      const { profile } = state.profileOnlineInfo;
      if (profile) profile.description = payload.description;
    },

    /** The server's record has changed, so the one held here no longer serves to build a save from. */
    profileChanged: state => {
      state.outdated = state.asked;
    },

    /** Adds, changes or deletes one item: builds the list of its section and saves it. */
    saveItem: (_state, _: PayloadAction<ItemChange>) => {},
    updateEducation: (state, _: Saving<'educations', ProfileItems['educations']>) => begin(state, 'educations'),
    updateExp: (state, _: Saving<'experiences', ProfileItems['experiences']>) => begin(state, 'experiences'),
    updateCertificate: (state, _: Saving<'certificates', ProfileItems['certificates']>) => begin(state, 'certificates'),
    updateAward: (state, _: Saving<'awards', ProfileItems['awards']> & { payload: { successMessage?: string } }) => begin(state, 'awards'),
    updateSkill: (state, _: Saving<'skills', ProfileItems['skills']>) => begin(state, 'skills'),
    updateCourse: (state, _: Saving<'courses', ProfileItems['courses']>) => begin(state, 'courses'),
    updateActivity: (state, _: Saving<'activities', ProfileItems['social_activities']>) => begin(state, 'social_activities'),
    updateProduct: (state, _: Saving<'products', ProfileItems['products']>) => begin(state, 'products'),
    updateProject: (state, _: Saving<'projects', ProfileItems['projects']>) => begin(state, 'projects'),
    saveEnded: (state, { payload }: PayloadAction<{ section: ProfileSection; hasLeft: boolean }>) => {
      state.saving.splice(state.saving.indexOf(payload.section), 1);
    },

    updatePersonalInfo: (_state, _: PayloadAction<{ dataPersonal: PersonalInfo }>) => {},
    updateBasicInformation: (_state, _: PayloadAction<BasicInfo>) => {},
    updateProfileAvatar: (_state, _: PayloadAction<{ avatar: string }>) => {},
    updateProfileCover: (_state, _: PayloadAction<{ cover: string }>) => {},
    initBlankProfile: () => {},
    initProfileFromCV: (_state, _: PayloadAction<{ cv_id: number | string }>) => {},
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const profileState = slice.reducer;
export const profileActions = slice.actions;

type Held = { profileState: ProfileState };

/** Whether the user's profile is held, or that there is none. Until then nothing can be said of it. */
export const knowsProfile = ({ profileState: { profileOnlineInfo, hasNoProfile } }: Held) =>
  hasNoProfile || Boolean(profileOnlineInfo.profile);

/** Whether saves may be built from the record that is held: it was asked for after the last change. */
export const hasCurrentProfile = ({ profileState: { answered, outdated } }: Held) => answered > outdated;

/** The same for saves that replace a whole list. */
export const hasFreshProfile = (state: Held) => hasCurrentProfile(state) && isFresh(state.profileState.answeredAt);

/** Whether such a record is on its way. */
export const awaitsProfile = ({ profileState: { isLoadingProfileOnline, asked, outdated } }: Held) =>
  isLoadingProfileOnline && asked > outdated;
