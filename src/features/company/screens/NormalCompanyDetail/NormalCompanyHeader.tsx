import { Image, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon, type VectorIconName } from '#/UIComponents/VectorIcon';
import { fitCompanyLabelImage } from '../../labels';
import type { CompanyRecord } from '../../model';

type NormalCompanyHeaderProps = { company: CompanyRecord; isFollowed: boolean; onPressFollowButton: () => void };

/** Who the company is, and the way to follow and share it. */
export function NormalCompanyHeader({ company, isFollowed, onPressFollowButton }: NormalCompanyHeaderProps) {
  const { name, logo_url, cover_url, label, website, number_followers = 0, size, url } = company;
  const badge = fitCompanyLabelImage.get(label);
  return (
    <View>
      <NormalCompanyCover uri={cover_url} />
      <View style={styles.summary}>
        <View style={styles.frame}>
          <FallbackImage source={{ uri: logo_url }} style={styles.logo} resizeMode="contain" fallbackResizeMode="contain" />
        </View>
        <AppText style={styles.name} role="heading" level={1}>
          {name}
        </AppText>
        {badge && <Image source={badge} style={styles.badge} resizeMode="contain" />}
        {Boolean(website) && <Fact icon="globe" text={website} />}
        {(number_followers >= 10 || Boolean(size)) && (
          <View style={styles.facts}>
            {number_followers >= 10 && <Fact icon="users" text={`${number_followers} người theo dõi`} />}
            {Boolean(size) && <Fact icon="buildings" text={staff(size)} />}
          </View>
        )}
      </View>
      <View style={styles.actions}>
        <FollowButton isFollowed={isFollowed} onPress={onPressFollowButton} />
        <Touchable aria-label="Chia sẻ công ty" hitSlop={4} onPress={() => void utilities.shareUrl(url, name)} style={styles.share}>
          <VectorIcon kind="regular" name="share-nodes" size={18} color={ColorEnum.gray700} />
        </Touchable>
      </View>
    </View>
  );
}

/** Some sizes come with their unit. */
const staff = (size = '') => (size.includes('nhân viên') ? size : `${size} nhân viên`);

export const NormalCompanyCover = ({ uri }: { uri?: string }) => (
  <FallbackImage source={{ uri }} fallbackPic={images.company_detail.default_cover} style={styles.cover} />
);

const Fact = ({ icon, text }: { icon: VectorIconName<'regular'>; text?: string }) => (
  <View style={styles.fact}>
    <VectorIcon kind="regular" name={icon} size={16} color={ColorEnum.gray400} />
    <AppText style={styles.factText} numberOfLines={1}>
      {text}
    </AppText>
  </View>
);

const FollowButton = ({ isFollowed, onPress }: { isFollowed: boolean; onPress: () => void }) => (
  <Touchable hitSlop={4} onPress={onPress} style={[styles.follow, isFollowed && styles.followed]}>
    <VectorIcon kind="regular" name={isFollowed ? 'check' : 'plus'} size={16} color={isFollowed ? ColorEnum.gray500 : ColorEnum.white} />
    <AppText style={[styles.followText, isFollowed && styles.followedText]}>{isFollowed ? 'Đang theo dõi' : 'Theo dõi công ty'}</AppText>
  </Touchable>
);

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, width: '100%', height: 180 },
  summary: {
    ...configs.commonStyles.boxShadow,
    alignItems: 'center',
    gap: 8,
    marginTop: 140,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    paddingBottom: 16,
    borderRadius: 16,
    backgroundColor: ColorEnum.white,
  },
  frame: {
    width: 84,
    height: 84,
    marginTop: -42,
    padding: 6,
    borderRadius: 16,
    backgroundColor: ColorEnum.white,
    boxShadow: '0px 2px 8px rgba(33, 47, 63, 0.12)',
  },
  logo: { flex: 1, borderRadius: 10 },
  name: { marginTop: 4, textAlign: 'center', fontSize: 18, lineHeight: 26, fontWeight: '700' },
  badge: { width: 60, height: 16 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 16, rowGap: 8 },
  fact: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  factText: { flexShrink: 1, fontSize: 13, lineHeight: 18, fontWeight: '400', color: ColorEnum.gray600 },

  actions: { flexDirection: 'row', gap: 12, padding: 16 },
  follow: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 40,
    borderWidth: 1,
    borderColor: ColorEnum.main,
    borderRadius: 100,
    backgroundColor: ColorEnum.main,
  },
  followed: { borderColor: ColorEnum.gray200, backgroundColor: ColorEnum.white },
  followText: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: ColorEnum.white },
  followedText: { color: ColorEnum.gray500 },
  share: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20, backgroundColor: ColorEnum.neutral10 },
});
