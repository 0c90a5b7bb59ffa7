/*
 * Holds the texts shown for the MBTI personality types, and the lookup that finds one of them by
 * its code. The codes are taken from the keys of `images.mbti`, so a type can only be listed here
 * under a name that has an entry among the images. `findType` lowers the case of the code it is
 * given and walks the table from the top, which is why the codes in the table have to stay in
 * lower case. A caller has to be ready for `undefined`, the outcome for null, an empty text or an
 * unknown code.
 */
import type { images } from '#/services/images';

/**
 * Derived from the image keys instead of being written out, so renaming or dropping a key there
 * makes the matching entry below fail to compile. The import is for types alone and is erased from
 * the running code, so reading this table does not load the images.
 */
export type MBTICode = keyof typeof images.mbti;

/**
 * One entry of the table. The compiler checks the code and the shape of an entry, but the number
 * of jobs is not part of the type: a list of three or five would compile too.
 */
export type MBTIType = {
  /**
   * Lower case, as in 'istj'. `findType('ISTJ')` lowers its argument to 'istj' and compares it
   * strictly with this field, so an entry under upper-case letters could not be found.
   */
  mbti: MBTICode;
  /**
   * A Vietnamese label for the type, for reading only; the lookup goes by `mbti` and does not look
   * here.
   */
  name: string;
  /**
   * Plain text, unlike the intro texts, which carry HTML tags. Each one opens with the code in
   * capitals, so a change of `mbti` has to be made in the text as well.
   */
  mbtiDescription: string;
  /** Four jobs that suit the type. */
  jobs: { title: string }[];
};

/**
 * Has one entry for each of the 16 combinations of four letters. The compiler would not notice a
 * missing or a repeated one: a missing code makes `findType` return `undefined`, and of two equal
 * codes the first would win. The order does not matter to the lookup. `readonly` keeps callers
 * from adding or sorting entries at compile time, but it does not freeze the objects inside, which
 * are shared by everyone who imports the table.
 */
