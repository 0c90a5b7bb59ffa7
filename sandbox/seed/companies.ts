/*
 * Expands a table of 36 invented companies into full records with address, employers and reviews.
 * The table gives the texts; ids and flags follow from a row's position, and the rest is drawn
 * from one random generator shared by all rows. Districts are looked up by name to get the ids of
 * district and city. Because so much hangs on position, inserting or moving a row changes the ids
 * and flags of those after it, and the last row has a special role. The slug function also serves
 * the blog posts.
 */
import { fold } from '../text';
import type { Company, Employer } from '../types';
import { placeNamed } from './places';
import { createRandom } from './random';
import { createReviews } from './reviews';

/**
 * The district must be spelled as the table of places has it; a name that is not found leaves both
 * district and city at 0. The short name is the source of the slug, so two equal short names would
 * share one.
 */
type Row = [name: string, short: string, trade: string, district: string, colour: string, motto: string];

/** All invented. The trade is one of `trades`, the motto opens the introduction. */
const rows: Row[] = [
  ['Công ty Cổ phần Công nghệ Lụa Xanh', 'Lụa Xanh Tech', 'IT phần mềm', 'Quận Cầu Giấy', '#0E7C66', 'Chúng tôi làm phần mềm quản lý cho hơn 3.000 hộ kinh doanh trên cả nước'],
  ['Công ty TNHH Phần mềm Đom Đóm', 'Đom Đóm Soft', 'IT phần mềm', 'Quận Bình Thạnh', '#F59E0B', 'Đom Đóm xây ứng dụng học tập cho trẻ em vùng xa'],
  ['Công ty Cổ phần Giải pháp số Cánh Cam', 'Cánh Cam Digital', 'IT phần mềm', 'Quận Nam Từ Liêm', '#DC2626', 'Cánh Cam đồng hành cùng doanh nghiệp vừa và nhỏ trên hành trình chuyển đổi số'],
  ['Công ty TNHH Dữ liệu Tổ Ong Vàng', 'Tổ Ong Vàng', 'IT phần mềm', 'Quận Hải Châu', '#CA8A04', 'Phân tích dữ liệu bán lẻ là nghề của chúng tôi'],
  ['Công ty Cổ phần Thực phẩm Bếp Nắng Mai', 'Bếp Nắng Mai', 'Sản xuất / Cơ khí', 'Thành phố Thuận An', '#EA580C', 'Mỗi ngày 200.000 suất ăn sạch rời nhà máy của Bếp Nắng Mai'],
  ['Công ty TNHH Cơ khí Chính xác Búa Nhỏ', 'Búa Nhỏ', 'Sản xuất / Cơ khí', 'Huyện Quế Võ', '#475569', 'Búa Nhỏ gia công chi tiết máy cho các nhà máy trong nước và xuất khẩu'],
  ['Công ty Cổ phần Bao bì Lá Chuối', 'Bao bì Lá Chuối', 'Sản xuất / Cơ khí', 'Thành phố Biên Hòa', '#15803D', 'Bao bì phân hủy sinh học làm từ phụ phẩm nông nghiệp'],
  ['Công ty TNHH Nội thất Mộc Tơ', 'Mộc Tơ', 'Xây dựng / Kiến trúc', 'Quận Thanh Xuân', '#92400E', 'Mộc Tơ thiết kế và thi công nội thất cho những căn nhà nhỏ'],
  ['Công ty Cổ phần Xây dựng Cầu Vồng Đôi', 'Cầu Vồng Đôi', 'Xây dựng / Kiến trúc', 'Quận Bắc Từ Liêm', '#1D4ED8', 'Hơn 120 công trình dân dụng đã được bàn giao đúng hẹn'],
  ['Công ty TNHH Kiến trúc Gió Hiên', 'Gió Hiên Studio', 'Xây dựng / Kiến trúc', 'Quận 3', '#0F766E', 'Nhà ở mát, sáng và tiết kiệm năng lượng là điều Gió Hiên theo đuổi'],
  ['Công ty Cổ phần Điện Mặt trời Hướng Dương Bé', 'Hướng Dương Bé', 'Điện / Điện tử', 'Quận 12', '#EAB308', 'Chúng tôi lắp đặt điện mặt trời mái nhà cho hộ gia đình và nhà xưởng'],
  ['Công ty TNHH Tự động hóa Con Quay', 'Con Quay Automation', 'Điện / Điện tử', 'Thành phố Bắc Ninh', '#4338CA', 'Con Quay cung cấp dây chuyền tự động cho ngành lắp ráp điện tử'],
  ['Công ty Cổ phần Vận tải Chim Én Nâu', 'Chim Én Nâu Express', 'Kho vận / Logistics', 'Quận Tân Bình', '#B45309', 'Giao hàng liên tỉnh trong 24 giờ với đội xe hơn 600 chiếc'],
  ['Công ty TNHH Kho lạnh Bông Tuyết Nhỏ', 'Bông Tuyết Nhỏ', 'Kho vận / Logistics', 'Quận Hải An', '#0284C7', 'Chuỗi kho lạnh phục vụ thủy sản và vắc xin'],
  ['Công ty Cổ phần Tiếp vận Thuyền Thúng', 'Thuyền Thúng Logistics', 'Kho vận / Logistics', 'Quận 4', '#0369A1', 'Thuyền Thúng kết nối người gửi hàng lẻ với các chuyến tàu ven biển'],
  ['Hệ thống Anh ngữ Vẹt Con', 'Anh ngữ Vẹt Con', 'Giáo dục / Đào tạo', 'Quận Hà Đông', '#16A34A', 'Vẹt Con có 18 trung tâm Anh ngữ cho trẻ từ 4 đến 15 tuổi'],
  ['Công ty Cổ phần Giáo dục Trang Giấy Mới', 'Trang Giấy Mới', 'Giáo dục / Đào tạo', 'Quận 10', '#7C3AED', 'Nền tảng học toán trực tuyến với hơn 50.000 học sinh'],
  ['Trường Mầm non Hạt Đậu Xanh', 'Hạt Đậu Xanh', 'Giáo dục / Đào tạo', 'Quận Ngũ Hành Sơn', '#65A30D', 'Trẻ được chơi, được học và được là chính mình'],
  ['Công ty Cổ phần Dược phẩm Thảo Nguyên Xanh Lá', 'Thảo Nguyên Xanh Lá', 'Y tế / Dược', 'Quận Hoàng Mai', '#047857', 'Chuỗi nhà thuốc và nhà máy đông dược đạt chuẩn'],
  ['Phòng khám Đa khoa Nhịp Đập', 'Nhịp Đập Clinic', 'Y tế / Dược', 'Quận Phú Nhuận', '#E11D48', 'Phòng khám gia đình mở cửa cả buổi tối và cuối tuần'],
  ['Chuỗi nhà thuốc Cây Ngải Cứu', 'Cây Ngải Cứu', 'Y tế / Dược', 'Quận Ninh Kiều', '#3F6212', 'Hơn 80 nhà thuốc tại đồng bằng sông Cửu Long'],
  ['Công ty TNHH Nhà hàng Chõ Xôi', 'Chõ Xôi', 'Nhà hàng / Khách sạn / Du lịch', 'Quận Hoàn Kiếm', '#B91C1C', 'Món Việt nấu theo mùa, phục vụ từ sáng sớm tới khuya'],
  ['Khách sạn Vỏ Ốc Biển', 'Vỏ Ốc Biển', 'Nhà hàng / Khách sạn / Du lịch', 'Thành phố Nha Trang', '#0891B2', 'Khách sạn 180 phòng nhìn ra biển'],
  ['Công ty Cổ phần Du lịch Ba Lô Đỏ', 'Ba Lô Đỏ', 'Nhà hàng / Khách sạn / Du lịch', 'Thành phố Hạ Long', '#DC2626', 'Ba Lô Đỏ tổ chức tour khám phá cho nhóm nhỏ'],
  ['Chuỗi cà phê Gác Mái Chiều', 'Gác Mái Chiều', 'Nhà hàng / Khách sạn / Du lịch', 'Thành phố Đà Lạt', '#78350F', 'Cà phê rang mộc và những góc ngồi yên tĩnh'],
  ['Công ty Tài chính Hạt Thóc Vàng', 'Hạt Thóc Vàng Finance', 'Tài chính / Ngân hàng', 'Quận Đống Đa', '#A16207', 'Cho vay tiêu dùng minh bạch, duyệt trong 15 phút'],
  ['Công ty Cổ phần Chứng khoán Mầm Tre', 'Mầm Tre Securities', 'Tài chính / Ngân hàng', 'Quận 1', '#166534', 'Mầm Tre giúp người mới bắt đầu đầu tư từ 100.000 đồng'],
  ['Công ty Cổ phần Địa ốc Mái Ngói Đỏ', 'Mái Ngói Đỏ Land', 'Bất động sản', 'Quận 7', '#9F1239', 'Phát triển nhà phố và căn hộ vừa túi tiền ở phía Nam'],
  ['Công ty TNHH Bất động sản Ô Cửa Sáng', 'Ô Cửa Sáng', 'Bất động sản', 'Quận Tây Hồ', '#2563EB', 'Sàn môi giới căn hộ cho thuê dài hạn'],
  ['Chuỗi siêu thị Rổ Tre', 'Rổ Tre Mart', 'Bán lẻ / Chuỗi cửa hàng', 'Quận Gò Vấp', '#16A34A', 'Hơn 250 cửa hàng thực phẩm sạch trong khu dân cư'],
  ['Công ty Cổ phần Thời trang Sợi Nắng', 'Sợi Nắng', 'Bán lẻ / Chuỗi cửa hàng', 'Quận Hai Bà Trưng', '#DB2777', 'Thời trang cotton cho cả gia đình'],
  ['Hệ thống Mẹ và Bé Nôi Mây', 'Nôi Mây', 'Bán lẻ / Chuỗi cửa hàng', 'Quận Tân Phú', '#F472B6', 'Nôi Mây chăm chút cho 1.000 ngày đầu đời'],
  ['Chuỗi cửa hàng Điện máy Tia Chớp Nhỏ', 'Tia Chớp Nhỏ', 'Bán lẻ / Chuỗi cửa hàng', 'Quận Lê Chân', '#F97316', 'Điện máy chính hãng, lắp đặt tận nhà trong ngày'],
  ['Công ty TNHH Sáng tạo Bút Màu Sáp', 'Bút Màu Sáp Agency', 'Thiết kế / Mỹ thuật', 'Quận Bình Thạnh', '#9333EA', 'Một nhóm nhỏ làm thương hiệu cho những doanh nghiệp tử tế'],
  ['Công ty Cổ phần Truyền thông Loa Phường', 'Loa Phường Media', 'Thiết kế / Mỹ thuật', 'Quận Ba Đình', '#EF4444', 'Loa Phường sản xuất video, podcast và sự kiện cho các nhãn hàng'],
  ['Công ty TNHH Một Mình Ên', 'Một Mình Ên', 'Thiết kế / Mỹ thuật', 'Thành phố Huế', '#64748B', 'Xưởng in lưới và đồ lưu niệm'],
]; // biome-ignore format: one company a line

