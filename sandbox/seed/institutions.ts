/**
 * Gives fixed lists of schools and organizations ids by their position, starting at 1, so a name
 * put in the middle renumbers all that follow.
 */
const schoolRows = [
  ['Đại học Công nghệ Sông Xanh', 'SX'],
  ['Đại học Kinh tế Đồi Thông', 'DT'],
  ['Đại học Bách nghệ Phương Nam', 'PN'],
  ['Đại học Sư phạm Hoa Gạo', 'HG'],
  ['Đại học Y Dược Suối Trong', 'ST'],
  ['Đại học Luật Cầu Đá', 'CD'],
  ['Đại học Ngoại ngữ Gió Mùa', 'GM'],
  ['Đại học Mỹ thuật Phố Cổ', 'PC'],
  ['Cao đẳng Kỹ thuật Bến Thuyền', 'BT'],
  ['Cao đẳng Du lịch Biển Bạc', 'BB'],
  ['Trung cấp nghề Lửa Hồng', 'LH'],
];
export const schools = schoolRows.map(([name, code], index) => ({ id: index + 1, name, code }));

/**
 * The seeded certificates refer to 1, 5 and 6 by number as well as by name.
 */
export const organizations = [
  'Trung tâm Khảo thí Anh ngữ Vẹt Con',
  'Học viện Dữ liệu Tổ Ong',
  'Viện Kế toán Thực hành',
  'Hiệp hội Quản lý Dự án Việt',
  'Trung tâm Tin học Phím Sáng',
  'Học viện Thiết kế Bút Màu',
].map((name, index) => ({ id: index + 1, name }));
