import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs, screenWidth } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { CardRow } from '#/UIComponents/CardRow';
import { FallbackImage } from '#/UIComponents/FallbackImage';
import { HtmlContent } from '#/UIComponents/HtmlContent';
import { RoomBelow } from '#/UIComponents/RoomBelow';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon, type VectorIconName } from '#/UIComponents/VectorIcon';
import { WebPage } from '#/UIComponents/WebPage';
import { CompanyMapFrame } from '../../components/CompanyMapFrame';
import type { CompanyPicture, CompanyRecord, CompanyWork } from '../../model';

type Icon = VectorIconName<'solid'>;

/** What the company tells about itself. */
export function CompanyBrandIntroTab({ company, color }: { company: CompanyRecord; color: string }) {
  const { services, projects, images, youtube_video_id, website, address } = company;
  const policies = policiesOf(company);
  return (
    <ScrollView contentContainerStyle={styles.tab} showsVerticalScrollIndicator={false}>
      <Section title="Giới thiệu">
        {company.description?.trim() ? (
          <CompanyHtmlText html={company.description} />
        ) : (
          <AppText style={styles.text}>Chưa cập nhật</AppText>
        )}
      </Section>
      <View style={styles.facts}>
        <CompanyFactBox icon="calendar" title="Năm thành lập" value={company.year} color={color} />
        <CompanyFactBox icon="users" title="Quy mô" value={company.size} color={color} />
        <CompanyFactBox icon="cake-candles" title="Tuổi trung bình" value={company.avg_age} color={color} />
      </View>
      {services && services.length > 0 && <Works title="Sản phẩm và dịch vụ" works={services} />}
      {projects && projects.length > 0 && <Works title="Dự án nổi bật" works={projects} />}
      {images && images.length > 0 && <Pictures pictures={images} />}
      {Boolean(youtube_video_id) && (
        <Section title="Video">
          <View style={styles.video}>
            <WebPage url={`${configs.videoHost}/embed/${encodeURIComponent(youtube_video_id ?? '')}`} style={styles.page} />
          </View>
        </Section>
      )}
      {policies.length > 0 && (
        <View style={styles.section}>
          <Title>Chính sách phúc lợi</Title>
          <CardRow pitch={policyWidth + 12}>
            {policies.map(policy => (
              <CompanyPolicyCard key={policy.title} {...policy} color={color} />
            ))}
          </CardRow>
        </View>
      )}
      <Section title="Liên hệ">
        <Touchable role="link" disabled={!website} hitSlop={0} onPress={() => void utilities.openLink(website)} style={styles.contact}>
          <VectorIcon kind="solid" name="globe" size={20} color={color} />
          <AppText style={[styles.text, Boolean(website) && styles.link]}>{website || 'Chưa cập nhật website'}</AppText>
        </Touchable>
        <View style={styles.contact}>
          <VectorIcon kind="solid" name="location-dot" size={20} color={color} />
          <AppText style={styles.text}>{address || 'Chưa cập nhật địa chỉ'}</AppText>
        </View>
        <CompanyMapFrame link={company.address_iframe_url} style={styles.map} />
      </Section>
      <RoomBelow />
    </ScrollView>
  );
}

/** The lines that editors leave empty are left out. */
const CompanyHtmlText = ({ html }: { html: string }) => (
  <HtmlContent html={html.replace(/<br \/>\s*<\/p>/g, '</p>').replace(/<p>\s*<\/p>/g, '')} tagsStyles={htmlStyles} />
);
const htmlStyles = { p: { marginVertical: 2 } };

const Title = ({ children }: { children: string }) => (
  <AppText style={styles.title} role="heading">
    {children}
  </AppText>
);
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={[styles.section, styles.inset]}>
    <AppText style={styles.heading} role="heading">
      {title}
    </AppText>
    {children}
  </View>
);

const CompanyFactBox = ({ icon, title, value, color }: { icon: Icon; title: string; value?: string | number; color: string }) => (
  <View style={styles.fact}>
    <VectorIcon kind="solid" name={icon} size={28} color="#cacaca" />
    <AppText style={styles.factTitle}>{title}</AppText>
    <AppText style={[styles.factValue, { color }]}>{value}</AppText>
  </View>
);

const Works = ({ title, works }: { title: string; works: CompanyWork[] }) => (
  <Section title={title}>
    {works.map((work, index) => (
      <CompanyShowcaseItem key={`${index} ${work.title}`} work={work} />
    ))}
  </Section>
);

