import { createAction } from '@reduxjs/toolkit';
import { chat } from '#/services/dataServices/chat';
import { dispatch } from '#/services/store/current';

const authenticateSuccess = createAction<{ user_id: number; agree_term: boolean }>('chatState/authenticateSuccess');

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
