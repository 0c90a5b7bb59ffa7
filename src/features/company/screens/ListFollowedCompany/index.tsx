import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { openCompany } from '#/features/jobs/companyPage';
import { userActions } from '#/features/user/state/userState';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import { dataServices } from '#/services/dataServices';
import { getAccessToken } from '#/services/http/accessToken';
import { answerTo } from '#/services/http/replies';
import { Actions } from '#/services/navigation';
import { useAppDispatch } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { BackHeader } from '#/UIComponents/BackHeader';
import { Button } from '#/UIComponents/Button';
import { emptyImages } from '#/UIComponents/emptyImages';
import { List } from '#/UIComponents/List';
import { CompanyListSkeleton } from '../../components/CompanyListSkeleton';
import { UnfollowConfirmSheet } from '../../components/UnfollowDialog';
import type { CompanySummary } from '../../model';
import { companyListActions } from '../../state/companyListState';
import { FollowedCompanyCard } from './FollowedCompanyCard';
import { useFetchListFollowedCompany } from './useFetchListFollowedCompany';

/** The companies that the user follows. */
export function ListFollowedCompany() {
  const dispatch = useAppDispatch();
  const { listCompany, total, canLoadMore, isBusy, hasFailed, loadMore, removeItem } = useFetchListFollowedCompany();
  const [asked, setAsked] = useState<{ open: boolean; company?: CompanySummary }>({ open: false });
  const isEmpty = listCompany.length === 0;

  const unfollow = async (company: CompanySummary) => {
    const token = getAccessToken();
    const { ok, message } = await answerTo(() => dataServices.companyList.unFollowCompany(company.id));
    if (token !== getAccessToken()) return;
    if (!ok) return utilities.showMessage(message || 'Đã có lỗi xảy ra');
    removeItem(company);
    dispatch(companyListActions.getListFollowCompany());
    dispatch(userActions.getFindingJobManagementCount());
    utilities.showMessage('Bỏ theo dõi thành công', 'success');
  };
  return (
    <View style={styles.screen}>
      <BackHeader title="Công ty đang theo dõi" style={styles.header} />
      <List
        data={listCompany}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <FollowedCompanyCard
            item={item}
            onPress={() => openCompany(item)}
            onPressAction={() => item.id && getAccessToken() && setAsked({ open: true, company: item })}
          />
        )}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={isEmpty ? null : <Count count={total || listCompany.length} />}
        isLoading={isBusy && isEmpty}
        skeleton={<CompanyListSkeleton />}
        isLoadingMore={isBusy && !isEmpty}
        isFailed={hasFailed}
        onRetry={() => void loadMore()}
        onLoadMore={canLoadMore ? () => void loadMore() : undefined}
        empty={<FollowedCompanyEmpty />}
        footer={<View style={styles.end} />}
        contentContainerStyle={styles.list}
      />
      <UnfollowConfirmSheet
        open={asked.open}
        companyName={asked.company?.name}
        onClose={() => setAsked({ ...asked, open: false })}
        onConfirm={() => asked.company && void unfollow(asked.company)}
      />
    </View>
  );
}

const Count = ({ count }: { count: number }) => (
  <AppText style={styles.count}>
    <AppText style={styles.number}>{count}</AppText> công ty
  </AppText>
);

const FollowedCompanyEmpty = () => (
  <View style={styles.empty}>
    <View style={styles.circle}>
      <Image source={emptyImages.empty3} style={styles.picture} resizeMode="contain" />
    </View>
    <AppText style={styles.title}>Bạn chưa theo dõi công ty nào</AppText>
    <AppText style={styles.text}>Theo dõi công ty để nhận thông tin tuyển dụng sớm nhất</AppText>
    <Button title="Danh sách công ty" size="medium" onPress={() => Actions.FeaturedCompanyList()} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.homeBackground },
  header: { minHeight: 56 + statusBarHeight, paddingTop: statusBarHeight },
  list: { gap: 16, padding: 16, paddingBottom: 0 },
  count: { fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
  number: { fontSize: 14, lineHeight: 20, fontWeight: '700', color: ColorEnum.main },
  end: { height: 48 },

  empty: { alignItems: 'center', paddingTop: 40, paddingHorizontal: 16 },
  circle: {
    width: 168,
    height: 168,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 84,
    backgroundColor: ColorEnum.neutral10,
  },
  picture: { width: 130, height: 130 },
  title: { marginTop: 24, textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '600' },
  text: { marginTop: 8, marginBottom: 24, textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400', color: ColorEnum.gray500 },
});
