/*
 * Checks the salary figures in both directions: calculate from gross to net with its parts, and
 * grossOf from net back to gross. Each row changes a few fields of one shared form.
 */
import { calculate, grossOf } from './salary';

const form = { dongBaoHiem: 'trenChinhThuc', vung: 1, nguoiPhuThuoc: 0, salary_option: 1 };
const million = 1_000_000;

// In the second row 10.5% of 15 million goes to insurance, leaving 13,425,000. Less the relief of
// 11 million, 2,425,000 is taxed at 5%, which is 121,250.
test.each([
  // Below the relief there is no tax.
  [10 * million, {}, { baoHiemXaHoi: 800_000, baoHiemYTe: 150_000, baoHiemThatNghiep: 100_000, thueThuNhapCaNhan: 0, luongNet: 8_950_000 }],
  [15 * million, {}, { thuNhapTruocThue: 13_425_000, thuNhapChiuThue: 2_425_000, thue_0_5: 121_250, luongNet: 13_303_750 }],
  [15 * million, { nguoiPhuThuoc: 1 }, { giamTruNguoiPhuThuoc: 4_400_000, thuNhapChiuThue: 0, luongNet: 13_425_000 }],
  [15 * million, { dongBaoHiem: 'khac', luongDongBaoHiem: 5 * million }, { baoHiemXaHoi: 400_000, luongNet: 14_301_250 }],
  // Social insurance is paid on 20 base wages at most, unemployment insurance on 20 minimum wages of the region.
  [
    200 * million,
    {},
    {
      baoHiemXaHoi: 2_384_000,
      baoHiemYTe: 447_000,
      baoHiemThatNghiep: 936_000,
      thuNhapChiuThue: 185_233_000,
      thue_0_5: 250_000,
      thue_5_10: 500_000,
      thue_10_18: 1_200_000,
      thue_18_32: 2_800_000,
      thue_32_52: 5_000_000,
      thue_52_80: 8_400_000,
      thue_tren_80: 36_831_550,
      luongNet: 141_251_450,
      baoHiemXaHoiDoanhNghiepDong: 5_066_000,
      baoHiemTaiNanLaoDongDoanhNghiepDong: 149_000,
      baoHiemYTeDoanhNghiepDong: 894_000,
      baoHiemThatNghiepDoanhNghiepDong: 936_000,
      tongChiPhiDoanhNghiepPhaiTra: 207_045_000,
    },
  ],
  [200 * million, { vung: 4, salary_option: 2 }, { baoHiemThatNghiep: 614_000 }],
])('%d gross with %j', (gross, options, figures) => {
  // toMatchObject compares just the figures a row names, so rows can stay short.
  expect(calculate(gross, { ...form, ...options })).toMatchObject(figures);
});

// The first and last rows undo results from the table above. The others need rounding up: one dong
// less than 15,230,815 would leave a net just under 13,500,000.
test.each([
  [13_303_750, {}, 15 * million],
  [13_500_000, {}, 15_230_815],
  [13_500_000, { dongBaoHiem: 'khac', luongDongBaoHiem: 5 * million }, 14_156_579],
  [141_251_450, {}, 200 * million],
])('%d net with %j', (net, options, gross) => {
  expect(grossOf(net, { ...form, ...options })).toBe(gross);
});
