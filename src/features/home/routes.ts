import type { Routes } from '#/services/navigation';

export const routes: Routes = {
  tabs: [{ name: 'Home' }, { name: 'Discovery' }],
  main: [
    { name: 'VelkaBlogPosts' },
    { name: 'NewsDetail' },
    { name: 'EventList' },
    { name: 'RegisterEvent' },
    { name: 'LiveStream' },
    { name: 'PodcastList' },
  ],
};
