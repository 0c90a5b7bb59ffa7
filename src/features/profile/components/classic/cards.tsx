import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useScreenWidth } from '#/platform/screen';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import { utilities } from '#/services/utilities';
import { getDisplayTime } from '#/services/utilities/time';
import { AppText } from '#/UIComponents/AppText';
import { AutoSizeImage } from '#/UIComponents/AutoSizeImage';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { Glyph } from '#/UIComponents/Glyph';
import { StarBar } from '#/UIComponents/Stars';
import { Touchable } from '#/UIComponents/Touchable';
import type { ProfileAttachment, ProfileItems, ProfileMoment } from '../../model';

// The items of the classic lists. In preview they can only be looked at.

type ItemActionsProps = { onEdit?: () => void; onDelete?: () => void };
type CardProps = ItemActionsProps & { isPreview?: boolean };

export const ExpCard = ({ expData, ...card }: Omit<CardProps, 'onEdit'> & { expData: ProfileItems['experiences'] }) => (
  <ItemCard
    {...card}
    onEdit={() => Actions.AddOrUpdateExp({ expData })}
    item={expData}
    {...logo('icon-job', expData.company_logo, expData.company_logo_url)}
    title={expData.company_name}
    des={expData.position_name}
  >
    <Description text={expData.description} />
    <AttachmentGrid attachments={expData.attachments} />
  </ItemCard>
);

type EducationCardProps = ItemActionsProps & { educationData: ProfileItems['educations']; onPress?: () => void };
export const EducationCard = ({ educationData, ...actions }: EducationCardProps) => (
  <View style={[styles.card, styles.shadow]}>
    <BlockItemHeader
      {...educationData}
      {...logo('icon-school', educationData.school_logo, educationData.school_logo_url)}
      title={educationData.school_name}
      des={educationData.title}
      {...actions}
    />
  </View>
);

export function CertificateCard({ certificateData, ...card }: CardProps & { certificateData: ProfileItems['certificates'] }) {
  const { title, organization, attachments, end_year } = certificateData;
  // One that never expires may have "present" for its end.
  const item = end_year === 'present' ? { ...certificateData, end_year: null } : certificateData;
  return (
    <ItemCard {...card} item={item} icon="icon-cetificate" title={title} des={organization}>
      <FirstAttachment attachments={attachments} />
    </ItemCard>
  );
}

export const AwardCard = ({ awardData, ...card }: CardProps & { awardData: ProfileItems['awards'] }) => (
  <ItemCard {...card} item={awardData} icon="icon-pride" title={awardData.title} des={awardData.organization}>
    <FirstAttachment attachments={awardData.attachments} />
  </ItemCard>
);

export const CourseCard = ({ courseData, ...card }: CardProps & { courseData: ProfileItems['courses'] }) => (
  <ItemCard {...card} item={courseData} icon="icon-text" title={courseData.name} des={courseData.organization}>
    <Description text={courseData.description} />
    <AttachmentGrid attachments={courseData.attachments} />
  </ItemCard>
);

export const ProjectCard = ({ projectData, ...card }: CardProps & { projectData: ProfileItems['projects'] }) => (
  <ItemCard {...card} item={projectData} icon="icon-project" title={projectData.project_name} des={projectData.my_position}>
    <Description text={projectData.my_responsibility} style={styles.bold} />
    <Description text={projectData.description} />
    <AttachmentGrid attachments={projectData.attachments} />
  </ItemCard>
);

export const ActivityCard = ({ activityData, ...card }: CardProps & { activityData: ProfileItems['social_activities'] }) => (
  <ItemCard {...card} item={activityData} icon="icon-volunteer" title={activityData.organization} des={activityData.position_name}>
    <Description text={activityData.description} />
    <AttachmentGrid attachments={activityData.attachments} />
  </ItemCard>
);

