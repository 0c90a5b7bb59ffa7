export const ChatScriptType = {
  WELCOME: 'welcome',
  USER_TEXT_MESSAGE: 'user_text_message',
  SKIP_MESSAGE: 'skip_message',
  EXP_YEAR: 'exp_year',
  JOB_TITLE: 'job_title',
  AREAS: 'areas',
  USER_EXP_YEAR: 'user_exp_year',
  USER_JOB_TITLE: 'user_job_title',
  USER_AREAS: 'user_areas',
  COMPLETE: 'complete',
} as const;
export type ChatScriptType = (typeof ChatScriptType)[keyof typeof ChatScriptType];

/** What a press asks for; the bubble's type comes with it. */
export const ChatScriptAction = {
  WELCOME_SKIP: 'welcome_skip',
  WELCOME_START: 'welcome_start',
  SKIP_SURVEY: 'skip_survey',
  SELECT_EXP_YEAR: 'select_exp_year',
  SELECT_JOB_TITLE: 'select_job_title',
  SELECT_AREAS: 'select_areas',
  USER_EDIT: 'user_edit',
  SUBMIT: 'submit',
} as const;
export type ChatScriptAction = (typeof ChatScriptAction)[keyof typeof ChatScriptAction];

export type ChatScriptMessage = {
  type: ChatScriptType;
  /** From the mascot */
  isAiSend: boolean;
  /** Its question has been answered. */
  isComplete: boolean;
  /** The mascot is still typing, or the user's message is still on its way. */
  isSending: boolean;
  content?: string;
  editable?: boolean;
};

type Reply = Pick<ChatScriptMessage, 'type' | 'content' | 'editable'>;
type Step = { asked: ChatScriptType; reply: Reply; next: ChatScriptType };

const T = ChatScriptType;
/** What the user says to a question, and what the mascot says then. */
export const steps = {
  start: { asked: T.WELCOME, reply: { type: T.USER_TEXT_MESSAGE, content: 'Bắt đầu ngay đi Velka ơi! 🤩' }, next: T.EXP_YEAR },
  skip: { asked: T.WELCOME, reply: { type: T.USER_TEXT_MESSAGE, content: 'Để sau nhé.' }, next: T.SKIP_MESSAGE },
  exp: { asked: T.EXP_YEAR, reply: { type: T.USER_EXP_YEAR, editable: true }, next: T.JOB_TITLE },
  positions: { asked: T.JOB_TITLE, reply: { type: T.USER_JOB_TITLE, editable: true }, next: T.AREAS },
  areas: { asked: T.AREAS, reply: { type: T.USER_AREAS, editable: true }, next: T.COMPLETE },
} satisfies Record<string, Step>;

export const beginning: ChatScriptMessage[] = [{ type: T.WELCOME, isAiSend: true, isComplete: false, isSending: false }];

/** Answers the open question. Without one the chat stays as it is: an answer was only changed, or given twice. */
export function reply(chat: ChatScriptMessage[], step: Step): ChatScriptMessage[] {
  const question = chat[chat.length - 1];
  if (question.type !== step.asked || question.isSending) return chat;
  const answer = { ...step.reply, isAiSend: false, isComplete: false, isSending: true };
  return [...chat.slice(0, -1), { ...question, isComplete: true }, answer];
}

/** The last message arrives. After one of the user's the mascot begins to type. */
export function arrive(chat: ChatScriptMessage[]): ChatScriptMessage[] {
  const last = chat[chat.length - 1];
  const arrived = [...chat.slice(0, -1), { ...last, isSending: false }];
  const step = Object.values<Step>(steps).find(({ reply }) => reply.type === last.type && reply.content === last.content);
  if (!step) return arrived;
  return [...arrived, { type: step.next, isAiSend: true, isComplete: false, isSending: true }];
}
