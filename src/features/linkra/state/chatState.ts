import { createSlice } from '@reduxjs/toolkit';
import { purge } from '#/services/store/purge';

const initialState = {};

const slice = createSlice({
  name: 'chatState',
  initialState,
  reducers: {
    authenticate: () => {},
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const chatState = slice.reducer;
export const chatActions = slice.actions;
