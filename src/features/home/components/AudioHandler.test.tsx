import { render } from '@testing-library/react-native';
import { createRef } from 'react';
import { audio } from '#/platform/audio';
import type { AudioOperations } from '../audioHandlerRef';
import { AudioHandler } from './AudioHandler';

jest.mock('#/platform/audio', () => ({ audio: { start: jest.fn(), resume: jest.fn() } }));
jest.mock('#/services/analytics', () => ({ gaEvents: {}, trackingEvent: () => {} }));
jest.mock('#/services/store/current', () => ({
  dispatch: () => {},
  getState: () => ({ podcastState: { podcasts: [1, 2].map(id => ({ id, title: '', audio_url: `https://a.b/${id}` })) } }),
}));

it('goes back to a paused episode while the next one still waits for the network', () => {
  const { start, resume } = jest.mocked(audio);
  const player = createRef<AudioOperations>();
  render(<AudioHandler ref={player} />);
  player.current?.play(1);
  start.mock.lastCall?.[2]({ state: 'playing', position: 1, duration: 60 });
  player.current?.play(2);
  player.current?.resume(1);
  expect(start.mock.calls.map(([{ url }]) => url)).toEqual(['https://a.b/1', 'https://a.b/2', 'https://a.b/1']);
  expect(resume).not.toHaveBeenCalled();

  player.current?.resume(1);
  expect(resume).toHaveBeenCalledTimes(1);
});
