import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { userActions } from '#/features/user/state/userState';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import { dataServices } from '#/services/dataServices';
import { getAccessToken } from '#/services/http/accessToken';
import { watchUser } from '#/services/http/lateness';
import { answerTo } from '#/services/http/replies';
import { Actions } from '#/services/navigation';
import { openCompany } from '#/services/navigation/openCompany';
import { sayWhy } from '#/services/store/change';
import { useAppDispatch } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { BackHeader } from '#/UIComponents/BackHeader';
import { EmptyInvitation } from '#/UIComponents/EmptyInvitation';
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
  const { list, total, remove } = useFetchListFollowedCompany();
  const [asked, setAsked] = useState<{ open: boolean; company?: CompanySummary }>({ open: false });

  const unfollow = async (company: CompanySummary) => {
    const hasUserChanged = watchUser();
    const reply = await answerTo(() => dataServices.companyList.unFollowCompany(company.id));
    if (hasUserChanged()) return;
    if (!reply.ok) return sayWhy(reply, 'Đã có lỗi xảy ra');
    remove(({ id }) => id === company.id);
    dispatch(companyListActions.getListFollowCompany());
    dispatch(userActions.getFindingJobManagementCount());
    utilities.showMessage('Bỏ theo dõi thành công', 'success');
  };
  return (
    <View style={styles.screen}>
      <BackHeader title="Công ty đang theo dõi" style={styles.header} />
      <List
        {...list}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <FollowedCompanyCard
            item={item}
            onPress={() => openCompany(item)}
            onPressAction={() => item.id && getAccessToken() && setAsked({ open: true, company: item })}
          />
        )}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={list.data.length > 0 ? <Count count={total} /> : null}
        skeleton={<CompanyListSkeleton />}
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
  <EmptyInvitation
    title="Bạn chưa theo dõi công ty nào"
    text="Theo dõi công ty để nhận thông tin tuyển dụng sớm nhất"
    action="Danh sách công ty"
    onPress={() => Actions.FeaturedCompanyList()}
  />
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.homeBackground },
  header: { minHeight: 56 + statusBarHeight, paddingTop: statusBarHeight },
  list: { gap: 16, padding: 16, paddingBottom: 0 },
  count: { fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
  number: { fontSize: 14, lineHeight: 20, fontWeight: '700', color: ColorEnum.main },
  end: { height: 48 },
});
