import { useState } from 'react';
import type { PositionRecord } from '#/features/survey/model';
import type { SuggestionSetting } from '#/features/user/model';
import { userActions } from '#/features/user/state/userState';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';

type Form = Omit<SuggestionSetting, 'positionIds' | 'custom_positions'> & {
  positions: PositionRecord[];
  /** Positions in the user's own words */
  freePositions: string[];
};
type Errors = Partial<Record<Exclude<keyof SuggestionSetting, 'custom_positions'>, string>>;

/** Starts from what the server knows of the user and leaves it alone until it is complete and sent. */
export function useSuggestionSetting() {
  const dispatch = useAppDispatch();
  const signedIn = useAppSelector(isSignedIn);
  const profile = useAppSelector(state => state.userState.info?.profile);
  const [errors, setErrors] = useState<Errors>({});
  const [form, setForm] = useState<Form>(() => ({
    categoryIds: profile?.categories ?? [],
    skillIds: profile?.skills ?? [],
    exp: profile?.exp ?? '',
    gender: profile?.gender ?? 0,
    salary: profile?.salary ?? '',
    cityIds: profile?.cities ?? [],
    positions: profile?.positions ?? [],
    freePositions: [],
  }));

  const submit = () => {
    if (!signedIn) return utilities.requestLogin();
    const { positions, freePositions, ...same } = form;
    const setting = { ...same, positionIds: positions.map(({ id }) => id), custom_positions: freePositions };
    const found = errorsOf(setting);
    setErrors(found);
    if (!Object.keys(found).length) dispatch(userActions.updateJobSuggestionSetting({ setting }));
  };
  return { form, errors, change: (changed: Partial<Form>) => setForm(held => ({ ...held, ...changed })), submit };
}

function errorsOf({ custom_positions, ...setting }: SuggestionSetting): Errors {
  const message = 'Không được để trống trường thông tin này';
  const missing = Object.entries(setting).filter(([key, value]) => !isFilled(value) && !(key === 'positionIds' && custom_positions.length));
  return Object.fromEntries(missing.map(([key]) => [key, message]));
}

const isFilled = (value: number | string | unknown[]) => {
  if (typeof value === 'number') return value !== 0;
  return (typeof value === 'string' ? value.trim() : value).length > 0;
};
