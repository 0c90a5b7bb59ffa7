import type { Routes } from '#/services/navigation';
import { ConfirmNewTermAndPolicy } from './screens/ConfirmNewTermAndPolicy';
import { Introduces } from './screens/Introduces';
import { UpdateScreen } from './updates/UpdateScreen';

declare module '#/services/navigation' {
  interface RouteParams {
    Introduce: undefined;
    ConfirmNewTermAndPolicy: undefined;
    UpdateScreen: undefined;
  }
}

export const routes: Routes = {
  main: [
    { name: 'Introduce', getScreen: () => Introduces },
    { name: 'UpdateScreen', getScreen: () => UpdateScreen },
    { name: 'ConfirmNewTermAndPolicy', getScreen: () => ConfirmNewTermAndPolicy },
  ],
};
