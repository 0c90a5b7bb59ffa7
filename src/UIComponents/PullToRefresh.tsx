import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { Platform, RefreshControl, type RefreshControlProps } from 'react-native';
import { ColorEnum } from '#/services/colors';

/**
 * The `refreshControl` of lists and scroll views. An iPhone moves the page down to make room for it, but behind another screen neither
 * shows it nor takes the room back. So there it turns only for who has pulled, and until they leave the screen.
 */
export function PullToRefresh({ refreshing, onRefresh, ...others }: RefreshControlProps) {
  const navigation = use(NavigationContext);
  const [isPulled, setPulled] = useState(false);
  const [wasRefreshing, setWasRefreshing] = useState(refreshing);
  if (refreshing !== wasRefreshing) {
    setWasRefreshing(refreshing);
    if (!refreshing) setPulled(false);
  }
  useEffect(() => navigation?.addListener('blur', () => setPulled(false)), [navigation]);
  const pull = () => {
    setPulled(true);
    onRefresh?.();
  };
  return (
    <RefreshControl
      colors={[ColorEnum.main]}
      tintColor={ColorEnum.main}
      refreshing={refreshing && (isPulled || Platform.OS !== 'ios')}
      onRefresh={pull}
      {...others}
    />
  );
}
