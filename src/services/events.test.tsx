import { act, render } from '@testing-library/react-native';
import { AppEventBus, useAppEventListener } from './events';

test('a component hears events while it is mounted, with its latest handler', async () => {
  const heard: string[] = [];
  const Listening = ({ name }: { name: string }) => {
    useAppEventListener('home.tour-guide.show', () => heard.push(name));
    return null;
  };
  const start = () => act(async () => AppEventBus.dispatch('home.tour-guide.show', {}));

  await start();
  const { rerender, unmount } = render(<Listening name="first" />);
  await start();
  rerender(<Listening name="second" />);
  await start();
  unmount();
  await start();
  expect(heard).toEqual(['first', 'second']);
});
