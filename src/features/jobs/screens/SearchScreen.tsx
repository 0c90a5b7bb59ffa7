import { useGetPlyxStatus } from '#/services/store/hooks';
import { NormalSearchScreen } from './NormalSearchScreen';
import { PlyxSearchScreen } from './PlyxSearchScreen';

/** Each edition searches its own way. */
export function SearchScreen() {
  const isPlyx = useGetPlyxStatus();
  return isPlyx ? <PlyxSearchScreen /> : <NormalSearchScreen />;
}
