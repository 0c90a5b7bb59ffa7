import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { Header } from '../../components/Header';

/** Only a tab of its own needs no way back. */
export function CVManagementHeader({ showBackButton }: { showBackButton?: boolean }) {
  const isTab = use(BottomTabBarHeightContext) !== undefined;
  return <Header title="Quản lý CV" hasBack={!isTab || showBackButton} />;
}
