import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Id } from '#/services/dataServices/wire';
import { purge } from '#/services/store/purge';
import type { AppEvent, EventRegistration } from '../model';

type EventListState = { isLoadingEventList: boolean; eventList: AppEvent[] };
const initialState: EventListState = { isLoadingEventList: false, eventList: [] };

type OfEvent = PayloadAction<{ eventId: Id }>;
const change = (state: EventListState, id: Id, news: Partial<AppEvent>) => {
  const event = state.eventList.find(event => event.id === id);
  if (event) Object.assign(event, news);
};

const slice = createSlice({
  name: 'eventListState',
  initialState,
  reducers: {
    getListEvent: (state, { payload }: PayloadAction<{ isRefresh?: boolean } | undefined>) => {
      state.isLoadingEventList = true;
      if (!payload?.isRefresh) state.eventList = [];
    },
    getListEventSuccess: (_state, { payload }: PayloadAction<{ events?: AppEvent[] }>) => ({
      isLoadingEventList: false,
      eventList: payload.events ?? [],
    }),
    getListEventFail: state => {
      state.isLoadingEventList = false;
    },

    careEvent: (_state, _: OfEvent) => {},
    careEventSuccess: (state, { payload }: OfEvent) => change(state, payload.eventId, { is_cared: true }),
    uncareEvent: (_state, _: OfEvent) => {},
    uncareEventSuccess: (state, { payload }: OfEvent) => change(state, payload.eventId, { is_cared: false }),

    registerEvent: (_state, _: PayloadAction<EventRegistration>) => {},
    registerEventSuccess: (state, { payload }: PayloadAction<{ event_id: Id }>) =>
      change(state, payload.event_id, { registered_at: new Date().toISOString() }),
  },
  extraReducers: builder => {
    // The events stay for the next user of the phone, without what they were to the last one.
    builder.addCase(purge, state => {
      state.isLoadingEventList = false;
      for (const event of state.eventList) Object.assign(event, { is_cared: false, registered_at: '' });
    });
  },
});

export const eventListState = slice.reducer;
export const eventListActions = slice.actions;
