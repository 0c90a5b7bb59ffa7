import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { statusBarHeight } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { SvgIcon } from '#/UIComponents/Icon';
import { List } from '#/UIComponents/List';
import { NotFoundView } from '#/UIComponents/NotFoundView';
import { Touchable } from '#/UIComponents/Touchable';
import { useHasFailed } from '#/UIComponents/useHasFailed';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { CompanyListCard } from '../components/CompanyListCard';
import { CompanyListSkeleton } from '../components/CompanyListSkeleton';
import { openTopCompany } from '../openCompany';
import { companyListActions } from '../state/companyListState';

const limit = 10;

/** All companies that stand in a national ranking. */
export function FeaturedCompanyList() {
  const dispatch = useAppDispatch();
  const { topCompanies, isLoadingTopCom, canLoadMoreTopCom, isLoadingMoreTopCom } = useAppSelector(state => state.companyListState);
  const hasFailed = useHasFailed(topCompanies, isLoadingTopCom);
  const load = () => dispatch(companyListActions.getTopActions({ limit }));
  const start = useEffectEvent(() => {
    trackingEvent(gaEvents.COMPANY_VIEW_ALL);
    load();
  });
  useEffect(() => start(), []);
  return (
    <View style={styles.screen}>
      <TopCompaniesHeader title="Top Công ty hàng đầu" onRightButtonPress={() => Actions.SearchCompany()} />
      <List
        data={isLoadingTopCom ? [] : topCompanies}
        renderItem={({ item }) => (
          <CompanyListCard
            id={item.id}
            logo={item.logo}
            name={item.name}
            industry={item.industry}
            label={item.label}
            activeJobCount={item.totalActiveJobs}
            onPress={() => openTopCompany(item)}
          />
        )}
        // A further page comes shuffled and may bring a company again.
        keyExtractor={(_, index) => String(index)}
        showsVerticalScrollIndicator={false}
        isLoading={isLoadingTopCom}
        skeleton={<CompanyListSkeleton />}
        isLoadingMore={isLoadingMoreTopCom}
        onLoadMore={canLoadMoreTopCom ? () => dispatch(companyListActions.loadMoreTopCompany({ limit })) : undefined}
        isFailed={hasFailed}
        onRetry={load}
        empty={<NotFoundView />}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

type TopCompaniesHeaderProps = { title: string; onLeftButtonPress?: () => void; onRightButtonPress: () => void };

const TopCompaniesHeader = ({ title, onLeftButtonPress = () => Actions.pop(), onRightButtonPress }: TopCompaniesHeaderProps) => (
  <View style={styles.header}>
    <Touchable aria-label="Quay lại" onPress={onLeftButtonPress}>
      <VectorIcon kind="light" name="arrow-left" size={24} color={ColorEnum.gray700} />
    </Touchable>
    <AppText style={styles.title} numberOfLines={1} role="heading">
      {title}
    </AppText>
    <Touchable aria-label="Tìm công ty" onPress={onRightButtonPress}>
      <SvgIcon name="search" size={24} color={ColorEnum.gray700} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ColorEnum.homeBackground },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 56 + statusBarHeight,
    paddingTop: statusBarHeight,
    paddingHorizontal: 16,
    backgroundColor: ColorEnum.white,
  },
  title: { flex: 1, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  list: { gap: 12, padding: 16 },
});