/** A tile; two stand side by side. */
export function ProductCard({ productData, style, ...actions }: ProductCardProps) {
  const width = (useScreenWidth() - 48) / 2;
  const { name, category, release_month, release_year } = productData;
  const attachments = productData.attachments ?? [];
  const released = getDisplayTime(release_month, release_year);
  const open = () =>
    attachments.length ? Actions.ViewAttachments({ attachments }) : utilities.showMessage('Chưa có đính kèm nào để hiển thị', 'info');
  return (
    <View style={[styles.tile, styles.shadow, { width, marginHorizontal: 16, marginBottom: 16 }, style]}>
      <Touchable activeOpacity={1} hitSlop={0} onPress={open} style={styles.fill}>
        <FallbackImage
          source={{ uri: attachments[0]?.image_url }}
          fallbackPic={images.profileOnline.profile_product}
          fallbackResizeMode="contain"
          style={[styles.tilePicture, { height: width - 50 }]}
        />
        <View style={styles.tileTexts}>
          <AppText style={styles.title}>{name}</AppText>
          <AppText style={styles.des}>{category}</AppText>
          {released && <AppText style={styles.period}>{released}</AppText>}
        </View>
      </Touchable>
      <View style={styles.tileFoot}>
        <ItemActions {...actions} />
      </View>
    </View>
  );
}
type ProductCardProps = ItemActionsProps & { productData: ProfileItems['products']; style?: StyleProp<ViewStyle> };

/** `showShort` leaves out all that can be done with the skill. */
export function SkillCard({ skillName, rate, des, image, image_url, onPress, showShort, isPreview, style, ...actions }: SkillCardProps) {
  return (
    <View style={[styles.card, styles.skill, !showShort && styles.shadow, { marginBottom: showShort ? 0 : 8 }, style]}>
      <BlockItemHeader {...logo('icon-skill', image, image_url)} title={skillName} onPress={onPress} hideButton={showShort} {...actions}>
        <StarBar count={Number(rate) || 0} />
      </BlockItemHeader>
      {(isPreview || !showShort) && (
        <Touchable accessible={false} role="none" tabIndex={-1} activeOpacity={1} hitSlop={0} onPress={onPress}>
          <Description text={des} />
        </Touchable>
      )}
    </View>
  );
}
type SkillCardProps = ItemActionsProps &
  Pick<ProfileItems['skills'], 'rate' | 'image' | 'image_url'> & {
    skillName?: string;
    des?: string;
    onPress?: () => void;
    showShort?: boolean;
    isPreview?: boolean;
    style?: StyleProp<ViewStyle>;
  };

const logo = (icon: string, name?: string | null, address?: string) => (name ? { image: address } : { icon });

type ItemCardProps = CardProps & Omit<BlockItemHeaderProps, 'hideButton' | 'onPress'> & { item: Period; children: ReactNode };
const ItemCard = ({ item, isPreview, children, onEdit, ...head }: ItemCardProps) => (
  <View style={[styles.card, !isPreview && styles.shadow]}>
    <BlockItemHeader {...periodOf(item)} {...head} hideButton={isPreview} onEdit={onEdit} onPress={isPreview ? undefined : onEdit} />
    {children}
  </View>
);
const periodOf = ({ start_month, start_year, end_month, end_year }: Period) => ({ start_month, start_year, end_month, end_year });

/** What an item is, when it was, and what can be done with it. */
export function BlockItemHeader({
  image,
  icon,
  title,
  des,
  onPress,
  hideButton,
  children,
  onEdit,
  onDelete,
  ...period
}: BlockItemHeaderProps) {
  const time = getDisplayTime(period.start_month, period.start_year, period.end_month, period.end_year);
  const content = (
    <>
      {icon ? (
        <View style={[styles.emblem, styles.badge]}>
          <Glyph aria-hidden name={icon} size={36} color={ColorEnum.white} />
        </View>
      ) : (
        <FallbackImage source={{ uri: image }} resizeMode="contain" style={styles.emblem} />
      )}
      <View style={styles.fill}>
        <AppText style={styles.title}>{title}</AppText>
        {des ? <AppText style={styles.des}>{des}</AppText> : <View style={styles.spacer} />}
        {time && <AppText style={styles.period}>{time}</AppText>}
        {children}
      </View>
    </>
  );
  return (
    <View style={styles.row}>
      {onPress ? (
        <Touchable activeOpacity={1} hitSlop={0} onPress={onPress} style={[styles.row, styles.fill]}>
          {content}
        </Touchable>
      ) : (
        <View style={[styles.row, styles.fill]}>{content}</View>
      )}
      {!hideButton && (
        <View style={styles.column}>
          <ItemActions onEdit={onEdit} onDelete={onDelete} />
        </View>
      )}
    </View>
  );
}
type Period = { start_month?: ProfileMoment; start_year?: ProfileMoment; end_month?: ProfileMoment; end_year?: ProfileMoment };
type BlockItemHeaderProps = Period &
  ItemActionsProps & {
    /** The address of a logo; with a glyph in `icon` it is not looked at. */
    image?: string;
    icon?: string;
    title?: string;
    des?: string;
    onPress?: () => void;
    hideButton?: boolean;
    children?: ReactNode;
  };

