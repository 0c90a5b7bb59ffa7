import type { ComponentProps } from 'react';
import { Question } from '#/UIComponents/Question';

/** Asks over an action sheet, which has darkened the screen already. */
export const ActionDialog = (question: ComponentProps<typeof Question>) => <Question {...question} backdropOpacity={0} />;