export const mbtiTypes: readonly MBTIType[] = [
  {
    mbti: 'istj',
    name: 'Người trách nhiệm',
    mbtiDescription:
      'ISTJ điềm tĩnh, kỹ lưỡng và luôn giữ lời. Họ tin vào sự việc và kinh nghiệm, làm từng việc theo thứ tự cho tới khi xong. Đồng nghiệp yên tâm giao cho họ những việc không được phép sai.',
    jobs: [{ title: 'Luật/Pháp lý' }, { title: 'Kế toán/Kiểm toán' }, { title: 'Kinh doanh' }, { title: 'Kỹ sư phần mềm' }],
  },
  {
    mbti: 'isfj',
    name: 'Người nuôi dưỡng',
    mbtiDescription:
      'ISFJ tận tâm, chu đáo và nhớ rất lâu những điều nhỏ về người khác. Họ thích giúp đỡ một cách lặng lẽ và giữ cho mọi thứ quanh mình ổn định, ấm áp.',
    jobs: [{ title: 'Y tá' }, { title: 'Thiết kế đồ hoạ' }, { title: 'Tư vấn' }, { title: 'Công tác xã hội/Cố vấn' }],
  },
  {
    mbti: 'isfp',
    name: 'Người nghệ sĩ',
    mbtiDescription:
      'ISFP dịu dàng, tinh tế và sống trọn với hiện tại. Họ thể hiện mình qua việc làm và cái đẹp nhiều hơn qua lời nói. Họ cần tự do để đi theo nhịp của riêng mình.',
    jobs: [{ title: 'Kinh doanh' }, { title: 'Nhà tâm lý học' }, { title: 'Thiết kế đồ hoạ' }, { title: 'Chăm sóc trẻ em' }],
  },
  {
    mbti: 'istp',
    name: 'Nhà kỹ thuật',
    mbtiDescription:
      'ISTP bình tĩnh, khéo tay và tò mò về cách mọi thứ vận hành. Khi có sự cố, họ nhìn ra nguyên nhân và xử lý ngay. Họ ít nói nhưng hành động rất nhanh.',
    jobs: [{ title: 'Luật/Pháp lý' }, { title: 'Kỹ sư phần mềm' }, { title: 'Kinh doanh' }, { title: 'Kế toán/Kiểm toán' }],
  },
  {
    mbti: 'infp',
    name: 'Người lý tưởng hóa',
    mbtiDescription:
      'INFP giàu cảm xúc, chân thành và trung thành với những giá trị của mình. Họ nhìn thấy điều tốt ở mỗi người và muốn công việc của mình có ý nghĩa. Trí tưởng tượng là nơi họ tìm thấy sức mạnh.',
    jobs: [{ title: 'Kinh doanh' }, { title: 'Nhà văn' }, { title: 'Marketing' }, { title: 'Nhạc sĩ' }],
  },
  {
    mbti: 'infj',
    name: 'Người che chở',
    mbtiDescription:
      'INFJ sâu sắc, kín đáo và hiểu người khác tới mức đáng ngạc nhiên. Họ theo đuổi lý tưởng một cách bền bỉ và có kế hoạch. Họ thích giúp từng người một hơn là đứng trước đám đông.',
    jobs: [{ title: 'Nhân sự' }, { title: 'Kinh doanh' }, { title: 'Giáo viên' }, { title: 'Kiến trúc/Thiết kế' }],
  },
  {
    mbti: 'intj',
    name: 'Nhà khoa học',
    mbtiDescription:
      'INTJ độc lập, có tầm nhìn xa và đặt tiêu chuẩn cao cho mình. Họ thích biến những ý tưởng phức tạp thành một kế hoạch rõ ràng. Họ đánh giá cao năng lực hơn chức danh.',
    jobs: [{ title: 'Marketing' }, { title: 'Kinh doanh' }, { title: 'Luật/Pháp lý' }, { title: 'Kỹ sư phần mềm' }],
  },
  {
    mbti: 'intp',
    name: 'Nhà tư duy',
    mbtiDescription:
      'INTP ham hiểu biết, suy luận sắc bén và luôn hỏi vì sao. Họ thích gỡ một vấn đề khó tới tận gốc. Họ làm tốt nhất khi được tự do suy nghĩ.',
    jobs: [{ title: 'Kế toán/Kiểm toán' }, { title: 'Marketing' }, { title: 'Kinh doanh' }, { title: 'Luật/Pháp lý' }],
  },
  {
    mbti: 'enfj',
    name: 'Người cho đi',
    mbtiDescription:
      'ENFJ ấm áp, có sức thuyết phục và biết khơi dậy điều tốt nhất ở người khác. Họ cảm nhận nhanh tâm trạng của cả nhóm. Thành công của mọi người cũng là niềm vui của họ.',
    jobs: [{ title: 'Kinh doanh' }, { title: 'Marketing' }, { title: 'Nhân sự' }, { title: 'Tổ chức sự kiện' }],
  },
  {
    mbti: 'enfp',
    name: 'Người truyền cảm hứng',
    mbtiDescription:
      'ENFP nhiệt tình, sáng tạo và nhìn đâu cũng thấy cơ hội. Họ kết nối con người và ý tưởng một cách tự nhiên. Họ cần sự mới mẻ để giữ ngọn lửa của mình.',
    jobs: [{ title: 'Marketing' }, { title: 'Kinh doanh' }, { title: 'Kỹ sư phần mềm' }, { title: 'Ngân hàng' }],
  },
  {
    mbti: 'entj',
    name: 'Nhà điều hành',
    mbtiDescription:
      'ENTJ quyết đoán, thẳng thắn và sinh ra để dẫn dắt. Họ thấy ngay chỗ chưa hiệu quả và sắp xếp lại. Mục tiêu càng lớn, họ càng hào hứng.',
    jobs: [{ title: 'Kinh doanh' }, { title: 'Nhân sự' }, { title: 'Kỹ sư phần mềm' }, { title: 'Luật/Pháp lý' }],
  },
  {
    mbti: 'entp',
    name: 'Người nhìn xa',
    mbtiDescription:
      'ENTP nhanh trí, thích tranh luận và không ngại thử điều chưa ai làm. Họ nhìn một vấn đề từ nhiều phía cùng lúc. Họ chán những việc lặp lại.',
    jobs: [{ title: 'Kinh doanh' }, { title: 'Kỹ sư phần mềm' }, { title: 'Marketing' }, { title: 'Luật/Pháp lý' }],
  },
  {
    mbti: 'esfj',
    name: 'Người quan tâm',
    mbtiDescription:
      'ESFJ thân thiện, có trách nhiệm và luôn để ý xem người khác cần gì. Họ giữ cho tập thể gắn bó và mọi việc đâu vào đấy. Một lời cảm ơn khiến họ vui cả ngày.',
    jobs: [{ title: 'Kinh doanh' }, { title: 'Kế toán/Kiểm toán' }, { title: 'Nhân sự' }, { title: 'Hành chính/Văn phòng' }],
  },
  {
    mbti: 'esfp',
    name: 'Người trình diễn',
    mbtiDescription:
      'ESFP vui vẻ, hào phóng và mang năng lượng tới bất cứ nơi nào họ đến. Họ học bằng cách làm thử và thích ở bên mọi người. Với họ, cuộc sống là để tận hưởng.',
    jobs: [{ title: 'Thiết kế đồ hoạ' }, { title: 'Kinh doanh' }, { title: 'Thiết kế thời trang' }, { title: 'Nghệ sĩ/Nguời biểu diễn' }],
  },
  {
    mbti: 'estj',
    name: 'Người giám hộ',
    mbtiDescription:
      'ESTJ thực tế, rõ ràng và giỏi tổ chức. Họ tôn trọng quy tắc, giữ đúng hạn và mong người khác cũng vậy. Khi cần người đứng ra chịu trách nhiệm, họ sẵn sàng.',
    jobs: [{ title: 'Kế toán/Kiểm toán' }, { title: 'Kinh doanh' }, { title: 'Luật/Pháp lý' }, { title: 'Lãnh đạo quân đội' }],
  },
  {
    mbti: 'estp',
    name: 'Người thực thi',
    mbtiDescription:
      'ESTP năng động, gan dạ và phản ứng rất nhanh. Họ thích hành động hơn bàn luận và học được nhiều nhất từ thực tế. Họ giữ bình tĩnh khi mọi thứ đang rối.',
    jobs: [{ title: 'Kinh doanh' }, { title: 'Luật/Pháp lý' }, { title: 'Nhân sự' }, { title: 'Kế toán/Kiểm toán' }],
  },
];

/** The type of a code in any case. Anything else than the 16 codes is none. */
export const findType = (code?: string | null) => mbtiTypes.find(({ mbti }) => mbti === code?.toLowerCase());
