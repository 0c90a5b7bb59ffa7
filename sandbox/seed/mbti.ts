/**
 * Works out a four-letter personality type from test answers and describes it in HTML. The letters
 * that typeOf joins form a lower-case key, which finds the name of the type here, while
 * describeType takes the key apart again to collect the texts of each letter.
 */
export const mbtiTypes: Record<string, string> = {
  istj: 'Người trách nhiệm',
  isfj: 'Người nuôi dưỡng',
  isfp: 'Người nghệ sĩ',
  istp: 'Nhà kỹ thuật',
  infp: 'Người lý tưởng hóa',
  infj: 'Người che chở',
  intj: 'Nhà khoa học',
  intp: 'Nhà tư duy',
  enfj: 'Người cho đi',
  enfp: 'Người truyền cảm hứng',
  entj: 'Nhà điều hành',
  entp: 'Người nhìn xa',
  esfj: 'Người quan tâm',
  esfp: 'Người trình diễn',
  estj: 'Người giám hộ',
  estp: 'Người thực thi',
};

/**
 * The order fixes both the place of a letter in the type and the questions that decide it. Within
 * a pair, the first letter is the one that "a" counts for.
 */
const pairs = ['ei', 'sn', 'tf', 'jp'];

/** Question n tells about pair n modulo 4; "a" speaks for its first letter. */
export const typeOf = (answers: Record<string, unknown>) =>
  pairs
    .map((pair, index) => {
      // Questions 4 and 8 fall to "ei", 1 and 5 to "sn", 3 and 7 to "jp". A key that is not a
      // number matches no pair.
      const own = Object.entries(answers).filter(([question]) => Number(question) % pairs.length === index);
      // A tie goes to the first letter: 2 of 4 gives 4 >= 4, while 1 of 3 gives 2 >= 3 and picks
      // the second. A pair without answers compares 0 with 0, so an empty test comes out as
      // "estj". Any answer other than "a" counts for the second letter.
      return pair[own.filter(([, answer]) => answer === 'a').length * 2 >= own.length ? 0 : 1];
    })
    .join('');

/** What each letter says about a person: in general, with others, on the way to success, at work. */
const traits: Record<string, [general: string, others: string, success: string, work: string]> = {
  e: [
    'Bạn lấy năng lượng từ việc gặp gỡ và thường nói ra điều mình nghĩ.',
    'Bạn dễ bắt chuyện và có nhiều mối quen biết.',
    'Dành thời gian lắng nghe trước khi lên tiếng',
    'Bạn hợp với công việc được gặp gỡ, trao đổi hằng ngày.',
  ],
  i: [
    'Bạn lấy lại năng lượng khi ở một mình và nghĩ kỹ trước khi nói.',
    'Bạn có ít bạn nhưng gắn bó rất lâu.',
    'Chủ động chia sẻ ý tưởng của mình',
    'Bạn hợp với công việc cho phép tập trung sâu.',
  ],
  s: [
    'Bạn tin vào điều mắt thấy tai nghe và chú ý tới chi tiết.',
    'Bạn quan tâm người khác bằng những việc cụ thể.',
    'Thỉnh thoảng lùi lại để nhìn bức tranh lớn',
    'Bạn làm tốt những việc cần sự chính xác.',
  ],
  n: [
    'Bạn nhìn ra mối liên hệ và những khả năng phía trước.',
    'Bạn thích những cuộc trò chuyện về ý tưởng.',
    'Biến ý tưởng thành từng bước nhỏ',
    'Bạn làm tốt những việc cần sự sáng tạo.',
  ],
  t: [
    'Khi quyết định, bạn dựa vào lập luận.',
    'Bạn thẳng thắn và công bằng, đôi khi hơi lạnh lùng.',
    'Để ý tới cảm xúc của người nghe khi góp ý',
    'Bạn được tin cậy ở những việc cần phân tích.',
  ],
  f: [
    'Khi quyết định, bạn nghĩ tới con người và giá trị.',
    'Bạn ấm áp và nhạy với tâm trạng của người khác.',
    'Học cách nói không khi cần',
    'Bạn tỏa sáng ở những việc giúp ích cho người khác.',
  ],
  j: [
    'Bạn thích mọi việc có kế hoạch và được hoàn thành đúng hẹn.',
    'Người khác yên tâm vì bạn luôn giữ lời.',
    'Chừa chỗ cho những thay đổi bất ngờ',
    'Môi trường có mục tiêu và quy trình rõ ràng giúp bạn phát huy.',
  ],
  p: [
    'Bạn linh hoạt và thích để ngỏ các lựa chọn.',
    'Ở bên bạn, mọi người thấy thoải mái.',
    'Tự đặt hạn chót và giữ nó',
    'Môi trường nhiều thay đổi giúp bạn phát huy.',
  ],
};

/** The texts about a type, in HTML. */
export function describeType(type: string) {
  const code = type.toUpperCase();
  // Regroups the texts from letter first to part first: for "intj", general holds the first text
  // of i, n, t and j in that order. A letter that traits lacks, an upper-case one too, throws
  // here.
  const [general, others, success, work] = [0, 1, 2, 3].map(part => [...type].map(letter => traits[letter][part]));
  const items = (texts: string[]) => texts.map(text => `<li>${text}</li>`).join('');
  // The work texts are joined into one paragraph instead of a list, so they have to read well one
  // after another.
  return {
    tong_quan: `<p><b>${code} - ${mbtiTypes[type]}</b></p><ul>${items(general)}</ul>`,
    moi_quan_he: `<p>Trong các mối quan hệ, ${code} có những nét riêng:</p><ul>${items(others)}</ul>`,
    nguyen_tac_thanh_cong: `<p>Để tiến xa hơn, ${code} nên:</p><ol>${items(success)}</ol>`,
    su_nghiep: `<p>${work.join(' ')}</p>`,
  };
}
