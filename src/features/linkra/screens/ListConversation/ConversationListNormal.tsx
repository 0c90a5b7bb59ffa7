import { type ReactNode, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { CARD_SHADOW, configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { AutoSizeImage } from '#/UIComponents/AutoSizeImage';
import { ErrorView } from '#/UIComponents/ErrorView';
import { emptyImages } from '#/UIComponents/emptyImages';
import { useTypingPause } from '#/UIComponents/Form/useTypingPause';
import { RoundButton } from '#/UIComponents/RoundButton';
import { ChatTermsConsent } from '../../components/ChatRules';
import { ConversationListShimmer } from '../../components/ConversationListShimmer';
import { ConversationRow } from '../../components/ConversationRow';
import { ConversationSearchBox } from '../../components/ConversationSearchBox';
import { LinkraHeader } from '../../components/LinkraHeader';
import { NotificationSettingBox } from '../../components/NotificationSettingBox';
import { useGuestPrompt } from '../../guestPrompt';
import { useChatChannel } from '../../hooks/useChatChannel';
import { chatActions } from '../../state/chatState';
import { useConsent } from '../../useConsent';

/** The conversations under way, on one page. */
export function ConversationListNormal() {
  const dispatch = useAppDispatch();
  const user_id = useAppSelector(state => state.chatState.user_id);
  const consent = useConsent();
  const load = (keyword = '', isRefreshing = false) => dispatch(chatActions.getConversations({ isRefreshing, keyword }));
  const [text, setText] = useState('');
  const pause = useTypingPause(500, load);
  const search = (keyword: string) => {
    setText(keyword);
    pause.type(keyword);
  };
  useChatChannel('list', { load: () => load(), reload: () => load('', true) });
  useGuestPrompt();

  if (consent === 'missing') return <ChatTermsConsent />;
  const leave = () => {
    dispatch(chatActions.getUnreadMessage({ user_id }));
    Actions.Home();
  };
  return (
    <View style={styles.screen}>
      <LinkraHeader onLeftButtonPress={leave} />
      {consent === 'unknown' ? (
        <ActivityIndicator size="large" color={ColorEnum.main} style={styles.spinner} />
      ) : (
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          contentContainerStyle={styles.page}
        >
          <View>
            <AppText style={styles.slogan}>New way to follow up your chance.</AppText>
            <AppText style={[styles.slogan, styles.accent]}>More engage, more success.</AppText>
          </View>
          <ConversationSearchBox placeholder="Tìm kiếm" value={text} onChangeText={search} onDeleteKeyword={() => search('')} />
          <Conversations onRetry={() => load(text)} />
        </ScrollView>
      )}
    </View>
  );
}

function Conversations({ onRetry }: { onRetry: () => void }): ReactNode {
  const { conversations, isLoadingConversations, hasFailedListConversation } = useAppSelector(state => state.chatState);
  if (isLoadingConversations)
    return (
      <>
        <FeedbackBox />
        <ConversationListShimmer />
      </>
    );
  return (
    <View>
      <NotificationSettingBox style={styles.notice} />
      {conversations.map(employer => (
        <ConversationRow key={employer.conversation._id} employer={employer} />
      ))}
      {!conversations.length && (hasFailedListConversation ? <ErrorView onRetry={onRetry} /> : <Nothing />)}
    </View>
  );
}

const Nothing = () => (
  <View style={styles.empty}>
    <AutoSizeImage localImage={emptyImages.employerViewCV} width={200} />
    <AppText style={styles.emptyText}>Không tìm thấy cuộc trò chuyện nào!</AppText>
  </View>
);

function FeedbackBox() {
  const url = useAppSelector(state => state.systemState.systemConfigs?.linkra_feedback_url);
  if (!url) return null;
  return (
    <View style={styles.feedback}>
      <AppText style={styles.feedbackText}>
        <AppText style={styles.question}>Bạn đánh giá trải nghiệm của mình với Linkra thế nào?</AppText> Chia sẻ ngay với đội ngũ phát triển
        để chúng tôi cải thiện trải nghiệm của tính năng cho phù hợp
      </AppText>
      <RoundButton
        title="Gửi phản hồi"
        onPress={() => utilities.openLink(url)}
        backgroundColor={ColorEnum.semanticBlue01}
        textColor={ColorEnum.hyperlink}
        style={styles.feedbackButton}
        textStyle={styles.feedbackLabel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.white },
  spinner: { marginTop: 48 },
  page: { gap: 16, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 24 },
  slogan: { fontSize: 18, lineHeight: 26, fontWeight: '700' },
  accent: { color: configs.mainColor },
  notice: { marginBottom: 16 },
  empty: { alignItems: 'center', gap: 16, paddingTop: 32 },
  emptyText: { textAlign: 'center', fontSize: 14, lineHeight: 22, color: ColorEnum.gray500 },
  feedback: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: ColorEnum.white, ...CARD_SHADOW },
  feedbackText: { fontSize: 14, lineHeight: 22, fontWeight: '400' },
  question: { fontSize: 14, lineHeight: 22, fontWeight: '700' },
  feedbackButton: { width: '100%', height: 32 },
  feedbackLabel: { fontSize: 14 },
});
