import type { Routes } from '#/services/navigation';
import type { BlogCategory } from './model';
import { Home } from './screens/Home';
import { NewsDetail } from './screens/NewsDetail';
import { PodcastList } from './screens/PodcastList';
import { VelkaBlogPosts } from './screens/VelkaBlogPosts';

declare module '#/services/navigation' {
  interface RouteParams {
    /** The tab of the members' dashboard to show; a notification brings it as text. */
    Home: { dashboardTab?: number | string } | undefined;
    VelkaBlogPosts: { category: Pick<BlogCategory, 'id' | 'name'> };
    NewsDetail: { url?: string };
    PodcastList: undefined;
  }
}

export const routes: Routes = {
  tabs: [{ name: 'Home', getScreen: () => Home }, { name: 'Discovery' }],
  main: [
    { name: 'VelkaBlogPosts', getScreen: () => VelkaBlogPosts },
    { name: 'NewsDetail', getScreen: () => NewsDetail },
    { name: 'EventList' },
    { name: 'RegisterEvent' },
    { name: 'LiveStream' },
    { name: 'PodcastList', getScreen: () => PodcastList },
  ],
};
