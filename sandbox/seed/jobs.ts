import type { Company, Job } from '../types';
import { categories } from './configuration';
import { places } from './places';
import { createRandom } from './random';
import { applyReasons, benefits, type Trade, trades } from './trades';

const DAY = 24 * 60 * 60 * 1000;
const VARIANTS = 7;
/** Office towers in the middle of Hà Nội. Each holds several employers, so jobs share a point on the map. */
const towers = [
  { latitude: 21.0241, longitude: 105.8572 },
  { latitude: 21.0268, longitude: 105.8519 },
  { latitude: 21.0223, longitude: 105.8497 },
  { latitude: 21.0301, longitude: 105.8546 },
  { latitude: 21.0179, longitude: 105.8551 },
];
const TOWER_JOBS = 45;
const districts = places.filter(({ parent }) => parent !== 0);
const [centre] = districts.filter(({ name }) => name === 'Quận Hoàn Kiếm');

/** Every position of every trade, offered by several companies of that trade in several places, and some more in the towers. */
export function createJobs(companies: Company[], now = Date.now()): Job[] {
  const random = createRandom(42);
  const offers = Array.from({ length: VARIANTS }, () =>
    trades.flatMap(trade => trade.positions.map(position => ({ trade, position }))),
  ).flat();
  const inTowers = Array.from({ length: TOWER_JOBS }, (_, index) => offers[index * 7]);

  return [...offers, ...inTowers].map(({ trade, position: [title, from, to, years, level] }, index) => {
    const company = random.pick(companies.filter(({ is_bare, trade: own }) => !is_bare && (trade.everywhere || own === trade.category)));
    const home = districts.filter(({ id }) => id === company.district_id);
    const tower = index < offers.length ? undefined : towers[index % towers.length];
    const place = tower ? centre : random.pick(random.chance(0.5) ? home : districts);
    const isRemote = trade.category === 'IT phần mềm' && random.chance(0.25);
    const salary = random.chance(0.14) ? undefined : { from: from + random.whole(0, 2), to: to + random.whole(0, 4) };
    const isFeatured = index % 9 === 0;
    return {
      id: 20001 + index,
      title: adorn(title, years, place.short_name, salary, random),
      company_id: company.id,
      employer_id: random.pick(company.employers).id,
      category_id: categories.find(({ name }) => name === trade.category)?.id ?? 0,
      city_id: place.parent,
      district_id: place.id,
      address: `${random.whole(3, 420)} ${random.pick(['Phố Huế', 'Cộng Hòa', 'Nguyễn Văn Linh', 'Quang Trung', 'Điện Biên Phủ', 'Lạc Long Quân'])}, ${place.name}`,
      // Some employers never set the pin on the map.
      ...(random.chance(0.88) && place.latitude && place.longitude
        ? { latitude: place.latitude + random.whole(-90, 90) / 10000, longitude: place.longitude + random.whole(-90, 90) / 10000 }
        : {}),
      ...tower,
      salary,
      years,
      level,
      type: typeOf(title, level),
      quantity: random.pick([1, 1, 2, 2, 3, 5, 10, 30]),
      gender: random.pick(['Không yêu cầu', 'Không yêu cầu', 'Không yêu cầu', 'Nam', 'Nữ']),
      published_at: new Date(now - random.whole(20, 30 * 24 * 60) * 60 * 1000),
      // A few are over, so that lists of saved and applied jobs have some of these; one in forty has no end.
      deadline: index % 40 === 39 ? undefined : new Date(now + (index % 31 === 30 ? -random.whole(2, 9) : random.whole(1, 45)) * DAY),
      ...textsOf(trade, random),
      apply_reasons: isFeatured || random.chance(0.3) ? random.some(applyReasons, 3) : [],
      is_featured: isFeatured,
      is_attractive: index % 6 === 1,
      is_hot: random.chance(0.12),
      is_urgent: random.chance(0.15),
      is_bulk: random.chance(0.06),
      is_remote: isRemote,
      is_flash: index % 11 === 3,
      is_plyx: years >= 2 && (salary?.to ?? 0) >= 25,
      ...(index % 97 === 50 ? { apply_url: '/pages/tuyen-dung' } : {}),
      views: random.whole(10, 4000),
      // One employer asks for all that the trade knows, and another stays unnamed.
      ...(index === offers.length && { skills: trade.skills }),
      ...(index === offers.length + 1 && { company_id: 0, employer_id: 0 }),
    };
  });
}

type Random = ReturnType<typeof createRandom>;

const PRAISE = 'Không Yêu Cầu Bằng Cấp, Được Đào Tạo Từ Đầu, Thưởng Nóng Hàng Tuần, Nghỉ Thứ Bảy Chủ Nhật';
const SENIOR_PRAISE = 'Thu Nhập Cạnh Tranh, Thưởng Dự Án, Bảo Hiểm Sức Khỏe Cho Cả Gia Đình, Làm Việc Linh Hoạt';

/** Employers write titles in their own way: plain, with place or pay, in capitals, or much too long. */
function adorn(title: string, years: number, place: string, salary: Job['salary'], random: Random) {
  const forms = [
    title,
    title,
    `${title} Tại ${place}`,
    `${title} - Đi Làm Ngay`,
    title.toUpperCase(),
    salary ? `${title} (Thu Nhập ${salary.from} - ${salary.to} Triệu)` : `${title} - Lương Thoả Thuận`,
    `${title} Tại ${place} - ${years ? SENIOR_PRAISE : PRAISE}`,
  ];
  return random.pick(forms);
}

function typeOf(title: string, level: string) {
  if (level === 'Thực tập sinh') return 5;
  return /bán thời gian|cuối tuần|ca tối|ca sáng|buổi tối|cộng tác viên|gia sư/i.test(title) ? 3 : 1;
}

/** Mostly full texts; some employers write a single line, some leave parts out. */
function textsOf(trade: Trade, random: Random) {
  const isShort = random.chance(0.12);
  return {
    skills: random.chance(0.1) ? [] : random.some(trade.skills, random.whole(2, 5)),
    tasks: random.some(trade.tasks, isShort ? 1 : random.whole(3, trade.tasks.length)),
    requirements: isShort ? [] : random.some(trade.requirements, random.whole(2, trade.requirements.length)),
    benefits: random.some(benefits, isShort ? 1 : random.whole(4, 8)),
  };
}
