import { Fragment, type ReactNode } from 'react';
import { images } from '#/services/images';
import { Actions } from '#/services/navigation';
import type { ProfileItems, ProfileSection as SectionKey } from '../../model';
import { ProfileLogoImage } from '../editors/ProfileLogoImage';
import { ProfileItem, ProfileSection } from '../ProfileSection';
import { monthText, openRangeText, rangeText } from '../periods';
import { useProfileList } from './useProfileList';

export const ProfileExperienceSection = () => (
  <ItemSection list="experiences" title="Kinh nghiệm" noun="kinh nghiệm" onAdd={Actions.CUDProfileExp}>
    {experience => (
      <ProfileItem
        isBrief
        picture={<Logo address={experience.company_logo_url} padding={8} />}
        title={experience.position_name}
        details={[experience.company_name, rangeText(experience)]}
        onPress={() => Actions.CUDProfileExp({ experience })}
      />
    )}
  </ItemSection>
);

export const ProfileEducationSection = () => (
  <ItemSection list="educations" title="Học vấn" noun="học vấn" onAdd={Actions.CUDProfileEducation}>
    {education => (
      <ProfileItem
        isBrief
        picture={<Logo address={education.school_logo_url} />}
        title={education.school_name}
        details={[education.title, education.gpa && `GPA: ${education.gpa}`, rangeText(education)]}
        onPress={() => Actions.CUDProfileEducation({ education })}
      />
    )}
  </ItemSection>
);

export const ProfileCertificateSection = () => (
  <ItemSection list="certificates" title="Chứng chỉ" noun="chứng chỉ" onAdd={Actions.CUDProfileCertificate}>
    {(certificate, at) => (
      <ProfileItem
        isBrief
        title={certificate.title}
        details={[certificate.organization, openRangeText(certificate)]}
        attachments={certificate.attachments}
        onPress={() => Actions.CUDProfileCertificate({ certificate, at })}
      />
    )}
  </ItemSection>
);

export const ProfileCourseSection = () => (
  <ItemSection list="courses" title="Khóa học" noun="khóa học" onAdd={Actions.CUDProfileCourse}>
    {(course, at) => (
      <ProfileItem
        title={course.name}
        details={[course.organization, openRangeText(course)]}
        attachments={course.attachments}
        onPress={() => Actions.CUDProfileCourse({ course, at })}
      />
    )}
  </ItemSection>
);

/** Keeps the place of a line that is empty. */
const lineOf = (text?: string) => text || ' ';

export const ProfileProjectSection = () => (
  <ItemSection list="projects" title="Dự án" noun="dự án" keepsButton onAdd={Actions.CUDProfileProject}>
    {(project, at) => (
      <ProfileItem
        title={project.project_name}
        details={[lineOf(project.my_position), rangeText(project)]}
        attachments={project.attachments}
        note={lineOf(project.my_responsibility)}
        onPress={() => Actions.CUDProfileProject({ project, at })}
      />
    )}
  </ItemSection>
);

export const ProfileProductSection = () => (
  <ItemSection list="products" title="Sản phẩm" noun="sản phẩm" keepsButton onAdd={Actions.CUDProfileProduct}>
    {(product, at) => (
      <ProfileItem
        title={product.name}
        details={[lineOf(product.category), monthText(product.release_month, product.release_year)]}
        attachments={product.attachments}
        onPress={() => Actions.CUDProfileProduct({ product, at })}
      />
    )}
  </ItemSection>
);

export const ProfileSocialActivitySection = () => (
  <ItemSection list="social_activities" title="Hoạt động xã hội " noun="hoạt động xã hội" keepsButton onAdd={Actions.CUDProfileActivity}>
    {(activity, at) => (
      <ProfileItem
        title={activity.organization}
        details={[lineOf(activity.position_name), rangeText(activity)]}
        attachments={activity.attachments}
        onPress={() => Actions.CUDProfileActivity({ activity, at })}
      />
    )}
  </ItemSection>
);

const Logo = ({ address, padding }: { address?: string; padding?: number }) => (
  <ProfileLogoImage
    source={{ uri: address }}
    placeHolderSource={images.profile.default_left_icon}
    width={40}
    height={40}
    padding={padding}
    style={{ borderRadius: 8 }}
  />
);

type ItemSectionProps<List extends SectionKey> = {
  list: List;
  title: string;
  noun: string;
  emptyText?: string;
  keepsButton?: boolean;
  /** Opens the editor. Without parameters it would come back with an item that lies open further down. */
  onAdd: (nothing: object) => void;
  children: (item: ProfileItems[List], at: number) => ReactNode;
};

/** A list of the online profile, drawn item by item. */
export function ItemSection<List extends SectionKey>({ list, onAdd, children, ...section }: ItemSectionProps<List>) {
  const items = useProfileList(list);
  return (
    <ProfileSection {...section} isEmpty={items.length === 0} onAdd={() => onAdd({})}>
      {items.map((item, at) => (
        // Most items are known by their place alone.
        <Fragment key={at}>{children(item, at)}</Fragment>
      ))}
    </ProfileSection>
  );
}
