import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useScreenWidth } from '#/platform/screen';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { NavBar } from '#/UIComponents/NavBar';
import {
  ActivityCard,
  AttachmentGrid,
  AwardCard,
  BlockItemHeader,
  CertificateCard,
  CourseCard,
  ExpCard,
  ProjectCard,
  SkillCard,
} from '../../components/classic/cards';
import { FieldLabel } from '../../components/classic/fields';
import { ProfileCover } from '../../components/ProfileCover';
import { ProfilePending } from '../../components/ProfilePending';
import type { OnlineProfile, ProfileItems } from '../../model';
import { knowsProfile } from '../../state/profileState';

/** The whole profile to read, and its public address to share. */
export function ViewProfile() {
  const profile: Partial<OnlineProfile> = useAppSelector(state => state.profileState.profileOnlineInfo.profile) ?? {};
  const isKnown = useAppSelector(knowsProfile);
  const scroll = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scroll.set(contentOffset.y));
  const name = (profile.name || 'Chưa cập nhật tên').toUpperCase();
  const position = profile.position || 'Chưa cập nhật vị trí công việc';
  const shareProfile = () => {
    if (!profile.slug) return;
    void utilities.shareUrl(`https://${configs.constant.WEB_DOMAIN}/p/${encodeURIComponent(profile.slug)}`, 'Velka Profile Online');
  };
  return (
    <View style={styles.page}>
      <NavBar
        title="Xem Velka Profile"
        rightIcon="share"
        iconRightClassName="MDIcon"
        rightIconSize={28}
        rightTitle="Chia sẻ"
        onRightButtonPress={shareProfile}
      />
      {isKnown ? (
        <View style={styles.page}>
          <Head scroll={scroll} name={name} position={position} />
          <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={16} contentContainerStyle={styles.content}>
            <View style={[styles.block, styles.introduction]}>
              <AppText role="heading" style={styles.name}>
                {name}
              </AppText>
              <AppText style={styles.text}>{position}</AppText>
              <AppText style={[styles.text, styles.grey]}>{profile.company?.company_name || 'Chưa cập nhật công ty'}</AppText>
            </View>
            <View style={[styles.block, styles.padded]}>
              <AppText style={[styles.text, styles.italic]}>{profile.description || 'Chưa cập nhật giới thiệu bản thân'}</AppText>
            </View>
            <Blocks profile={profile} />
          </Animated.ScrollView>
        </View>
      ) : (
        <ProfilePending />
      )}
    </View>
  );
}

const Blocks = ({ profile }: { profile: Partial<OnlineProfile> }) => (
  <>
    <Block title="Học vấn" items={profile.educations} draw={item => <Education item={item} />} />
    <Block title="Kinh nghiệm" items={profile.experiences} draw={item => <ExpCard isPreview expData={item} />} />
    <Block
      title="Kỹ năng"
      items={profile.skills}
      draw={({ title, description, ...skill }) => <SkillCard isPreview showShort skillName={title} des={description} {...skill} />}
    />
    <Block title="Dự án" items={profile.projects} draw={item => <ProjectCard isPreview projectData={item} />} />
    <Block title="Sản phẩm" items={profile.products} draw={item => <ProductPreviewCard isPreview productData={item} />} />
    <Block title="Chứng chỉ" items={profile.certificates} draw={item => <CertificateCard isPreview certificateData={item} />} />
    <Block title="Giải thưởng" items={profile.awards} draw={item => <AwardCard isPreview awardData={item} />} />
    <Block isFlat title="Khoá học" items={profile.courses} draw={item => <CourseCard isPreview courseData={item} />} />
    <Block
      isFlat
      title="Hoạt động xã hội"
      items={profile.social_activities}
      draw={item => <ActivityCard isPreview activityData={item} />}
    />
  </>
);

type BlockProps<Item> = { title: string; items?: Item[] | null; draw: (item: Item) => ReactNode; isFlat?: boolean };
function Block<Item>({ title, items, draw, isFlat }: BlockProps<Item>) {
  if (!items?.length) return null;
  return (
    <View style={[styles.block, !isFlat && configs.commonStyles.boxShadow]}>
      <View style={styles.title}>
        <FieldLabel title={title} />
      </View>
      {items.map((item, index) => (
        <View key={index}>{draw(item)}</View>
      ))}
    </View>
  );
}

