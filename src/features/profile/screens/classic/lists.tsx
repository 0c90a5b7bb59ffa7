import { BlockList } from '../../components/classic/BlockList';
import type { ProfileSection } from '../../model';

const listOf =
  (section: ProfileSection) =>
  ({ route }: { route: { key: string } }) => <BlockList section={section} form={route.key} />;

export const ProfileActivity = listOf('social_activities');
export const ProfileAward = listOf('awards');
export const ProfileCertificate = listOf('certificates');
export const ProfileCourses = listOf('courses');
export const ProfileEducation = listOf('educations');
export const ProfileExp = listOf('experiences');
export const ProfileProduct = listOf('products');
export const ProfileProject = listOf('projects');
export const ProfileSkill = listOf('skills');
