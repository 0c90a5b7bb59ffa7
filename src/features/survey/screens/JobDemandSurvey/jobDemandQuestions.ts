import { configs } from '#/services/configs';

export enum SurveyQuestionTypeEnum {
  RADIO = 'radio',
  CHECKBOX = 'checkbox',
}

export type JobDemandQuestion = {
  question: string;
  /** A hint after the question */
  subInfo: string;
  /** The server is sent these texts. */
  answers: string[];
  multiple: boolean;
  type: SurveyQuestionTypeEnum;
  showCustomAnswer: boolean;
  /** What the mascot says; where it is missing, that depends on the question before. */
  tip?: string;
  maxSelected?: number;
  customAnswerPlaceholder?: string;
};

const upToThree = {
  subInfo: '(Chọn tối đa 3 đáp án)',
  multiple: true,
  type: SurveyQuestionTypeEnum.CHECKBOX,
  showCustomAnswer: true,
  maxSelected: 3,
};
const one = { subInfo: '(Chọn 1 đáp án)', multiple: false, type: SurveyQuestionTypeEnum.RADIO, showCustomAnswer: false };

export const JOB_DEMAND_QUESTIONS: readonly JobDemandQuestion[] = [
  {
    ...upToThree,
    question: 'Khi quyết định ứng tuyển vào một công ty, bạn quan tâm tới thông tin nào?',
    answers: [
      'Mức lương và thưởng',
      'Mô tả công việc rõ ràng',
      'Địa điểm làm việc',
      'Môi trường và văn hóa công ty',
      'Cơ hội thăng tiến',
      'Quy mô và uy tín của công ty',
    ],
    customAnswerPlaceholder: 'Nhập thêm thông tin khác bạn quan tâm',
    tip: 'Cùng bắt đầu nhé!',
  },
  {
    ...upToThree,
    question: 'Bạn không thể thiếu tính năng nào trên một trang tìm việc?',
    answers: [
      'Tìm kiếm và lọc việc làm',
      'Gợi ý việc làm phù hợp',
      'Thông báo việc làm mới',
      'Tạo CV trực tuyến',
      'Ứng tuyển nhanh',
      'Theo dõi trạng thái ứng tuyển',
      'Trò chuyện với nhà tuyển dụng',
      'Đánh giá công ty',
      'Tra cứu mức lương',
      'Tìm việc gần nhà trên bản đồ',
    ],
    customAnswerPlaceholder: 'Đề xuất tính năng khác mà bạn thấy quan trọng',
    tip: 'Tuyệt vời! Nhiều người có quan tâm giống bạn. Tiếp tục câu số 2 nhé!',
  },
  {
    ...upToThree,
    question: 'Bạn từng gặp trở ngại nào khi dùng các trang tìm việc?',
    answers: [
      'Không nhận được phản hồi từ nhà tuyển dụng',
      'Tin tuyển dụng đã hết hạn hoặc không đúng sự thật',
      'Mức lương không được công khai',
      'Ít việc làm phù hợp với tôi',
      'Phải nhập lại thông tin nhiều lần',
      'Nhận quá nhiều email và cuộc gọi',
      'Khó tìm đúng việc trong quá nhiều tin',
      'Lo ngại lộ thông tin cá nhân',
    ],
    customAnswerPlaceholder: 'Nhập thêm trở ngại khác mà bạn gặp phải',
    tip: 'Mimzo sẽ lưu ý điều này. Tiếp tục nhé!',
  },
  {
    ...upToThree,
    question: 'Điều gì khiến bạn chọn một trang tìm việc?',
    answers: [
      'Có nhiều việc làm',
      'Việc làm chất lượng, đã được kiểm duyệt',
      'Dễ sử dụng',
      'Nhà tuyển dụng phản hồi nhanh',
      'Mẫu CV đẹp',
      'Bạn bè, đồng nghiệp giới thiệu',
      'Thương hiệu uy tín',
      'Có nội dung hướng nghiệp hữu ích',
    ],
    customAnswerPlaceholder: 'Nhập yếu tố khác mà bạn quan tâm',
    tip: 'Thật tiếc khi bạn gặp khó khăn như vậy. Mimzo sẽ giải quyết nó!',
  },
  {
    ...upToThree,
    showCustomAnswer: false,
    question: 'Ý tưởng mới nào sẽ giúp ích cho việc tìm việc của bạn?',
    answers: [
      'Chấm điểm CV và gợi ý chỉnh sửa',
      'Phỏng vấn thử với trợ lý ảo',
      'So sánh mức độ cạnh tranh của từng việc làm',
      'Cố vấn nghề nghiệp riêng',
      'Khóa học ngắn theo vị trí mong muốn',
      'Kết nối với người đang làm tại công ty',
      'Báo trước khi tin tuyển dụng sắp hết hạn',
      'Lộ trình phát triển nghề nghiệp',
    ],
    tip: 'Mimzo đã ghi nhận. Tiếp tục nhé!',
  },
  {
    ...one,
    subInfo: '',
    question: 'Một kênh hỗ trợ ưu tiên khi tìm việc có giá trị với bạn như thế nào?',
    answers: ['Rất có giá trị', 'Có thì tốt', 'Không cần thiết'],
    tip: 'Bạn chia sẻ, Mimzo lắng nghe',
  },
  {
    ...one,
    subInfo: '',
    question: 'Mức lương hiện tại của bạn nằm trong khoảng nào?',
    answers: ['Dưới 7 triệu', '7 - 10 triệu', '10 - 15 triệu', '15 - 20 triệu', '20 - 30 triệu', 'Trên 30 triệu'],
    tip: 'Mimzo xin ghi nhận. Tiếp tục nhé',
  },
  {
    ...one,
    question: 'Trong 5 năm gần đây, bạn đã làm việc trong bao nhiêu lĩnh vực?',
    answers: ['Chưa đi làm', '1 lĩnh vực', '2 lĩnh vực', 'Từ 3 lĩnh vực trở lên'],
    tip: 'Thông tin của bạn sẽ được giữ bảo mật tuyệt đối!',
  },
  {
    ...one,
    question: 'Bạn có ý định gắn bó lâu dài với công ty hiện tại không?',
    answers: ['Có', 'Chưa chắc chắn', 'Không'],
  },
  {
    ...one,
    question: 'Bạn tự tin thế nào với lựa chọn nghề nghiệp hiện tại?',
    answers: ['Hoàn toàn không tự tin', 'Không tự tin lắm', 'Bình thường', 'Khá tự tin', 'Rất tự tin'],
    tip: 'Mimzo đã hiểu. Còn 4 câu nữa thôi...',
  },
  {
    ...one,
    question: 'Bạn có muốn thay đổi lĩnh vực đang làm không?',
    answers: ['Hoàn toàn không muốn', 'Không muốn lắm', 'Đang phân vân', 'Khá muốn', 'Rất muốn'],
  },
  {
    ...one,
    question: 'Bạn có biết mình cần những kỹ năng nào cho công việc hiện tại không?',
    answers: ['Chưa biết', 'Biết một phần', 'Biết rất rõ'],
    tip: 'Mimzo đã hiểu. Tiếp tục câu số 12 nhé!',
  },
  {
    ...one,
    question: 'Bạn học điều mới hoặc tham gia khóa học thường xuyên đến mức nào?',
    answers: ['Hằng ngày', 'Hằng tuần', 'Hằng tháng', 'Vài tháng một lần', 'Mỗi năm một lần', 'Hầu như không'],
  },
  {
    ...one,
    subInfo: '',
    question: 'Bạn đã có kế hoạch phát triển sự nghiệp chưa?',
    answers: ['Đã có kế hoạch cụ thể', 'Mới có ý tưởng', 'Chưa có'],
  },
];

/** What the mascot says on a question. Some of it answers what was chosen before. */
export function tipOf(question: number, answers: Readonly<Record<number, readonly number[]>>) {
  const before = answers[question - 1]?.[0] ?? -1;
  switch (question + 1) {
    case 9:
      if (before === 0) return `Khám phá hàng nghìn việc làm cho người mới tại www.${configs.constant.WEB_DOMAIN} nhé!`;
      return before === 1 ? 'Bạn thật tâm huyết với nghề' : 'Bạn có nhiều kinh nghiệm đó';
    case 11:
      return before >= 3 ? 'Bạn rất tự tin. Thật tuyệt vời!' : 'Mimzo sẽ giúp xác định nghề nghiệp rõ ràng hơn!';
    case 13:
      return before === 2 ? 'Thật tuyệt vời!' : 'Mimzo nghĩ sẽ giúp được bạn!';
    case 14:
      return before >= 0 && before <= 2 ? 'Bạn thật năng suất!' : 'Đây là câu hỏi cuối cùng!';
    default:
      return JOB_DEMAND_QUESTIONS[question].tip;
  }
}
