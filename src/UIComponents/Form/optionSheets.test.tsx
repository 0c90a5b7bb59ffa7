import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { LayerHost } from '../Layer';
import { AreaSheets, type AreaSheetsHandle } from './AreaSheets';
import { CityFilterSheet, DistrictFilterSheet, ExperienceFilterSheet } from './optionSheets';
import type { FilterSheetHandle } from './SearchableSelectSheet';

jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.useFakeTimers();

const place = (id: number, parent: number, name: string) => ({ id, parent, name, short_name: name.replace('Quận ', ''), postal_code: 0 });
const hanoi = place(1, 0, 'Hà Nội');
const dongDa = place(11, 1, 'Quận Đống Đa');
const systemConfigs = {
  cities: [hanoi, place(2, 0, 'Hà Giang'), place(3, 0, 'Đà Nẵng'), dongDa, place(31, 3, 'Quận Hải Châu')],
  config: { exp: { 10: 'Trên 5 năm', 1: 'Chưa có kinh nghiệm', 2: 'Dưới 1 năm' } },
};
const store = configureStore({ reducer: () => ({ systemState: { systemConfigs } }) });

const sheet = createRef<FilterSheetHandle>();
const answer = jest.fn();
beforeEach(() => answer.mockClear());
const draw = (element: ReactNode) =>
  render(
    <Provider store={store}>
      <LayerHost>{element}</LayerHost>
    </Provider>,
  );
const wait = () => act(() => jest.advanceTimersByTime(400));
const press = (text: string) => {
  fireEvent.press(screen.getByText(text));
  wait();
};
const open = () => {
  act(() => sheet.current?.show());
  wait();
};
const close = () => {
  act(() => sheet.current?.close());
  wait();
};

describe('the districts answer once for each opening', () => {
  test.each([
    ['the one that is picked', 1, undefined, () => press('Đống Đa'), dongDa],
    ['nothing for all of them', 1, dongDa, () => press('Tất cả'), undefined],
    ['the one before, when closed', 1, dongDa, close, dongDa],
    ['nothing when closed, if the one before lies elsewhere', 3, dongDa, close, undefined],
    ['nothing at once for a province without districts', 2, undefined, () => {}, undefined],
    ['nothing at once without a province', undefined, dongDa, () => {}, undefined],
    ['nothing at once for an id of another type', '1', dongDa, () => {}, undefined],
  ])('%s', (_, cityID, held, act, expected) => {
    draw(<DistrictFilterSheet ref={sheet} cityID={cityID} defaultSelected={held} onSelect={answer} />);
    open();
    act();
    close();
    expect(answer.mock.calls).toEqual([[expected]]);
    expect(screen.queryByText('Chọn Quận / huyện')).toBeNull();
  });
});

describe('an area is one answer', () => {
  const area = createRef<AreaSheetsHandle>();
  const haiChau = systemConfigs.cities[4];
  test.each([
    ['a district and its province', ['Đà Nẵng', 'Hải Châu'], { city: systemConfigs.cities[2], district: haiChau }],
    ['a whole province', ['Hà Nội', 'Tất cả'], { city: hanoi, district: undefined }],
    ['a province without districts', ['Hà Giang'], { city: systemConfigs.cities[1], district: undefined }],
    ['the whole country', ['Tất cả'], { city: undefined, district: undefined }],
  ])('%s', (_, names, expected) => {
    draw(<AreaSheets ref={area} city={hanoi} district={dongDa} onSelect={answer} />);
    act(() => area.current?.show());
    wait();
    for (const name of names) {
      expect(answer).not.toHaveBeenCalled();
      press(name);
    }
    expect(answer.mock.calls).toEqual([[expected]]);
  });
});

test('a search finds capitals but keeps to the accents, and is forgotten at the next opening', () => {
  draw(<CityFilterSheet ref={sheet} onSelect={answer} />);
  const names = () => ['Tất cả', 'Hà Nội', 'Hà Giang', 'Đà Nẵng'].filter(name => screen.queryByText(name));
  const type = (text: string) => {
    fireEvent.changeText(screen.getByPlaceholderText('Tìm kiếm...'), text);
    wait();
  };
  open();
  expect(names()).toHaveLength(4);
  type('HÀ');
  expect(names()).toEqual(['Hà Nội', 'Hà Giang']);
  type('ha noi');
  expect(names()).toEqual([]);
  close();
  open();
  expect(names()).toHaveLength(4);
  press('Hà Nội');
  expect(answer.mock.calls).toEqual([[hanoi]]);
});

test('no experience reads as a beginning and keeps its key', () => {
  draw(<ExperienceFilterSheet ref={sheet} defaultSelected={{ id: 1, name: 'Sắp đi làm' }} onSelect={answer} />);
  open();
  press('Xong');
  expect(answer.mock.calls).toEqual([[{ id: '1', name: 'Sắp đi làm' }]]);
});
