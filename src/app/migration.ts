type Slices = Record<string, Record<string, unknown>>;

/** Brings a stored record of an earlier version up to version 8. A field that is left out takes its initial value again. */
export function migrate(slices: Slices): Slices {
  const { podcastState: _positions, userSeniorState: _senior, ...others } = slices;
  const without = (name: string, field: string) => {
    const { [field]: _, ...rest } = others[name] ?? {};
    return rest;
  };
  return {
    ...others,
    jobDisplaySettingState: without('jobDisplaySettingState', 'displaySettings'),
    cvState: without('cvState', 'preview'),
  };
}
