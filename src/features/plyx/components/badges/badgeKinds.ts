import { images } from '#/services/images';

export enum ProfessionalProfileBadgeTypeEnum {
  PROFESSIONAL = 'professional',
  INTEGRITY = 'integrity',
  EFFICIENTLY_COMMUNICATE = 'efficiently_communicate',
  GOOD_CAPACITY = 'good_capacity',
  QUICK_RESPONSE = 'quick_response',
}
const { PROFESSIONAL, INTEGRITY, EFFICIENTLY_COMMUNICATE, GOOD_CAPACITY, QUICK_RESPONSE } = ProfessionalProfileBadgeTypeEnum;

const pictures = images.plyx.badge_candidate;
export const ProfessionalProfileBadgeCandidateMap = {
  [PROFESSIONAL]: { title: 'Chuyên nghiệp', image: pictures.professional },
  [INTEGRITY]: { title: 'Chính trực', image: pictures.integrity },
  [EFFICIENTLY_COMMUNICATE]: { title: 'Giao tiếp hiệu quả', image: pictures.efficiently_communicate },
  [GOOD_CAPACITY]: { title: 'Năng lực tốt', image: pictures.good_capacity },
  [QUICK_RESPONSE]: { title: 'Phản hồi nhanh', image: pictures.quick_response },
};

export const badgeKinds = Object.values(ProfessionalProfileBadgeTypeEnum);
/** What a notification names may be anything. */
export const isBadgeKind = (kind: unknown): kind is ProfessionalProfileBadgeTypeEnum => badgeKinds.some(known => known === kind);
