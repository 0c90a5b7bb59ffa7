import { logEvent } from '#/platform/analytics';
import { gaEvents, trackingEvent, trackingNoAuth } from './analytics';

let mockState: { userState?: { info?: { profile: { user_id: number } } } } = {};
jest.mock('#/services/store/current', () => ({ getState: () => mockState, getUserId: () => mockState.userState?.info?.profile.user_id }));
jest.mock('#/platform/analytics', () => ({ logEvent: jest.fn() }));

const signedIn = { authState: {}, userState: { info: { profile: { user_id: 5 } } }, userSeniorState: { isPlyx: true, proMode: true } };
const guest = { authState: {}, userState: { info: undefined }, userSeniorState: {} };

let records: Record<string, unknown>[] = [];
beforeEach(() => {
  records = [];
  jest.clearAllMocks();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, options) => {
    records.push(JSON.parse(String(options?.body)));
    throw new TypeError('Failed to fetch');
  });
});

test('a signed-in user’s actions are copied to the tracking host, where a parameter may replace a key', () => {
  mockState = signedIn;
  trackingEvent(gaEvents.MBTI, { p_n: 'Home', type: 'other' });
  expect(logEvent).toHaveBeenCalledWith('do_mbti_test', { p_n: 'Home', type: 'other' });
  expect(records).toMatchObject([{ type: 'other', u_id: '5', id: 'velka_vn_mobile_plyx', p_n: 'Home' }]);
});

test('a guest’s are not, except the screens before the sign-in', () => {
  mockState = guest;
  trackingEvent(gaEvents.SEARCH_JOBS);
  expect(records).toEqual([]);
  mockState = signedIn;
  trackingNoAuth(gaEvents.SCREENVIEW, { referer: 'Home' });
  expect(records).toMatchObject([{ type: 'screenview', u_id: '', referer: 'Home' }]);
  expect(logEvent).toHaveBeenCalledTimes(1);
});
