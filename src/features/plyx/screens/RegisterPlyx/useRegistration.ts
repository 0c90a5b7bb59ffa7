import { useEffect, useEffectEvent, useState } from 'react';
import { checkCVFile, TYPE_CV_REGISTER_PLYX as Source } from '#/features/jobs/cvSources';
import { askForCVsAndProfile, keepCVs } from '#/features/user/userCVs';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { dataServices } from '#/services/dataServices';
import { useRequests } from '#/services/http/lateness';
import { answerTo } from '#/services/http/replies';
import { whileLoading } from '#/services/navigation';
import { sayWhy } from '#/services/store/change';
import { pickDocument } from '#/services/utilities/documents';
import {
  checkRegistration,
  cvErrorsOf,
  emptyRegistration,
  fieldsOf,
  firstRefusal,
  type Registration,
  type RegistrationErrors,
  startRegistration,
} from './registration';

const { register_plyx } = dataServices;

/** A request to join the Plyx edition, from its first values to the server's answer. */
export function useRegistration(onSent: () => void) {
  const begin = useRequests();
  const [isLoading, setLoading] = useState(true);
  const [form, setForm] = useState(emptyRegistration);
  const [errors, setErrors] = useState<RegistrationErrors>({});
  const [isFileOnItsWay, setFileOnItsWay] = useState(false);
  const change = (changes: Partial<Registration>) => setForm(before => ({ ...before, ...changes }));

  const load = useEffectEvent(async () => {
    const first = await loadFirstValues(begin());
    if (!first) return;
    setForm(first);
    setLoading(false);
  });
  useEffect(() => void load(), []);

  const setFile = (selectedFile: Registration['selectedFile']) => {
    change({ selectedFile });
    setErrors(before => ({ ...before, selectedFile: checkCVFile(selectedFile) }));
  };
  const send = async () => {
    const isLate = begin();
    const source = form.optionTypeCV;
    const isFile = source === Source.LOCAL_DEVICE;
    const ask = () => answerTo(() => register_plyx.submitForm(fieldsOf(form)));
    setFileOnItsWay(isFile);
    const reply = await (isFile ? ask() : whileLoading(ask));
    if (isLate()) return;
    if (reply.ok) {
      trackingEvent(gaEvents.PLYXREGISTER_SUCCEED);
      return onSent();
    }
    setFileOnItsWay(false);
    const refusals = reply.data?.errors;
    if (refusals?.file_upload_cv) trackingEvent(gaEvents.PLYXREGISTER_CVUPLOADFAIL);
    const found = cvErrorsOf(refusals, source);
    if (found) setErrors(found);
    else sayWhy({ ...reply, message: reply.message || firstRefusal(refusals) });
  };

  return {
    isLoading,
    form,
    errors,
    change,
    isFileOnItsWay,
    pickFile: async () => {
      const file = await pickDocument();
      if (file) setFile(file);
    },
    removeFile: () => setFile(undefined),
    submit: () => {
      const found = checkRegistration(form);
      setErrors(found);
      const [first, second] = Object.keys(found);
      if (first === 'agree_term' && !second) trackingEvent(gaEvents.PLYXREGISTER_NOTICK);
      if (!first) void send();
    },
  };
}

/** The lists go into the store, where the choice of a CV reads them. */
async function loadFirstValues(isLate: () => boolean) {
  const [found, known] = await Promise.all([askForCVsAndProfile(), answerTo(() => register_plyx.getDataRegisterPlyx())]);
  if (isLate()) return;

  const { listCVs, listUploadCVs, profileOnlineInfo } = found;
  keepCVs(found);
  const given = known.ok ? known.data?.register_data : undefined;
  return startRegistration({ cvs: listCVs, files: listUploadCVs, profile: profileOnlineInfo?.profile, given });
}
