import { render } from '@testing-library/react-native';
import { createRef } from 'react';
import { JobImpressionTracker } from './impressions';
import { currentScreen } from './navigation';
import { dispatch } from './store/current';
import type { ImpressionTracker } from './utilities/impressions';

let mockInfo: { profile: { user_id: number } } | null = null;
jest.mock('./navigation', () => ({ currentScreen: jest.fn() }));
jest.mock('./store/current', () => ({ dispatch: jest.fn(), getUserId: () => mockInfo?.profile.user_id }));

const sent = () =>
  jest.mocked(dispatch).mock.calls.map(([action]) => {
    const { listImpression, userID } = Reflect.get(action, 'payload');
    return [userID, ...listImpression.map(({ jb_id, b }: { jb_id: number; b: string }) => `${jb_id} ${b}`)];
  });

function open() {
  const ref = createRef<ImpressionTracker>();
  const { unmount } = render(<JobImpressionTracker screen="SearchScreen" ref={ref} />);
  const sees = (id: number, box = 'SearchJobs') => ref.current?.addJobImpression({ id }, box, 'JobInViewPort');
  const loses = (id: number) => ref.current?.addJobOutViewPort({ id });
  return { unmount, sees, loses };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(currentScreen).mockReturnValue('SearchScreen');
});
afterEach(() => jest.useRealTimers());

it('reports each job once, when it stayed in view for a second', () => {
  const { sees, loses, unmount } = open();
  sees(1);
  sees(1, 'SuggestJobs');
  sees(2);
  jest.advanceTimersByTime(500);
  loses(2);
  sees(3);
  jest.advanceTimersByTime(9500);
  expect(sent()).toEqual([['ruzozavevaride', '1 SearchJobs', '3 SearchJobs']]);
  sees(1);
  sees(2);
  jest.advanceTimersByTime(20_000);
  expect(sent()).toHaveLength(2);
  expect(sent()[1]).toEqual(['ruzozavevaride', '2 SearchJobs']);
  unmount();
  expect(sent()).toHaveLength(2);
});

it('drops what another screen covered, and sends the rest when the screen goes away', () => {
  mockInfo = { profile: { user_id: 9 } };
  const { sees, unmount } = open();
  sees(1);
  jest.advanceTimersByTime(1000);
  sees(2);
  jest.mocked(currentScreen).mockReturnValue('JobDetail');
  jest.advanceTimersByTime(1000);
  jest.mocked(currentScreen).mockReturnValue('SearchScreen');
  sees(3);
  unmount();
  jest.advanceTimersByTime(20_000);
  expect(sent()).toEqual([[9, '1 SearchJobs']]);
});
