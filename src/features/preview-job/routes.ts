import type { Routes } from '#/services/navigation';

export const routes: Routes = {
  main: [{ name: 'PreviewJobDetail' }],
};
