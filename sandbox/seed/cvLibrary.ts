/*
 * Crosses three languages with the first trades of the list to make sample CVs, up to 14 trades
 * for vi and en and 6 for jp. Ids start at 1, 101 and 201.
 */
import type { Lang } from './templates';
import { trades } from './trades';

/**
 * Taken in turn by the trade's index: index 5 gives Middle, with id 6, 106 or 206.
 */
const levels = [
  { level: 1, level_name: 'Junior' },
  { level: 2, level_name: 'Middle' },
  { level: 3, level_name: 'Senior' },
  { level: 4, level_name: 'Sinh viên mới tốt nghiệp' },
];
const titles: Record<Lang, string> = { vi: 'CV mẫu vị trí', en: 'Sample CV:', jp: '履歴書サンプル:' };

/** A sample CV for every trade and level, each with the position it is written for. */
export const cvLibrary = (['vi', 'en', 'jp'] as const).flatMap((lang, language) =>
  trades.slice(0, lang === 'jp' ? 6 : 14).map(({ category, positions, skills, tasks }, index) => ({
    id: language * 100 + index + 1,
    lang,
    industry: category,
    title: `${titles[lang]} ${positions[index % positions.length][0]}`,
    position: positions[index % positions.length][0],
    skills,
    tasks,
    ...levels[index % levels.length],
  })),
);
