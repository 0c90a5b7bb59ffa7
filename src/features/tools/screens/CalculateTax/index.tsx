/*
 * Runs the salary form and shows the result under it. The inputs live in `options` and
 * `salaryOption`; pressing either button sends them all through `calculate`, and a good reply is
 * kept in `data`, which makes the tables appear and the page scroll to them. Changing an input
 * does not calculate anew, so the tables go on showing the last good reply until a button is
 * pressed again. Part of the form is kept in the store, so it can be filled in when the screen is
 * opened again.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { otherActions } from '#/features/survey/state/otherState';
import { gaEvents, trackingEvent } from '#/services/analytics';
import { ColorEnum } from '#/services/colors';
import { screenWidth } from '#/services/configs';
import { dataServices } from '#/services/dataServices';
import { useRequests } from '#/services/http/lateness';
import { answerTo, isExplained } from '#/services/http/replies';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { utilities } from '#/services/utilities';
import { AppText } from '#/UIComponents/AppText';
import { KeyboardScrollView, type KeyboardScrollViewHandle } from '#/UIComponents/KeyboardScrollView';
import { NavBar } from '#/UIComponents/NavBar';
import { Touchable } from '#/UIComponents/Touchable';
import { MinimumWageModal } from '../../components/MinimumWageModal';
import { RadioGroup } from '../../components/RadioGroup';
import { TwoButtons } from '../../components/TwoButtons';
import { UnitTextInput } from '../../components/UnitTextInput';
import { MinimumWageByRule, regionNames } from '../../content/minimumWages';
import type { SalaryCalculationResult, SalaryOptions } from '../../model';
import { TaxTables } from './TaxTables';

/**
 * The values must run 1, 2 in list order, because the chosen rule is read back with `salaryOption
 * - 1`: value 2 picks index 1. `range` is the shorter text passed to the wage window.
 */
const SalaryRuleOptions = [
  { value: 1, label: 'Từ 01/07/2022 (Quy định mới)', range: '01/07/2022' },
  { value: 2, label: 'Từ 01/07/2020 - 30/06/2022', range: '01/07/2020 - 30/06/2022' },
];
const insuranceBases = [
  { value: 1, label: 'Trên mức lương chính thức' },
  { value: 2, label: 'Khác' },
];
/**
 * Turns positions into the values 1 to 4 that `areaValue` holds, so 'I' is 1 and 'IV' is 4.
 */
const regions = regionNames.map((label, index) => ({ value: index + 1, label }));

/**
 * The keys are more than labels: `calculate` uses them as the names of the request functions in
 * `dataServices.others`, so they have to match those. The values are the events sent once a
 * calculation has succeeded.
 */
const directions = {
  grossToNet: gaEvents.GROSS_NET_SUCCESS,
  netToGross: gaEvents.GROSS_NET_CALCULATE,
};
type Direction = keyof typeof directions;

