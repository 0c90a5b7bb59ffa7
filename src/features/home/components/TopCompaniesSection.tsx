import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { companyLabelImage } from '#/features/company/labels';
import type { CompanySummary } from '#/features/company/model';
import { openTopCompany } from '#/features/company/openCompany';
import { companyListActions } from '#/features/company/state/companyListState';
import { ColorEnum } from '#/services/colors';
import { configs, screenWidth } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { moderateScale, verticalScale } from '#/services/scaling';
import { isSignedIn, useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { SvgIcon } from '#/UIComponents/Icon';
import { Bone } from '#/UIComponents/Skeleton';
import { Touchable } from '#/UIComponents/Touchable';
import { InViewport } from '#/UIComponents/Viewport';
import { useFirstSight } from './useFirstSight';

type Props = {
  /** In place of the usual one. */
  header?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Four of the top companies. The header stays even when there are none. */
export function TopCompaniesSection({ header, style }: Props) {
  const dispatch = useAppDispatch();
  const hasAccount = useAppSelector(isSignedIn);
  const companies = useAppSelector(state => state.companyListState.topCompanies);
  const isLoading = useAppSelector(state => state.companyListState.isLoadingTopCom);
  const { wasSeen, enter } = useFirstSight(() => {
    dispatch(companyListActions.getTopActions({ limit: 6, shuffle: true }));
    if (hasAccount) dispatch(companyListActions.getListFollowCompany());
  });
  return (
    <InViewport share={0} onEnter={enter} style={style}>
      {header ?? (
        <TopCompaniesHeader title="Top Công ty hàng đầu" showMoreButton showMoreButtonPressed={() => Actions.FeaturedCompanyList()} />
      )}
      <View style={styles.grid}>
        {wasSeen && !isLoading
          ? companies.slice(0, 4).map(company => <TopCompanyTile key={company.id} company={company} />)
          : [1, 2, 3, 4].map(tile => <TopCompanySkeleton key={tile} />)}
      </View>
    </InViewport>
  );
}

type HeaderProps = { title: string; showMoreButton?: boolean; showMoreButtonPressed?: () => void; style?: StyleProp<ViewStyle> };

export const TopCompaniesHeader = ({ title, showMoreButton, showMoreButtonPressed, style }: HeaderProps) => (
  <View style={[styles.header, style]}>
    <View style={styles.headerTexts}>
      <AppText role="heading" style={styles.title}>
        {title}
      </AppText>
      <RankingLink />
    </View>
    {showMoreButton && (
      <Touchable aria-label={`Xem tất cả ${title}`} hitSlop={configs.iconHitSlop} onPress={showMoreButtonPressed}>
        <AppText style={styles.more}>Xem tất cả</AppText>
      </Touchable>
    )}
  </View>
);

/** Explains how companies come into the list. */
export const RankingLink = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Touchable
    role="link"
    aria-label="Tìm hiểu thêm về bảng xếp hạng"
    onPress={() => Actions.FindMoreReputationRating()}
    style={[styles.link, style]}
  >
    <AppText style={styles.linkText}>Tìm hiểu thêm</AppText>
    <SvgIcon name="infoCircle" size={16} color={ColorEnum.green500} />
  </Touchable>
);

export function TopCompanyTile({ company }: { company: CompanySummary }) {
  const { name, logo, industry, label } = company;
  const badge = companyLabelImage.get(label);
  return (
    <Touchable role="link" hitSlop={0} onPress={() => openTopCompany(company)} style={styles.tile}>
      <View style={styles.frame}>
        <FallbackImage source={{ uri: logo }} style={styles.logo} resizeMode="contain" fallbackResizeMode="contain" />
      </View>
      <AppText style={styles.name} numberOfLines={2}>
        {name}
      </AppText>
      <AppText style={styles.industry} numberOfLines={2}>
        {industry}
      </AppText>
      {badge && <Image source={badge} style={styles.badge} resizeMode="contain" />}
    </Touchable>
  );
}

export const TopCompanySkeleton = () => (
  <View style={styles.tile} aria-hidden>
    <Bone width={80} height={80} radius={12} />
    <Bone width="80%" height={14} />
    <Bone width="55%" height={12} />
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  headerTexts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  title: { fontSize: moderateScale(18), lineHeight: moderateScale(26), fontWeight: '600' },
  link: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: { fontSize: 13, lineHeight: 18, color: ColorEnum.green500 },
  more: { fontSize: 14, lineHeight: 26, fontWeight: '600', color: ColorEnum.main },

  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(12), paddingHorizontal: moderateScale(16) },
  tile: {
    ...configs.commonStyles.boxShadow,
    width: (screenWidth - moderateScale(44)) / 2,
    minHeight: moderateScale(200),
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 4,
    paddingTop: 24,
    paddingBottom: 12,
    borderRadius: 12,
    backgroundColor: ColorEnum.white,
  },
  badge: { position: 'absolute', top: 8, left: 8, width: moderateScale(60), height: verticalScale(16) },
  frame: {
    width: 80,
    height: 80,
    padding: 5,
    borderRadius: 12,
    backgroundColor: ColorEnum.white,
    boxShadow: '0px 1px 6px rgba(33, 47, 63, 0.12)',
  },
  logo: { width: 70, height: 70, borderRadius: 8 },
  // Room at the sides, into which browsers push the dots of a cut name.
  name: { paddingHorizontal: 8, textAlign: 'center', fontSize: 14, lineHeight: 20, fontWeight: '600' },
  industry: { paddingHorizontal: 8, textAlign: 'center', fontSize: 12, lineHeight: 16, fontWeight: '400', color: ColorEnum.gray500 },
});
