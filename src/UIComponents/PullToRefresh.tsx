import { RefreshControl, type RefreshControlProps } from 'react-native';
import { ColorEnum } from '#/services/colors';

/** The `refreshControl` of lists and scroll views. */
export function PullToRefresh(props: RefreshControlProps) {
  return <RefreshControl colors={[ColorEnum.main]} tintColor={ColorEnum.main} {...props} />;
}
