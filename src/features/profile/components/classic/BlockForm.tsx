import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { utilities } from '#/services/utilities';
import { formatDisplayMonth } from '#/services/utilities/time';
import { AppText } from '#/UIComponents/AppText';
import { AnimatedCheckBox } from '#/UIComponents/Form/AnimatedCheckBox';
import type { ProfileAttachment, ProfileSection } from '../../model';
import { useItemChange } from '../editors/ItemPage';
import { type AnyItem, monthOf } from '../editors/itemForm';
import { BlockAttachments } from './BlockAttachments';
import {
  type BlockField,
  faultOf,
  isOngoing,
  type MonthField,
  type MonthsField,
  namesOfPicks,
  type PickField,
  savedItem,
} from './blockForm';
import { type Block, blocks } from './blocks';
import { ClassicForm, DescriptionField, LabelledField } from './ClassicForm';
import { BorderedPickerField, BorderedTextInput, DateTimeField } from './fields';
import { CompanyPickerModal, SchoolPickerModal, SuggestionPickerModal } from './pickers';

type BlockFormProps = {
  section: ProfileSection;
  /** Changes this item; without one it adds a new one. */
  item?: AnyItem;
  at?: number;
  route: { key: string };
  /** One that has been edited, at its place */
  attachment?: ProfileAttachment;
  index?: number;
};

/** The classic form of every section. It tells the first thing that is wrong when it is asked to save. */
export function BlockForm({ section, item, at, route, attachment, index }: BlockFormProps) {
  const form: Block = blocks[section];
  const [held, setHeld] = useState<AnyItem>(item ?? {});
  const [goesOn, setGoesOn] = useState(() => Boolean(item) && isOngoing(form.fields, held));
  const { isUpdate, save } = useItemChange({ section, item, at, form: route.key, isFirst: true });
  const change = (values: AnyItem) => setHeld(last => ({ ...last, ...values }));
  const changeAttachments = (next: (attachments: ProfileAttachment[]) => ProfileAttachment[]) =>
    setHeld(last => ({ ...last, attachments: next(last.attachments ?? []) }));

  const [taken, setTaken] = useState(attachment);
  if (attachment !== taken) {
    setTaken(attachment);
    if (attachment) changeAttachments(list => list.map((other, place) => (place === index ? attachment : other)));
  }

  const submit = () => {
    const fault = faultOf(form.fields, held, goesOn);
    if (fault) utilities.showMessage(fault);
    else save(savedItem(form, held, goesOn));
  };
  return (
    <ClassicForm title={form.title} button={isUpdate ? 'Cập nhật' : 'Thêm mới'} onSave={submit}>
      {form.fields.map(field => (
        <Field
          key={field.label}
          field={field}
          item={held}
          onChange={change}
          goesOn={goesOn}
          onGoesOn={() => {
            setGoesOn(!goesOn);
            change({ end_month: null, end_year: null });
          }}
        />
      ))}
      {form.description && (
        <DescriptionField
          placeholder={form.description}
          value={held.description ?? ''}
          onChangeText={description => change({ description })}
        />
      )}
      {form.attachments && (
        <BlockAttachments
          words={form.attachments}
          photoTitle={`Cập nhật ảnh ${form.noun}`}
          attachments={held.attachments ?? []}
          onChange={changeAttachments}
        />
      )}
    </ClassicForm>
  );
}

type FieldProps<Kind = BlockField> = {
  field: Kind;
  item: AnyItem;
  onChange: (values: AnyItem) => void;
  goesOn: boolean;
  onGoesOn: () => void;
};

function Field({ field, ...rest }: FieldProps) {
  if (field.kind === 'months') return <Months field={field} {...rest} />;
  if (field.kind !== 'text') return <Pick field={field} {...rest} />;
  const { name, label, placeholder, keyboardType, missing } = field;
  return (
    <LabelledField label={label} required={Boolean(missing)}>
      <BorderedTextInput
        placeholder={placeholder}
        keyboardType={keyboardType}
        value={String(rest.item[name] ?? '')}
        onChangeText={text => rest.onChange({ [name]: text })}
      />
    </LabelledField>
  );
}

function Pick({ field: { kind, label, placeholder, missing }, item, onChange }: FieldProps<PickField>) {
  const [show, setShow] = useState(false);
  const picker = { show, onClose: () => setShow(false) };
  const value = item[namesOfPicks[kind]];
  return (
    <LabelledField label={label} required={Boolean(missing)}>
      <BorderedPickerField value={value} placeholder={placeholder} onPress={() => setShow(true)} />
      {kind === 'company' && (
        <CompanyPickerModal {...picker} onSelectCompany={({ id, name }) => onChange({ company_id: id, company_name: name })} />
      )}
      {kind === 'school' && (
        <SchoolPickerModal {...picker} onSelectSchool={({ id, name }) => onChange({ school_id: id, school_name: name })} />
      )}
      {(kind === 'major' || kind === 'position') && (
        <SuggestionPickerModal {...picker} dataType={kind} onSelect={text => onChange({ [namesOfPicks[kind]]: text })} />
      )}
    </LabelledField>
  );
}

/** The end is not asked for while the item goes on. */
function Months({ field: { label, months, ongoing }, item, onChange, goesOn, onGoesOn }: FieldProps<MonthsField>) {
  return (
    <LabelledField label={label} required={months.some(({ missing }) => missing)}>
      <View style={styles.months}>
        {months.map(month => !(month.of === 'end' && goesOn) && <Month key={month.of} field={month} item={item} onChange={onChange} />)}
      </View>
      {ongoing && <AnimatedCheckBox text={ongoing.label} isChecked={goesOn} onPress={onGoesOn} />}
    </LabelledField>
  );
}

type MonthProps = Pick<FieldProps<MonthField>, 'field' | 'item' | 'onChange'>;
function Month({ field: { of, caption, text }, item, onChange }: MonthProps) {
  const [month, year] = [item[`${of}_month`], item[`${of}_year`]];
  const value = monthOf(month, year);
  return (
    <View style={styles.month}>
      {caption && <AppText style={styles.caption}>{caption}</AppText>}
      <DateTimeField
        text={value ? `${formatDisplayMonth(month)}/${year}` : text}
        value={value}
        label={caption}
        onSelectDateTime={picked => {
          const [newMonth, newYear] = picked.split('/');
          onChange({ [`${of}_month`]: newMonth, [`${of}_year`]: newYear });
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  months: { flexDirection: 'row', gap: 12 },
  month: { flex: 1, gap: 4 },
  caption: { fontSize: 13, lineHeight: 18, color: ColorEnum.gray500 },
});
