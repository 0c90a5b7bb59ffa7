import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useCurrentProfile } from '#/features/profile/components/editors/useCurrentProfile';
import { userActions } from '#/features/user/state/userState';
import { askForCVsAndProfile, keepCVs } from '#/features/user/userCVs';
import { dataServices } from '#/services/dataServices';
import { useRequests } from '#/services/http/lateness';
import { answerTo, isLost } from '#/services/http/replies';
import { dispatch } from '#/services/store/current';
import { useAppSelector } from '#/services/store/hooks';
import { useStoredRecord } from '#/services/store/useStoredRecord';
import { utilities } from '#/services/utilities';
import { pickDocument } from '#/services/utilities/documents';
import { announce } from '#/UIComponents/announce';
import { applyDrafts } from '../applyDrafts';
import {
  type ApplyJobForm,
  type ApplyJobFormErrors,
  buildCVSourcePayload,
  type ContactField,
  checkContactField,
  checkCVFile,
  fromOnlineCV,
  fromProfile,
  fromUploadedCV,
  type LibraryCV,
  TypeCVApplyJob,
  TypeCVFromLibrary,
  validateApplyForm,
} from '../cvSources';
import type { ApplicationForm, Id } from '../model';

const { user } = dataServices;
const { LATEST_APPLY, FROM_LIBRARY, LOCAL_DEVICE } = TypeCVApplyJob;

/**
 * An application as its form holds it, with a CV chosen in advance; `send` gets it once nothing is missing. For a single job
 * it outlives its screen until it is sent.
 */
export function useApplyForm(send: (application: ApplicationForm) => void, jobId?: Id) {
  const latestApply = useAppSelector(state => state.userState.latestApply);
  const profile = useAppSelector(state => state.profileState.profileOnlineInfo.profile);
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [filled, setForm] = useState<ApplyJobForm>({ type: LOCAL_DEVICE });
  const form = latestApply ? filled : withoutLatestApply(filled);
  const [errors, setErrors] = useState<ApplyJobFormErrors>({});
  const [isPicking, setPicking] = useState(false);
  const fields = useRef<Partial<Record<ContactField, TextInput | null>>>({});
  /** Stays when the rest is loaded anew. */
  const entered = useRef(jobId && applyDrafts.find(jobId));
  const begin = useRequests();
  const change = (changes: Partial<ApplyJobForm>) => {
    entered.current = { ...entered.current, ...changes };
    if (jobId) applyDrafts.keep(jobId, entered.current);
    setForm(before => ({ ...before, ...changes }));
  };

  const load = async () => {
    setLoading(true);
    const isLate = begin();
    const found = await loadApplySources(isLate);
    if (isLate() || !found) return;
    setForm({ ...found.chosen, ...entered.current });
    setFailed(found.hasFailed);
    setLoading(false);
  };
  const start = useEffectEvent(() => void load());
  useEffect(() => start(), []);

  // The user may come back from completing the profile before that has been loaded anew.
  const current = useCurrentProfile();
  const isHeld = current.isHeld || form.type !== FROM_LIBRARY || form.selectedCV?.type !== TypeCVFromLibrary.PROFILE;
  /** Sends the form, or shows what is missing. */
  const submit = useStoredRecord({ ...current, isHeld }, () => {
    const found = validateApplyForm(form, profile);
    setErrors(found ?? {});
    if (found?.selectedFile) return utilities.showMessage(found.selectedFile);
    if (found) return firstFailing(found, fields.current)?.focus();
    if (form.type === FROM_LIBRARY && !form.selectedCV) return setPicking(true);
    const letter = utilities.trimAndRemoveMultipleSpace(form.letter) ?? '';
    // After a lost answer the form, opened anew, would offer the CV of this very application.
    change(form);
    send({ ...buildCVSourcePayload(form, latestApply?.id), letter });
  });

  const setFile = (selectedFile: ApplyJobForm['selectedFile']) => {
    change({ selectedFile });
    setErrors(before => ({ ...before, selectedFile: checkCVFile(selectedFile) }));
  };

  return {
    isLoading,
    /** Not all of the user's CVs are there. */
    hasFailed,
    retry: () => void load(),
    form,
    errors,
    fields,
    isPicking,
    openPicker: () => setPicking(true),
    closePicker: () => setPicking(false),
    setType: (type: TypeCVApplyJob) => change({ type }),
    selectCV: (selectedCV: LibraryCV) => change({ selectedCV }),
    setContact: (field: ContactField, text: string) => {
      change({ [field]: text });
      setErrors(before => ({ ...before, [field]: checkContactField(field, text) }));
    },
    pickFile: async () => {
      const file = await pickDocument();
      if (!file) return;
      setFile(file);
      announce(file.name);
    },
    removeFile: () => setFile(undefined),
    /** The letter of the last application goes with its CV and cannot be changed. What was typed for another CV is kept. */
    letter: (form.type === LATEST_APPLY ? latestApply?.letter : form.letter) ?? '',
    isLetterFixed: form.type === LATEST_APPLY,
    setLetter: (letter: string) => change({ letter }),
    submit,
  };
}
export type ApplyForm = ReturnType<typeof useApplyForm>;

const inOrder: ContactField[] = ['fullname', 'phone', 'email'];
const firstFailing = (errors: ApplyJobFormErrors, fields: Partial<Record<ContactField, TextInput | null>>) => {
  const failing = inOrder.find(field => errors[field]);
  return failing && fields[failing];
};

/** What was chosen to go again may be gone: a reload behind the form can fail. */
const withoutLatestApply = (form: ApplyJobForm): ApplyJobForm =>
  form.type === LATEST_APPLY ? { ...form, type: form.selectedCV ? FROM_LIBRARY : LOCAL_DEVICE } : form;

/** Loads the user's CVs, keeps them in the store and chooses the one to begin with. */
async function loadApplySources(isLate: () => boolean): Promise<{ chosen: ApplyJobForm; hasFailed: boolean } | undefined> {
  const [found, latest] = await Promise.all([askForCVsAndProfile(), answerTo(() => user.getLatestApply())]);
  if (isLate()) return;

  const { listCVs, listUploadCVs, profileOnlineInfo } = found;
  // An empty list may stand for none.
  const dataLatestApply = latest.ok && latest.body?.apply?.id ? latest.body.apply : undefined;
  if (dataLatestApply) dispatch(userActions.getLatestApplySucceeded({ dataLatestApply }));
  keepCVs(found);

  const profile = profileOnlineInfo?.profile;
  const file = listCVs?.[0] ? fromOnlineCV(listCVs[0]) : listUploadCVs?.[0] && fromUploadedCV(listUploadCVs[0]);
  const selectedCV = file ?? (profile && { ...fromProfile(profile), updated_at: undefined });
  const isComplete = file || (profile?.email && profile.phone);
  // Who has never applied may be refused.
  const hasFailed = Boolean(found.refusal) || isLost(latest.status);
  if (!dataLatestApply) return { hasFailed, chosen: { selectedCV, type: isComplete ? FROM_LIBRARY : LOCAL_DEVICE } };
  const { fullname, email, phone, letter } = dataLatestApply;
  const written = { fullname: fullname ?? '', email: email ?? '', phone: phone ?? '', letter: letter ?? '' };
  return { hasFailed, chosen: { selectedCV, type: LATEST_APPLY, ...written } };
}
