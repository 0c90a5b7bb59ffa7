import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { userActions } from '#/features/user/state/userState';
import { askForCVs, keepCVs } from '#/features/user/userCVs';
import { useRequests } from '#/services/http/lateness';
import type { answerTo } from '#/services/http/replies';
import { sayWhy } from '#/services/store/change';
import { useAppDispatch } from '#/services/store/hooks';

export const noCV = 'Bạn chưa có CV, vui lòng tạo CV để bật tìm việc.';

/** Ids of online CVs and of uploaded files; the two kinds count by themselves. */
type Choice = { cvIds: (number | string)[]; cvUploadIds: number[] };
/** `refusal` when one of the lists did not come. */
type Loaded = { offered: Choice; refusal?: Awaited<ReturnType<typeof answerTo>> };

/**
 * Which CVs employers may see while the user looks for work: those of the server, until the user changes a list.
 * What is sent replaces the server's choice, so it takes both lists.
 */
export function useCVChoice() {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  const [loaded, setLoaded] = useState<Loaded>();
  const [edited, setEdited] = useState<Partial<Choice>>({});
  const begin = useRequests({ latest: true });
  const latest = useRef<Promise<Loaded | undefined>>(undefined);

  /** Gives nothing when it was overtaken by another load, by the closing of the sheet or by a sign-out. */
  const load = () => {
    const isLate = begin();
    const run = askForCVs().then(found => {
      if (isLate()) return undefined;
      keepCVs(found);
      const result = {
        offered: {
          cvIds: onJob(found.listCVs).map(({ cv_id }) => cv_id),
          cvUploadIds: onJob(found.listUploadCVs).map(({ id }) => id),
        },
        refusal: found.refusal,
      };
      setLoaded(result);
      return result;
    });
    latest.current = run;
    setLoaded(undefined);
    return run;
  };
  const start = useEffectEvent(() => void load());
  useEffect(() => start(), []);

  const chosen = { cvIds: [], cvUploadIds: [], ...loaded?.offered, ...edited };
  const hide = () => {
    // What is still on its way is no longer wanted.
    if (!loaded) begin();
    setOpen(false);
  };
  return {
    isOpen,
    isLoading: !loaded,
    isIncomplete: Boolean(loaded?.refusal),
    chosen,
    isEmpty: isEmpty(chosen),
    isTouched: Object.keys(edited).length > 0,
    toggleCV: (id: number | string) => setEdited({ ...edited, cvIds: toggled(chosen.cvIds, id) }),
    toggleUpload: (id: number) => setEdited({ ...edited, cvUploadIds: toggled(chosen.cvUploadIds, id) }),
    show() {
      setEdited({});
      setOpen(true);
      void load();
    },
    hide,
    retry: () => void load(),
    async confirm() {
      const current = loaded?.refusal ? await load() : loaded;
      if (!current) return;
      if (current.refusal) return sayWhy(current.refusal);
      const choice = { ...current.offered, ...edited };
      if (isEmpty(choice)) return;
      dispatch(userActions.updateJobWaitingStatus({ formData: { status: 1, ...choice } }));
      setOpen(false);
    },
    /** Whether the server has told of all CVs. Waits for a load on its way. */
    async isKnown() {
      const current = await latest.current;
      return Boolean(current && !current.refusal);
    },
  };
}
export type CVChoice = ReturnType<typeof useCVChoice>;

const onJob = <Item extends { title: string; is_on_job?: boolean }>(cvs: Item[] = []) => cvs.filter(cv => cv.is_on_job);
const isEmpty = ({ cvIds, cvUploadIds }: Choice) => !cvIds.length && !cvUploadIds.length;
const toggled = <Id>(ids: Id[], id: Id) => (ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id]);
