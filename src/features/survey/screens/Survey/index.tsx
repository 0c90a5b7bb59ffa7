import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { storage } from '#/platform/storage';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { reset } from '#/services/navigation';
import { verticalScale } from '#/services/scaling';
import { AsyncStorageKeyEnum } from '#/services/storageKeys';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import type { PreferencePickerHandle } from '#/UIComponents/Form/PreferenceSheet';
import { ChatMessageItem } from '../../components/ChatMessageItem';
import { arrive, beginning, ChatScriptAction, ChatScriptType, reply, steps } from '../../components/chatScript';
import { ExperiencePicker } from '../../components/ExperiencePicker';
import { LocationPicker } from '../../components/LocationPicker';
import type { BubbleProps, SurveyChoices } from '../../components/messageModel';
import { PositionPicker } from '../../components/PositionPicker';
import { surveyActions } from '../../state/surveyState';
import { SurveyHeader } from './SurveyHeader';
import { SurveyWelcomeCard } from './SurveyWelcomeCard';

/** The mascot asks a new user what they look for. */
export function Survey() {
  useEffect(() => trackingEvent(gaEvents.SURVEY_DISPLAY), []);
  const { chat, say } = useChat();
  const [choices, setChoices] = useState<SurveyChoices>({ jobTitles: [], customPositions: [], areas: [] });
  const answer = (step: keyof typeof steps, change: Partial<SurveyChoices>) => {
    setChoices({ ...choices, ...change });
    say(step);
  };

  const labels = useAppSelector(state => state.systemState.systemConfigs.config?.exp);
  const expPicker = useRef<PreferencePickerHandle>(null);
  const positionPicker = useRef<PreferencePickerHandle>(null);
  const areaPicker = useRef<PreferencePickerHandle>(null);
  const leave = useLeave();
  const dispatch = useAppDispatch();
  const submit = () => {
    const { exp = 0, jobTitles, customPositions, areas } = choices;
    const idsOf = (items: { id: number }[]) => items.map(({ id }) => id);
    const answers = { exp, positions: idsOf(jobTitles), custom_positions: customPositions, locations: idsOf(areas) };
    dispatch(surveyActions.submitSurvey({ ...answers, showSuggestJobModal: true }));
  };

  const edit = (type: ChatScriptType) => {
    if (type === ChatScriptType.USER_EXP_YEAR) expPicker.current?.show();
    if (type === ChatScriptType.USER_JOB_TITLE) positionPicker.current?.show();
    if (type === ChatScriptType.USER_AREAS) areaPicker.current?.show();
  };
  const press: BubbleProps['onPress'] = (type, { action }) => {
    const reactions: Record<ChatScriptAction, () => void> = {
      [ChatScriptAction.WELCOME_START]: () => say('start'),
      [ChatScriptAction.WELCOME_SKIP]: () => say('skip'),
      [ChatScriptAction.SELECT_EXP_YEAR]: () => expPicker.current?.show(),
      [ChatScriptAction.SELECT_JOB_TITLE]: () => positionPicker.current?.show(),
      [ChatScriptAction.SELECT_AREAS]: () => areaPicker.current?.show(),
      [ChatScriptAction.USER_EDIT]: () => edit(type),
      [ChatScriptAction.SKIP_SURVEY]: () => leave(),
      [ChatScriptAction.SUBMIT]: () => leave(submit),
    };
    reactions[action]();
  };

  if (chat.length === 1) return <SurveyWelcomeCard onPress={press} />;
  return (
    <View style={styles.page}>
      <SurveyHeader />
      <Transcript chat={chat} choices={choices} onPress={press} />
      <ExperiencePicker ref={expPicker} defaultSelected={labels?.[choices.exp ?? 1]} onSelect={exp => answer('exp', { exp })} />
      <PositionPicker
        ref={positionPicker}
        defaultSelected={choices.jobTitles}
        defaultFreeItems={choices.customPositions}
        onSelect={(jobTitles, customPositions) => answer('positions', { jobTitles, customPositions })}
      />
      <LocationPicker ref={areaPicker} onSelect={areas => answer('areas', { areas })} />
    </View>
  );
}

/** What was said so far, and the pauses of a conversation. */
function useChat() {
  const [chat, setChat] = useState(beginning);
  useEffect(() => {
    const last = chat[chat.length - 1];
    if (!last.isSending) return;
    const timer = setTimeout(() => setChat(arrive), last.isAiSend ? 1000 : 500);
    return () => clearTimeout(timer);
  }, [chat]);
  return { chat, say: (step: keyof typeof steps) => setChat(said => reply(said, steps[step])) };
}

/** Opens the app, once. This phone does not ask again. */
function useLeave() {
  const hasLeft = useRef(false);
  return async (andThen?: () => void) => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    await storage.setItem(AsyncStorageKeyEnum.IS_DONE_SURVEY, 'OK').catch(() => {});
    andThen?.();
    reset('bottomTabs');
  };
}

type TranscriptProps = Pick<BubbleProps, 'onPress'> & { chat: typeof beginning; choices: SurveyChoices };

function Transcript({ chat, choices, onPress }: TranscriptProps) {
  const scroller = useRef<ScrollView>(null);
  useEffect(() => {
    // By then the newest bubble has its full size.
    const timer = setTimeout(() => chat.length > 1 && scroller.current?.scrollToEnd(), 300);
    return () => clearTimeout(timer);
  }, [chat]);
  return (
    <ScrollView ref={scroller} showsVerticalScrollIndicator={false} contentContainerStyle={styles.transcript}>
      {chat.map((message, index) => (
        <ChatMessageItem key={index} {...message} {...choices} onPress={onPress} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.neutral10 },
  transcript: { gap: 20, paddingHorizontal: 12, paddingTop: 20, paddingBottom: verticalScale(140) },
});
