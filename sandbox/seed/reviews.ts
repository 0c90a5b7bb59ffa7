import type { CompanyReview } from '../types';
import type { createRandom } from './random';

const rows: [title: string, pros: string, cons: string][] = [
  ['Môi trường tốt để học nghề', 'Sếp hướng dẫn tận tình, đồng nghiệp vui vẻ.', 'Lương khởi điểm hơi thấp so với mặt bằng chung.'],
  ['Đáng để thử sức', 'Được giao việc thật ngay từ tuần đầu, tiến bộ rất nhanh.', 'Mùa cao điểm hay phải ở lại muộn.'],
  ['Phúc lợi đầy đủ', 'Thưởng lễ Tết rõ ràng, bảo hiểm đóng đúng mức lương.', ''],
  ['Quy trình còn rối', 'Văn phòng đẹp, gần trung tâm.', 'Nhiều cấp duyệt nên việc nhỏ cũng mất thời gian.'],
  ['Nơi tôi gắn bó lâu nhất', 'Công ty lắng nghe nhân viên, có ngày làm việc từ xa.', 'Chỗ gửi xe chật.'],
  ['Ổn định', '', 'Ít cơ hội thay đổi vị trí.'],
];

export const createReviews = (random: ReturnType<typeof createRandom>): CompanyReview[] =>
  random.some(rows, random.whole(0, rows.length)).map(([title, pros, cons]) => ({
    title,
    pros,
    cons,
    would_recommend: random.chance(0.75),
    criteria: {
      rate_career_oppotunity: random.whole(2, 5),
      rate_salary: random.whole(2, 5),
      rate_training_learning: random.whole(3, 5),
      rate_office_workspace: random.whole(3, 5),
      rate_culture: random.whole(3, 5),
    },
  }));
