/*
 * Builds the chat history of two users from a few short scripts. A table pairs a user and an
 * employer with a script, and each pair becomes one conversation whose lines are passed to
 * writeMessage from the oldest to the newest. Times count back from the moment of the call, so the
 * history looks equally recent whenever it is built.
 */
import { type Conversation, createConversation, type MessageType, writeMessage } from '../conversations';

/**
 * A line without a type is written as type 1.
 */
type Line = [from: 'user' | 'employer', text: string, type?: MessageType];

const talks: Line[][] = [
  [
    ['user', 'Chào chị, em muốn hỏi về vị trí Frontend ạ.'],
    ['employer', 'Chào em, cảm ơn em đã quan tâm. Em có kinh nghiệm React bao lâu rồi?'],
    ['user', 'Dạ em làm React được 2 năm, gần đây có làm thêm React Native.'],
    ['employer', 'Tốt quá, chiều thứ Năm em có rảnh để trao đổi 30 phút không?'],
    ['user', 'Dạ em rảnh sau 15 giờ ạ.'],
    ['employer', 'Chị gửi lịch qua email nhé. Hẹn gặp em!'],
  ],
  [
    ['employer', 'Chào bạn, hồ sơ của bạn rất phù hợp với đội sản phẩm bên mình. Bạn có đang tìm cơ hội mới không?'],
  ],
  [
    ['employer', 'Chào anh, bên em đang tìm Trưởng nhóm kỹ thuật tại TP. Hồ Chí Minh.'],
    ['employer', 'Anh có thể chia sẻ công việc mong muốn để em tư vấn đúng hơn không ạ?', 2],
  ],
  [
    ['user', 'Em chào anh, tin tuyển dụng còn nhận hồ sơ không ạ?'],
    ['employer', 'Còn em nhé, em gửi CV qua ứng dụng là được.'],
  ],
]; // biome-ignore format: one line a message

const HOUR = 60 * 60 * 1000;

/** Talks of the seeker, one of them long enough for older pages, and of the member, who has a full page of them beside two requests. */
export function createConversations(): Conversation[] {
  // Scripts 1 and 2 hold employer lines only, so user 3 has not answered 5005 and 5009. The
  // generated pairs use even employer ids from 5014 to 5050, which keeps them apart from the three
  // above.
  const pairs: [userId: number, employerId: number, talk: number][] = [
    [2, 5001, 0],
    [2, 5013, 1],
    [2, 5030, 3],
    [3, 5005, 2],
    [3, 5009, 1],
    [3, 5001, 0],
    ...Array.from({ length: 19 }, (_, index): [number, number, number] => [3, 5014 + index * 2, index % 2 ? 3 : 0]),
  ];
  return pairs.map(([userId, employerId, talk], index) => {
    const conversation = createConversation(`c${index + 1}`, userId, employerId, new Date(Date.now() - (index + 9) * 24 * HOUR));
    const older: Line[] =
      index === 0
        ? Array.from({ length: 39 }, (_, line) => [
            line % 2 ? 'employer' : 'user',
            line % 2 ? `Chị đã nhận được, phần ${(line + 1) / 2}.` : `Em gửi chị bài làm phần ${line / 2 + 1} ạ.`,
          ])
        : [];
    const lines = [...older, ...talks[talk]];
    lines.forEach(([from, message_body, message_type = 1], line) => {
      // The last line is 1 + index * 5 hours old, so conversations further down the table were
      // active longer ago. In the first one the messages run from 45 hours ago to 1 hour ago, well
      // after its creation 216 hours ago.
      const at = new Date(Date.now() - (lines.length - line + index * 5) * HOUR);
      writeMessage(
        conversation,
        { message_body, message_type, ...(from === 'user' ? { user_send_id: userId } : { employer_send_id: employerId }) },
        at,
      );
    });
    return conversation;
  });
}
