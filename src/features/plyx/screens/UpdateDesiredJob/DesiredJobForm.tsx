import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CategorySettingPicker, SkillSettingPicker } from '#/features/jobs/components/suggestion_setting/choicesPickers';
import { ProfessionalProfileCurrentPositionType as Level } from '#/features/profile/professionalCodes';
import { PositionPicker } from '#/features/survey/components/PositionPicker';
import { ColorEnum } from '#/services/colors';
import { experienceName, optionAt, optionsOf } from '#/services/options';
import { useAppSelector } from '#/services/store/hooks';
import type { City, Option } from '#/services/systemModel';
import { AppText } from '#/UIComponents/AppText';
import { AreaSheets, type AreaSheetsHandle } from '#/UIComponents/Form/AreaSheets';
import { FormField } from '#/UIComponents/Form/FormField';
import { FormKit } from '#/UIComponents/Form/FormKit';
import { ExperienceFilterSheet, SalaryFilterSheet } from '#/UIComponents/Form/optionSheets';
import type { PreferencePickerHandle } from '#/UIComponents/Form/PreferenceSheet';
import type { FilterSheetHandle } from '#/UIComponents/Form/SearchableSelectSheet';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { type DesiredJobInfoHandle, DesiredJobInfoSheet } from './DesiredJobInfo';
import { toggle, type Wishes, without } from './wishes';

const { CheckBox, FormOpenModal, ItemSelectType, SwitchBlock, Tag, TagsContainer } = FormKit;

export type WishErrors = { positions?: string; cities?: string };
type DesiredJobFormProps = {
  wishes: Wishes;
  change: (changed: Partial<Wishes>) => void;
  errors: WishErrors;
  setErrors: (errors: WishErrors) => void;
};

const mostPlaces = 3;

export function DesiredJobForm({ wishes, change, errors, setErrors }: DesiredJobFormProps) {
  const { config = {}, categories, cities = [], skills } = useAppSelector(state => state.systemState.systemConfigs);
  const { experience, salary } = wishes;
  const positions = wishes.positions ?? [];
  const places = wishes.cities ?? [];
  const known = positions.flatMap(({ id, name }) => (typeof id === 'number' ? [{ id, name }] : []));
  const free = positions.filter(({ id }) => typeof id !== 'number').map(({ name }) => name);
  const chosenExperience = optionAt(config.exp, experience ?? undefined);
  const chosenSalary = optionAt(config.salary, salary == null ? undefined : String(salary));

  const info = useRef<DesiredJobInfoHandle>(null);
  const positionPicker = useRef<PreferencePickerHandle>(null);
  const categoryPicker = useRef<PreferencePickerHandle>(null);
  const skillPicker = useRef<PreferencePickerHandle>(null);
  const experienceSheet = useRef<FilterSheetHandle>(null);
  const salarySheet = useRef<FilterSheetHandle>(null);
  const areaSheets = useRef<AreaSheetsHandle>(null);

  const choosePlace = () => {
    if (places.length < mostPlaces) areaSheets.current?.show();
    else setErrors({ ...errors, cities: 'Chỉ được chọn tối đa 3 địa điểm làm việc' });
  };
  const removePlace = (index: number) => {
    change({ cities: without(places, index) });
    setErrors({ ...errors, cities: undefined });
  };
  return (
    <View style={styles.form}>
      <View>
        <View style={styles.line}>
          <AppText style={styles.title} role="heading">
            Thiết lập công việc mong muốn
          </AppText>
          <Touchable aria-label="Tìm hiểu thêm" onPress={() => info.current?.show()}>
            <VectorIcon kind="regular" name="circle-info" size={18} color={ColorEnum.neutral40} />
          </Touchable>
        </View>
        <AppText style={styles.text}>Mimzo AI sẽ gợi ý việc làm, kết nối phù hợp với mong muốn của bạn.</AppText>
      </View>
      <SwitchBlock
        icon="square-info"
        title="Chia sẻ nhu cầu với nhà tuyển dụng"
        value={wishes.is_share_employer === 1}
        onAsyncPress={() => change({ is_share_employer: flip(wishes.is_share_employer) })}
      />
      <SwitchBlock
        icon="bell-on"
        title="Gửi thông báo việc làm tương tự"
        value={wishes.is_notification_similar_job === 1}
        onAsyncPress={() => change({ is_notification_similar_job: flip(wishes.is_notification_similar_job) })}
      />
      <FormField label="Vị trí công việc" required error={errors.positions}>
        <TagsContainer
          placeholder="Nhập vị trí công việc"
          invalid={Boolean(errors.positions)}
          onPress={() => positionPicker.current?.show()}
        >
          {positions.map(({ name }, index) => (
            <Tag key={`${index} ${name}`} text={name} onRemove={() => change({ positions: without(positions, index) })} />
          ))}
        </TagsContainer>
      </FormField>
      <FormField label="Ngành nghề">
        <TagsContainer placeholder="Nhập ngành nghề" onPress={() => categoryPicker.current?.show()}>
          {tagsOf(wishes.categories, categories, chosen => change({ categories: chosen }))}
        </TagsContainer>
      </FormField>
      <FormField label="Kinh nghiệm">
        <FormOpenModal
          value={chosenExperience?.name}
          placeholder="Chọn số năm kinh nghiệm"
          showDropdownIcon
          onPress={() => experienceSheet.current?.show()}
        />
      </FormField>
      <FormField label="Địa điểm làm việc" error={errors.cities}>
        <TagsContainer placeholder="Chọn địa điểm làm việc" invalid={Boolean(errors.cities)} showDropdownIcon onPress={choosePlace}>
          {places.map((place, index) => {
            const name = nameOfPlace(place, cities);
            return name && <Tag key={`${index} ${name}`} text={name} onRemove={() => removePlace(index)} />;
          })}
        </TagsContainer>
      </FormField>
      <CheckBox
        active={wishes.is_ready_move_new_location === 1}
        label="Sẵn sàng di chuyển sang địa điểm mới"
        onPress={() => change({ is_ready_move_new_location: flip(wishes.is_ready_move_new_location) })}
      />
      <FormField label="Mức lương">
        <FormOpenModal
          value={chosenSalary?.name}
          placeholder="Chọn mức lương"
          showDropdownIcon
          onPress={() => salarySheet.current?.show()}
        />
      </FormField>
      <FormField label="Kỹ năng">
        <TagsContainer placeholder="Chọn kỹ năng" showDropdownIcon onPress={() => skillPicker.current?.show()}>
          {tagsOf(wishes.skills, skills, chosen => change({ skills: chosen }))}
        </TagsContainer>
      </FormField>
      <Chips label="Cấp bậc mong muốn" options={levels} chosen={wishes.levels} onChange={chosen => change({ levels: chosen })} />
      <Chips
        label="Phúc lợi mong muốn"
        options={codesOf(config.welfare)}
        chosen={wishes.welfare}
        onChange={chosen => change({ welfare: chosen })}
      />
      <Chips
        label="Văn hoá và môi trường làm việc"
        options={codesOf(config.work_culture)}
        chosen={wishes.work_culture}
        onChange={chosen => change({ work_culture: chosen })}
      />

      <DesiredJobInfoSheet ref={info} />
      <PositionPicker
        ref={positionPicker}
        defaultSelected={known}
        defaultFreeItems={free}
        onSelect={(chosen, typed) => change({ positions: [...chosen, ...typed.map(name => ({ name }))] })}
      />
      <CategorySettingPicker
        ref={categoryPicker}
        defaultSelected={wishes.categories}
        onSelect={chosen => change({ categories: chosen.map(({ id }) => Number(id)) })}
      />
      <SkillSettingPicker
        ref={skillPicker}
        defaultSelected={wishes.skills}
        onSelect={chosen => change({ skills: chosen.map(({ id }) => Number(id)) })}
      />
      <ExperienceFilterSheet
        ref={experienceSheet}
        defaultSelected={chosenExperience && { ...chosenExperience, name: experienceName(chosenExperience.name) }}
        onSelect={choice => change({ experience: Number.parseInt(String(choice?.id), 10) || undefined })}
      />
      <SalaryFilterSheet ref={salarySheet} defaultSelected={chosenSalary} onSelect={choice => change({ salary: choice?.id })} />
      <AreaSheets
        ref={areaSheets}
        disableOptionAllCity
        disableDefaultSelected
        onSelect={({ city, district }) => {
          if (city && places.length < mostPlaces) change({ cities: [...places, { city_id: city.id, district_id: district?.id }] });
        }}
      />
    </View>
  );
}

