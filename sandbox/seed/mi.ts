/** Statements by the kind of intelligence that they tell about. */
const statements: Record<string, string[]> = {
  sp: [
    'Tôi dễ hình dung một căn phòng khi nhìn bản vẽ',
    'Tôi nhớ đường đi sau một lần đi qua',
    'Tôi thích ghi chú bằng hình vẽ',
    'Tôi nhận ra ngay khi một bức tranh bị treo lệch',
    'Tôi xếp đồ vào vali gọn hơn người khác',
    'Tôi nhớ mặt người tốt hơn nhớ tên',
    'Tôi thích xem bản đồ trước mỗi chuyến đi',
    'Tôi phối màu quần áo, đồ đạc khá hài hòa',
    'Tôi thích trò ghép hình và mê cung',
    'Tôi hiểu biểu đồ nhanh hơn hiểu một đoạn văn',
  ],
  mu: [
    'Tôi nhận ra ngay khi ai đó hát lệch nhịp',
    'Tôi hay ngân nga một giai điệu',
    'Âm nhạc giúp tôi tập trung',
    'Tôi nhớ giai điệu sau khi nghe một hai lần',
    'Tôi chơi được hoặc muốn học một nhạc cụ',
    'Tôi hay gõ nhịp lên bàn khi suy nghĩ',
    'Tôi phân biệt được tiếng các nhạc cụ trong một bản hòa tấu',
    'Một bài hát có thể thay đổi tâm trạng của tôi cả ngày',
    'Tôi để ý nhạc nền khi xem phim',
    'Tôi học thuộc dễ hơn khi nội dung có vần điệu',
  ],
  lo: [
    'Tôi thích tìm quy luật trong các con số',
    'Tôi hay hỏi vì sao mọi thứ hoạt động như vậy',
    'Tôi lập danh sách trước khi bắt đầu việc lớn',
    'Tôi tính nhẩm nhanh khi đi chợ, mua sắm',
    'Tôi thích các trò chơi cần chiến thuật',
    'Tôi dễ phát hiện chỗ vô lý trong lời người khác nói',
    'Tôi muốn xem số liệu trước khi quyết định',
    'Tôi chia một vấn đề khó thành từng bước nhỏ',
    'Tôi thích đọc về những phát hiện khoa học mới',
    'Tôi thấy thoải mái khi mọi thứ được phân loại rõ ràng',
  ],
  li: [
    'Tôi diễn đạt ý nghĩ bằng chữ viết dễ dàng',
    'Tôi thích chơi chữ và kể chuyện',
    'Tôi nhớ lâu những gì đã đọc',
    'Tôi hay sửa lỗi chính tả trong tin nhắn của mình',
    'Tôi học từ mới của một ngoại ngữ khá nhanh',
    'Tôi thích tranh luận và thường tìm được lời phù hợp',
    'Tôi đọc sách hoặc báo gần như mỗi ngày',
    'Tôi giải thích một việc phức tạp sao cho ai cũng hiểu',
    'Tôi thích viết nhật ký, thư hoặc bài chia sẻ',
    'Tôi để ý cách dùng từ của người đang nói',
  ],
  bo: [
    'Tôi học nhanh nhất khi được tự tay làm',
    'Tôi khó ngồi yên trong thời gian dài',
    'Tôi khéo tay',
    'Tôi chơi ít nhất một môn thể thao thường xuyên',
    'Tôi hay dùng tay khi nói chuyện',
    'Tôi bắt chước được dáng điệu của người khác',
    'Tôi thích tự sửa đồ hỏng trong nhà',
    'Ý hay thường đến khi tôi đang đi bộ hoặc vận động',
    'Tôi giữ thăng bằng tốt',
    'Tôi muốn cầm thử một món đồ trước khi mua',
  ],
  na: [
    'Tôi để ý sự thay đổi của cây cối, thời tiết',
    'Tôi thích nuôi cây hoặc con vật',
    'Tôi thấy khỏe hơn khi ở ngoài trời',
    'Tôi gọi tên được nhiều loài cây, loài chim',
    'Tôi quan tâm đến việc phân loại rác và tiết kiệm nước',
    'Tôi thích xem phim về thế giới tự nhiên',
    'Tôi chọn đi núi, đi biển hơn là đi trung tâm thương mại',
    'Tôi nhận ra khi một cái cây đang thiếu nước hay thiếu nắng',
    'Tôi thích nấu ăn với nguyên liệu theo mùa',
  ],
  ie: [
    'Bạn bè hay tìm tôi để xin lời khuyên',
    'Tôi thích làm việc nhóm hơn làm một mình',
    'Tôi nhận ra cảm xúc của người đối diện',
    'Tôi bắt chuyện với người lạ khá dễ',
    'Tôi thường là người hòa giải khi có mâu thuẫn',
    'Tôi thích hướng dẫn người khác làm điều tôi biết',
    'Tôi nhớ ngày sinh và sở thích của nhiều người',
    'Tôi thấy vui khi tổ chức một buổi gặp mặt',
    'Tôi đổi cách nói chuyện tùy theo người nghe',
  ],
  ia: [
    'Tôi hiểu điều gì khiến mình vui hay buồn',
    'Tôi cần thời gian ở một mình',
    'Tôi đặt mục tiêu cho bản thân mỗi năm',
    'Tôi biết rõ điểm mạnh và điểm yếu của mình',
    'Tôi thường nhìn lại một ngày trước khi đi ngủ',
    'Tôi giữ ý kiến của mình dù số đông nghĩ khác',
    'Tôi tự tạo động lực mà không cần ai nhắc',
    'Tôi có những sở thích mà tôi ít kể với người khác',
    'Tôi bình tĩnh lại được khi đang tức giận',
  ],
  ex: [
    'Tôi hay nghĩ về ý nghĩa của cuộc sống',
    'Tôi thích những câu hỏi không có đáp án đúng',
    'Tôi tin mọi việc đều liên quan đến nhau',
    'Tôi muốn công việc của mình có ích cho xã hội',
    'Tôi thích đọc về triết học, tôn giáo hoặc lịch sử tư tưởng',
    'Ngắm bầu trời đêm khiến tôi suy nghĩ rất lâu',
    'Tôi tự hỏi thế hệ sau sẽ nhớ gì về chúng ta',
    'Tôi cân nhắc điều đúng, điều sai trước khi hành động',
    'Tôi thích trò chuyện về những điều lớn lao hơn chuyện hằng ngày',
  ],
};

