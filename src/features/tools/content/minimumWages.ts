/*
 * Prepares the texts on regional minimum wages: the wages of each region under two sets of rules,
 * and the places that make up the regions. All of it is built once, when the module is loaded, so
 * `displayMoney` must already be usable at that moment. Wages become one line of text per region,
 * kept as an array, while the places of a region are joined into a single text with line breaks.
 * The regions are tied together by position alone, so the wage lists, the region names and the
 * numbered titles of the areas have to keep the same order.
 */
import { displayMoney } from '#/services/utilities/money';

/**
 * The position in this list is what identifies a region. `lines` pairs the name at index 0 with
 * the first wage, and the salary form uses index + 1 as the region's value, so 'III' at index 2
 * becomes 3 there and goes to the server as that number. Reordering the names would therefore
 * relabel the wages and change what a choice in the form means. `as const` keeps the four names as
 * literal types and the list read-only.
 */
export const regionNames = ['I', 'II', 'III', 'IV'] as const;

const lines = (wages: number[]) => wages.map((wage, region) => `- Vùng ${regionNames[region]}: ${displayMoney(wage)} đồng/tháng`);

/** The lowest monthly wage of each region. */
export const MinimumWageByRule = {
  /** From 01/07/2022 */
  new_rule: lines([4_680_000, 4_160_000, 3_640_000, 3_250_000]),
  /** From 01/07/2020 to 30/06/2022 */
  old_rule: lines([4_420_000, 3_920_000, 3_430_000, 3_070_000]),
};

const list = (places: string[]) => `- ${places.join(';\n- ')}.`;

