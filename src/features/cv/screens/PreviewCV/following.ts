import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { configs } from '#/services/configs';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { dropKeeping, keepNow, keepSoon } from '../../autosave';
import { useChanged } from '../../components/useChanged';
import { cvActions } from '../../state/cvState';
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
  const cv = useAppSelector(state => state.cvState);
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
  const mayKeep = isAllowed && isWorthKeeping && !isSendingCV && !isLoadingInitialCV;
  const keep = useEffectEvent(() => keepSoon(cv));
  useEffect(() => {
    if (mayKeep) keep();
    else dropKeeping();
  }, [mayKeep, cvoData, cvTitle, color, font, fontsize, spacing, lang]);
  useEffect(() => {
    // The phone may end the app as soon as it is out of sight.
    const listener = AppState.addEventListener('change', state => state === 'active' || keepNow());
    return () => {
      listener.remove();
      keepNow();
    };
  }, []);
}
