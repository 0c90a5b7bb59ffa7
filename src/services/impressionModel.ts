/** One job seen in one list; the keys are the tracking host's. */
export type JobImpression = {
  jb_id: number;
  /** When the job entered the viewport, Unix time in milliseconds. */
  ts: number;
  /** The page. */
  p: string;
  /** The box: the name of the list that showed the job. */
  b: string;
  type: string;
  /** The recommendation that brought the job into the list. */
  jr_i: number | null;
};
