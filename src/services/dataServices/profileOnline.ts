import type { InstitutionSuggestion, OrganizationSuggestion, ProfileOnlineInfo, SkillSuggestion } from '#/features/profile/model';
import { imagePart, type PickedImage } from '#/services/http/form';
import { get, type Id, path, post, postForm, type Reply, v2 } from './wire';

type Items = readonly object[];
/** What a page tells of itself. */
type WebPage = { title?: string; description?: string; image?: { data?: { name?: string; url?: string } } };

export const profileOnline = {
  getUserProfile: () => get<Reply<ProfileOnlineInfo>>('/profile'),
  getProfileBySlug: (slug: string) => get<Reply<ProfileOnlineInfo>>(path`/p/${slug}`),
  chechSlugExits: (slug: string) => get<Reply<{ exist?: boolean }>>('/profile/check-slug-exists', { slug }),
  initProfileFromCV: (cv_id: Id) => post('/profile/init-from-cv', { cv_id }),
  initBlankProfile: () => post('/profile/init'),
  updatePersonalInfo: (record: object) => post('/profile/update-personal-info', record),
  updateBasicInfo: (record: object, ta_source?: string) => v2.put('/profile/update-basic-information', { ...record, ta_source }),
  searchSchool: (keyword: string) => get<Reply<{ schools?: InstitutionSuggestion[] }>>('/profile/schools', { keyword }),
  updateEducation: (educations: Items) => post('/profile/update-education', { educations }),
  searchCompany: (keyword: string) => get<Reply<{ companies?: InstitutionSuggestion[] }>>('/profile/companies', { keyword }),
  updateExp: (experiences: Items) => post('/profile/update-experience', { experiences }),
  crawlFromLink: (url: string) => get<Reply<WebPage>>('/profile/crawl-from-link', { url }),
  crawlVideo: (url: string) => get<Reply<WebPage & { embed_link?: string }>>('/profile/crawl-from-video-link', { url }),
  uploadAttachmentImage: (image: PickedImage) =>
    postForm<Reply<{ name?: string; url?: string }>>('/profile/upload-image', { image: imagePart(image, 'attachment.jpg') }),
  updateCertificate: (certificates: Items) => post('/profile/update-certificate', { certificates }),
  updateAward: (awards: Items) => post('/profile/update-award', { awards }),
  searchSkill: (keyword: string) => get<Reply<{ skills?: SkillSuggestion[] }>>('/profile/skills', { keyword }),
  updateSkills: (skills: Items) => post('/profile/update-skill', { skills }),
  updateCourse: (courses: Items) => post('/profile/update-course', { courses }),
  updateActivity: (activities: Items) => post('/profile/update-social-activity', { activities }),
  updateProduct: (products: Items) => post('/profile/update-product', { products }),
  updateProject: (projects: Items) => post('/profile/update-project', { projects }),
  updateCover: (cover: unknown) => post('/profile/update-cover', { cover }),
  updateAvatar: (avatar: unknown) => post('/profile/update-avatar', { avatar }),
  searchOrganizationCertificate: () => get<Reply<{ organizations?: OrganizationSuggestion[] }>>('/profile/organization'),
};