type ChipsProps = { label: string; options: { code: number; name: string }[]; chosen?: number[]; onChange: (chosen: number[]) => void };

const Chips = ({ label, options, chosen, onChange }: ChipsProps) => (
  <FormField label={label}>
    <View style={styles.chips}>
      {options.map(({ code, name }) => (
        <ItemSelectType key={code} label={name} active={chosen?.includes(code)} onPress={() => onChange(toggle(chosen, code))} />
      ))}
    </View>
  </FormField>
);

const levels = [
  { code: Level.EMPLOYEE, name: 'Nhân viên' },
  { code: Level.MANAGER, name: 'Trưởng phòng' },
  { code: Level.DIRECTOR_AND_HIGHER, name: 'Giám đốc và cấp cao hơn' },
];

const flip = (bit: 0 | 1) => (bit === 1 ? 0 : 1);

/** Options in the order of their codes. */
const codesOf = (labels?: Record<string, string>) =>
  optionsOf(labels)
    .map(({ id, name }) => ({ code: Number(id), name }))
    .filter(({ code, name }) => Number.isInteger(code) && typeof name === 'string');

/** Ids that the configuration does not know show nothing. */
const tagsOf = (ids: number[] = [], records: Option[] = [], onChange: (ids: number[]) => void) =>
  ids.map((id, index) => {
    const record = records.find(each => each.id === id);
    return record && <Tag key={id} text={record.name} onRemove={() => onChange(without(ids, index))} />;
  });

function nameOfPlace({ city_id, district_id }: NonNullable<Wishes['cities']>[number], cities: City[]) {
  const province = cities.find(({ id }) => id === city_id)?.short_name;
  const district = cities.find(({ id }) => id === district_id)?.short_name;
  return province && district ? `${district} / ${province}` : province;
}

const styles = StyleSheet.create({
  form: { gap: 16, padding: 16, paddingBottom: 32 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1, fontSize: 18, lineHeight: 26, fontWeight: '700' },
  text: { marginTop: 4, fontSize: 14, lineHeight: 20, fontWeight: '400', color: ColorEnum.gray500 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
