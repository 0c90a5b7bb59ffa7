import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Actions } from '#/services/navigation';
import { isSignedIn, useAppSelector } from '#/services/store/hooks';

export const showLinkraGuestPrompt = () =>
  Actions.ConfirmBox({
    imageName: 'greeding',
    confirmTitle: 'Thông báo',
    confirmMessage: 'Bạn cần đăng nhập để sử dụng tính năng này, bạn có muốn đăng nhập ngay?',
    cancelButtonText: 'Để sau',
    confirmButtonText: 'Đăng nhập',
    showType: 'confirm',
    onConfirm: () => Actions.AuthScreen({ afterLogin: () => Actions.ListConversation() }),
    // The box, then the tab, which has nothing for a guest.
    onCancel: () => {
      Actions.pop();
      Actions.pop();
    },
  });

/** Asks a guest to sign in as the tab opens, and at every press of its button. */
export function useGuestPrompt() {
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>();
  const isGuest = !useAppSelector(isSignedIn);
  const ask = useEffectEvent(() => {
    if (isGuest) showLinkraGuestPrompt();
  });
  useEffect(() => {
    ask();
    let timer: ReturnType<typeof setTimeout>;
    // The press has yet to bring the tab to the front, which would close the box.
    const stop = navigation.addListener('tabPress', () => {
      timer = setTimeout(() => ask());
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [navigation]);
}
