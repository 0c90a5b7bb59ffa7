import { configs } from '#/services/configs';

/** What the method is, and how to take the test; drawn as HTML. */
export const mbtiIntroTexts = {
  whatIsMBTI: `
    <p>MBTI (Myers-Briggs Type Indicator) là phương pháp tìm hiểu tính cách qua cách mỗi người nhìn nhận thế giới và đưa ra quyết định. Phương pháp do Katharine Cook Briggs và con gái Isabel Briggs Myers xây dựng từ những năm 1940, dựa trên lý thuyết về các kiểu tâm lý của Carl Gustav Jung.</p>
    <p>Ngày nay MBTI được dùng trong định hướng nghề nghiệp, xây dựng đội nhóm và <a href="${configs.recruiterSite}">tuyển dụng</a>.</p>
    <p>Phương pháp xét bốn cặp xu hướng đối lập:</p>
    <ul>
      <li>Nguồn năng lượng: <b>E</b> - <u>Hướng ngoại</u> (Extraversion) hoặc <b>I</b> - <u>Hướng nội</u> (Introversion)</li>
      <li>Cách tiếp nhận thông tin: <b>S</b> - <u>Giác quan</u> (Sensing) hoặc <b>N</b> - <u>Trực giác</u> (Intuition)</li>
      <li>Cách ra quyết định: <b>T</b> - <u>Lý trí</u> (Thinking) hoặc <b>F</b> - <u>Cảm xúc</u> (Feeling)</li>
      <li>Lối sống: <b>J</b> - <u>Nguyên tắc</u> (Judging) hoặc <b>P</b> - <u>Linh hoạt</u> (Perceiving)</li>
    </ul>
    <p>Kết hợp bốn xu hướng ấy với nhau, ta có 16 loại tính cách, mỗi loại được gọi tên bằng bốn chữ cái.</p>`,
  mbtiNote: `
    <p>Không có câu trả lời đúng hay sai, cũng không có loại tính cách nào tốt hơn loại khác. Để kết quả gần với con người bạn nhất, hãy lưu ý:</p>
    <ul>
      <li>Chọn điều bạn thường làm, không phải điều bạn nghĩ là mình nên làm.</li>
      <li>Trả lời theo cảm nhận đầu tiên, đừng cân nhắc quá lâu ở một câu.</li>
      <li>Làm bài ở nơi yên tĩnh, khi tinh thần thoải mái, và trả lời hết tất cả câu hỏi.</li>
    </ul>
    <p>Kết quả giúp bạn hiểu mình hơn khi chọn nghề, nhưng không quyết định thay bạn. Tính cách có thể thay đổi theo thời gian, vì vậy bạn có thể làm lại bài trắc nghiệm bất cứ lúc nào.</p>`,
};
