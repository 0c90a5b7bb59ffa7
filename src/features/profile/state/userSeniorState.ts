import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { pagedList } from '#/services/store/paging';
import { purge } from '#/services/store/purge';
import { capitalizeFirstLetter } from '#/services/utilities/text';
import type {
  AchievementForm,
  CompleteProfile,
  ContactSettings,
  DesiredJobForm,
  DesiredJobSetting,
  ImpressionPerformance,
  LanguageForm,
  ProfessionalBasicInfo,
  ProfessionalPersonalInfo,
  ProfessionalProfile,
  ProfessionalSkillItem,
  ProfessionalUserProfile,
  SkillLists,
  SuggestedEmployer,
  WebsiteForm,
} from '../professionalModel';

type UserSeniorState = {
  /** The mode that the user wants; Plyx mode needs a member as well. */
  proMode: boolean;
  /** The account is a member of the edition. */
  isPlyx: boolean;
  isLoadingProfile: boolean;
  profile?: ProfessionalUserProfile;
  /** The skill lists are saved whole, so they have to be loaded first: after each change, and, since it is not stored, in each run. */
  areSkillsDue: boolean;
  isLoadingSkills: boolean;
  /** The splash invites a member who has not joined yet. */
  showIntroPlyx: boolean;
  /** The splash plays its video. */
  showPlyxAnimation: boolean;
  suggestKeywords: string[];
  isLoadingSuggestEmployers: boolean;
  isLoadMoreSuggestEmployers: boolean;
  canLoadMoreSuggestEmployers: boolean;
  suggestEmployers: SuggestedEmployer[];
  suggestEmployersPage: number;
  /** The server's own page counter */
  suggestEmployersRequestPage?: number;
  isLoadingImpressionPerformance: boolean;
  impressionPerformance: ImpressionPerformance | null;
  completeProfile?: CompleteProfile;
  desiredJobSetting?: DesiredJobSetting;
};
const initialState: UserSeniorState = {
  proMode: true,
  isPlyx: false,
  isLoadingProfile: false,
  profile: undefined,
  areSkillsDue: true,
  isLoadingSkills: false,
  showIntroPlyx: false,
  showPlyxAnimation: false,
  suggestKeywords: [],
  isLoadingSuggestEmployers: false,
  isLoadMoreSuggestEmployers: false,
  canLoadMoreSuggestEmployers: false,
  suggestEmployers: [],
  suggestEmployersPage: 1,
  suggestEmployersRequestPage: undefined,
  isLoadingImpressionPerformance: false,
  impressionPerformance: null,
  completeProfile: undefined,
  desiredJobSetting: undefined,
};

const employers = pagedList<UserSeniorState, 'suggestEmployers'>({
  list: 'suggestEmployers',
  loading: 'isLoadingSuggestEmployers',
  loadingMore: 'isLoadMoreSuggestEmployers',
  canLoadMore: 'canLoadMoreSuggestEmployers',
});
type EmployersPage = PayloadAction<{ employers?: SuggestedEmployer[]; canLoadMore: boolean; requestPage?: number }>;
type Form<Data> = PayloadAction<{ formData: Data }>;

/** Parts of the professional profile change only while one is held. */
const set = (state: UserSeniorState, parts: Partial<ProfessionalProfile>) => {
  const held = state.profile?.professional_profile;
  return held && Object.assign(held, parts);
};

