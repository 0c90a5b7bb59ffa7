import { createSlice } from '@reduxjs/toolkit';
import { purge } from '#/services/store/purge';

const initialState = {};

const slice = createSlice({
  name: 'profileState',
  initialState,
  reducers: {
    getProfileOnline: () => {},
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const profileState = slice.reducer;
export const profileActions = slice.actions;
