import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { configs } from '#/services/configs';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { discardDraft, dropKeeping, keep, keepNow, keepSoon } from '../../autosave';
import { useChanged } from '../../components/useChanged';
import { useOpenCV } from '../../components/useOpenCV';
import { cvActions } from '../../state/cvState';
import { unfinishedBlocks } from '../../unfinished';
import { useStyle } from './StyleContext';

/** Asks the server for the page anew, a moment after each change of what it shows. Gives a way to ask once more. */
export function usePreview() {
  const dispatch = useAppDispatch();
  const { cvoData, cvStructure, isLoadingInitialCV } = useAppSelector(state => state.cvState);
  const { style, textLanguageRef } = useStyle();
  const template = cvStructure.template?.name;
  const asked = useRef({ lang: style.lang, isChangeLang: false });
  const ask = (isChangeLang: boolean) => {
    asked.current = { lang: style.lang, isChangeLang };
    dispatch(cvActions.getPreview({ cvStyle: style, isChangeLang }));
  };
  const follow = useEffectEvent(() => {
    // What is being loaded brings the next change.
    if (!isLoadingInitialCV) ask(style.lang !== asked.current.lang && style.lang !== textLanguageRef.current);
  });
  useEffect(() => {
    const timer = setTimeout(() => follow(), 500);
    return () => clearTimeout(timer);
  }, [template, style, cvoData]);

  // A language that cannot be loaded leaves the user's text as it is, so the way back must not replace it either.
  const takeLanguage = useEffectEvent(() => {
    if (asked.current.isChangeLang && asked.current.lang === style.lang) textLanguageRef.current = style.lang;
  });
  useEffect(() => takeLanguage(), [cvStructure]);
  return () => ask(asked.current.isChangeLang && style.lang !== textLanguageRef.current);
}

/** Keeps what is not saved yet on the device. An existing CV is kept from its first change on. */
export function useAutosave(isAllowed: boolean) {
  const cv = useOpenCV();
  const { cvoData, cvTitle, color, font, fontsize, spacing, lang, isSendingCV, isLoadingInitialCV } = cv;
  const isWorthKeeping = useChanged(
    cv.cvActionType === configs.cvActionType.CREATE,
    cvoData,
    cvTitle,
    color,
    font,
    fontsize,
    spacing,
    lang,
  );
  const isAtRest = isAllowed && !isSendingCV && !isLoadingInitialCV;
  const mayKeep = isAtRest && isWorthKeeping;
  const follow = useEffectEvent(() => keepSoon(cv));
  useEffect(() => {
    if (mayKeep) follow();
    else dropKeeping();
  }, [mayKeep, cvoData, cvTitle, color, font, fontsize, spacing, lang]);

  const holdsForms = useRef(false);
  const leave = useEffectEvent(() => {
    keepNow();
    const typed = unfinishedBlocks();
    holdsForms.current = isAtRest && Object.keys(typed).length > 0;
    if (holdsForms.current) keep({ ...cv, cvoData: { ...cvoData, ...typed } });
  });
  /** The forms are still there, and the user may yet give them up. */
  const comeBack = useEffectEvent(() => {
    if (!holdsForms.current) return;
    holdsForms.current = false;
    if (isWorthKeeping) keep(cv);
    else void discardDraft(cv.cv_id);
  });
  useEffect(() => {
    // The phone may end the app as soon as it is out of sight.
    const listener = AppState.addEventListener('change', state => (state === 'active' ? comeBack() : leave()));
    return () => {
      listener.remove();
      // A notification can take the editor away with a form still open above it.
      leave();
    };
  }, []);
}