const Education = ({ item }: { item: ProfileItems['educations'] }) => (
  <View style={styles.item}>
    <BlockItemHeader
      {...(item.school_logo ? { image: item.school_logo_url } : { icon: 'icon-school' })}
      {...{ start_month: item.start_month, start_year: item.start_year, end_month: item.end_month, end_year: item.end_year }}
      title={item.school_name}
      des={item.title}
      hideButton
    />
    {item.description ? <AppText style={styles.description}>{item.description}</AppText> : null}
  </View>
);

type ProductPreviewCardProps = { productData: ProfileItems['products']; isPreview?: boolean; style?: StyleProp<ViewStyle> };
const ProductPreviewCard = ({ productData, isPreview, style }: ProductPreviewCardProps) => (
  <View style={[styles.item, !isPreview && configs.commonStyles.boxShadow, style]}>
    <BlockItemHeader
      icon="icon-technology"
      title={productData.name}
      des={productData.category}
      start_month={productData.release_month}
      start_year={productData.release_year}
      hideButton={isPreview}
    />
    {productData.description ? <AppText style={styles.description}>{productData.description}</AppText> : null}
    <AttachmentGrid attachments={productData.attachments} />
  </View>
);

/** The avatar makes way for the name as the page is scrolled. */
function Head({ scroll, name, position }: { scroll: SharedValue<number>; name: string; position: string }) {
  const avatarLeft = (useScreenWidth() - ProfileCover.avatarSize) / 2;
  const avatar = useAnimatedStyle(() => {
    const gone = interpolate(scroll.get(), [0, 100], [0, 1], 'clamp');
    return {
      transform: [{ translateX: avatarLeft * (1 - gone) }, { translateY: 50 * (1 - gone) }, { scale: 1 - gone / 2 }],
    };
  });
  const nameShown = useAnimatedStyle(() => ({ opacity: interpolate(scroll.get(), [100, 186], [0, 1], 'clamp') }));
  const positionShown = useAnimatedStyle(() => ({ opacity: interpolate(scroll.get(), [100, 206], [0, 1], 'clamp') }));
  return (
    <ProfileCover scroll={scroll} darkestAt={186} avatarStyle={avatar}>
      <View style={styles.onCover} aria-hidden>
        <Animated.View style={nameShown}>
          <AppText numberOfLines={1} style={[styles.white, styles.bold]}>
            {name}
          </AppText>
        </Animated.View>
        <Animated.View style={positionShown}>
          <AppText numberOfLines={1} style={styles.white}>
            {position}
          </AppText>
        </Animated.View>
      </View>
    </ProfileCover>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: configs.background },
  content: { gap: 12, paddingBottom: 32 },
  block: { backgroundColor: ColorEnum.white },
  introduction: { gap: 4, paddingTop: 158, paddingHorizontal: 16, paddingBottom: 16 },
  padded: { padding: 16 },
  title: { padding: 16, paddingBottom: 0 },
  name: { textAlign: 'center', fontSize: 18, lineHeight: 26, fontWeight: 'bold' },
  text: { textAlign: 'center', fontSize: 14, lineHeight: 22, fontWeight: '400' },
  grey: { color: ColorEnum.gray500 },
  italic: { fontStyle: 'italic' },
  // As far from the edge as the other cards
  item: { marginHorizontal: 16, marginBottom: 16, padding: 16, borderRadius: 8, backgroundColor: ColorEnum.white },
  description: { marginTop: 12, fontSize: 14, lineHeight: 20, fontWeight: '400', color: '#333' },
  onCover: { position: 'absolute', top: 0, left: 86, right: 16, height: 100, justifyContent: 'center', pointerEvents: 'none' },
  white: { fontSize: 14, lineHeight: 20, color: ColorEnum.white },
  bold: { fontSize: 16, lineHeight: 24, fontWeight: 'bold' },
});
