type Row = [title: string, seconds: number, is_pro: boolean];

/** An episode without a length is announced but not out yet. */
const rows: Row[] = [
  ['Số 12: Sếp mới, đội cũ - bắt đầu từ đâu?', 0, true],
  ['Số 11: Nói lời từ chối mà vẫn giữ được quan hệ', 74, false],
  ['Số 10: Một ngày của người quản lý sản phẩm', 92, true],
  ['Số 9: Làm thêm hay nghỉ ngơi?', 58, false],
  ['Số 8: Phỏng vấn bằng tiếng Anh, chuẩn bị trong bảy ngày', 80, false],
  ['Số 7: Lương bao nhiêu là đủ?', 66, false],
  ['Số 6: Cãi nhau văn minh nơi công sở', 61, false],
  ['Số 5: Chuyện nghề của một kỹ sư cầu đường', 88, true],
  ['Số 4: Làm sao để không trì hoãn', 70, false],
  ['Số 3: Lá thư gửi người vừa bị từ chối', 55, false],
  ['Số 2: Mạng lưới quan hệ cho người hướng nội', 63, false],
  ['Số 1: Chào bạn, đây là Velka', 45, false],
];

export const podcasts = rows.map(([title, seconds, is_pro], index) => ({
  id: rows.length - index,
  title,
  seconds,
  is_pro,
  days: index * 7 + 1,
}));
