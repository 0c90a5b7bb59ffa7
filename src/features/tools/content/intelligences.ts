import type { ImageRequireSource } from 'react-native';
import { images } from '#/services/images';

const { mi } = images;

export type Intelligence = {
  id: string;
  /** On its card */
  name: string;
  /** Among the user's strengths */
  strength: string;
  picture: ImageRequireSource;
  icon: ImageRequireSource;
  /** Opens the description */
  head: string;
  description: string;
};

export const MIIntelligenceList: readonly Intelligence[] = [
  {
    id: 'sp',
    name: 'Không gian',
    strength: 'Bao quát không gian',
    picture: mi.sp,
    icon: mi.icon.icon_sp,
    head: 'Trí thông minh Không gian (Spatial/Visual):',
    description:
      'khả năng suy nghĩ bằng hình ảnh, hình dung sự vật từ nhiều góc và nhớ chính xác những gì đã thấy. Người mạnh về loại này thường vẽ, phối màu và định hướng rất tốt.',
  },
  {
    id: 'mu',
    name: 'Âm nhạc',
    strength: 'Cảm thụ âm nhạc',
    picture: mi.mu,
    icon: mi.icon.icon_mu,
    head: 'Trí thông minh Âm nhạc (Musical):',
    description:
      'khả năng nhận ra, ghi nhớ và tạo nên giai điệu, nhịp điệu, âm sắc. Người mạnh về loại này nghe ra những khác biệt nhỏ trong âm thanh mà người khác bỏ qua.',
  },
  {
    id: 'lo',
    name: 'Logic',
    strength: 'Tư duy logic / Toán',
    picture: mi.lo,
    icon: mi.icon.icon_lo,
    head: 'Trí thông minh Logic/Toán (Logic/Math):',
    description:
      'khả năng làm việc với con số, tìm ra quy luật và lập luận chặt chẽ. Người mạnh về loại này thích đặt câu hỏi, thử nghiệm và giải những bài toán khó.',
  },
  {
    id: 'li',
    name: 'Ngôn ngữ',
    strength: 'Xử lý ngôn ngữ',
    picture: mi.li,
    icon: mi.icon.icon_li,
    head: 'Trí thông minh Ngôn ngữ (Linguistic):',
    description:
      'khả năng dùng từ ngữ để diễn đạt, thuyết phục và kể chuyện, bằng lời nói cũng như trên trang viết. Người mạnh về loại này thường đọc nhiều và học ngoại ngữ nhanh.',
  },
  {
    id: 'bo',
    name: 'Vận động',
    strength: 'Vận động cơ thể',
    picture: mi.bo,
    icon: mi.icon.icon_bo,
    head: 'Trí thông minh Vận động (Bodily/Kinesthetic):',
    description: 'khả năng điều khiển cơ thể và đôi tay một cách khéo léo. Người mạnh về loại này học tốt nhất khi được tự mình làm thử.',
  },
  {
    id: 'na',
    name: 'Thiên nhiên',
    strength: 'Thấu hiểu thiên nhiên',
    picture: mi.na,
    icon: mi.icon.icon_na,
    head: 'Trí thông minh Thiên nhiên (Naturalist):',
    description:
      'khả năng quan sát, phân biệt cây cỏ, muông thú và những thay đổi của môi trường. Người mạnh về loại này thấy mình khỏe khoắn hơn khi ở ngoài trời.',
  },
  {
    id: 'ie',
    name: 'Xã hội',
    strength: 'Tương tác xã hội',
    picture: mi.ie,
    icon: mi.icon.icon_ie,
    head: 'Trí thông minh Xã hội (Interpersonal):',
    description:
      'khả năng hiểu cảm xúc, mong muốn của người khác và cộng tác với họ. Người mạnh về loại này dễ kết bạn, biết lắng nghe và hòa giải.',
  },
  {
    id: 'ia',
    name: 'Nội tâm',
    strength: 'Thấu hiểu nội tâm',
    picture: mi.ia,
    icon: mi.icon.icon_ia,
    head: 'Trí thông minh Nội tâm (Intrapersonal):',
    description:
      'khả năng hiểu rõ bản thân: điểm mạnh, điểm yếu, cảm xúc và mục tiêu của mình. Người mạnh về loại này tự đặt hướng đi và giữ được động lực.',
  },
  {
    id: 'ex',
    name: 'Triết học',
    strength: 'Tư duy triết học',
    picture: mi.ex,
    icon: mi.icon.icon_ex,
    head: 'Trí thông minh Triết học (Existential):',
    description:
      'khả năng suy ngẫm về những câu hỏi lớn như ý nghĩa cuộc sống, điều đúng và điều sai. Người mạnh về loại này nhìn sự việc trong một bức tranh rộng.',
  },
];

export const MIStrengthNames: Record<string, string> = Object.fromEntries(MIIntelligenceList.map(({ id, strength }) => [id, strength]));

export const miIntroduction =
  'Trắc nghiệm giúp bạn nhận ra những thế mạnh tự nhiên của mình để chọn cách học và công việc phù hợp. Bài trắc nghiệm dựa trên thuyết đa trí thông minh của nhà tâm lý học Howard Gardner, theo đó mỗi người có nhiều loại trí thông minh ở những mức độ khác nhau.';