const slice = createSlice({
  name: 'userSeniorState',
  initialState,
  reducers: {
    // Membership and mode
    /** By the record that has just come, if the caller has one. */
    checkPlyx: (_state, _: PayloadAction<{ profile: ProfessionalUserProfile } | undefined>) => {},
    checkPlyxSuccess: (
      state,
      {
        payload,
      }: PayloadAction<{ isPlyx: boolean; showIntroPlyx: boolean /** Stays as it is when left out. */; showPlyxAnimation?: boolean }>,
    ) => {
      const { isPlyx, showIntroPlyx, showPlyxAnimation = state.showPlyxAnimation } = payload;
      Object.assign(state, { isPlyx, showIntroPlyx, showPlyxAnimation });
    },
    activePlyx: state => {
      state.proMode = true;
      state.showIntroPlyx = false;
    },
    setProMode: (state, { payload }: PayloadAction<{ status: boolean }>) => {
      state.proMode = payload.status;
      state.showPlyxAnimation = false;
    },
    checkRegisterDataPlyx: () => {},

    // The professional profile
    getProfile: state => {
      state.isLoadingProfile = true;
    },
    getProfileSuccess: (state, { payload }: PayloadAction<{ profile: ProfessionalUserProfile }>) => {
      state.profile = payload.profile;
      state.isLoadingProfile = false;
    },
    /** Only the server's refusal says that there is no profile; a lost request says nothing. */
    getProfileFail: (state, { payload }: PayloadAction<{ isRefused: boolean } | undefined>) => {
      state.isLoadingProfile = false;
      if (payload?.isRefused) state.profile = undefined;
    },
    loadSkills: state => {
      state.areSkillsDue = true;
      state.isLoadingSkills = true;
    },
    loadSkillsFailed: state => {
      state.isLoadingSkills = false;
    },
    setSkillsProfile: (state, { payload: { main_skills, supplementary_skills } }: PayloadAction<SkillLists>) => {
      state.isLoadingSkills = false;
      if (set(state, { main_skills, supplementary_skills })) state.areSkillsDue = false;
    },
    /** Achievements, websites and languages */
    loadSections: () => {},
    setAchievementProfile: (state, { payload }: PayloadAction<Pick<ProfessionalProfile, 'achievements'>>) => {
      set(state, { achievements: payload.achievements });
    },
    setWebsiteProfile: (state, { payload }: PayloadAction<Pick<ProfessionalProfile, 'websites'>>) => {
      set(state, { websites: payload.websites });
    },
    setLanguageProfile: (state, { payload }: PayloadAction<Pick<ProfessionalProfile, 'languages'>>) => {
      set(state, { languages: payload.languages });
    },
    getCompleteProfile: () => {},
    getCompleteProfileSuccess: (state, { payload }: PayloadAction<{ complete_profile: CompleteProfile }>) => {
      state.completeProfile = payload.complete_profile;
      if (state.profile) state.profile.complete_profile = payload.complete_profile;
    },

    // Saves
    updateStatusProfile: (_state, _: PayloadAction<ContactSettings>) => {},
    updateStatusProfileSuccess: (state, { payload }: PayloadAction<ContactSettings>) => {
      const { employer_contact_channel, open_to_work_status, employer_contact_type } = payload;
      const settings = Object.entries({ employer_contact_channel, open_to_work_status, employer_contact_type });
      const held = state.profile?.professional_user;
      if (held) Object.assign(held, Object.fromEntries(settings.filter(([, value]) => typeof value === 'number')));
    },
    updateBasicInformationProfile: (_state, _: PayloadAction<{ postFormData: ProfessionalBasicInfo }>) => {},
    confirmParsedDataFromCVUpload: (_state, _: Form<{ data_cv: object }>) => {},
    updateIntroduceYourSelfProfile: (_state, _: PayloadAction<{ description: string }>) => {},
    cuAchievementProfile: (_state, _: Form<AchievementForm>) => {},
    deleteAchievementProfile: (_state, _: Form<{ id: number }>) => {},
    cuWebsiteProfile: (_state, _: Form<WebsiteForm>) => {},
    deleteWebsiteProfile: (_state, _: Form<{ id: number }>) => {},
    cuLanguageProfile: (_state, _: Form<LanguageForm>) => {},
    deleteLanguageProfile: (_state, _: Form<{ id: number }>) => {},
    updateSkillProfile: (_state, _: Form<{ skills: ProfessionalSkillItem[] }>) => {},
    updatePersonalInformationProfile: (_state, _: Form<ProfessionalPersonalInfo>) => {},

    // What the home shows
    getSuggestKeyword: state => {
      state.suggestKeywords = [];
    },
    getSuggestKeywordSuccess: (state, { payload }: PayloadAction<{ keywords: string[] }>) => {
      state.suggestKeywords = payload.keywords.map(keyword => capitalizeFirstLetter(keyword.trim()));
    },
    getSuggestKeywordFailed: () => {},
    getSuggestEmployers: state => {
      employers.start(state);
      employers.failMore(state);
    },
    getSuggestEmployersSuccess: (state, { payload }: EmployersPage) => {
      employers.show(state, payload.employers, payload.canLoadMore && Boolean(payload.employers));
      state.suggestEmployersRequestPage = payload.requestPage;
    },
    getSuggestEmployersFailed: state => employers.fail(state),
    loadMoreSuggestEmployers: state => {
      employers.startMore(state);
    },
    loadMoreSuggestEmployersSuccess: (state, { payload }: EmployersPage) => {
      employers.append(state, payload.employers, payload.canLoadMore && Boolean(payload.employers));
      state.suggestEmployersRequestPage = payload.requestPage;
    },
    loadMoreSuggestEmployersFailed: state => employers.failMore(state),
    ignoreSuggestEmployer: (state, { payload }: PayloadAction<{ employerID: number | string }>) => {
      state.suggestEmployers = state.suggestEmployers.filter(({ id }) => String(id) !== String(payload.employerID));
    },
    getImpressionPerformance: state => {
      state.isLoadingImpressionPerformance = true;
    },
    getImpressionPerformanceSuccess: (state, { payload }: PayloadAction<{ data: ImpressionPerformance }>) => {
      state.isLoadingImpressionPerformance = false;
      state.impressionPerformance = payload.data;
    },
    getImpressionPerformanceFailed: state => {
      state.isLoadingImpressionPerformance = false;
    },
    registerNotificationJobHeadhuntFeature: () => {},

    // The dream job
    updateDesiredJob: (_state, _: Form<DesiredJobForm>) => {},
    getDesiredJob: () => {},
    getDesiredJobSuccess: (state, { payload }: PayloadAction<{ desiredJobSetting: DesiredJobSetting }>) => {
      state.desiredJobSetting = payload.desiredJobSetting;
    },
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const userSeniorState = slice.reducer;
export const userSeniorActions = slice.actions;

/** Whether the skill lists that are held may be changed and saved. */
export const hasCurrentSkills = (state: { userSeniorState: UserSeniorState }) => !state.userSeniorState.areSkillsDue;
