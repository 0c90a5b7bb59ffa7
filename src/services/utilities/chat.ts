import type { chatActions } from '#/features/linkra/state/chatState';
import { chat } from '#/services/dataServices/chat';
import { actionOf } from '#/services/store/actionOf';
import { dispatch } from '#/services/store/current';

const authenticateSuccess = actionOf<typeof chatActions.authenticateSuccess>('chatState/authenticateSuccess');

/** Whether the employer is online; not when nobody can tell. */
export async function getEmployerStatus(employerId: number | string) {
  try {
    const { status, body } = await chat.checkEmployerStatus(employerId);
    return status === 200 && body.success && body.active === true;
  } catch {
    return false;
  }
}

/** Signs in to the chat again with the present access token. */
export async function reAuthLinkra() {
  const { status, body } = await chat.authenticate({ renews: false });
  if (status === 200 && body.success && body.user) {
    dispatch(authenticateSuccess({ user_id: body.user.id, agree_term: body.user.agree_term }));
  }
}
