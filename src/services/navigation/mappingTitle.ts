/** Titles of the job lists by the values of `jobTypes`. */
export const mappingTitle = {
  featured: 'Việc làm tốt nhất',
  attractive: 'Việc làm hấp dẫn',
  'high-salary': 'Việc lương cao',
  it: 'Việc làm IT',
  manager: 'Việc cấp quản lý',
  intern: 'Việc thực tập',
  parttime: 'Việc làm thêm',
  remote: 'Việc làm từ xa',
  newest: 'Việc mới nhất',
  APPLIED: 'Việc đã ứng tuyển',
  saved: 'Việc đang quan tâm',
} as const;