/**
 * Uses the same keys as the statements, so a kind added there needs a name here too. The type
 * admits any string, so the compiler will not report a missing one.
 */
export const miNames: Record<string, string> = {
  sp: 'Không gian',
  mu: 'Âm nhạc',
  lo: 'Logic',
  li: 'Ngôn ngữ',
  bo: 'Vận động',
  na: 'Thiên nhiên',
  ie: 'Xã hội',
  ia: 'Nội tâm',
  ex: 'Triết học',
};

/**
 * Deals the statements out in rounds, one of each kind per round, so that neighbouring questions
 * tell about different kinds. The rounds are counted on sp, which therefore must be at least as
 * long as every other list, or the ends of longer ones would be lost. A list that has run out
 * gives an empty slice and is skipped: rounds one to nine have 9 questions each, the tenth only 5,
 * which makes 86. Ids are given after the dealing, so sp has 1, 10, 19 and so on up to 82, and
 * adding a statement can shift the ids of later questions.
 */
export const miQuestions = statements.sp
  .flatMap((_, round) => Object.entries(statements).flatMap(([kind, names]) => names.slice(round, round + 1).map(name => ({ kind, name }))))
  .map((question, index) => ({ ...question, id: index + 1 }));

/** Per cent of the highest possible sum, by kind; a statement without an answer adds nothing. */
export const scoresOf = (answers: Record<string, unknown>) =>
  Object.fromEntries(
    Object.keys(statements).map(kind => {
      // Answers are looked up by question id, so the kind has to come from the question list; an
      // id alone does not show it.
      const own = miQuestions.filter(question => question.kind === kind);
      // An answer counts for at most 5 points, and dividing by the number of statements makes
      // kinds of 9 and of 10 comparable. Nine answers of 3 for na give 27 / 45, so 60; ten answers
      // of 4 for sp give 40 / 50, so 80. With nine fives and one gap sp reaches 45 / 50, so 90,
      // because the gap still counts in the divisor. Numbers held as strings work too, but a text
      // that is not a number turns the whole kind into NaN, and nothing limits an answer above 5.
      return [kind, Math.round((own.reduce((sum, { id }) => sum + Number(answers[id] ?? 0), 0) / (own.length * 5)) * 100)];
    }),
  );
