import type { Routes } from '#/services/navigation';
import { Introduces } from './screens/Introduces';
import { UpdateScreen } from './updates/UpdateScreen';

declare module '#/services/navigation' {
  interface RouteParams {
    Introduce: undefined;
    UpdateScreen: undefined;
  }
}

export const routes: Routes = {
  main: [
    { name: 'Introduce', getScreen: () => Introduces },
    { name: 'UpdateScreen', getScreen: () => UpdateScreen },
    { name: 'ConfirmNewTermAndPolicy' },
  ],
};
