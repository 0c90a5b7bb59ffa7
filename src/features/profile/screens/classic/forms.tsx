import type { ScreenProps } from '#/services/navigation';
import { BlockForm } from '../../components/classic/BlockForm';

export const AddOrUpdateExp = ({ expData, ...screen }: ScreenProps<'AddOrUpdateExp'>) => (
  <BlockForm section="experiences" item={expData} {...screen} />
);
export const AddOrUpdateEducation = ({ educationData, educationAt, ...screen }: ScreenProps<'AddOrUpdateEducation'>) => (
  <BlockForm section="educations" item={educationData} at={educationAt} {...screen} />
);
export const AddOrUpdateCertificate = ({ certificateData, certificateAt, ...screen }: ScreenProps<'AddOrUpdateCertificate'>) => (
  <BlockForm section="certificates" item={certificateData} at={certificateAt} {...screen} />
);
export const AddOrUpdateAward = ({ awardData, awardAt, ...screen }: ScreenProps<'AddOrUpdateAward'>) => (
  <BlockForm section="awards" item={awardData} at={awardAt} {...screen} />
);
export const AddOrUpdateActivity = ({ activityData, activityAt, ...screen }: ScreenProps<'AddOrUpdateActivity'>) => (
  <BlockForm section="social_activities" item={activityData} at={activityAt} {...screen} />
);
export const AddOrUpdateCourse = ({ courseData, courseAt, ...screen }: ScreenProps<'AddOrUpdateCourse'>) => (
  <BlockForm section="courses" item={courseData} at={courseAt} {...screen} />
);
export const AddOrUpdateProduct = ({ productData, productAt, ...screen }: ScreenProps<'AddOrUpdateProduct'>) => (
  <BlockForm section="products" item={productData} at={productAt} {...screen} />
);
export const AddOrUpdateProject = ({ projectData, projectAt, ...screen }: ScreenProps<'AddOrUpdateProject'>) => (
  <BlockForm section="projects" item={projectData} at={projectAt} {...screen} />
);
