const MILLION = 1_000_000;

/** Upper ends of the tax brackets in million dong, with their rates and the names of their figures. */
const brackets: [upTo: number, rate: number, name: string][] = [
  [5, 0.05, 'thue_0_5'],
  [10, 0.1, 'thue_5_10'],
  [18, 0.15, 'thue_10_18'],
  [32, 0.2, 'thue_18_32'],
  [52, 0.25, 'thue_32_52'],
  [80, 0.3, 'thue_52_80'],
  [Number.POSITIVE_INFINITY, 0.35, 'thue_tren_80'],
];
const OWN_RELIEF = 11 * MILLION;
const RELIEF_PER_DEPENDANT = 4.4 * MILLION;
const BASE_WAGE = 1.49 * MILLION;
const minimumWages: Record<number, number[]> = { 1: [4.68, 4.16, 3.64, 3.25], 2: [4.42, 3.92, 3.43, 3.07] };

type Form = { dongBaoHiem: string; vung: number; nguoiPhuThuoc?: number; salary_option: number; luongDongBaoHiem?: number };

/** All figures for a gross salary, in whole dong. */
export const calculate = (gross: number, form: Form) =>
  Object.fromEntries(Object.entries(figuresOf(gross, form)).map(([name, amount]) => [name, Math.round(amount)]));

function figuresOf(gross: number, form: Form) {
  const insured = form.dongBaoHiem === 'khac' ? (form.luongDongBaoHiem ?? 0) : gross;
  const social = Math.min(insured, 20 * BASE_WAGE);
  const unemployment = Math.min(insured, 20 * minimumWages[form.salary_option][form.vung - 1] * MILLION);
  const own = { baoHiemXaHoi: social * 0.08, baoHiemYTe: social * 0.015, baoHiemThatNghiep: unemployment * 0.01 };
  const beforeTax = gross - own.baoHiemXaHoi - own.baoHiemYTe - own.baoHiemThatNghiep;
  const dependants = (form.nguoiPhuThuoc ?? 0) * RELIEF_PER_DEPENDANT;
  const taxable = Math.max(0, beforeTax - OWN_RELIEF - dependants);
  const taxes = brackets.map(([upTo, rate, name], index): [string, number] => {
    const from = index ? brackets[index - 1][0] * MILLION : 0;
    return [name, Math.max(0, Math.min(taxable, upTo * MILLION) - from) * rate];
  });
  const tax = taxes.reduce((sum, [, amount]) => sum + amount, 0);
  const employer = {
    baoHiemXaHoiDoanhNghiepDong: social * 0.17,
    baoHiemTaiNanLaoDongDoanhNghiepDong: social * 0.005,
    baoHiemYTeDoanhNghiepDong: social * 0.03,
    baoHiemThatNghiepDoanhNghiepDong: unemployment * 0.01,
  };
  return {
    luongGross: gross,
    ...own,
    thuNhapTruocThue: beforeTax,
    giamTruGiaCanh: OWN_RELIEF,
    giamTruNguoiPhuThuoc: dependants,
    thuNhapChiuThue: taxable,
    thueThuNhapCaNhan: tax,
    luongNet: beforeTax - tax,
    ...Object.fromEntries(taxes),
    ...employer,
    tongChiPhiDoanhNghiepPhaiTra: gross + Object.values(employer).reduce((sum, amount) => sum + amount, 0),
  };
}

/** The lowest gross salary in whole dong that leaves this net one: the net grows with the gross, so halving the range finds it. */
export function grossOf(net: number, form: Form) {
  let below = net - 1;
  let enough = net * 2 + 10 * MILLION;
  while (enough - below > 1) {
    const middle = Math.floor((below + enough) / 2);
    // Fractions are not exact to the last digit.
    if (figuresOf(middle, form).luongNet < net - 0.001) below = middle;
    else enough = middle;
  }
  return enough;
}
