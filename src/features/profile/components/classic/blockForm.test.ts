import type { ProfileSection } from '../../model';
import type { AnyItem } from '../editors/itemForm';
import { type BlockFormKind, faultOf, isOngoing, savedItem } from './blockForm';
import { blocks } from './blocks';

// The cards of the table reach for the phone's services.
jest.mock('#/services/utilities', () => ({}));

const formOf = (section: ProfileSection): BlockFormKind => blocks[section];
const may = { start_month: '05', start_year: '2021' };
const march = { end_month: 3, end_year: 2021 };
const present = { end_month: 'present', end_year: 'present' };
const none = { end_month: null, end_year: null };
const wrongOrder = 'Thời gian bắt đầu phải trước thời gian kết thúc';
const job = { company_name: 'Vườn Xanh', position_name: 'Thợ' };

it.each<[ProfileSection, AnyItem, string | undefined]>([
  ['experiences', {}, 'Vui lòng chọn công ty và thử lại'],
  ['experiences', { company_name: 'Vườn Xanh', position_name: '' }, 'Vui lòng điền vào vị trí công việc và thử lại'],
  ['experiences', { ...job, ...march }, 'Vui lòng chọn thời gian bắt đầu làm việc và thử lại'],
  ['experiences', { ...job, ...may, ...none }, 'Vui lòng chọn thời gian kết thúc và thử lại'],
  ['experiences', { ...job, ...may, ...march }, wrongOrder],
  ['experiences', { ...job, ...may, end_month: 5, end_year: 2021 }, undefined],
  ['experiences', { ...job, ...may, ...present }, undefined],
  ['certificates', { title: ' ' }, 'Vui lòng nhập vào tên chứng chỉ và thử lại'],
  ['certificates', { title: 'TOEIC' }, undefined],
  ['awards', { title: 'Giải nhất', ...may, ...march }, wrongOrder],
  ['courses', { name: 'Vẽ', organization: 'Bút Màu', ...may }, 'Vui lòng chọn ngày kết thúc và thử lại'],
  ['products', { name: ' ', category: ' ', release_month: '05', release_year: '2021' }, undefined],
])('tells the first thing that is wrong with %s: %j', (section, item, fault) => {
  const { fields } = formOf(section);
  expect(faultOf(fields, item, isOngoing(fields, item))).toBe(fault);
});

it('saves what the form asks for and nothing else', () => {
  const held = { ...job, ...may, ...none, id: 7, company_logo: 'a.svg', position_id: 3 };
  expect(savedItem(formOf('experiences'), held, true)).toEqual({ ...job, ...may, ...present, id: 7, description: '', attachments: [] });
  expect(savedItem(formOf('experiences'), { ...job, ...may }, false)).toMatchObject({ id: null, ...none });
  expect(savedItem(formOf('certificates'), { title: 'TOEIC', ...may, ...present }, true)).toMatchObject(none);
  expect(savedItem(formOf('awards'), { title: 'Giải nhất', ...may, ...present }, false)).toMatchObject(present);
  expect(savedItem(formOf('projects'), { team_size: 2 }, false)).toMatchObject({ team_size: '2', technology_used: '' });
});
