/** A CV made in the app, as the user's list holds it. */
export type OnlineCVItem = { cv_id: string; title: string };

/** A CV file that the user has uploaded. */
export type UploadedCVItem = { id: number; title: string };

export type CoverLetterItem = { id: number; title: string };
