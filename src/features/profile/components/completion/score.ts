import type { OnlineProfile } from '../../model';

/** What each part adds to the score, and the fields that it needs. All of them make 100. */
export const profileParts = [
  { name: 'basic_information', weight: 10, fields: ['name', 'position', 'slug'] },
  { name: 'personal_information', weight: 10, fields: ['address', 'phone', 'email'] },
  { name: 'introduce_yourself', weight: 10, fields: ['description'] },
  { name: 'education', weight: 20, fields: ['educations'] },
  { name: 'experience', weight: 30, fields: ['experiences'] },
  { name: 'skill', weight: 20, fields: ['skills'] },
] as const satisfies { name: string; weight: number; fields: (keyof OnlineProfile)[] }[];

const isFilled = (value: unknown) => (typeof value === 'string' || Array.isArray(value)) && value.length > 0;

/** How complete the profile is, in percent, and what it lacks. */
export function rateProfile(profile?: Partial<OnlineProfile> | null) {
  const missing = profileParts.filter(({ fields }) => !fields.every(field => isFilled(profile?.[field])));
  return { score: missing.reduce((rest, { weight }) => rest - weight, 100), missing };
}
