import { useState } from 'react';
import { useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import type { CVBlockKey } from '../../model';

/** Holds the title of a block while its screen is open. Nothing is stored before the screen says so. */
export function useBlockTitle(defaultTitle: string, blockName: CVBlockKey) {
  const editable = useAppSelector(({ cvState }) => !cvState.cvStructure.template?.masterLayout?.fixed_title_blocks?.includes(blockName));
  const stored = useAppSelector(({ cvState }) => cvState.cvoData[`${blockName}_meta`]?.blocktitle);
  const start = { defaultTitle, editable, title: (editable && stored) || defaultTitle };
  const [held, setHeld] = useState(start);
  if (held.defaultTitle !== defaultTitle || held.editable !== editable) setHeld(start);
  return {
    title: held.title,
    titleInvalid: !held.title,
    editable,
    onChangeTitle: (title: string) => setHeld({ ...held, title }),
  };
}

export const storeBlockTitle = (blockName: CVBlockKey, blocktitle: string) => utilities.setCVData(`${blockName}_meta`, { blocktitle });
