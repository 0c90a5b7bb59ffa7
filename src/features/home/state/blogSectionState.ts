import { type ActionReducerMapBuilder, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Id } from '#/services/dataServices/wire';
import { purge } from '#/services/store/purge';
import type { BlogPost } from '../model';

// Two sections of the home pages, each with the first posts of one category. They are nobody's own and outlive a sign-out.

type SectionState = { posts: BlogPost[]; isLoadingPosts: boolean };
const initialState: SectionState = { posts: [], isLoadingPosts: false };

const load = (state: SectionState, _: PayloadAction<{ category: Id }>) => {
  state.isLoadingPosts = true;
};
const show = (_state: SectionState, { payload }: PayloadAction<{ posts: BlogPost[] }>) => ({ posts: payload.posts, isLoadingPosts: false });
const fail = (state: SectionState) => {
  state.isLoadingPosts = false;
};

const atPurge = (builder: ActionReducerMapBuilder<SectionState>) => void builder.addCase(purge, fail);

const successStories = createSlice({
  name: 'successfulExpBlogState',
  initialState,
  extraReducers: atPurge,
  reducers: { getSuccessfulExpPost: load, getSuccessfulExpPostSuccess: show, getSuccessfulExpPostFail: fail },
});
const writingGuides = createSlice({
  name: 'guideWriteCVBlogState',
  initialState,
  extraReducers: atPurge,
  reducers: { getListGuideWriteCVPost: load, getListGuideWriteCVPostSuccess: show, getListGuideWriteCVPostFail: fail },
});

export const successfulExpBlogState = successStories.reducer;
export const successfulExpBlogActions = successStories.actions;
export const guideWriteCVBlogState = writingGuides.reducer;
export const guideWriteCVBlogActions = writingGuides.actions;
