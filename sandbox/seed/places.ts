/*
 * Builds one flat list of provinces and districts out of a nested table and a list of plain names.
 * Provinces get their ids first, then districts find their parent by the province name, and at the
 * end both are merged. A parent of 0 marks a province, which is how other seeds tell the two
 * apart. Only districts carry coordinates.
 */
import type { Place } from '../types';

/**
 * Latitude comes first; swapped numbers would still pass the type check.
 */
type Point = [latitude: number, longitude: number];

/** The provinces where employers hire, with their districts and where these lie. */
const hiring: Record<string, Record<string, Point>> = {
  'Hà Nội': {
    'Quận Ba Đình': [21.0353, 105.8143],
    'Quận Hoàn Kiếm': [21.0287, 105.8521],
    'Quận Đống Đa': [21.0136, 105.8271],
    'Quận Hai Bà Trưng': [21.0059, 105.8575],
    'Quận Cầu Giấy': [21.0358, 105.7906],
    'Quận Thanh Xuân': [20.9937, 105.8117],
    'Quận Nam Từ Liêm': [21.0128, 105.7609],
    'Quận Bắc Từ Liêm': [21.0697, 105.7572],
    'Quận Hoàng Mai': [20.9746, 105.8636],
    'Quận Long Biên': [21.0549, 105.8885],
    'Quận Hà Đông': [20.9595, 105.7569],
    'Quận Tây Hồ': [21.0707, 105.8189],
    'Huyện Gia Lâm': [21.0283, 105.9441],
    'Huyện Đông Anh': [21.1398, 105.8495],
  },
  'Hồ Chí Minh': {
    'Quận 1': [10.7757, 106.7004],
    'Quận 3': [10.7843, 106.6844],
    'Quận 4': [10.7579, 106.7013],
    'Quận 5': [10.754, 106.6634],
    'Quận 7': [10.734, 106.7218],
    'Quận 10': [10.7746, 106.6679],
    'Quận 12': [10.8672, 106.6413],
    'Quận Bình Thạnh': [10.8106, 106.7091],
    'Quận Gò Vấp': [10.8387, 106.6653],
    'Quận Phú Nhuận': [10.7992, 106.6803],
    'Quận Tân Bình': [10.8015, 106.6526],
    'Quận Tân Phú': [10.7901, 106.6282],
    'Quận Bình Tân': [10.7653, 106.6039],
    'Thành phố Thủ Đức': [10.8494, 106.7537],
    'Huyện Bình Chánh': [10.6874, 106.5939],
    'Huyện Nhà Bè': [10.6683, 106.7277],
  },
  'Đà Nẵng': {
    'Quận Hải Châu': [16.0472, 108.2199],
    'Quận Thanh Khê': [16.0643, 108.1868],
    'Quận Sơn Trà': [16.1067, 108.2522],
    'Quận Ngũ Hành Sơn': [16.0006, 108.2512],
    'Quận Liên Chiểu': [16.0717, 108.1503],
    'Quận Cẩm Lệ': [16.0159, 108.1962],
  },
  'Hải Phòng': {
    'Quận Hồng Bàng': [20.8574, 106.6644],
    'Quận Ngô Quyền': [20.8587, 106.7003],
    'Quận Lê Chân': [20.8403, 106.6837],
    'Quận Hải An': [20.8362, 106.7349],
  },
  'Bình Dương': {
    'Thành phố Thủ Dầu Một': [10.9804, 106.6519],
    'Thành phố Thuận An': [10.9244, 106.7001],
    'Thành phố Dĩ An': [10.9068, 106.7694],
    'Thành phố Tân Uyên': [11.0647, 106.7637],
  },
  'Đồng Nai': {
    'Thành phố Biên Hòa': [10.9574, 106.8427],
    'Thành phố Long Khánh': [10.9317, 107.2411],
    'Huyện Nhơn Trạch': [10.7003, 106.8842],
  },
  'Bắc Ninh': {
    'Thành phố Bắc Ninh': [21.1861, 106.0763],
    'Thành phố Từ Sơn': [21.1186, 105.9604],
    'Huyện Quế Võ': [21.1507, 106.1548],
  },
  'Cần Thơ': {
    'Quận Ninh Kiều': [10.0341, 105.7883],
    'Quận Bình Thủy': [10.0713, 105.7419],
    'Quận Cái Răng': [9.9981, 105.7707],
  },
  'Khánh Hòa': { 'Thành phố Nha Trang': [12.2388, 109.1967], 'Thành phố Cam Ranh': [11.9214, 109.1591] },
  'Quảng Ninh': { 'Thành phố Hạ Long': [20.9517, 107.0819], 'Thành phố Uông Bí': [21.0362, 106.7634] },
  'Hưng Yên': { 'Thành phố Hưng Yên': [20.6464, 106.0511], 'Huyện Văn Giang': [20.9366, 105.9266] },
  'Nghệ An': { 'Thành phố Vinh': [18.6796, 105.6813] },
  'Thừa Thiên Huế': { 'Thành phố Huế': [16.4637, 107.5909] },
  'Lâm Đồng': { 'Thành phố Đà Lạt': [11.9404, 108.4583] },
};

