import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import type { Id } from '#/services/dataServices/wire';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Bone } from '#/UIComponents/Skeleton';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { companyLabelImage } from '../labels';
import { companyListActions } from '../state/companyListState';

type CompanyListCardProps = {
  id: Id;
  logo?: string;
  name: string;
  industry?: string;
  activeJobCount?: number;
  /** Key of its ranking badge. */
  label?: string;
  onPress?: () => void;
  /** In place of unfollowing at once. */
  onUnfollow?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A company in a list, with its follow button. */
export function CompanyListCard(props: CompanyListCardProps) {
  const { id, logo, name, industry, activeJobCount = 0, label, onPress, onUnfollow, style } = props;
  const badge = companyLabelImage.get(label);
  return (
    <View style={[styles.card, style]}>
      <Touchable role="link" hitSlop={0} onPress={onPress} style={styles.row}>
        <View style={[styles.frame, badge !== undefined && styles.belowBadge]}>
          <FallbackImage source={{ uri: logo }} style={styles.logo} resizeMode="contain" fallbackResizeMode="contain" />
        </View>
        <View style={styles.texts}>
          <AppText style={styles.name} numberOfLines={2}>
            {name}
          </AppText>
          {Boolean(industry) && (
            <AppText style={styles.industry} numberOfLines={1}>
              {industry}
            </AppText>
          )}
          <View style={styles.jobs}>
            <AppText style={styles.jobsText}>{activeJobCount} việc làm</AppText>
          </View>
        </View>
      </Touchable>
      <FollowButton id={id} name={name} onUnfollow={onUnfollow} />
      {badge && <Image source={badge} style={styles.badge} resizeMode="contain" />}
    </View>
  );
}

function FollowButton({ id, name, onUnfollow }: Pick<CompanyListCardProps, 'id' | 'name' | 'onUnfollow'>) {
  const dispatch = useAppDispatch();
  const isFollowed = useAppSelector(state => Object.hasOwn(state.companyListState.followedCompanies, id));
  const change = () => {
    if (!isFollowed) dispatch(companyListActions.followCompany({ companyID: id }));
    else if (onUnfollow) onUnfollow();
    else dispatch(companyListActions.unFollowCompany({ companyID: id }));
  };
  const title = isFollowed ? 'Đang theo dõi' : 'Theo dõi';
  return (
    <Touchable aria-label={`${title} ${name}`} hitSlop={6} onPress={change} style={[styles.follow, isFollowed && styles.followed]}>
      {!isFollowed && <VectorIcon kind="regular" name="plus" size={14} color={ColorEnum.main} />}
      <AppText style={[styles.followText, isFollowed && styles.followedText]}>{title}</AppText>
    </Touchable>
  );
}

export const CompanyListCardSkeleton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={[styles.card, style]}>
    <View style={styles.row}>
      <Bone width={64} height={64} radius={10} />
      <View style={[styles.texts, styles.bones]}>
        <Bone width="100%" height={40} radius={6} />
        <Bone width="80%" height={16} radius={6} />
        <Bone width="30%" height={24} radius={6} />
      </View>
    </View>
    <Bone width={120} height={32} style={styles.followBone} />
  </View>
);

const besideLogo = 16 + 64 + 12;
const styles = StyleSheet.create({
  card: {
    ...configs.commonStyles.boxShadow,
    paddingBottom: 16,
    borderWidth: 1,
    borderColor: ColorEnum.gray50,
    borderRadius: 12,
    backgroundColor: ColorEnum.white,
  },
  row: { flexDirection: 'row', gap: 12, padding: 16, paddingBottom: 0 },
  frame: {
    width: 64,
    height: 64,
    padding: 2,
    borderWidth: 1,
    borderColor: ColorEnum.gray50,
    borderRadius: 10,
    backgroundColor: ColorEnum.white,
  },
  belowBadge: { marginTop: 16 },
  logo: { flex: 1, borderRadius: 8 },
  badge: { position: 'absolute', top: 12, left: 12, width: 60, height: 16 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  industry: { fontSize: 12, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray500 },
  jobs: {
    alignSelf: 'flex-start',
    marginTop: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 6,
    backgroundColor: ColorEnum.gray10,
  },
  jobsText: { fontSize: 12, lineHeight: 16, color: ColorEnum.gray600 },
  follow: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 32,
    marginTop: 12,
    marginLeft: besideLogo,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: ColorEnum.main,
    borderRadius: 100,
  },
  followed: { borderColor: ColorEnum.gray200 },
  followText: { fontSize: 13, lineHeight: 18, fontWeight: '600', color: ColorEnum.main },
  followedText: { color: ColorEnum.gray500 },
  bones: { gap: 8 },
  followBone: { marginTop: 12, marginLeft: besideLogo },
});
