/*
 * Turns a fixed table of events into records with real dates. The rows hold only offsets and
 * lengths in hours, and each call works out begin and end from the current time, so the mix of
 * past, running and coming events is the same after every call.
 */
import { dayText, timeText } from '../text';

type Row = {
  title: string;
  /**
   * Hours from the call to the beginning; below zero the event has already begun.
   */
  from: number;
  /**
   * Length in hours, not the hour of the day.
   */
  hours: number;
  type: string;
  venue: string;
  live_stream: string;
  live: boolean;
  can_register: boolean;
};

/** One is on now, one is over, the others are to come, two of them in a few minutes. Hours count from the start of the servers. */
const rows: Row[] = [
  {
    title: 'Phỏng vấn thử cùng chuyên gia tuyển dụng',
    from: -0.5,
    hours: 3,
    type: 'Trực tuyến',
    venue: 'Phòng trực tuyến của Velka',
    live_stream: 'Phát trực tiếp trên ứng dụng Velka',
    live: true,
    can_register: true,
  },
  {
    title: 'Ngày hội việc làm trực tuyến mùa thu',
    from: 50,
    hours: 8,
    type: 'Trực tuyến',
    venue: 'Phòng trực tuyến của Velka',
    live_stream: 'Phát trực tiếp trên ứng dụng Velka',
    live: true,
    can_register: true,
  },
  {
    title: 'Workshop: Viết CV trong 90 phút',
    from: 170,
    hours: 2,
    type: 'Trực tiếp',
    venue: 'Hội trường tầng 3, số 12 Lý Thường Kiệt, Hà Nội',
    live_stream: 'Không phát trực tiếp',
    live: false,
    can_register: true,
  },
  {
    title: 'Tọa đàm: Chuyển ngành sang công nghệ',
    from: -100,
    hours: 2,
    type: 'Trực tuyến',
    venue: 'Phòng trực tuyến của Velka',
    live_stream: 'Xem lại trên ứng dụng Velka',
    live: true,
    can_register: false,
  },
  {
    title: 'Hỏi đáp nhanh: Đọc hợp đồng lao động',
    from: 9 / 60,
    hours: 1,
    type: 'Trực tuyến',
    venue: 'Phòng trực tuyến của Velka',
    live_stream: 'Phát trực tiếp trên ứng dụng Velka',
    live: true,
    can_register: true,
  },
  {
    title: 'Cà phê nghề nghiệp: Một giờ cùng trưởng phòng nhân sự',
    from: 11 / 60,
    hours: 1,
    type: 'Trực tuyến',
    venue: 'Phòng trực tuyến của Velka',
    live_stream: 'Phát trực tiếp trên ứng dụng Velka',
    live: true,
    can_register: true,
  },
];

const HOUR = 60 * 60 * 1000;

export const createEvents = () =>
  rows.map(({ from, hours, ...event }, index) => {
    // With from -0.5 and hours 3 the event began 30 minutes ago and ends in 2.5 hours; 9 / 60 puts
    // the beginning 9 minutes ahead.
    const begin = Date.now() + from * HOUR;
    const [start, end] = [new Date(begin), new Date(begin + hours * HOUR)];
    // Ids follow the order of the rows. The label takes characters 11 to 15 of timeText, so it
    // depends on the layout of that text.
    return {
      id: index + 1,
      ...event,
      time_start: `${timeText(start).slice(11, 16)} - ${dayText(start)}`,
      start: timeText(start),
      end: timeText(end),
    };
  });
