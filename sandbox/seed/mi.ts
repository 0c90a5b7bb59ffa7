/** Statements by the kind of intelligence that they tell about. */
const statements: Record<string, string[]> = {
  sp: ['Tôi dễ hình dung một căn phòng khi nhìn bản vẽ', 'Tôi nhớ đường đi sau một lần đi qua', 'Tôi thích ghi chú bằng hình vẽ'],
  mu: ['Tôi nhận ra ngay khi ai đó hát lệch nhịp', 'Tôi hay ngân nga một giai điệu', 'Âm nhạc giúp tôi tập trung'],
  lo: [
    'Tôi thích tìm quy luật trong các con số',
    'Tôi hay hỏi vì sao mọi thứ hoạt động như vậy',
    'Tôi lập danh sách trước khi bắt đầu việc lớn',
  ],
  li: ['Tôi diễn đạt ý nghĩ bằng chữ viết dễ dàng', 'Tôi thích chơi chữ và kể chuyện', 'Tôi nhớ lâu những gì đã đọc'],
  bo: ['Tôi học nhanh nhất khi được tự tay làm', 'Tôi khó ngồi yên trong thời gian dài', 'Tôi khéo tay'],
  na: ['Tôi để ý sự thay đổi của cây cối, thời tiết', 'Tôi thích nuôi cây hoặc con vật', 'Tôi thấy khỏe hơn khi ở ngoài trời'],
  ie: ['Bạn bè hay tìm tôi để xin lời khuyên', 'Tôi thích làm việc nhóm hơn làm một mình', 'Tôi nhận ra cảm xúc của người đối diện'],
  ia: ['Tôi hiểu điều gì khiến mình vui hay buồn', 'Tôi cần thời gian ở một mình', 'Tôi đặt mục tiêu cho bản thân mỗi năm'],
  ex: ['Tôi hay nghĩ về ý nghĩa của cuộc sống', 'Tôi thích những câu hỏi không có đáp án đúng', 'Tôi tin mọi việc đều liên quan đến nhau'],
};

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

export const miQuestions = [0, 1, 2]
  .flatMap(round => Object.entries(statements).map(([kind, names]) => ({ kind, name: names[round] })))
  .map((question, index) => ({ ...question, id: index + 1 }));

/** Per cent of the highest possible sum, by kind. */
export const scoresOf = (answers: Record<string, unknown>) =>
  Object.fromEntries(
    Object.keys(statements).map(kind => {
      const own = miQuestions.filter(question => question.kind === kind);
      return [kind, Math.round((own.reduce((sum, { id }) => sum + Number(answers[id]), 0) / (own.length * 5)) * 100)];
    }),
  );
