import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { userSeniorActions } from '#/features/profile/state/userSeniorState';
import { PositionPicker } from '#/features/survey/components/PositionPicker';
import { ColorEnum } from '#/services/colors';
import { screenHeight, statusBarHeight } from '#/services/configs';
import { dataServices } from '#/services/dataServices';
import type { Id } from '#/services/dataServices/wire';
import { answerTo, isExplained } from '#/services/http/replies';
import { optionAt, optionsOf } from '#/services/options';
import { getState } from '#/services/store/current';
import { useAppDispatch, useAppSelector } from '#/services/store/hooks';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { AreaSheets, type AreaSheetsHandle } from '#/UIComponents/Form/AreaSheets';
import { FormError } from '#/UIComponents/Form/FormError';
import { FormKit } from '#/UIComponents/Form/FormKit';
import { SalaryFilterSheet } from '#/UIComponents/Form/optionSheets';
import { SvgIcon } from '#/UIComponents/Icon';
import { Sheet } from '#/UIComponents/Sheet';
import { StatusToast, type StatusToastHandle } from '#/UIComponents/StatusToast';
import { Touchable } from '#/UIComponents/Touchable';
import { MessageTypeEnum } from '../../model';
import { sendAnswer } from '../../sending';
import { bodyOf, formOf, isEmpty, labelOf, levelNames, placeName, type ShareForm, summaryOf } from '../../shareForm';

type Picker = { show: () => void; close: () => void };
export type ShareDesiredJobSheetHandle = { show: (messageId: string) => void; hide: () => void };
type ShareDesiredJobSheetProps = { ref?: Ref<ShareDesiredJobSheetHandle>; employerID: Id; conversationID: string };

const maxPlaces = 3;

