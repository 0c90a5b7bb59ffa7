import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getState } from '#/services/store/current';
import { useAppDispatch } from '#/services/store/hooks';
import { discardDraft } from '../../autosave';
import { useOpenCV } from '../../components/useOpenCV';
import { getRecoveryCVData } from '../../drafts';
import type { RecoveryCVData } from '../../model';
import { cvActions } from '../../state/cvState';

/** What an earlier visit has left unsaved. Until the user has answered what becomes of it, `isSettled` is false and nothing may replace it. */
export function useFoundDraft() {
  const dispatch = useAppDispatch();
  const { cv_id } = useOpenCV();
  const [draft, setDraft] = useState<RecoveryCVData | null>(null);
  const [isSettled, setSettled] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const isFocused = useIsFocused();

  // Looking at the draft is no answer, so the question comes again on the way back.
  useEffect(() => {
    if (isSettled || !isFocused) return;
    let isGone = false;
    const read = async () => (getState()?.cvState.holdsDraft ? null : getRecoveryCVData({ cv_id }).catch(() => null));
    const look = async () => {
      // One that is being restored at this moment needs no answer.
      if (await read()) await new Promise(resolve => setTimeout(resolve, 500));
      const found = await read();
      if (isGone) return;
      setDraft(found);
      setAsking(Boolean(found));
      setSettled(!found);
    };
    void look();
    return () => {
      isGone = true;
    };
  }, [isSettled, isFocused, cv_id]);

  const answer = () => {
    setAsking(false);
    setSettled(true);
  };
  return {
    isSettled,
    question: {
      draft,
      visible: isAsking,
      onClose: () => setAsking(false),
      onCancel: () => {
        void discardDraft(cv_id);
        answer();
      },
      onAccept: () => {
        dispatch(cvActions.recoverCV({ cv_id }));
        answer();
      },
    },
  };
}
