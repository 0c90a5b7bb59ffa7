import { audio } from './audio';

type Listener = (status: object) => void;

/** What an iPhone does with the player: each time it is given the media controls, a press on a headset is answered once more. */
class mockPhone {
  static last: mockPhone;
  static inCall = false;
  static pressHeadset: (() => void)[] = [];
  static isLive?: boolean;
  playing = false;
  private tell: Listener = () => {};
  constructor() {
    mockPhone.last = this;
  }
  addListener(_: string, tell: Listener) {
    this.tell = tell;
  }
  setActiveForLockScreen(_active: boolean, _track: object, options?: { isLiveStream: boolean }) {
    mockPhone.isLive = options?.isLiveStream ?? true;
    mockPhone.pressHeadset.push(() => {
      mockPhone.last.playing = !mockPhone.last.playing;
    });
  }
  load() {
    this.tell({ isLoaded: true, duration: 60, currentTime: 0, isBuffering: false, playing: false });
  }
  play() {
    if (mockPhone.inCall) throw new Error('Session activation failed');
    this.playing = true;
  }
  pause() {
    this.playing = false;
  }
  remove() {}
  release() {}
}
jest.mock('expo-audio', () => ({ createAudioPlayer: () => new mockPhone(), setAudioModeAsync: async () => {} }));

const tell = jest.fn();
async function start() {
  audio.start({ url: 'https://velka.example/1.mp3', title: 'Số 1' }, 0, tell);
  mockPhone.last.load();
  await new Promise(setImmediate);
}

it("obeys a headset's button with every track", async () => {
  for (let track = 1; track <= 3; track++) {
    await start();
    for (const answer of mockPhone.pressHeadset) answer();
    expect(mockPhone.last.playing).toBe(false);
  }
  expect(mockPhone.isLive).toBe(false);
});

it('stays quiet during a call', async () => {
  await start();
  audio.pause();
  mockPhone.inCall = true;
  audio.resume();
  expect(mockPhone.last.playing).toBe(false);
  await start();
  expect(tell).toHaveBeenLastCalledWith({ position: 0, duration: 0 });
});
