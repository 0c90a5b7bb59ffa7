import type { Routes } from '#/services/navigation';
import { Home } from './screens/Home';

export const routes: Routes = {
  tabs: [{ name: 'Home', getScreen: () => Home }, { name: 'Discovery' }],
  main: [
    { name: 'VelkaBlogPosts' },
    { name: 'NewsDetail' },
    { name: 'EventList' },
    { name: 'RegisterEvent' },
    { name: 'LiveStream' },
    { name: 'PodcastList' },
  ],
};