const sizes = ['10 - 24 nhân viên', '25 - 99 nhân viên', '100 - 499 nhân viên', '500 - 1000 nhân viên', 'Trên 1000 nhân viên'];
/**
 * Picked without regard to the district, so street and city need not belong together.
 */
const streets = ['Nguyễn Trãi', 'Lê Lợi', 'Trần Hưng Đạo', 'Hai Bà Trưng', 'Phan Chu Trinh', 'Lý Thường Kiệt', 'Hoàng Diệu', 'Võ Thị Sáu'];
/**
 * Handed in turn to every fifth company: index 0 gets the first, 5 the second, 10 the third, 15
 * the fourth, and 20 the first again. The others have no label.
 */
const labels = ['vnr500', 'fast500', 'profit500', 'v1000'];
/**
 * The last field is needed to choose a fitting picture, since the name alone does not tell the
 * code.
 */
type Person = [fullname: string, position: string, isWoman: boolean];
/**
 * Ten people fill 72 posts, so the same name turns up at several companies, each time with its own
 * employer id and picture.
 */
const people: Person[] = [
  ['Nguyễn Thu Hà', 'Trưởng phòng Tuyển dụng', true],
  ['Trần Quốc Bảo', 'Chuyên viên Tuyển dụng', false],
  ['Lê Minh Châu', 'Giám đốc Nhân sự', true],
  ['Phạm Đức Long', 'Trưởng phòng Kinh doanh', false],
  ['Hoàng Yến Nhi', 'Chuyên viên Thu hút nhân tài', true],
  ['Vũ Hải Đăng', 'Trưởng phòng Kỹ thuật', false],
  ['Đặng Ngọc Mai', 'HR Business Partner', true],
  ['Bùi Tuấn Kiệt', 'Quản lý cửa hàng', false],
  ['Đỗ Khánh Linh', 'Nhân viên Nhân sự', true],
  ['Ngô Gia Huy', 'Giám đốc Điều hành', false],
];
/**
 * Any whole `person` from 0 up is valid, as it wraps round the list: 38 gives entry 8. The picture
 * number is twice the id, plus one for a man, so 5001 leads to 10002 or 10003 and no two employers
 * share a picture.
 */
