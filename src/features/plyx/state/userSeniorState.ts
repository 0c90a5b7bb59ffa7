import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { purge } from '#/services/store/purge';

const initialState = { isPlyx: false, proMode: true };

const slice = createSlice({
  name: 'userSeniorState',
  initialState,
  reducers: {
    getProfile: () => {},
    getCompleteProfile: () => {},
    checkPlyx: () => {},
    checkPlyxSuccess: (state, { payload }: PayloadAction<{ isPlyx: boolean; showIntroPlyx: boolean; showPlyxAnimation: boolean }>) => {
      state.isPlyx = payload.isPlyx;
    },
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const userSeniorState = slice.reducer;
export const userSeniorActions = slice.actions;
