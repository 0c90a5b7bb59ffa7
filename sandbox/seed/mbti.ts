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

const pairs = ['ei', 'sn', 'tf', 'jp'];

/** Question n tells about pair n modulo 4; "a" speaks for its first letter. */
export const typeOf = (answers: Record<string, unknown>) =>
  pairs
    .map((pair, index) => {
      const own = Object.entries(answers).filter(([question]) => Number(question) % pairs.length === index);
      return pair[own.filter(([, answer]) => answer === 'a').length * 2 >= own.length ? 0 : 1];
    })
    .join('');
