import {
  createContext,
  type Dispatch,
  type ReactNode,
  type RefObject,
  type SetStateAction,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { shallowEqual } from 'react-redux';
import { useOpenCV } from '../../components/useOpenCV';
import type { CVLanguageEnum, CVStyle } from '../../model';
import type { CVState } from '../../state/cvState';

type PendingStyle = {
  style: CVStyle;
  update: Dispatch<SetStateAction<CVStyle>>;
  /** Whether the user has chosen something that is not applied yet */
  changedStyleRef: RefObject<boolean>;
  /** The language that the text of the document is in */
  textLanguageRef: RefObject<CVLanguageEnum>;
};

export const styleOf = ({ color, font, fontsize, spacing, lang }: CVState): CVStyle => ({ color, font, fontsize, spacing, lang });

export const StyleContext = createContext<PendingStyle>({
  style: { lang: 'vi', font: '', fontsize: '', spacing: '', color: '' },
  update: () => {},
  changedStyleRef: { current: false },
  textLanguageRef: { current: 'vi' },
});
export const useStyle = () => use(StyleContext);

/** The style that the user tries on. The preview follows it at once, the CV only when it is applied. */
export function CVStyleProvider({ children }: { children: ReactNode }) {
  const open = styleOf(useOpenCV());
  const [applied, setApplied] = useState(open);
  if (!shallowEqual(applied, open)) setApplied(open);
  const [style, update] = useState(applied);
  const changedStyleRef = useRef(false);
  const textLanguageRef = useRef(applied.lang);
  const follow = useEffectEvent((newStyle: CVStyle) => {
    // Not chosen here, so another template or a draft has brought it, and both keep the user's text.
    if (newStyle.lang !== style.lang) textLanguageRef.current = newStyle.lang;
    update(newStyle);
  });
  useEffect(() => follow(applied), [applied]);
  return <StyleContext value={{ style, update, changedStyleRef, textLanguageRef }}>{children}</StyleContext>;
}
