import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { purge } from '#/services/store/purge';

const initialState = { count: 0 };

const slice = createSlice({
  name: 'notificationState',
  initialState,
  reducers: {
    countNotification: () => {},
    countNotificationSucceeded: (state, { payload }: PayloadAction<{ count: number }>) => {
      state.count = payload.count;
    },
  },
  extraReducers: builder => {
    builder.addCase(purge, () => initialState);
  },
});

export const notificationState = slice.reducer;
export const notificationActions = slice.actions;