/** Tells the employer what job the user wants, after another look at it. */
export function ShareDesiredJobSheet({ ref, employerID, conversationID }: ShareDesiredJobSheetProps) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const configs = useAppSelector(state => state.systemState.systemConfigs);
  const setting = useAppSelector(state => state.userSeniorState.desiredJobSetting);
  const [open, setOpen] = useState(false);
  const [edits, setEdits] = useState<ShareForm>({});
  const [locationError, setLocationError] = useState('');
  const [isNoticeShown, setNoticeShown] = useState(true);
  const [isSharing, setSharing] = useState(false);
  const replyMessageID = useRef('');
  const toast = useRef<StatusToastHandle>(null);
  /** What opens once the form has made room for it. */
  const next = useRef<{ current: Pick<Picker, 'show'> | null }>(undefined);
  const positions = useRef<Picker>(null);
  const area = useRef<AreaSheetsHandle>(null);
  const salary = useRef<Picker>(null);

  // What the user has touched stands, also when the stored setting arrives late.
  const form: ShareForm = { ...formOf(setting), ...edits };
  const edit = (changes: ShareForm) => setEdits(known => ({ ...known, ...changes }));

  useEffect(() => {
    dispatch(userSeniorActions.getDesiredJob());
  }, [dispatch]);

  const hide = () => {
    setOpen(false);
    setEdits({});
    setLocationError('');
  };
  useImperativeHandle(ref, () => ({
    show: messageId => {
      replyMessageID.current = messageId;
      next.current = undefined;
      setOpen(true);
    },
    hide,
  }));
  const openPicker = (picker: { current: Pick<Picker, 'show'> | null }) => {
    next.current = picker;
    setOpen(false);
  };
  const openNext = () => {
    next.current?.current?.show();
    next.current = undefined;
  };
  const comeBack = () => setOpen(true);

  const openPlaces = () => {
    if ((form.cities?.length ?? 0) < maxPlaces) openPicker(area);
    else setLocationError('Chỉ được chọn tối đa 3 địa điểm làm việc');
  };
  const share = async () => {
    if (isEmpty(form)) return toast.current?.show({ content: 'Vui lòng chia sẻ ít nhất 1 thông tin', type: 'danger' });
    const user_id = getState()?.chatState.user_id ?? '';
    setLocationError('');
    setSharing(true);
    const reply = await answerTo(() => dataServices.userSenior.shareDesiredJob(bodyOf(form, employerID)));
    setSharing(false);
    if (reply.ok) {
      const type = MessageTypeEnum.ACCEPT_SHARE_INFO;
      sendAnswer(summaryOf(form, configs), { type, replyMessageID: replyMessageID.current, conversationID, user_id });
      hide();
    } else if (!isExplained(reply.status))
      toast.current?.show({ content: reply.message || 'Đã có lỗi xảy ra! Vui lòng thử lại!', type: 'danger' });
  };

  const salaryOption = optionAt(configs.config?.salary, form.salary);
  return (
    <>
      <Sheet
        open={open}
        onClose={hide}
        onHidden={openNext}
        title="Chia sẻ thông tin với NTD"
        height={screenHeight - statusBarHeight - 16}
        footer={
          <View style={styles.buttons}>
            <Button title="Huỷ" kind="secondary" onPress={hide} style={styles.button} />
            <Button title="Chia sẻ" onPress={() => void share()} isLoading={isSharing} style={styles.button} />
          </View>
        }
      >
        {/* A press beside the fields takes the complaint away. */}
        <View style={styles.form} onStartShouldSetResponder={() => true} onResponderRelease={() => setLocationError('')}>
          {isNoticeShown && <Notice onClose={() => setNoticeShown(false)} />}
          <View>
            <FormKit.FormLabel label="Vị trí công việc" />
            <FormKit.TagsContainer placeholder="Nhập vị trí công việc" onPress={() => openPicker(positions)}>
              {form.positions?.map(position => (
                <FormKit.Tag
                  key={`${position.id} ${position.name}`}
                  text={position.name}
                  onRemove={() => edit({ positions: form.positions?.filter(each => each !== position) })}
                />
              ))}
            </FormKit.TagsContainer>
          </View>
          <View>
            <FormKit.FormLabel label="Địa điểm làm việc" />
            <FormKit.TagsContainer
              placeholder="Chọn địa điểm làm việc"
              showDropdownIcon
              invalid={locationError !== ''}
              onPress={openPlaces}
            >
              {form.cities?.map((place, index) => {
                const name = placeName(place, configs);
                const remove = () => {
                  edit({ cities: form.cities?.filter(each => each !== place) });
                  setLocationError('');
                };
                // The same place may have been chosen twice.
                return name && <FormKit.Tag key={`${index} ${name}`} text={name} onRemove={remove} />;
              })}
            </FormKit.TagsContainer>
            <FormError message={locationError} />
          </View>
          <FormKit.CheckBox
            active={form.is_ready_move_new_location === 1}
            label="Sẵn sàng di chuyển sang địa điểm mới"
            onPress={() => edit({ is_ready_move_new_location: form.is_ready_move_new_location === 1 ? 0 : 1 })}
          />
          <View>
            <FormKit.FormLabel label="Mức lương" />
            <FormKit.FormOpenModal
              value={labelOf(configs.config?.salary, form.salary)}
              placeholder="Chọn mức lương"
              showDropdownIcon
              onPress={() => openPicker(salary)}
            />
          </View>
          <Chips label="Cấp bậc mong muốn" options={levelNames} chosen={form.levels} onChange={levels => edit({ levels })} />
          <Chips
            label="Phúc lợi mong muốn"
            options={configs.config?.welfare}
            chosen={form.welfare}
            onChange={welfare => edit({ welfare })}
          />
          <Chips
            label="Văn hoá và môi trường làm việc"
            options={configs.config?.work_culture}
            chosen={form.work_culture}
            onChange={work_culture => edit({ work_culture })}
          />
        </View>
        <StatusToast ref={toast} bottom={80 + bottom} />
      </Sheet>
      <PositionPicker
        ref={positions}
        defaultSelected={form.positions?.flatMap(({ id, name }) => (id === undefined ? [] : [{ id, name }]))}
        defaultFreeItems={form.positions?.flatMap(({ id, name }) => (id === undefined ? [name] : []))}
        onSelect={(chosen, free) => edit({ positions: [...chosen.map(({ id, name }) => ({ id, name })), ...free.map(name => ({ name }))] })}
        onHidden={comeBack}
      />
      <AreaSheets
        ref={area}
        disableOptionAllCity
        disableDefaultSelected
        onSelect={({ city, district }) => {
          if (city) edit({ cities: [...(form.cities ?? []), { city_id: city.id, district_id: district?.id }] });
        }}
        onHidden={comeBack}
      />
      <SalaryFilterSheet
        ref={salary}
        defaultSelected={salaryOption}
        onSelect={chosen => edit({ salary: chosen?.id })}
        onHidden={comeBack}
      />
    </>
  );
}

const Notice = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.notice}>
    <SvgIcon name="infoCircle" size={20} color={ColorEnum.hyperlink} />
    <AppText style={styles.noticeText}>Xem lại thông tin và chỉnh sửa nếu cần, trước khi chia sẻ cho NTD bạn nhé!</AppText>
    <Touchable onPress={onClose} aria-label="Đóng thông báo">
      <SvgIcon name="close" size={16} color={ColorEnum.gray500} />
    </Touchable>
  </View>
);

type ChipsProps = { label: string; options?: Record<string, string>; chosen?: number[]; onChange: (chosen: number[]) => void };

/** The latest choice comes first. */
const Chips = ({ label, options, chosen = [], onChange }: ChipsProps) => (
  <View>
    <FormKit.FormLabel label={label} />
    <View style={styles.chips}>
      {optionsOf(options).map(({ id, name }) => {
        const key = Number(id);
        const isChosen = chosen.includes(key);
        const toggle = () => onChange(isChosen ? chosen.filter(each => each !== key) : [key, ...chosen]);
        return <FormKit.ItemSelectType key={id} label={name} active={isChosen} onPress={toggle} />;
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  form: { gap: 16 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  notice: { flexDirection: 'row', gap: 8, padding: 12, borderRadius: 8, backgroundColor: ColorEnum.semanticBlue01 },
  noticeText: { flex: 1, fontSize: 13, lineHeight: 20, fontWeight: '400' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
