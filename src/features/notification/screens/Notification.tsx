import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, Image, ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions, currentScreen, ScreenName } from '#/services/navigation';
import { handleNotification } from '#/services/navigation/handleNotification';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { emptyImages } from '#/UIComponents/emptyImages';
import { List } from '#/UIComponents/List';
import { Touchable } from '#/UIComponents/Touchable';
import { useFirstPage } from '#/UIComponents/useFirstPage';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { NotificationItem } from '../components/NotificationItem';
import type { UserNotification } from '../model';
import { notificationActions } from '../state/notificationState';

/** The tab with all that the server has told the user. */
export function Notification() {
  const hasAccount = useAppSelector(isSignedIn);
  const hasRows = useAppSelector(state => state.notificationState.listNotifications.length > 0);
  return (
    <View style={configs.commonStyles.screenContainer}>
      <View style={styles.header}>
        <AppText style={styles.heading} role="heading" level={1}>
          Thông báo
        </AppText>
        {hasAccount && hasRows && <MarkAllButton />}
      </View>
      {hasAccount ? <UserNotifications /> : <Invitation />}
    </View>
  );
}

function MarkAllButton() {
  const dispatch = useAppDispatch();
  const count = useAppSelector(state => state.notificationState.count);
  const markAll = () => {
    if (count > 0) dispatch(notificationActions.markAllNotificationAsRead());
    else utilities.showMessage('Không có thông báo nào chưa đọc', 'success');
  };
  return (
    <Touchable aria-label="Đánh dấu tất cả đã đọc" onPress={markAll} style={styles.markAll}>
      <VectorIcon kind="regular" name="list-check" size={24} color={ColorEnum.gray700} />
    </Touchable>
  );
}

const Invitation = () => (
  <ScrollView contentContainerStyle={styles.invitation}>
    <NotificationItem
      title="Thông báo từ Velka"
      body="Vui lòng đăng nhập để sử dụng đầy đủ tính năng"
      isRead
      onPress={() => Actions.AuthScreen()}
    />
  </ScrollView>
);

/** Appears with the sign-in, and so loads then. */
function UserNotifications() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>();
  const { listNotifications, isLoadingNotification, refreshing, canLoadMoreNotification, isLoadingMoreNotification, count } =
    useAppSelector(state => state.notificationState);
  const { isLoading, isFailed } = useFirstPage(listNotifications, isLoadingNotification);
  const load = () => {
    dispatch(notificationActions.getListNotifications({ ignored_ids: [], limit: configs.constant.PAGE_LIMIT_DEFAULT, refreshing: false }));
  };
  const begin = useEffectEvent(load);
  useEffect(() => begin(), []);

  // The badge on the tab may tell of more than the list holds.
  const catchUp = useEffectEvent(() => {
    if (!isLoadingNotification && count > listNotifications.filter(({ viewed }) => !viewed).length) load();
  });
  useEffect(() => navigation.addListener('tabPress', () => catchUp()), [navigation]);

  const open = ({ id, viewed, payload }: UserNotification) => {
    // The place of an earlier press is already opening.
    if (currentScreen() !== ScreenName.Notification) return;
    if (!viewed) dispatch(notificationActions.markNotificationAsRead({ notificationId: id }));
    handleNotification(payload);
  };
  if (isLoading) return <ActivityIndicator color={ColorEnum.main} style={styles.spinner} />;
  return (
    <List
      data={listNotifications}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <NotificationItem
          picture={item.image}
          title={item.headings}
          body={item.contents}
          time={item.created_at}
          isRead={Boolean(item.viewed)}
          onPress={() => open(item)}
        />
      )}
      ItemSeparatorComponent={Line}
      isRefreshing={refreshing}
      isLoadingMore={isLoadingMoreNotification}
      isFailed={isFailed}
      onRefresh={load}
      onLoadMore={canLoadMoreNotification ? () => dispatch(notificationActions.loadMoreNotifications()) : undefined}
      empty={<Nothing />}
      footer={<View style={styles.end} />}
    />
  );
}

const Line = () => <View style={styles.line} />;

const Nothing = () => (
  <View style={styles.empty}>
    <Image source={emptyImages.cv3} style={styles.picture} resizeMode="contain" />
    <AppText style={styles.title}>Bạn chưa có thông báo nào</AppText>
    <AppText style={styles.text}>
      Đừng lo, chúng tôi sẽ thông báo ngay khi có tin mới cho bạn. Hãy khám phá tính năng khác hoặc kiểm tra lại sau.
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  header: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  heading: { fontSize: 18, lineHeight: 24, fontWeight: '600' },
  markAll: { position: 'absolute', right: 16 },
  invitation: { paddingTop: 8 },
  spinner: { marginTop: 16 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: ColorEnum.gray100 },
  end: { height: 48 },
  empty: { alignItems: 'center', gap: 8, paddingTop: 56, paddingHorizontal: 32 },
  picture: { width: 168, height: 168 },
  title: { marginTop: 8, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray500 },
});
