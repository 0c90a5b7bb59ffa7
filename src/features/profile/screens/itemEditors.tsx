import type { ScreenProps } from '#/services/navigation';
import { ItemEditor } from '../components/editors/ItemEditor';
import {
  activityEditor,
  certificateEditor,
  courseEditor,
  educationEditor,
  experienceEditor,
  productEditor,
  projectEditor,
} from '../components/editors/itemKinds';

// Experiences and educations come without their place: they have ids.

export const CUDProfileExp = ({ experience, route }: ScreenProps<'CUDProfileExp'>) => (
  <ItemEditor editor={experienceEditor} item={experience?.id ? experience : undefined} form={route.key} />
);
export const CUDProfileEducation = ({ education, route }: ScreenProps<'CUDProfileEducation'>) => (
  <ItemEditor editor={educationEditor} item={education} form={route.key} />
);

const placed = <Item,>(item?: Item, at?: number) => (typeof at === 'number' ? { item, at } : {});

export const CUDProfileCertificate = ({ certificate, at, route }: ScreenProps<'CUDProfileCertificate'>) => (
  <ItemEditor editor={certificateEditor} {...placed(certificate, at)} form={route.key} />
);
export const CUDProfileCourse = ({ course, at, route }: ScreenProps<'CUDProfileCourse'>) => (
  <ItemEditor editor={courseEditor} {...placed(course, at)} form={route.key} />
);
export const CUDProfileProject = ({ project, at, route }: ScreenProps<'CUDProfileProject'>) => (
  <ItemEditor editor={projectEditor} {...placed(project, at)} form={route.key} />
);
export const CUDProfileProduct = ({ product, at, route }: ScreenProps<'CUDProfileProduct'>) => (
  <ItemEditor editor={productEditor} {...placed(product, at)} form={route.key} />
);
export const CUDProfileActivity = ({ activity, at, route }: ScreenProps<'CUDProfileActivity'>) => (
  <ItemEditor editor={activityEditor} {...placed(activity, at)} form={route.key} />
);
