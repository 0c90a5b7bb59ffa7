/** Names in the device's storage; each value equals its key. */
export const AsyncStorageKeyEnum = {
  /** "OK" once the first-run introduction was finished */
  IS_SHOW_INTRO: 'IS_SHOW_INTRO',
  ACCESS_TOKEN: 'ACCESS_TOKEN',
  /** "OK" once the first-run survey was answered */
  IS_DONE_SURVEY: 'IS_DONE_SURVEY',
  HAS_SHOWN_INTRO_COMPETITION_MODAL: 'HAS_SHOWN_INTRO_COMPETITION_MODAL',
  HAS_CLOSED_JOB_SUGGEST_INTRO: 'HAS_CLOSED_JOB_SUGGEST_INTRO',
  /** Set once the user has seen how a suggested job is removed */
  HAS_SHOWN_SUGGEST_SWIPE_GUIDE: 'HAS_SHOWN_SUGGEST_SWIPE_GUIDE',
  INTRO_PLY_X: 'INTRO_PLY_X',
  HAS_SHOWN_ANIMATION_PLY_X: 'HAS_SHOWN_ANIMATION_PLY_X',
  HAS_SHOWN_ALLOW_NOTIFICATION_MODAL: 'HAS_SHOWN_ALLOW_NOTIFICATION_MODAL',
  /** Followed by an underscore and the user's id */
  CREATE_CV_AUTO_SAVE: 'CREATE_CV_AUTO_SAVE',
  /** Followed by an underscore and the CV's id */
  EDIT_CV_AUTO_SAVE: 'EDIT_CV_AUTO_SAVE',
} as const;
export type AsyncStorageKeyEnum = (typeof AsyncStorageKeyEnum)[keyof typeof AsyncStorageKeyEnum];

/** Set once a member has seen the tour of the home page, which other prompts wait for. */
export const HOME_TOUR_GUIDE = 'home_tour_guide';