/** Turns a gross salary into a net one and back. The server works out every figure. */
export function CalculateTax() {
  const dispatch = useAppDispatch();
  const saved = useAppSelector(state => state.otherState.salaryCalOptions);
  const [salaryOption, setSalaryOption] = useState(1);
  // The saved form is read only for the first render. The three typed fields come back from it,
  // while the insurance basis and the region start at 1 whatever was saved.
  const [options, setOptions] = useState<SalaryOptions>(() => ({
    salary: saved?.salary ?? '',
    numberOfPeople: saved?.numberOfPeople ?? '0',
    money: saved?.money ?? '',
    premiumRateValue: 1,
    areaValue: 1,
  }));
  // Merges into the latest held state, so two changes made before the next render do not undo each
  // other.
  const change = (values: Partial<SalaryOptions>) => setOptions(held => ({ ...held, ...values }));
  // Kept by direction so that each button shows its own progress.
  const [loading, setLoading] = useState<Partial<Record<Direction, boolean>>>({});
  const [data, setData] = useState<SalaryCalculationResult>();
  const [isShowSalaryAreaDetail, setShowSalaryAreaDetail] = useState(false);
  const form = useRef<KeyboardScrollViewHandle>(null);
  // A ref, since a new position is only needed at the next scroll and should not cause a render.
  const resultTop = useRef(0);
  const begin = useRequests();

  useEffect(() => trackingEvent(gaEvents.GROSS_NET), []);
  const showDetail = !!data;
  // The clean-up asks for a rating when the user leaves after seeing a result. It depends on
  // `showDetail` and not on `data`: a second result leaves the flag at true, so the clean-up does
  // not run between two calculations. When the flag first turns true, the clean-up that runs is
  // the older one, which still holds false and does nothing.
  useEffect(
    () => () => {
      if (showDetail) void utilities.showRatingApp();
    },
    [showDetail],
  );
  // Waits for the render that puts the tables in place. The position measured for the blank space
  // still holds then, because the tables fill the same view and start at the same height.
  useEffect(() => {
    if (data) form.current?.scrollTo({ y: resultTop.current });
  }, [data]);

  const calculate = async (direction: Direction) => {
    const { salary, money, premiumRateValue, areaValue, numberOfPeople } = options;
    // Stops before anything is saved or sent. The text is trimmed first, so ' 0 ' counts as '0'.
    if (['', '0'].includes(salary.trim())) return utilities.showMessage('Thu nhập không được để trống');
    Keyboard.dismiss();
    // Only this direction is saved; in the other one the amount typed is a net salary.
    if (direction === 'grossToNet') dispatch(otherActions.saveSalaryCalOptions({ option: options }));
    setLoading(held => ({ ...held, [direction]: true }));
    // Taken before the request goes out, so that the check after the wait belongs to this very
    // request.
    const isLate = begin();
    // The insurance basis goes out as a word, 1 as 'trenChinhThuc' and 2 as 'khac'. The separate
    // amount is sent along in both cases, even while its field is disabled.
    const { ok, status, message, body } = await answerTo(() =>
      dataServices.others[direction]({
        luong: salary,
        dongBaoHiem: premiumRateValue === 1 ? 'trenChinhThuc' : 'khac',
        luongDongBaoHiem: money,
        vung: areaValue,
        nguoiPhuThuoc: numberOfPeople,
        salary_option: salaryOption,
      }),
    );
    // Has to come before any state is set, or a late reply could replace what the screen shows by
    // now.
    if (isLate()) return;
    setLoading(held => ({ ...held, [direction]: false }));
    // A reply that is ok but carries no result counts as a failure too. Then the earlier tables
    // stay, and a message appears unless `isExplained` holds for the status; an empty message from
    // the server gives way to the general one.
    if (ok && body?.result) {
      trackingEvent(directions[direction]);
      setData(body.result);
    } else if (!isExplained(status)) utilities.showMessage(message || 'Đã xảy ra lỗi trong quá trình tính toán, vui lòng thử lại sau');
  };

  const { salary, money, premiumRateValue, areaValue, numberOfPeople } = options;
  const rule = SalaryRuleOptions[salaryOption - 1];
  return (
    <View style={styles.page}>
      <NavBar title="Tính lương Gross - Net" />
      <KeyboardScrollView
        ref={form}
        contentContainerStyle={styles.form}
        footer={
          <TwoButtons
            second={{ title: 'Net   →   Gross', isLoading: loading.netToGross, onPress: () => calculate('netToGross') }}
            main={{ title: 'Gross   →   Net', isLoading: loading.grossToNet, onPress: () => calculate('grossToNet') }}
          />
        }
      >
        <Section title="Áp dụng quy định">
          <RadioGroup label="Áp dụng quy định" options={SalaryRuleOptions} value={salaryOption} onChange={setSalaryOption} />
        </Section>
        <Section title="Thu nhập">
          <MoneyInput label="Thu nhập" value={salary} onChange={salary => change({ salary })} />
        </Section>
        <Section title="Đóng bảo hiểm">
          <RadioGroup
            label="Đóng bảo hiểm"
            row
            options={insuranceBases}
            value={premiumRateValue}
            onChange={premiumRateValue => change({ premiumRateValue })}
          />
          <MoneyInput label="Mức đóng bảo hiểm" value={money} onChange={money => change({ money })} disable={premiumRateValue === 1} />
        </Section>
        <Section
          title="Vùng"
          aside={
            <Touchable onPress={() => setShowSalaryAreaDetail(true)}>
              <AppText style={styles.explain}>(Giải thích)</AppText>
            </Touchable>
          }
        >
          <RadioGroup label="Vùng" row options={regions} value={areaValue} onChange={areaValue => change({ areaValue })} />
        </Section>
        <Section title="Số người phụ thuộc">
          <UnitTextInput
            unit="Người"
            aria-label="Số người phụ thuộc"
            value={numberOfPeople}
            onChangeText={numberOfPeople => change({ numberOfPeople })}
          />
        </Section>
        <View
          onLayout={({ nativeEvent }) => {
            // Measured again whenever the layout moves, for example when the sections above change
            // height.
            resultTop.current = nativeEvent.layout.y;
          }}
          style={data ? styles.result : styles.space}
        >
          {data && <TaxTables data={data} />}
        </View>
      </KeyboardScrollView>
      <MinimumWageModal
        show={isShowSalaryAreaDetail}
        onClose={() => setShowSalaryAreaDetail(false)}
        minimumSalary={MinimumWageByRule[salaryOption === 1 ? 'new_rule' : 'old_rule']}
        startDate={rule.range}
      />
    </View>
  );
}

const Section = ({ title, aside, children }: { title: string; aside?: ReactNode; children: ReactNode }) => (
  <View style={styles.section}>
    <View style={styles.titleRow}>
      <AppText style={styles.title}>{title}</AppText>
      {aside}
    </View>
    {children}
  </View>
);

/**
 * `value` and `onChange` both deal in digits; the grouping exists only inside the input. A
 * disabled field keeps its value, so an insurance amount is still there when the user switches
 * back to the other basis.
 */
type MoneyInputProps = { label: string; value: string; onChange: (digits: string) => void; disable?: boolean };

/** Holds bare digits and shows them in groups. */
const MoneyInput = ({ label, value, onChange, disable }: MoneyInputProps) => (
  <UnitTextInput
    unit="VNĐ"
    aria-label={label}
    disable={disable}
    value={utilities.displayMoney(value)}
    onChangeText={text => onChange(utilities.convertMoneyStringToNumner(text))}
  />
);

/**
 * `space` keeps blank room below the form until the first result: on a screen 400 wide, 264 high.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorEnum.white },
  form: { gap: 20, padding: 16 },
  section: { gap: 8 },
  titleRow: { flexDirection: 'row', gap: 6 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '700' },
  explain: { fontSize: 14, lineHeight: 22, fontWeight: '500', color: ColorEnum.main },
  result: { gap: 16 },
  space: { height: 0.66 * screenWidth },
});
