/*
 * Supplies the categories and posts of a sample blog. Handwritten rows are grouped under category
 * ids, and when the module loads each group is stretched to 14 posts, which makes 112 for the
 * eight categories. Posts refer to their category by number alone, so the keys of the groups have
 * to match the ids in the category list. A post's id is its category times 100 plus its position,
 * for example 1100 to 1113 for category 11, which leaves room for 100 posts in each.
 */
import type { BlogCategory } from '#/features/home/model';
import { slugOf } from './companies';

/**
 * The configuration repeats ids such as 11 and 16 as plain numbers, so renumbering has to be done
 * there too.
 */
export const blogCategories: BlogCategory[] = [
  { id: 11, name: 'Cẩm nang nghề nghiệp', category_type: 'career_guide' },
  { id: 12, name: 'Chuyện người đi trước', category_type: 'successful_exp_senior' },
  { id: 13, name: 'Kinh nghiệm từ người mới đi làm', category_type: 'successful_exp_junior' },
  { id: 14, name: 'Từ giảng đường tới công sở', category_type: 'successful_exp_graduate' },
  { id: 15, name: 'Hướng dẫn viết CV', category_type: 'guide_write_cv_graduate' },
  { id: 16, name: 'Tủ sách Velka', category_type: 'book' },
  { id: 340, name: 'Sự kiện / Cuộc thi', category_type: 'event' },
  { id: 2271, name: 'Học bổng', category_type: 'scholarship' },
];

type Row = [title: string, description: string];

/**
 * Row order counts: the first row of a group becomes its first post, with the lowest `hours`. No
 * group may be empty, since the remainder by zero finds no row and taking it apart throws. Numeric
 * keys are walked in ascending order, wherever they are written.
 */
const written: Record<number, Row[]> = {
  11: [
    ['5 câu nên hỏi nhà tuyển dụng ở cuối buổi phỏng vấn', 'Một câu hỏi hay giúp bạn hiểu công việc và để lại ấn tượng tốt.'],
    ['Thương lượng lương mà không ngại ngùng', 'Chuẩn bị ba con số trước khi bước vào cuộc nói chuyện.'],
    ['Nghỉ việc tử tế: việc cần làm trong 30 ngày cuối', 'Bàn giao gọn gàng là món quà cho người ở lại và cho chính bạn.'],
    ['Làm việc từ xa: giữ nhịp khi ở nhà một mình', 'Một góc bàn cố định, một giờ bắt đầu và một giờ kết thúc.'],
    ['Đọc vị tin tuyển dụng lừa đảo', 'Những dấu hiệu cho thấy bạn nên dừng lại và báo cáo tin đăng.'],
    ['Chuyển ngành ở tuổi 30 có muộn không?', 'Ba người đã làm được kể lại bước đầu tiên của họ.'],
  ],
  12: [
    ['Từ nhân viên kho đến giám đốc vận hành', 'Mười hai năm và bài học về việc hỏi "tại sao" mỗi ngày.'],
    ['Nữ trưởng nhóm kỹ thuật: tôi học cách nói chậm lại', 'Lãnh đạo là để người khác giỏi lên.'],
    ['Rời công ty lớn về quê mở xưởng bánh', 'Kinh nghiệm quản lý chuỗi giúp gì cho một xưởng sáu người.'],
  ],
  13: [
    ['Năm đầu đi làm: tôi ước mình biết điều này sớm hơn', 'Xin phản hồi mỗi tháng, đừng đợi đến kỳ đánh giá.'],
    ['Từ cộng tác viên thành nhân viên chính thức sau 4 tháng', 'Ghi chép và chủ động là hai thói quen giúp tôi được giữ lại.'],
    ['Lần đầu thuyết trình trước khách hàng', 'Run không sao, miễn là bạn đã tập đủ mười lần.'],
    ['Đổi việc sau 18 tháng: khi nào là đúng lúc?', 'Ba dấu hiệu cho thấy bạn đã học hết những gì có thể.'],
  ],
  14: [
    ['Tôi tìm được việc trước khi nhận bằng', 'Kế hoạch sáu tháng của một sinh viên năm cuối.'],
    ['Thực tập không lương có đáng?', 'Điều cần hỏi rõ trước khi nhận lời.'],
    ['Phỏng vấn nhóm: đừng tranh nói, hãy dẫn dắt', 'Nhà tuyển dụng nhìn cách bạn lắng nghe.'],
  ],
  15: [
    ['Viết CV khi chưa có kinh nghiệm', 'Dự án ở trường, câu lạc bộ và việc làm thêm đều là chất liệu tốt.'],
    ['Một trang là đủ: cách cắt gọn CV', 'Giữ lại điều nhà tuyển dụng cần để ra quyết định.'],
    ['Động từ mạnh cho phần kinh nghiệm', 'Thay "phụ trách" bằng kết quả bạn đã tạo ra.'],
    ['Có nên để ảnh trong CV?', 'Tùy ngành, nhưng nếu để thì hãy chọn tấm rõ mặt, nền sáng.'],
  ],
  16: [
    ['Sách: Ngày làm việc bốn tiếng của người thợ gốm', 'Một cuốn sách mỏng về sự tập trung.'],
    ['Sách: Người mới ở phòng họp', 'Những điều không ai dạy trong tuần đầu đi làm.'],
  ],
  340: [
    ['Ngày hội việc làm trực tuyến mùa thu', 'Hơn 50 doanh nghiệp tham gia, phỏng vấn ngay trong ngày.'],
    ['Cuộc thi Ý tưởng khởi nghiệp sinh viên', 'Giải nhất 100 triệu đồng và sáu tháng cố vấn.'],
  ],
  2271: [
    ['Học bổng Gieo Hạt cho sinh viên kỹ thuật', '20 suất, mỗi suất 15 triệu đồng, hạn nộp cuối tháng.'],
    ['Học bổng khóa phân tích dữ liệu cho người trái ngành', 'Học buổi tối, có cố vấn theo sát.'],
  ],
};

/** The first rows as written; older ones repeat them as yearly issues, so that lists have a second page. */
export const posts = Object.entries(written).flatMap(([category, rows]) =>
  Array.from({ length: 14 }, (_, index) => {
    // Starts again at the first row when the group runs out: with six rows, index 7 takes row 1.
    // `hours` below grows with the square of the index, from 5 to 1526.
    const [title, description] = rows[index % rows.length];
    // Counts completed rounds: 0 for indexes 0 to 5 of a group of six, 1 for 6 to 11, 2 for the
    // last two.
    const issue = Math.floor(index / rows.length);
    // The suffix keeps titles apart within a category, and so their slugs, which are made from the
    // full name.
    const name = issue ? `${title} (Kỳ ${issue + 1})` : title;
    return {
      id: Number(category) * 100 + index,
      category_id: Number(category),
      title: name,
      description,
      slug: slugOf(name),
      hours: 5 + index * index * 9,
    };
  }),
);
