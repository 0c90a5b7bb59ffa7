import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GenderEnum } from '#/features/profile/model';
import { ColorEnum } from '#/services/colors';
import { verticalScale } from '#/services/scaling';
import { AppText } from '#/UIComponents/AppText';
import { RadioMark } from '#/UIComponents/Form/ChoiceRow';
import { FormError } from '#/UIComponents/Form/FormError';
import { fieldStyles } from '#/UIComponents/Form/fieldStyles';
import { PickerField } from '#/UIComponents/Form/PickerField';
import { Tag } from '#/UIComponents/Form/Tag';
import { TagsContainer } from '#/UIComponents/Form/TagsContainer';
import { SvgIcon } from '#/UIComponents/Icon';
import { Touchable } from '#/UIComponents/Touchable';
import { VectorIcon } from '#/UIComponents/VectorIcon';

type GenderSettingFieldProps = {
  gender?: GenderEnum;
  onSelect: (gender: GenderEnum) => void;
  invalidMessage?: string;
  style?: StyleProp<ViewStyle>;
};

export const GenderSettingField = ({ gender, onSelect, invalidMessage, style }: GenderSettingFieldProps) => (
  <View style={styles.field}>
    <View style={[styles.options, style]}>
      {genders.map(({ value, name }) => {
        const isChosen = value === gender;
        return (
          <Touchable
            key={value}
            role="radio"
            aria-checked={isChosen}
            hitSlop={4}
            onPress={() => onSelect(value)}
            style={[styles.option, isChosen && styles.chosen, Boolean(invalidMessage) && fieldStyles.invalid]}
          >
            <AppText style={styles.name}>{name}</AppText>
            {isChosen ? <SvgIcon name="checkCircle" size={20} color={ColorEnum.main} /> : <RadioMark />}
          </Touchable>
        );
      })}
    </View>
    <InvalidMessage text={invalidMessage} />
  </View>
);
const genders = [
  { value: GenderEnum.Male, name: 'Nam' },
  { value: GenderEnum.Female, name: 'Nữ' },
];

type TagSettingFieldProps<Value> = {
  data?: Value[];
  renderTagLabel?: (value: Value) => string;
  placeHolder: string;
  onPress: () => void;
  onRemove: (index: number) => void;
  invalidMessage?: string;
};

export const TagSettingField = <Value,>({
  data = [],
  renderTagLabel = String,
  placeHolder,
  onPress,
  onRemove,
  invalidMessage,
}: TagSettingFieldProps<Value>) => (
  <View style={styles.field}>
    <TagsContainer placeholder={placeHolder} invalid={Boolean(invalidMessage)} showDropdownIcon onPress={onPress} style={styles.box}>
      {data.map((value, index) => {
        const label = renderTagLabel(value);
        return <Tag key={`${index} ${label}`} text={label} onRemove={() => onRemove(index)} />;
      })}
    </TagsContainer>
    <InvalidMessage text={invalidMessage} />
  </View>
);

type DropdownSettingFieldProps = { value?: string; placeHolder: string; onPress: () => void; invalidMessage?: string };

export const DropdownSettingField = ({ value, placeHolder, onPress, invalidMessage }: DropdownSettingFieldProps) => (
  <View style={styles.field}>
    <PickerField
      value={value}
      placeholder={placeHolder}
      invalid={Boolean(invalidMessage)}
      icon="chevron-down"
      onPress={onPress}
      style={styles.box}
    />
    <InvalidMessage text={invalidMessage} />
  </View>
);

const InvalidMessage = ({ text }: { text?: string }) =>
  text ? (
    <View style={styles.message}>
      <VectorIcon kind="regular" name="circle-info" size={14} color={ColorEnum.red50} />
      <FormError message={text} style={fieldStyles.fill} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  field: { gap: 4 },
  options: { flexDirection: 'row', gap: 12 },
  option: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: ColorEnum.neutral20,
    backgroundColor: ColorEnum.white,
  },
  chosen: { borderColor: ColorEnum.main, backgroundColor: ColorEnum.green100 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 22 },
  box: { minHeight: verticalScale(48) },
  message: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
