import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { purge } from './purge';

const authInitial = {
  accessToken: null as string | null,
  refreshToken: null as string | null,
  loginError: null as string | null,
  isLoggingIn: false,
};
export const authState = createSlice({
  name: 'authState',
  initialState: authInitial,
  reducers: {
    login: s => {
      s.isLoggingIn = true;
    },
    loginSuccess: (s, a: PayloadAction<{ accessToken: string; refreshToken: string }>) => {
      Object.assign(s, a.payload);
      s.isLoggingIn = false;
    },
  },
  extraReducers: b => {
    b.addCase(purge, () => authInitial);
  },
});
const companyInitial = { reviewableCompanies: [] as { id: number }[], list: [] as number[], isLoading: false };
export const companyState = createSlice({
  name: 'companyState',
  initialState: companyInitial,
  reducers: {
    setReviewableCompanies: (s, a: PayloadAction<{ id: number }[]>) => {
      s.reviewableCompanies = a.payload;
    },
    setList: (s, a: PayloadAction<number[]>) => {
      s.list = a.payload;
    },
  },
  extraReducers: b => {
    b.addCase(purge, () => companyInitial);
  },
});
const systemInitial = { systemConfigs: null as { a: number } | null, currentPage: 1, listBlogPosts: [] as number[] };
export const systemState = createSlice({
  name: 'systemState',
  initialState: systemInitial,
  reducers: {
    setConfigs: (s, a: PayloadAction<{ a: number }>) => {
      s.systemConfigs = a.payload;
    },
    setPosts: (s, a: PayloadAction<number[]>) => {
      s.listBlogPosts = a.payload;
      s.currentPage = 3;
    },
  },
});
const podcastInitial = { durations: {} as Record<string, number>, podcasts: [] as number[] };
export const podcastState = createSlice({
  name: 'podcastState',
  initialState: podcastInitial,
  reducers: {
    setDuration: (s, a: PayloadAction<{ id: string; at: number }>) => {
      s.durations[a.payload.id] = a.payload.at;
    },
  },
  extraReducers: b => {
    b.addCase(purge, () => podcastInitial);
  },
});
const uiInitial = { snack: false };
export const uiState = createSlice({
  name: 'uiState',
  initialState: uiInitial,
  reducers: {
    snack: (s, a: PayloadAction<boolean>) => {
      s.snack = a.payload;
    },
  },
  extraReducers: b => {
    b.addCase(purge, () => uiInitial);
  },
});
