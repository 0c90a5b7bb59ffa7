import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { otherActions } from '#/features/survey/state/otherState';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions, getStateNavigation, ScreenName, type ScreenProps } from '#/services/navigation';
import { getState } from '#/services/store/current';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { HtmlContent } from '#/UIComponents/HtmlContent';
import { LoadingView } from '#/UIComponents/LoadingView';
import { ScreenHeader } from '#/UIComponents/ScreenHeader';
import { TabView } from '#/UIComponents/TabView';
import { TwoButtons } from '../../components/TwoButtons';
import { findType } from '../../content/mbtiTypes';
import { SuggestedJobs } from './SuggestedJobs';

/** A personality type. A test that was opened from here comes back with another one. */
export function MBTIDetail({ mbti = '', title, isShowIntro, isNavigateFromDoTest }: ScreenProps<'MBTIDetail'>) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { isLoadingMBTIDetail, mbtiTestResult } = useAppSelector(state => state.otherState);
  const detail = mbtiTestResult?.mbtiType === mbti ? mbtiTestResult : undefined;
  const type = findType(mbti);

  const load = () => dispatch(otherActions.mbtiViewDetail({ mbtiType: mbti }));
  const loadFirst = useEffectEvent(load);
  // Before the first picture, which would show nothing of this type.
  useLayoutEffect(() => void loadFirst(), []);
  // The open screen may be asked for another type. That of a later test is on its way by then.
  const loadOther = useEffectEvent(() => {
    if (getState()?.otherState.mbtiType !== mbti) load();
  });
  useEffect(() => {
    if (mbti) loadOther();
  }, [mbti]);
  useEffect(
    () => () => {
      if (isNavigateFromDoTest) void utilities.showRatingApp();
    },
    [isNavigateFromDoTest],
  );
  const redo = () => {
    const [below] = getStateNavigation()?.routes.slice(-2) ?? [];
    if (utilities.getPreScreen() === ScreenName.MBTITestScreen && below?.name === ScreenName.MBTITestScreen) {
      Actions.pop();
      utilities.setPreScreen();
    } else {
      utilities.setPreScreen(ScreenName.MBTIDetail);
      Actions.MBTITestScreen();
    }
  };
  const page = (html?: string) => (
    <ScrollView contentContainerStyle={[styles.page, isShowIntro && { paddingBottom: 12 + bottom }]}>
      {html ? <HtmlContent html={html} /> : <AppText style={styles.waiting}>Đang tải nội dung...</AppText>}
      {!detail && <Button title="Thử lại" kind="outline" size="medium" onPress={load} style={styles.retry} />}
    </ScrollView>
  );
  return (
    <View style={configs.commonStyles.screenContainer}>
      <ScreenHeader title={title ?? 'Trắc nghiệm MBTI'} />
      <View style={styles.body}>
        {isLoadingMBTIDetail ? (
          <LoadingView />
        ) : (
          <>
            {type && <SuggestedJobs jobs={type.jobs} />}
            <TabView
              tabs={[
                { title: 'TỔNG QUAN', element: page(detail?.tong_quan) },
                { title: 'MỐI QUAN HỆ', element: page(detail?.moi_quan_he) },
                { title: 'NGUYÊN TẮC THÀNH CÔNG', element: page(detail?.nguyen_tac_thanh_cong) },
                { title: 'SỰ NGHIỆP', element: page(detail?.su_nghiep) },
              ]}
            />
          </>
        )}
      </View>
      {!isShowIntro && (
        <TwoButtons
          second={{ title: 'Làm lại', onPress: redo }}
          main={{ title: 'Chia sẻ ngay', onPress: () => void utilities.shareUrl(detail?.share_url, 'Trắc nghiệm tính cách MBTI') }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  page: { paddingHorizontal: 16, paddingVertical: 12 },
  waiting: { fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray500 },
  retry: { alignSelf: 'flex-start', marginTop: 12 },
});