function createEmployer(id: number, person: number, is_pro: boolean): Employer {
  const [fullname, position, isWoman] = people[person % people.length];
  // Even numbers are pictures of women.
  return { id, fullname, position, is_pro, avatar: `/files/avatar/${id * 2 + (isWoman ? 0 : 1)}.svg` };
}

/** Readable part of an address: lower case letters without accents. */
export const slugOf = (name: string) =>
  fold(name)
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/**
 * Builds new records at each call. The draws happen in the order of the fields, and the generator
 * is passed on to the reviews, so adding, removing or moving a draw gives other values to the
 * fields and companies after it.
 */
export function createCompanies(): Company[] {
  const random = createRandom(7);
  return rows.map(([name, short, trade, district, colour, motto], index) => {
    // Runs from 1001 to 1036. The sample accounts follow 1001, 1005 and 1016 by number, so
    // reordering the rows changes whom they follow.
    const id = 1001 + index;
    // The parent of a district serves as its city. The fallbacks to 0 below keep an unknown
    // district from stopping the seed.
    const place = placeNamed(district);
    // Indexes 0, 4, 8 and so on. These are even, so a premium company is also a top one, but not
    // necessarily verified: index 4 is premium, yet 4 % 3 is 1 and it stays unverified.
    const premium = index % 4 === 0;
    // Each company takes two employer ids in a row: 5001 and 5002 for the first, 5071 and 5072 for
    // the last. The second person sits three places further in the list of ten, so the two always
    // differ. Only the first can be pro, at even indexes. The smallest size is kept for the last
    // row; the others draw from index 1 up.
    return {
      id,
      slug: slugOf(short),
      name,
      short_name: short,
      trade,
      district_id: place?.id ?? 0,
      city_id: place?.parent ?? 0,
      address: `Số ${random.whole(2, 310)} đường ${random.pick(streets)}, ${district}`,
      colour,
      motto,
      size: sizes[index === rows.length - 1 ? 0 : random.whole(1, 4)] ?? '',
      year: random.whole(1998, 2021),
      avg_age: random.whole(24, 35),
      is_premium: premium,
      // The last one has told the platform nothing about itself.
      is_bare: index === rows.length - 1,
      // What its owner typed there is no address of a map.
      map: index === 33 ? 'javascript:alert(document.cookie)' : undefined,
      label: index % 5 === 0 ? labels[(index / 5) % labels.length] : undefined,
      is_verified: index % 3 !== 1,
      number_followers: random.whole(12, 9800),
      is_top: index % 2 === 0,
      employers: [createEmployer(5001 + index * 2, index, index % 2 === 0), createEmployer(5002 + index * 2, index + 3, false)],
      reviews: createReviews(random),
    };
  });
}
