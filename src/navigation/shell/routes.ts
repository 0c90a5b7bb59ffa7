import type { AnimationObject } from 'lottie-react-native';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Routes } from '#/services/navigation';
import { ConfirmBox } from './ConfirmBox';
import { Loading } from './Loading';
import { LottiePop } from './LottiePop';
import { PremiumBox } from './PremiumBox';
import { RatingBox } from './RatingBox';
import { UpdateNewVersion } from './UpdateNewVersion';
import { ViewBlogPost } from './ViewBlogPost';

type Message = string | (() => ReactNode);

declare module '#/services/navigation' {
  interface RouteParams {
    Loading: undefined;
    LottiePop: { source: AnimationObject; style?: StyleProp<ViewStyle>; progress?: number; popRefresh?: object };
    ConfirmBox: {
      confirmMessage?: Message;
      confirmButtonText?: string;
      cancelButtonText?: string;
      onConfirm?: () => void;
      /** Takes over from the box, which then stays open until this closes it. */
      onCancel?: () => void;
      showType?: string;
      /** A key of `images` */
      imageName?: string;
      confirmTitle?: string;
    };
    RatingBox: undefined;
    UpdateNewVersion: undefined;
    PremiumBox: { confirmMessage?: Message; confirmButtonText?: string };
    ViewBlogPost: { link: string };
  }
}

export const routes: Routes = {
  modals: [
    { name: 'Loading', getScreen: () => Loading, backdropColor: 'rgba(0,0,0,0.15)' },
    { name: 'LottiePop', getScreen: () => LottiePop, backdropColor: 'transparent' },
    { name: 'ConfirmBox', getScreen: () => ConfirmBox },
    { name: 'RatingBox', getScreen: () => RatingBox },
    { name: 'UpdateNewVersion', getScreen: () => UpdateNewVersion },
    { name: 'ViewBlogPost', getScreen: () => ViewBlogPost, backdropColor: 'transparent', animation: 'slide' },
    { name: 'PremiumBox', getScreen: () => PremiumBox },
  ],
};
