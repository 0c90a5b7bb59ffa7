/**
 * Lists podcast episodes as short rows and derives the id, the number in the title and the days
 * from the position of each row.
 */
type Row = [title: string, seconds: number, is_pro: boolean];

/** The latest first. An episode without a length is announced but not out yet. */
const rows: Row[] = [
  ['Sếp mới, đội cũ - bắt đầu từ đâu?', 0, true],
  ['Nói lời từ chối mà vẫn giữ được quan hệ', 74, false],
  ['Một ngày của người quản lý sản phẩm', 92, true],
  ['Làm thêm hay nghỉ ngơi?', 58, false],
  ['Phỏng vấn bằng tiếng Anh, chuẩn bị trong bảy ngày', 80, false],
  ['Lương bao nhiêu là đủ?', 66, false],
  ['Cãi nhau văn minh nơi công sở', 61, false],
  ['Chuyện nghề của một kỹ sư cầu đường', 88, true],
  ['Trở lại đi làm sau hai năm chăm con', 77, false],
  ['Email ngắn, việc chạy nhanh', 49, false],
  ['Một mình ở thành phố mới', 69, false],
  ['Học nghề ở tuổi 35', 83, false],
  ['Phản hồi cho đồng nghiệp mà không làm họ buồn', 64, false],
  ['Người quản lý hướng nội kể chuyện', 90, true],
  ['Thử việc hai tháng: nên và không nên', 57, false],
  ['Khi cả phòng làm việc từ xa', 71, false],
  ['Ba lần trượt phỏng vấn và một lần đỗ', 62, false],
  ['Làm sao để không trì hoãn', 70, false],
  ['Lá thư gửi người vừa bị từ chối', 55, false],
  ['Mạng lưới quan hệ cho người hướng nội', 63, false],
  ['Chào bạn, đây là Velka', 45, false],
];

/**
 * Ids count down so that the oldest episode is number 1 and a new row at the top leaves the other
 * numbers alone. With 21 rows the first has id 21 and days 1, the last id 1 and days 20 * 7 + 1 =
 * 141; a new top row adds 7 to the days of each older one.
 */
export const podcasts = rows.map(([title, seconds, is_pro], index) => ({
  id: rows.length - index,
  title: `Số ${rows.length - index}: ${title}`,
  seconds,
  is_pro,
  days: index * 7 + 1,
}));
