import type { CityEntry } from '#/services/options';
import type { PositionRecord } from '../model';
import type { ChatScriptAction, ChatScriptMessage, ChatScriptType } from './chatScript';

/** What the user has answered so far. The bubbles show it as it is now, so that a change reaches them at once. */
export type SurveyChoices = {
  exp?: string | number;
  jobTitles: PositionRecord[];
  customPositions: string[];
  areas: Pick<CityEntry, 'id' | 'name'>[];
};

export type BubbleProps = ChatScriptMessage &
  SurveyChoices & { onPress: (type: ChatScriptType, request: { action: ChatScriptAction }) => void };
