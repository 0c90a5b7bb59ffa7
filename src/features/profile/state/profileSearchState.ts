import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { purge } from '#/services/store/purge';
import type { InstitutionSuggestion, OrganizationSuggestion, SkillSuggestion } from '../model';

type ProfileSearchState = {
  // Answers of the latest finished search of each kind
  schools: InstitutionSuggestion[];
  isLoadingSchoolSearch: boolean;
  companies: InstitutionSuggestion[];
  isLoadingCompanySearch: boolean;
  skills: SkillSuggestion[];
  isLoadingSkillSearch: boolean;
  /** All that issue certificates */
  organizations: OrganizationSuggestion[];
  isLoadingOrganizationCertificate: boolean;
};
const initialState: ProfileSearchState = {
  schools: [],
  isLoadingSchoolSearch: false,
  companies: [],
  isLoadingCompanySearch: false,
  skills: [],
  isLoadingSkillSearch: false,
  organizations: [],
  isLoadingOrganizationCertificate: false,
};

type Search = PayloadAction<{ keyword: string }>;

const slice = createSlice({
  name: 'profileSearchState',
  initialState,
  reducers: {
    searchSchool: (state, _: Search) => {
      state.isLoadingSchoolSearch = true;
    },
    searchSchoolDone: (state, { payload }: PayloadAction<{ schools: InstitutionSuggestion[] }>) => {
      state.isLoadingSchoolSearch = false;
      state.schools = payload.schools;
    },
    searchCompany: (state, _: Search) => {
      state.isLoadingCompanySearch = true;
    },
    searchCompanyDone: (state, { payload }: PayloadAction<{ companies: InstitutionSuggestion[] }>) => {
      state.isLoadingCompanySearch = false;
      state.companies = payload.companies;
    },
    searchSkill: (state, _: Search) => {
      state.isLoadingSkillSearch = true;
    },
    searchSkillDone: (state, { payload }: PayloadAction<{ skills: SkillSuggestion[] }>) => {
      state.isLoadingSkillSearch = false;
      state.skills = payload.skills;
    },
    searchOrganizationCertificate: state => {
      state.isLoadingOrganizationCertificate = true;
    },
    searchOrganizationCertificateSuccess: (state, { payload }: PayloadAction<{ organizations: OrganizationSuggestion[] }>) => {
      state.isLoadingOrganizationCertificate = false;
      state.organizations = payload.organizations;
    },
    searchOrganizationCertificateFail: state => {
      state.isLoadingOrganizationCertificate = false;
    },
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const profileSearchState = slice.reducer;
export const profileSearchActions = slice.actions;
