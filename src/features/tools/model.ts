/** A statement of the multiple-intelligences test. The numbers run from 1 without gaps. */
export type MIQuestion = { id: number; name: string };

/** An action of the user during the test; `time` in seconds since 1970, with a fraction. */
export type MIAnswerTrack = { index: number | string; answer: number | string; time: number };

export type MISubmission = {
  /** 1 to 5 by question number */
  answers: Record<number, number>;
  complete_in_seconds: number;
  answer_tracks: MIAnswerTrack[];
};

/** Empty while the user has no result. */
export type MIResult = {
  /** The page that explains it. */
  url?: string;
  /** By kind of intelligence */
  scores?: Record<string, number>;
};

/** What a salary is worked out from, as the form holds it. */
export type SalaryOptions = {
  /** Digits only */
  salary: string;
  numberOfPeople: string;
  /** The amount that insurance is paid on, where it is not the salary */
  money: string;
  /** 1 on the salary, 2 on another amount */
  premiumRateValue: number;
  /** 1 to 4 */
  areaValue: number;
};

/** One salary from gross to net and what it costs, in dong. The server works out all of it. */
export type SalaryCalculationResult = Record<
  | 'luongGross'
  | 'baoHiemXaHoi'
  | 'baoHiemYTe'
  | 'baoHiemThatNghiep'
  | 'thuNhapTruocThue'
  | 'giamTruGiaCanh'
  | 'giamTruNguoiPhuThuoc'
  | 'thuNhapChiuThue'
  | 'thueThuNhapCaNhan'
  | 'luongNet'
  | 'thue_0_5'
  | 'thue_5_10'
  | 'thue_10_18'
  | 'thue_18_32'
  | 'thue_32_52'
  | 'thue_52_80'
  | 'thue_tren_80'
  | 'baoHiemXaHoiDoanhNghiepDong'
  | 'baoHiemTaiNanLaoDongDoanhNghiepDong'
  | 'baoHiemYTeDoanhNghiepDong'
  | 'baoHiemThatNghiepDoanhNghiepDong'
  | 'tongChiPhiDoanhNghiepPhaiTra',
  number
>;
