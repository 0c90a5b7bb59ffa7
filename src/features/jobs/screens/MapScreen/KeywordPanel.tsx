import type { ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { userActions } from '#/features/user/state/userState';
import { ColorEnum } from '#/services/colors';
import { screenHeight, statusBarHeight } from '#/services/configs';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { useKeyboardHeight } from '#/UIComponents/useKeyboardHeight';
import { jobActions } from '../../state/jobState';

type KeywordPanelProps = { isTyping: boolean; onSearch: (keyword: string) => void };

/** What fits the typed keyword, or the latest searches before anything is typed. */
export function KeywordPanel({ isTyping, onSearch }: KeywordPanelProps) {
  const dispatch = useAppDispatch();
  const suggested = useAppSelector(state => state.jobState.suggestedKeywords);
  const recent = useAppSelector(state => state.userState.recentSearchs).filter(keyword => keyword.trim());
  const pick = (keyword: string) => {
    Keyboard.dismiss();
    dispatch(jobActions.userTypeKeyword({ keyword }));
    onSearch(keyword);
    dispatch(userActions.addSearchKeyword({ keyword }));
  };
  if (suggested.length)
    return (
      <Panel>
        {suggested.map(({ displayText }) => (
          <Row key={displayText} keyword={displayText} onPress={() => pick(displayText)} />
        ))}
      </Panel>
    );
  if (!isTyping || !recent.length) return null;
  return (
    <Panel>
      <RecentHead onClear={() => dispatch(userActions.clearRecentSearch())} />
      {recent.map(keyword => (
        <Row key={keyword} keyword={keyword} isRecent onPress={() => pick(keyword)} />
      ))}
    </Panel>
  );
}

function Panel({ children }: { children: ReactNode }) {
  const room = screenHeight - useKeyboardHeight() - statusBarHeight - 120;
  return (
    <ScrollView style={[styles.panel, { maxHeight: Math.min(450, room) }]} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
  );
}

function RecentHead({ onClear }: { onClear: () => void }) {
  const ask = () => utilities.showConfirm('Xác nhận', 'Bạn có chắc chắn muốn xóa lịch sử tìm kiếm gần đây không?', 'Xóa', 'Hủy', onClear);
  return (
    <View style={styles.head}>
      <AppText style={styles.title}>Tìm kiếm gần đây</AppText>
      <Touchable onPress={ask}>
        <AppText style={styles.clear}>Xóa</AppText>
      </Touchable>
    </View>
  );
}

const Row = ({ keyword, isRecent, onPress }: { keyword: string; isRecent?: boolean; onPress: () => void }) => (
  <Touchable hitSlop={0} onPress={onPress} style={styles.row}>
    <SvgIcon name={isRecent ? 'clock' : 'search'} size={18} color={ColorEnum.gray400} />
    <AppText style={styles.keyword} numberOfLines={1}>
      {keyword}
    </AppText>
  </Touchable>
);

const styles = StyleSheet.create({
  panel: { borderTopWidth: 1, borderTopColor: ColorEnum.neutral10 },
  head: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16, paddingTop: 12, paddingBottom: 4 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  clear: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: ColorEnum.main },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 46, paddingHorizontal: 16 },
  keyword: { flex: 1, fontSize: 15, lineHeight: 20, fontWeight: '400' },
});
