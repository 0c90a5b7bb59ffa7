import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { WebPage } from './WebPage';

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
