import type { ReactElement } from 'react';
import type { ImageRequireSource } from 'react-native';
import { images } from '#/services/images';
import { Actions, type RouteName } from '#/services/navigation';
import type { ProfileItems, ProfileSection } from '../../model';
import type { AnyItem, TextName } from '../editors/itemForm';
import type { BlockField, BlockFormKind, MonthsField } from './blockForm';
import { ActivityCard, AwardCard, CertificateCard, CourseCard, EducationCard, ExpCard, ProductCard, ProjectCard, SkillCard } from './cards';

type CardActions = { onEdit: () => void; onDelete: () => void };
export type Block<Field = BlockField> = BlockFormKind<Field> & {
  title: string;
  /** What it is called inside sentences */
  noun: string;
  /** A glyph of the app's own font */
  icon: string;
  /** Shown while there is nothing */
  picture: ImageRequireSource;
  list: RouteName;
  /** With an item it is changed, without one it is added. */
  openForm: (item?: AnyItem, at?: number) => void;
  drawCard: (item: AnyItem, actions: CardActions, at: number) => ReactElement;
  columns?: number;
};
type BlockOf<Section extends ProfileSection> = Block<BlockField<TextName<ProfileItems[Section]> & TextName<AnyItem>>>;

const period = (missing: string, missingEnd: string, ongoing?: string): MonthsField => ({
  kind: 'months',
  label: 'Thời gian',
  months: [
    { of: 'start', caption: 'Bắt đầu', text: 'Bắt đầu', missing },
    { of: 'end', caption: 'Kết thúc', text: 'Kết thúc', missing: missingEnd },
  ],
  ongoing: ongoing ? { label: ongoing, stored: 'present' } : undefined,
});