export const ItemActions = ({ onEdit, onDelete }: ItemActionsProps) => (
  <>
    <Touchable aria-label="Chỉnh sửa" onPress={onEdit}>
      <Glyph name="icon-fix" size={24} color={configs.mainColor} />
    </Touchable>
    <Touchable aria-label="Xóa" onPress={onDelete}>
      <Glyph name="icon-delete" size={24} color={ColorEnum.red50} />
    </Touchable>
  </>
);

const Description = ({ text, style }: { text?: string; style?: { fontWeight: 'bold' } }) =>
  text ? <AppText style={[styles.description, style]}>{text}</AppText> : null;

type Attachments = { attachments?: ProfileAttachment[] | null };

/** Two to a row. Each opens the viewer with all of them. */
export function AttachmentGrid({ attachments }: Attachments) {
  const width = (useScreenWidth() - 80) / 2;
  if (!attachments?.length) return null;
  return (
    <View style={styles.grid}>
      {attachments.map((attachment, index) => (
        <Touchable
          key={`${index} ${attachment.image_url}`}
          hitSlop={0}
          onPress={() => Actions.ViewAttachments({ attachments })}
          style={[styles.tile, styles.shadow, { width }]}
        >
          <FallbackImage source={{ uri: attachment.image_url }} style={styles.attachment} />
          <AppText numberOfLines={1} style={styles.attachmentTitle}>
            {attachment.title}
          </AppText>
        </Touchable>
      ))}
    </View>
  );
}

function FirstAttachment({ attachments }: Attachments) {
  const width = useScreenWidth() - 64;
  if (!attachments?.length) return null;
  const [{ image_url }] = attachments;
  return (
    <Touchable aria-label="Xem đính kèm" hitSlop={0} onPress={() => Actions.ViewAttachments({ attachments })} style={styles.first}>
      <AutoSizeImage key={image_url} uri={image_url} localImage={images.placeholder} width={width} style={styles.firstPicture} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: { marginHorizontal: 16, marginBottom: 16, padding: 16, borderRadius: 8, backgroundColor: ColorEnum.white },
  shadow: configs.commonStyles.boxShadow,
  skill: { paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  column: { gap: 16 },
  emblem: { width: 70, height: 70 },
  badge: { alignItems: 'center', justifyContent: 'center', borderRadius: 35, backgroundColor: ColorEnum.gray400 },
  bold: { fontWeight: 'bold' },
  title: { fontSize: 15, lineHeight: 22, fontWeight: 'bold', color: '#333' },
  des: { fontSize: 14, lineHeight: 20, color: ColorEnum.gray500 },
  spacer: { height: 4 },
  period: { fontSize: 13, lineHeight: 18, color: ColorEnum.gray400 },
  description: { marginTop: 12, fontSize: 14, lineHeight: 20, fontWeight: '400', color: '#333' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, marginTop: 16 },
  tile: { borderRadius: 8, backgroundColor: ColorEnum.white },
  attachment: { height: 120, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  attachmentTitle: { padding: 8, fontSize: 13, lineHeight: 18, fontWeight: 'bold', color: '#333' },
  first: { marginTop: 16 },
  firstPicture: { borderRadius: 8 },
  tilePicture: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  tileTexts: { padding: 12 },
  tileFoot: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 16,
    marginHorizontal: 12,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: ColorEnum.neutral10,
  },
});
