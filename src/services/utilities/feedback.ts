import type { ReactNode } from 'react';
import { Actions, currentScreen, pop, ScreenName } from '#/services/navigation';

export type SnackOptions = {
  content: string;
  icon?: ReactNode;
  actionText?: ReactNode;
  action?: () => void;
  duration?: number;
  showDuration?: number;
};
type Toast = { show: (text: string, color: string, duration?: number) => void };
type SnackBar = { show: (options: SnackOptions) => void; hide: () => void };
type MedalOverlay = { show: () => void; close: () => void };

let toast: Toast | null = null;
let snackBar: SnackBar | null = null;
let medalOverlay: MedalOverlay | null = null;

/** The overlays hand in their handles as they mount; until then a message shows nothing. */
export const setToast = (handle: Toast | null) => {
  toast = handle;
};
export const setSnackBar = (handle: SnackBar | null) => {
  snackBar = handle;
};
export const setModalGiveMedalRef = (handle: MedalOverlay | null) => {
  medalOverlay = handle;
};

const kinds = new Map([
  ['success', '#2ecc71'],
  ['warning', '#f1c40f'],
]);
const red = '#e74c3c';

/** Every kind but "success" and "warning" is an error. */
export function showMessage(text: string, kind = 'error', duration?: number) {
  if (text) toast?.show(text, kinds.get(kind) ?? red, duration);
}
export const showSnack = (options: SnackOptions) => snackBar?.show(options);
/** For what is no longer true. */
export const hideSnack = () => snackBar?.hide();
export const showModalGiveMedal = () => medalOverlay?.show();
export const hideModalGiveMedal = () => medalOverlay?.close();

export const showConfirm = (
  confirmTitle: string,
  confirmMessage: string,
  confirmButtonText: string,
  cancelButtonText: string,
  onConfirm?: () => void,
  onCancel?: () => void,
) => Actions.ConfirmBox({ confirmTitle, confirmMessage, confirmButtonText, cancelButtonText, onConfirm, onCancel, showType: 'confirm' });

/** Asks before something goes for good. */
export const confirmDelete = (confirmMessage: string, onConfirm: () => void) =>
  Actions.ConfirmBox({
    confirmTitle: 'Thông báo',
    confirmMessage,
    confirmButtonText: 'Xóa',
    cancelButtonText: 'Hủy',
    onConfirm,
    showType: 'danger',
  });

/** Leads a guest to the sign-in and back to the screen with all that it shows. Only the home page begins anew with its user. */
export const signInAndComeBack = (then?: () => void) => {
  const comeBack = () => {
    if (currentScreen() === ScreenName.AuthScreen) pop();
    then?.();
  };
  Actions.AuthScreen(currentScreen() === ScreenName.Home && !then ? undefined : { afterLogin: comeBack });
};

/** Asks a guest to sign in; `params` go to the sign-in screen. */
export const requestLogin = (params?: Parameters<typeof Actions.AuthScreen>[0], onCancel?: () => void) =>
  Actions.ConfirmBox({
    imageName: 'greeding',
    confirmTitle: 'Thông báo',
    confirmMessage: 'Bạn cần đăng nhập để sử dụng tính năng này, bạn có muốn đăng nhập ngay?',
    cancelButtonText: 'Để sau',
    confirmButtonText: 'Đăng nhập',
    showType: 'confirm',
    onConfirm: () => Actions.AuthScreen(params),
    onCancel,
  });
