import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Linking } from 'react-native';
import { WebPage } from './WebPage';
import type { WebPageHistory } from './webPageModel';

const mockDecide = jest.fn();
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: (mayLoad: boolean) => mockDecide(mayLoad) },
}));

const link = 'https://blog.velka.example/a';
const view = () => screen.UNSAFE_getByProps({ messagingModuleName: '' });

test.each([
  ['https://pay.example/1', 'loads'],
  ['http://pay.example/1', 'loads'],
  ['about:blank', 'loads'],
  ['about:srcdoc', 'loads'],
  ['tel:19001234', 'opens outside after a touch'],
  ['mailto:a@velka.example', 'opens outside after a touch'],
  ['market://details?id=a', 'opens outside after a touch'],
  ['https://velka.example@evil.example/', 'does nothing'],
  ['intent://a#Intent;scheme=bank;end', 'does nothing'],
  ['bank://pay', 'does nothing'],
  ['file:///etc/hosts', 'does nothing'],
  ['javascript:alert(1)', 'does nothing'],
])('the address %s in a page %s', async (url, result) => {
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  render(<WebPage url={link} />);
  const go = () => act(async () => view().props.onShouldStartLoadWithRequest({ nativeEvent: { url, lockIdentifier: 1 } }));
  await go();
  expect(open).not.toHaveBeenCalled();
  fireEvent(view(), 'touchStart');
  await go();
  expect(open.mock.calls).toEqual(result === 'opens outside after a touch' ? [[url]] : []);
  expect(mockDecide).toHaveBeenLastCalledWith(result === 'loads');
});

test('with a screen reader a link to a telephone works without a touch', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValueOnce(true);
  const open = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue(undefined);
  render(<WebPage url={link} />);
  await act(async () => view().props.onShouldStartLoadWithRequest({ nativeEvent: { url: 'tel:19001234', lockIdentifier: 1 } }));
  expect(open).toHaveBeenCalledWith('tel:19001234');
});

test('on iPhones a page cannot pass for another whose address never answers', () => {
  const bank = 'https://bank.example:81/';
  const told: WebPageHistory[] = [];
  render(<WebPage url={link} onHistory={state => told.push(state)} />);
  const tell = (name: string, url: string, loading: boolean) =>
    fireEvent(view(), name, { nativeEvent: { url, loading, progress: 0.1, canGoBack: false, canGoForward: false } });
  const last = () => told.at(-1);
  tell('loadingFinish', link, false);
  expect(last()).toMatchObject({ url: link, isShown: true });

  tell('loadingStart', bank, false);
  expect(last()).toMatchObject({ url: link, isShown: true });
  tell('loadingProgress', bank, true);
  expect(last()).toMatchObject({ isShown: false });
  // The page changes its own history meanwhile.
  tell('loadingFinish', bank, true);
  expect(last()).toMatchObject({ isShown: false });
  tell('loadingProgress', link, false);
  expect(last()).toMatchObject({ url: link, isShown: true });
});
