import { storage } from '#/platform/storage';
import { AsyncStorageKeyEnum } from '#/services/storageKeys';
import { utilities } from '#/services/utilities';
import { wholeTemplate } from './documents';
import type { CVTemplate, Id, RecoveryCVData } from './model';
import type { CVState } from './state/cvState';

type Of = { cv_id?: Id | null };

/** Each CV has a draft of its own, and each user one of a new CV. */
export const getAysyncKeyRecoverCv = (cv_id?: Id | null) =>
  cv_id ? `${AsyncStorageKeyEnum.EDIT_CV_AUTO_SAVE}_${cv_id}` : `${AsyncStorageKeyEnum.CREATE_CV_AUTO_SAVE}_${utilities.getUserId() ?? ''}`;

/** While the user is not known, the draft of a new CV would be everybody's. */
const hasOwner = (cv_id?: Id | null) => Boolean(cv_id || utilities.getUserId());

export async function saveRecoveryCVData({ cv_id, cvData }: Of & { cvData: RecoveryCVData }) {
  if (hasOwner(cv_id)) await storage.setItem(getAysyncKeyRecoverCv(cv_id), JSON.stringify(cvData));
}

export async function getRecoveryCVData({ cv_id }: Of = {}): Promise<RecoveryCVData | null> {
  const text = hasOwner(cv_id) && (await storage.getItem(getAysyncKeyRecoverCv(cv_id)));
  if (!text) return null;
  try {
    const draft: Partial<RecoveryCVData> | null = JSON.parse(text);
    return draft && isWhole(draft) ? { ...draft, template: wholeTemplate(draft.template) } : null;
  } catch {
    await removeRecoveryCVData({ cv_id });
    return null;
  }
}
const isWhole = (draft: Partial<RecoveryCVData>): draft is RecoveryCVData => Boolean(draft.cvStyle && draft.cvoData && draft.template);

export const removeRecoveryCVData = ({ cv_id }: Of = {}) => storage.removeItem(getAysyncKeyRecoverCv(cv_id));

/** The open CV as a draft. Nothing before its template has come. */
export function draftOf(state: CVState): RecoveryCVData | undefined {
  const { cvTitle: cv_title, color, font, fontsize, spacing, lang } = state;
  const template = templateOf(state);
  return (
    template && {
      cvStyle: { color, font, fontsize, spacing, lang },
      cvoData: { ...state.cvoData, global: { cv_title } },
      template,
      createdAt: Date.now(),
      templateStructure: state.cvStructure.template,
    }
  );
}

/** The list may not be there, or hold the templates of another language. A draft is worth more than its picture. */
function templateOf({ cvTemplates, cvStructure: { template: opened }, selectedTemplateId }: CVState): CVTemplate | undefined {
  if (!opened) return undefined;
  const { name, title, templateId = 0 } = opened;
  const colors = opened.colors ?? [];
  return cvTemplates.find(template => template.name === name) ?? { id: selectedTemplateId ?? templateId, name, title, colors, thumbs: {} };
}