/** Which places belong to which region; the last one takes the rest. */
export const areas: { title: string; places?: string }[] = [
  {
    title: '1. Vùng I, gồm các địa bàn:',
    places: list([
      'Các quận và các huyện Gia Lâm, Đông Anh, Sóc Sơn, Thanh Trì, Thường Tín, Hoài Đức, Thạch Thất, Quốc Oai, Thanh Oai, Mê Linh, Chương Mỹ và thị xã Sơn Tây thuộc thành phố Hà Nội',
      'Các quận và các huyện Thủy Nguyên, An Dương, An Lão, Vĩnh Bảo thuộc thành phố Hải Phòng',
      'Các quận, thành phố Thủ Đức và các huyện Củ Chi, Hóc Môn, Bình Chánh, Nhà Bè thuộc thành phố Hồ Chí Minh',
      'Các thành phố Biên Hòa, Long Khánh và các huyện Nhơn Trạch, Long Thành, Vĩnh Cửu, Trảng Bom thuộc tỉnh Đồng Nai',
      'Các thành phố Thủ Dầu Một, Thuận An, Dĩ An, Bến Cát, Tân Uyên và các huyện Bàu Bàng, Bắc Tân Uyên, Dầu Tiếng, Phú Giáo thuộc tỉnh Bình Dương',
      'Các thành phố Vũng Tàu, Phú Mỹ thuộc tỉnh Bà Rịa - Vũng Tàu',
    ]),
  },
  {
    title: '2. Vùng II, gồm các địa bàn:',
    places: list([
      'Các huyện còn lại thuộc thành phố Hà Nội và thành phố Hải Phòng',
      'Thành phố Hải Dương thuộc tỉnh Hải Dương',
      'Thành phố Hưng Yên, thị xã Mỹ Hào và các huyện Văn Lâm, Văn Giang, Yên Mỹ thuộc tỉnh Hưng Yên',
      'Các thành phố Vĩnh Yên, Phúc Yên và các huyện Bình Xuyên, Yên Lạc thuộc tỉnh Vĩnh Phúc',
      'Các thành phố Bắc Ninh, Từ Sơn và các huyện Quế Võ, Tiên Du, Yên Phong, Thuận Thành, Gia Bình, Lương Tài thuộc tỉnh Bắc Ninh',
      'Các thành phố Hạ Long, Cẩm Phả, Uông Bí, Móng Cái thuộc tỉnh Quảng Ninh',
      'Các thành phố Thái Nguyên, Sông Công, Phổ Yên thuộc tỉnh Thái Nguyên',
      'Thành phố Hòa Bình và huyện Lương Sơn thuộc tỉnh Hòa Bình',
      'Thành phố Việt Trì thuộc tỉnh Phú Thọ',
      'Thành phố Lào Cai thuộc tỉnh Lào Cai',
      'Thành phố Nam Định và huyện Mỹ Lộc thuộc tỉnh Nam Định',
      'Thành phố Ninh Bình thuộc tỉnh Ninh Bình',
      'Thành phố Vinh, thị xã Cửa Lò và các huyện Nghi Lộc, Hưng Nguyên thuộc tỉnh Nghệ An',
      'Thành phố Đồng Hới thuộc tỉnh Quảng Bình',
      'Thành phố Huế thuộc tỉnh Thừa Thiên Huế',
      'Các thành phố Hội An, Tam Kỳ thuộc tỉnh Quảng Nam',
      'Các quận, huyện thuộc thành phố Đà Nẵng',
      'Các thành phố Nha Trang, Cam Ranh thuộc tỉnh Khánh Hòa',
      'Các thành phố Đà Lạt, Bảo Lộc thuộc tỉnh Lâm Đồng',
      'Thành phố Phan Thiết thuộc tỉnh Bình Thuận',
      'Huyện Cần Giờ thuộc thành phố Hồ Chí Minh',
      'Thành phố Tây Ninh, các thị xã Trảng Bàng, Hòa Thành và huyện Gò Dầu thuộc tỉnh Tây Ninh',
      'Các huyện Định Quán, Xuân Lộc, Thống Nhất thuộc tỉnh Đồng Nai',
      'Thành phố Đồng Xoài và các huyện Chơn Thành, Đồng Phú thuộc tỉnh Bình Phước',
      'Thành phố Bà Rịa thuộc tỉnh Bà Rịa - Vũng Tàu',
      'Thành phố Tân An và các huyện Đức Hòa, Bến Lức, Thủ Thừa, Cần Đước, Cần Giuộc thuộc tỉnh Long An',
      'Thành phố Mỹ Tho thuộc tỉnh Tiền Giang',
      'Các quận thuộc thành phố Cần Thơ',
      'Các thành phố Rạch Giá, Hà Tiên, Phú Quốc thuộc tỉnh Kiên Giang',
      'Các thành phố Long Xuyên, Châu Đốc thuộc tỉnh An Giang',
      'Thành phố Trà Vinh thuộc tỉnh Trà Vinh và thành phố Cà Mau thuộc tỉnh Cà Mau',
    ]),
  },
  {
    title: '3. Vùng III, gồm các địa bàn:',
    places: list([
      'Các thành phố trực thuộc tỉnh còn lại',
      'Thành phố Chí Linh, thị xã Kinh Môn và các huyện Cẩm Giàng, Nam Sách, Kim Thành, Gia Lộc, Bình Giang, Tứ Kỳ thuộc tỉnh Hải Dương',
      'Các huyện Vĩnh Tường, Tam Đảo, Tam Dương, Lập Thạch, Sông Lô thuộc tỉnh Vĩnh Phúc',
      'Thị xã Phú Thọ và các huyện Phù Ninh, Lâm Thao, Thanh Ba, Tam Nông thuộc tỉnh Phú Thọ',
      'Các huyện Việt Yên, Yên Dũng, Hiệp Hòa, Tân Yên, Lạng Giang thuộc tỉnh Bắc Giang',
      'Các thị xã Quảng Yên, Đông Triều thuộc tỉnh Quảng Ninh',
      'Thị xã Sa Pa và huyện Bảo Thắng thuộc tỉnh Lào Cai',
      'Các huyện còn lại thuộc tỉnh Hưng Yên',
      'Các huyện Phú Bình, Phú Lương, Đồng Hỷ, Đại Từ thuộc tỉnh Thái Nguyên',
      'Các huyện còn lại thuộc tỉnh Nam Định',
      'Thị xã Duy Tiên và huyện Kim Bảng thuộc tỉnh Hà Nam',
      'Các huyện Gia Viễn, Yên Khánh, Hoa Lư thuộc tỉnh Ninh Bình',
      'Các thị xã Bỉm Sơn, Nghi Sơn và các huyện Đông Sơn, Quảng Xương thuộc tỉnh Thanh Hóa',
      'Các thị xã Thái Hòa, Hoàng Mai và các huyện Quỳnh Lưu, Yên Thành, Diễn Châu, Đô Lương, Nam Đàn, Nghĩa Đàn thuộc tỉnh Nghệ An',
      'Thị xã Kỳ Anh thuộc tỉnh Hà Tĩnh',
      'Thị xã Ba Đồn và các huyện Lệ Thủy, Quảng Ninh, Bố Trạch, Quảng Trạch thuộc tỉnh Quảng Bình',
      'Các thị xã Hương Thủy, Hương Trà và các huyện Phú Lộc, Phong Điền, Quảng Điền, Phú Vang thuộc tỉnh Thừa Thiên Huế',
      'Thị xã Điện Bàn và các huyện Đại Lộc, Duy Xuyên, Núi Thành, Quế Sơn, Thăng Bình, Phú Ninh thuộc tỉnh Quảng Nam',
      'Các huyện Bình Sơn, Sơn Tịnh thuộc tỉnh Quảng Ngãi',
      'Các thị xã Sông Cầu, Đông Hòa thuộc tỉnh Phú Yên',
      'Các huyện Ninh Hải, Thuận Bắc thuộc tỉnh Ninh Thuận',
      'Thị xã Ninh Hòa và các huyện Cam Lâm, Diên Khánh, Vạn Ninh thuộc tỉnh Khánh Hòa',
      'Huyện Đăk Hà thuộc tỉnh Kon Tum',
      'Các huyện Đức Trọng, Di Linh thuộc tỉnh Lâm Đồng',
      'Thị xã La Gi và các huyện Hàm Thuận Bắc, Hàm Thuận Nam thuộc tỉnh Bình Thuận',
      'Các thị xã Phước Long, Bình Long và các huyện Hớn Quản, Lộc Ninh, Phú Riềng thuộc tỉnh Bình Phước',
      'Các huyện còn lại thuộc tỉnh Tây Ninh',
      'Các huyện còn lại thuộc tỉnh Đồng Nai',
      'Các huyện Long Điền, Đất Đỏ, Xuyên Mộc, Châu Đức, Côn Đảo thuộc tỉnh Bà Rịa - Vũng Tàu',
      'Thị xã Kiến Tường và các huyện Đức Huệ, Châu Thành, Tân Trụ, Thạnh Hóa thuộc tỉnh Long An',
      'Các thị xã Gò Công, Cai Lậy và các huyện Châu Thành, Chợ Gạo thuộc tỉnh Tiền Giang',
      'Huyện Châu Thành thuộc tỉnh Bến Tre',
      'Thị xã Bình Minh và huyện Long Hồ thuộc tỉnh Vĩnh Long',
      'Các huyện thuộc thành phố Cần Thơ',
      'Các huyện Kiên Lương, Kiên Hải, Châu Thành thuộc tỉnh Kiên Giang',
      'Thị xã Tân Châu và các huyện Châu Phú, Châu Thành, Thoại Sơn thuộc tỉnh An Giang',
      'Các huyện Châu Thành, Châu Thành A thuộc tỉnh Hậu Giang',
      'Thị xã Duyên Hải thuộc tỉnh Trà Vinh',
      'Thị xã Giá Rai thuộc tỉnh Bạc Liêu',
      'Các thị xã Vĩnh Châu, Ngã Năm thuộc tỉnh Sóc Trăng',
      'Các huyện Năm Căn, Cái Nước, U Minh, Trần Văn Thời thuộc tỉnh Cà Mau',
    ]),
  },
  { title: '4. Vùng IV, gồm các địa bàn còn lại' },
];
