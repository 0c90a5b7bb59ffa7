import { useState } from 'react';
import { useAppSelector } from '#/services/store/hooks';

/** The CV that a screen was opened for. It stays as it was while another one is on its way, which may never come. */
export const useOpenCV = () =>
  useAppSelector(
    state => state.cvState,
    (held, next) => held === next || held.opened !== next.opened,
  );

/** The key of an editor: another CV starts with one of its own as soon as it is there. */
export function useEditorKey() {
  const { opened, isLoadingInitialCV } = useAppSelector(state => state.cvState);
  const [shown, setShown] = useState(opened);
  if (shown !== opened && !isLoadingInitialCV) setShown(opened);
  return shown;
}