/** All that tells the sections of the profile apart on the classic screens, in the order of the overview. */
export const blocks: { [Section in ProfileSection]: BlockOf<Section> } = {
  educations: {
    title: 'Học vấn',
    noun: 'học vấn',
    icon: 'icon-education',
    picture: images.profileOnline.profile_education,
    list: 'ProfileEducation',
    openForm: (educationData, educationAt) => Actions.AddOrUpdateEducation(educationData && { educationData, educationAt }),
    drawCard: (educationData, actions) => <EducationCard educationData={educationData} onPress={actions.onEdit} {...actions} />,
    fields: [
      { kind: 'school', label: 'Trường', placeholder: 'Tên trường', missing: 'Vui lòng chọn trường học' },
      { kind: 'major', label: 'Chuyên ngành', placeholder: 'VD: Quản trị kinh doanh' },
      period('Vui lòng chọn thời gian bắt đầu', 'Vui lòng chọn thời gian kết thúc', 'Tôi đang học ở đây'),
    ],
    description: 'Mô tả chi tiết quá trình học tập của bạn để nhà tuyển dụng có thể hiểu bạn hơn',
  },
  experiences: {
    title: 'Kinh nghiệm',
    noun: 'kinh nghiệm',
    icon: 'icon-job',
    picture: images.profileOnline.profile_experience,
    list: 'ProfileExp',
    openForm: expData => Actions.AddOrUpdateExp(expData && { expData }),
    drawCard: (expData, { onDelete }) => <ExpCard expData={expData} onDelete={onDelete} />,
    fields: [
      { kind: 'company', label: 'Công ty', placeholder: 'Tên công ty', missing: 'Vui lòng chọn công ty và thử lại' },
      {
        kind: 'position',
        label: 'Vị trí',
        placeholder: 'VD: Trưởng phòng nhân sự',
        missing: 'Vui lòng điền vào vị trí công việc và thử lại',
      },
      period(
        'Vui lòng chọn thời gian bắt đầu làm việc và thử lại',
        'Vui lòng chọn thời gian kết thúc và thử lại',
        'Tôi đang làm việc ở đây',
      ),
    ],
    description: 'Mô tả chi tiết  công việc, những gì đạt được trong quá trình làm việc.',
    attachments: { hint: 'Thêm liên kết hoặc tải lên hình ảnh về kinh nghiệm của bạn.' },
  },
  certificates: {
    title: 'Chứng chỉ',
    noun: 'chứng chỉ',
    icon: 'icon-cetificate',
    picture: images.profileOnline.profile_certificate,
    list: 'ProfileCertificate',
    openForm: (certificateData, certificateAt) => Actions.AddOrUpdateCertificate(certificateData && { certificateData, certificateAt }),
    drawCard: (certificateData, actions) => <CertificateCard certificateData={certificateData} {...actions} />,
    fields: [
      {
        kind: 'text',
        name: 'title',
        label: 'Tên chứng chỉ',
        placeholder: 'VD: Chứng chỉ tin học văn phòng',
        missing: 'Vui lòng nhập vào tên chứng chỉ và thử lại',
      },
      { kind: 'text', name: 'organization', label: 'Tổ chức', placeholder: 'VD: Trung tâm tin học Hà Nội' },
      {
        kind: 'months',
        label: 'Thời gian',
        months: [
          { of: 'start', caption: 'Ngày xác thực', text: 'Bắt đầu' },
          { of: 'end', caption: 'Ngày hết hạn', text: 'Kết thúc' },
        ],
        ongoing: { label: 'Chứng chỉ không có ngày hết hạn', stored: null },
      },
    ],
    attachments: { hint: 'Thêm liên kết hoặc tải lên hình ảnh về chứng chỉ của bạn.', isSingle: true },
  },
  awards: {
    title: 'Giải thưởng',
    noun: 'giải thưởng',
    icon: 'icon-pride',
    picture: images.profileOnline.profile_prize,
    list: 'ProfileAward',
    openForm: (awardData, awardAt) => Actions.AddOrUpdateAward(awardData && { awardData, awardAt }),
    drawCard: (awardData, actions) => <AwardCard awardData={awardData} {...actions} />,
    fields: [
      {
        kind: 'text',
        name: 'title',
        label: 'Tên giải thưởng',
        placeholder: 'VD: Nhân viên xuất sắc',
        missing: 'Vui lòng nhập vào tên giải thưởng và thử lại',
      },
      { kind: 'text', name: 'organization', label: 'Tổ chức', placeholder: 'VD: Velka' },
      { kind: 'months', label: 'Thời gian', months: [{ of: 'start', caption: 'Ngày nhận', text: 'Bắt đầu' }] },
    ],
    attachments: { hint: 'Thêm liên kết hoặc tải lên hình ảnh về giải thưởng của bạn.', isSingle: true },
  },
  courses: {
    title: 'Khóa học',
    noun: 'khóa học',
    icon: 'icon-education',
    picture: images.profileOnline.profile_course,
    list: 'ProfileCourses',
    openForm: (courseData, courseAt) => Actions.AddOrUpdateCourse(courseData && { courseData, courseAt }),
    drawCard: (courseData, actions) => <CourseCard courseData={courseData} {...actions} />,
    fields: [
      {
        kind: 'text',
        name: 'name',
        label: 'Tên khóa học',
        placeholder: 'VD: Khóa học kỹ năng tin học văn phòng',
        missing: 'Vui lòng điền vào tên khóa học và thử lại',
      },
      {
        kind: 'text',
        name: 'organization',
        label: 'Tổ chức',
        placeholder: 'VD: Trung tâm tin học Hà Nội',
        missing: 'Vui lòng điền vào tên tổ chức và thử lại',
      },
      period('Vui lòng chọn ngày bắt đầu học và thử lại', 'Vui lòng chọn ngày kết thúc và thử lại'),
    ],
    description: 'Mô tả chi tiết quá trình học tập để nhà tuyển dụng có thể hiểu rõ về bạn hơn.',
    attachments: { hint: 'Thêm liên kết hoặc tải lên hình ảnh về quá trình học tập của bạn.' },
  },
  projects: {
    title: 'Dự án',
    noun: 'dự án',
    icon: 'icon-project',
    picture: images.profileOnline.profile_project,
    list: 'ProfileProject',
    openForm: (projectData, projectAt) => Actions.AddOrUpdateProject(projectData && { projectData, projectAt }),
    drawCard: (projectData, actions) => <ProjectCard projectData={projectData} {...actions} />,
    fields: [
      {
        kind: 'text',
        name: 'project_name',
        label: 'Tên dự án',
        placeholder: 'Tên dự án',
        missing: 'Vui lòng điền vào tên dự án và thử lại',
      },
      {
        kind: 'text',
        name: 'customer',
        label: 'Khách hàng',
        placeholder: 'Tên khách hàng',
        missing: 'Vui lòng điền vào tên khách hàng và thử lại',
      },
      {
        kind: 'text',
        name: 'team_size',
        label: 'Số thành viên',
        placeholder: 'Số lượng thành viên tham gia dự án',
        keyboardType: 'number-pad',
        missing: 'Vui lòng điền vào số lượng thành viên và thử lại',
      },
      {
        kind: 'text',
        name: 'my_position',
        label: 'Vị trí',
        placeholder: 'Vị trí của bạn trong dự án',
        missing: 'Vui lòng điền vào vị trí của bạn trong dự án và thử lại',
      },
      {
        kind: 'text',
        name: 'my_responsibility',
        label: 'Nhiệm vụ',
        placeholder: 'Nhiệm vụ của bạn trong dự án',
        missing: 'Vui lòng điền vào trách nhiệm của bạn trong dự án và thử lại',
      },
      { kind: 'text', name: 'technology_used', label: 'Công nghệ sử dụng', placeholder: 'Công nghệ được dùng trong dự án' },
      period('Vui lòng chọn ngày bắt đầu dự án và thử lại', 'Vui lòng điền vào ngày kết thúc dự án và thử lại', 'Tôi đang làm dự án này'),
    ],
    description: 'Mô tả chi tiết dự án và những gì đạt được.',
    attachments: { hint: 'Thêm liên kết hoặc tải lên hình ảnh về dự án của bạn.' },
  },
  products: {
    title: 'Sản phẩm',
    noun: 'sản phẩm',
    icon: 'icon-technology',
    picture: images.profileOnline.profile_product,
    list: 'ProfileProduct',
    openForm: (productData, productAt) => Actions.AddOrUpdateProduct(productData && { productData, productAt }),
    drawCard: (productData, actions, at) => (
      <ProductCard productData={productData} style={at % 2 ? { marginLeft: 8 } : { marginRight: 8 }} {...actions} />
    ),
    columns: 2,
    fields: [
      {
        kind: 'text',
        name: 'name',
        label: 'Tên sản phẩm',
        placeholder: 'VD: App Velka',
        missing: 'Vui lòng điền vào tên sản phẩm và thử lại',
        takesBlanks: true,
      },
      {
        kind: 'text',
        name: 'category',
        label: 'Thể loại',
        placeholder: 'VD: Ứng dụng di động',
        missing: 'Vui lòng điền vào thể loại sản phẩm và thử lại',
        takesBlanks: true,
      },
      {
        kind: 'months',
        label: 'Thời gian hoàn thành',
        months: [{ of: 'release', text: 'Thời gian', missing: 'Vui lòng chọn thời gian hoàn thành sản phẩm và thử lại' }],
      },
    ],
    description: 'Mô tả chi tiết về sản phẩm, những gì đạt được trong quá trình sản phẩm.',
    attachments: {
      hint: 'Thêm liên kết hoặc tải lên hình ảnh, video về sản phẩm của bạn.',
      link: 'Thêm liên kết sản phẩm',
      video: 'Thêm link video Vimeo hoặc Youtube',
    },
  },
  social_activities: {
    title: 'Hoạt động xã hội',
    noun: 'hoạt động xã hội',
    icon: 'icon-volunteer',
    picture: images.profileOnline.profile_volunteer,
    list: 'ProfileActivity',
    openForm: (activityData, activityAt) => Actions.AddOrUpdateActivity(activityData && { activityData, activityAt }),
    drawCard: (activityData, actions) => <ActivityCard activityData={activityData} {...actions} />,
    fields: [
      {
        kind: 'text',
        name: 'organization',
        label: 'Tên tổ chức',
        placeholder: 'VD: CLB tình nguyện Hà Nội',
        missing: 'Vui lòng điền vào tên tổ chức và thử lại',
      },
      {
        kind: 'text',
        name: 'position_name',
        label: 'Vị trí tham gia',
        placeholder: 'VD: Thành viên',
        missing: 'Vui lòng điền vào vị trí tham gia và thử lại',
      },
      period('Vui lòng chọn ngày bắt đầu và thử lại', 'Vui lòng chọn ngày kết thúc và thử lại', 'Tôi đang hoạt động ở đây'),
    ],
    description: 'Mô tả chi tiết về quá trình hoạt động xã hội của bạn.',
    attachments: { hint: 'Thêm liên kết hoặc tải lên hình ảnh về quá trình hoạt động của bạn.' },
  },
  skills: {
    title: 'Kỹ năng',
    noun: 'kỹ năng',
    icon: 'icon-skill',
    picture: images.profileOnline.profile_skills,
    list: 'ProfileSkill',
    openForm: (skillData, skillAt) => Actions.AddOrUpdateSkill(skillData && { skillData, skillAt }),
    drawCard: ({ title, description, ...skill }, actions) => (
      <SkillCard skillName={title} des={description} {...skill} onPress={actions.onEdit} {...actions} />
    ),
    // Their form is one of its own.
    fields: [],
  },
};