const CompanyShowcaseItem = ({ work: { title, description, image, url } }: { work: CompanyWork }) => (
  <Touchable role="link" disabled={!url} hitSlop={0} onPress={() => void utilities.openLink(url)} style={styles.work}>
    <FallbackImage source={{ uri: image }} style={styles.workPicture} />
    <View style={styles.fill}>
      <AppText style={styles.workTitle} numberOfLines={1}>
        {title}
      </AppText>
      <AppText style={styles.workText} numberOfLines={2}>
        {description}
      </AppText>
    </View>
  </Touchable>
);

const Pictures = ({ pictures }: { pictures: CompanyPicture[] }) => (
  <View style={styles.section}>
    <Title>Hình ảnh</Title>
    <CardRow>
      {pictures.map(({ image, caption }, index) => (
        <Touchable
          key={`${index} ${image}`}
          aria-label={caption || `Hình ảnh ${index + 1}`}
          hitSlop={0}
          onPress={() => Actions.ViewSlideImages({ images: pictures, currentIndex: index })}
        >
          <FallbackImage source={{ uri: image }} style={styles.picture} />
        </Touchable>
      ))}
    </CardRow>
  </View>
);

type Policy = { icon: Icon; title: string; text: string };

function policiesOf({ hr_policy, education_policy, welfare_policy }: CompanyRecord): Policy[] {
  const policies: [text: string | undefined, icon: Icon, title: string][] = [
    [hr_policy, 'users', 'CHÍNH SÁCH PHÁT TRIỂN NHÂN LỰC'],
    [education_policy, 'chart-line', 'CƠ HỘI THĂNG TIẾN'],
    [welfare_policy, 'dollar-sign', 'LƯƠNG, THƯỞNG, LỢI NHUẬN'],
  ];
  return policies.flatMap(([text, icon, title]) => (text ? { icon, title, text: plainText(text) } : []));
}

/** Without its tags. Paragraphs and entries of a list stay apart. */
const plainText = (html: string) =>
  html
    .replace(/<br\b[^>]*>|<\/(p|div|li|h[1-6])>\s*/gi, '\n')
    .replace(/<[^<>]+>/g, '')
    .trim();

const CompanyPolicyCard = ({ icon, title, text, color }: Policy & { color: string }) => (
  <View style={styles.policy}>
    <View style={[styles.disc, { backgroundColor: color }]}>
      <VectorIcon kind="solid" name={icon} size={32} color={ColorEnum.white} />
    </View>
    <AppText style={styles.policyTitle}>{title}</AppText>
    <AppText style={styles.policyText}>{text}</AppText>
  </View>
);

const policyWidth = screenWidth - 48;
const heading = { fontSize: 16, lineHeight: 24, fontWeight: '600' } as const;
const card = { borderWidth: 1, borderColor: ColorEnum.gray50, borderRadius: 12, backgroundColor: ColorEnum.white };
const styles = StyleSheet.create({
  tab: { gap: 24, paddingVertical: 20 },
  fill: { flex: 1 },
  section: { gap: 12 },
  inset: { paddingHorizontal: 16 },
  heading,
  title: { ...heading, paddingHorizontal: 16 },

  facts: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  fact: { ...card, flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 4, paddingVertical: 12 },
  factTitle: { textAlign: 'center', fontSize: 12, lineHeight: 16, color: ColorEnum.gray500 },
  factValue: { textAlign: 'center', fontSize: 16, lineHeight: 22, fontWeight: '700' },

  work: { flexDirection: 'row', gap: 12 },
  workPicture: { width: 76, height: 55, borderRadius: 8 },
  workTitle: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  workText: { fontSize: 12, lineHeight: 17, fontWeight: '400', color: ColorEnum.gray500 },
  picture: { width: 200, height: 150, borderRadius: 12 },

  video: { height: 200, overflow: 'hidden', borderRadius: 12, backgroundColor: ColorEnum.neutral10 },
  // Some phones fail to draw a fully opaque page that is clipped.
  page: { opacity: 0.99 },

  policy: { ...card, width: policyWidth, alignItems: 'center', gap: 12, padding: 16 },
  disc: { width: 70, height: 70, alignItems: 'center', justifyContent: 'center', borderRadius: 35 },
  policyTitle: { textAlign: 'center', fontSize: 14, lineHeight: 20, fontWeight: '700' },
  policyText: { fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray600 },

  contact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, fontSize: 14, lineHeight: 22, color: ColorEnum.gray600 },
  link: { textDecorationLine: 'underline', color: configs.mainColor },
  map: { height: 200 },
});
