/*
 * Draws a calculated salary as three tables: from gross to net, the tax by bracket, and the
 * employer's cost. Each table is described by a list of rows that name a figure of the result, and
 * `Table` looks the figure up, applies the sign and hands the amount to `TaxDetailRow` for
 * display. Nothing is added up here. The percentages are only part of the labels, so changing one
 * alters the text and not the amount beside it.
 */
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import type { SalaryCalculationResult } from '../../model';

/**
 * The third element marks a deduction and counts as 1 when left out. A figure of 800000 with -1 is
 * shown as -800000, so the data has to hold deductions as positive amounts. The figure's name is
 * also the React key of the row and must not occur twice in one table.
 */
type Row = [label: string, figure: keyof SalaryCalculationResult, sign?: -1];

/**
 * The order matters beyond reading: this table is framed, so its first and last rows, gross and
 * net, are the ones set in bold.
 */
const breakdown: Row[] = [
  ['Lương GROSS', 'luongGross'],
  ['Bảo hiểm xã hội (8%)', 'baoHiemXaHoi', -1],
  ['Bảo hiểm y tế (1.5%)', 'baoHiemYTe', -1],
  ['Bảo hiểm thất nghiệp (1%)', 'baoHiemThatNghiep', -1],
  ['Thu nhập trước thuế', 'thuNhapTruocThue'],
  ['Giảm trừ gia cảnh bản thân', 'giamTruGiaCanh', -1],
  ['Giảm trừ gia cảnh người phụ thuộc', 'giamTruNguoiPhuThuoc', -1],
  ['Thu nhập chịu thuế', 'thuNhapChiuThue'],
  ['Thuế thu nhập cá nhân', 'thueThuNhapCaNhan', -1],
  ['Lương NET', 'luongNet'],
];
/**
 * The tax due within each bracket, not the income that falls into it.
 */
const brackets: Row[] = [
  ['Đến 5 triệu VNĐ (5%)', 'thue_0_5'],
  ['Trên 5 triệu VNĐ đến 10 triệu VNĐ (10%)', 'thue_5_10'],
  ['Trên 10 triệu VNĐ đến 18 triệu VNĐ (15%)', 'thue_10_18'],
  ['Trên 18 triệu VNĐ đến 32 triệu VNĐ (20%)', 'thue_18_32'],
  ['Trên 32 triệu VNĐ đến 52 triệu VNĐ (25%)', 'thue_32_52'],
  ['Trên 52 triệu VNĐ đến 80 triệu VNĐ (30%)', 'thue_52_80'],
  ['Trên 80 triệu VNĐ (35%)', 'thue_tren_80'],
];
/**
 * No signs here, since the contributions come on top of the gross salary instead of being taken
 * from it. The total has to stay last to be emphasised.
 */
const employer: Row[] = [
  ['Lương GROSS', 'luongGross'],
  ['Bảo hiểm xã hội (17%)', 'baoHiemXaHoiDoanhNghiepDong'],
  ['Bảo hiểm tai nạn lao động - Bệnh nghề nghiệp (0.5%)', 'baoHiemTaiNanLaoDongDoanhNghiepDong'],
  ['Bảo hiểm y tế', 'baoHiemYTeDoanhNghiepDong'],
  ['Bảo hiểm thất nghiệp', 'baoHiemThatNghiepDoanhNghiepDong'],
  ['Tổng cộng', 'tongChiPhiDoanhNghiepPhaiTra'],
];

/** A salary taken apart, with deductions as negative amounts. */
export const TaxTables = ({ data }: { data: SalaryCalculationResult }) => (
  <>
    <Table title="Diễn giải chi tiết" unit="(VNĐ)" rows={breakdown} data={data} framed />
    <Table title="Chi tiết thuế TNCN (VNĐ)" rows={brackets} data={data} />
    <Table title="Người sử dụng lao động trả" unit="(VNĐ)" rows={employer} data={data} framed />
  </>
);

type TableProps = { title: string; unit?: string; rows: Row[]; data: SalaryCalculationResult; framed?: boolean };

/** With `framed` the first and the last row stand out. */
const Table = ({ title, unit, rows, data, framed = false }: TableProps) => (
  <View style={styles.table}>
    <View style={styles.head}>
      <AppText style={styles.title} role="heading">
        {title}
      </AppText>
      {unit && <AppText style={styles.unit}>{unit}</AppText>}
    </View>
    {rows.map(([label, figure, sign = 1], index) => (
      <TaxDetailRow
        key={figure}
        label={label}
        amount={data[figure] * sign}
        isStrong={framed && (index === 0 || index === rows.length - 1)}
      />
    ))}
  </View>
);

type TaxDetailRowProps = { label: string; amount: number; isStrong: boolean };

/**
 * A figure absent from the data is `undefined`, which the multiplication in `Table` turns into
 * NaN; the finite check then shows a dash. A real zero passes the check and is shown as an amount.
 * Fractions are rounded to whole dong, 1234.6 to 1235.
 */
const TaxDetailRow = ({ label, amount, isStrong }: TaxDetailRowProps) => (
  <View style={styles.row}>
    <AppText style={[styles.label, isStrong && styles.strong]}>{label}</AppText>
    <AppText style={[styles.amount, isStrong && styles.strong]}>
      {Number.isFinite(amount) ? utilities.displayMoney(Math.round(amount)) : '–'}
    </AppText>
  </View>
);

/**
 * `strong` comes last in the style arrays, so its size 15 and weight 700 replace those of `label`
 * and `amount`.
 */
const styles = StyleSheet.create({
  table: { borderWidth: 1, borderRadius: 8, borderColor: ColorEnum.neutral20, overflow: 'hidden' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 10,
    backgroundColor: ColorEnum.green100,
  },
  title: { flex: 1, fontSize: 15, lineHeight: 22, fontWeight: '700' },
  unit: { fontSize: 13, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: ColorEnum.neutral10,
  },
  label: { flex: 2, fontSize: 14, lineHeight: 20, fontWeight: '400' },
  amount: { flex: 1, textAlign: 'right', fontSize: 14, lineHeight: 20, fontWeight: '500' },
  strong: { fontSize: 15, fontWeight: '700', color: ColorEnum.main },
});
