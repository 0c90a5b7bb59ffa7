import type { OnlineProfile } from '../../model';
import { rateProfile } from './score';

const contact = { address: 'Hà Nội', phone: '0901234567', email: 'an@velka.example' };
const full = {
  ...contact,
  ...{ name: 'An', position: 'Kế toán', slug: 'an', description: 'Thích số.' },
  ...{ educations: [{}], experiences: [{}], skills: [{}] },
};
const cases: [what: string, profile: Partial<OnlineProfile> | undefined, score: number, missing: string[]][] = [
  ['nothing', undefined, 0, ['basic_information', 'personal_information', 'introduce_yourself', 'education', 'experience', 'skill']],
  ['everything', full, 100, []],
  ['a basic fact short', { ...full, slug: '' }, 90, ['basic_information']],
  ['no words and no work', { ...full, description: '', experiences: [] }, 60, ['introduce_yourself', 'experience']],
  ['a phone number that is no text', { ...full, ...JSON.parse('{"phone":901234567}') }, 90, ['personal_information']],
];

it.each(cases)('rates a profile with %s', (_, profile, score, missing) => {
  const rating = rateProfile(profile);
  expect({ score: rating.score, missing: rating.missing.map(({ name }) => name) }).toEqual({ score, missing });
});