/**
 * Provinces with a name only, so they have no districts and no point on the map. They are numbered
 * after the 14 above: An Giang gets id 15 and postal code 24000.
 */
const others = [
  'An Giang', 'Bà Rịa - Vũng Tàu', 'Bạc Liêu', 'Bắc Giang', 'Bắc Kạn', 'Bến Tre', 'Bình Định', 'Bình Phước', 'Bình Thuận', 'Cà Mau',
  'Cao Bằng', 'Đắk Lắk', 'Đắk Nông', 'Điện Biên', 'Đồng Tháp', 'Gia Lai', 'Hà Giang', 'Hà Nam', 'Hà Tĩnh', 'Hải Dương', 'Hậu Giang',
  'Hòa Bình', 'Kiên Giang', 'Kon Tum', 'Lai Châu', 'Lạng Sơn', 'Lào Cai', 'Long An', 'Nam Định', 'Ninh Bình', 'Ninh Thuận', 'Phú Thọ',
  'Phú Yên', 'Quảng Bình', 'Quảng Nam', 'Quảng Ngãi', 'Quảng Trị', 'Sóc Trăng', 'Sơn La', 'Tây Ninh', 'Thái Bình', 'Thái Nguyên',
  'Thanh Hóa', 'Tiền Giang', 'Trà Vinh', 'Tuyên Quang', 'Vĩnh Long', 'Vĩnh Phúc', 'Yên Bái',
]; // biome-ignore format: a list to skim

const shortName = (name: string) => name.replace(/^(Quận|Huyện|Thành phố) (?=\D)/, '');

/**
 * The hiring provinces must come first and in their own order, because the districts below reuse
 * the same index for their postal codes. With 63 names the ids end at 63, below the first district
 * id, 101.
 */
const provinces: Place[] = [...Object.keys(hiring), ...others].map((name, index) => ({
  id: index + 1,
  parent: 0,
  name,
  short_name: name,
  postal_code: (index + 10) * 1000,
}));

/**
 * The id is the province number times 100 plus the place in its list: Quận Hoàn Kiếm is 102 with
 * postal code 10002, and Quận 1 is 201 with 11001. This holds for up to 99 districts in a
 * province. The short name drops the kind of district unless a digit follows, so Quận Ba Đình
 * becomes Ba Đình but Quận 1 stays whole.
 */
const districts: Place[] = Object.entries(hiring).flatMap(([province, places], index) =>
  Object.entries(places).map(([name, [latitude, longitude]], position) => ({
    id: (index + 1) * 100 + position + 1,
    parent: provinces.find(place => place.name === province)?.id ?? 0,
    name,
    short_name: shortName(name),
    postal_code: (index + 10) * 1000 + position + 1,
    latitude,
    longitude,
  })),
);

/** Each province is followed by its districts. */
export const places: Place[] = provinces.flatMap(province => [province, ...districts.filter(({ parent }) => parent === province.id)]);
/**
 * Compares the full name exactly, so "Quận Ba Đình" is found but "Ba Đình" gives undefined.
 */
export const placeNamed = (name: string) => places.find(place => place.name === name);
