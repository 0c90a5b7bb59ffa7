import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { configs } from '#/services/configs';
import { Actions } from '#/services/navigation';
import { utilities } from '#/services/utilities';
import { formatDisplayMonth } from '#/services/utilities/time';
import { AppText } from '#/UIComponents/AppText';
import { AnimatedCheckBox } from '#/UIComponents/Form/AnimatedCheckBox';
import { KeyboardScrollView } from '#/UIComponents/KeyboardScrollView';
import { NavBar } from '#/UIComponents/NavBar';
import { PageFooter } from '#/UIComponents/PageFooter';
import { RoundButton } from '#/UIComponents/RoundButton';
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
import { BorderedPickerField, BorderedTextInput, DateTimeField, FieldLabel } from './fields';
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
    <View style={styles.page}>
      <NavBar title={form.title} />
      <KeyboardScrollView
        contentContainerStyle={styles.body}
        footer={
          <PageFooter style={styles.foot}>
            <RoundButton title="Hủy" textColor={configs.mainColor} style={[styles.button, styles.cancel]} onPress={() => Actions.pop()} />
            <RoundButton
              title={isUpdate ? 'Cập nhật' : 'Thêm mới'}
              backgroundColor={configs.mainColor}
              style={styles.button}
              onPress={submit}
            />
          </PageFooter>
        }
      >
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
          <Labelled label="Mô tả chi tiết">
            <BorderedTextInput
              aria-label="Mô tả chi tiết"
              multiline
              placeholder={form.description}
              value={held.description ?? ''}
              onChangeText={description => change({ description })}
              containerStyles={styles.description}
            />
          </Labelled>
        )}
        {form.attachments && (
          <BlockAttachments
            words={form.attachments}
            photoTitle={`Cập nhật ảnh ${form.noun}`}
            attachments={held.attachments ?? []}
            onChange={changeAttachments}
          />
        )}
      </KeyboardScrollView>
    </View>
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
    <Labelled label={label} required={Boolean(missing)}>
      <BorderedTextInput
        aria-label={label}
        placeholder={placeholder}
        keyboardType={keyboardType}
        value={String(rest.item[name] ?? '')}
        onChangeText={text => rest.onChange({ [name]: text })}
      />
    </Labelled>
  );
}

const Labelled = ({ label, required, children }: { label: string; required?: boolean; children: ReactNode }) => (
  <View style={styles.field}>
    <FieldLabel title={label} required={required} />
    {children}
  </View>
);

function Pick({ field: { kind, label, placeholder, missing }, item, onChange }: FieldProps<PickField>) {
  const [show, setShow] = useState(false);
  const picker = { show, onClose: () => setShow(false) };
  return (
    <Labelled label={label} required={Boolean(missing)}>
      <BorderedPickerField value={item[namesOfPicks[kind]]} placeholder={placeholder} onPress={() => setShow(true)} />
      {kind === 'company' && (
        <CompanyPickerModal {...picker} onSelectCompany={({ id, name }) => onChange({ company_id: id, company_name: name })} />
      )}
      {kind === 'school' && (
        <SchoolPickerModal {...picker} onSelectSchool={({ id, name }) => onChange({ school_id: id, school_name: name })} />
      )}
      {(kind === 'major' || kind === 'position') && (
        <SuggestionPickerModal {...picker} dataType={kind} onSelect={text => onChange({ [namesOfPicks[kind]]: text })} />
      )}
    </Labelled>
  );
}

/** The end is not asked for while the item goes on. */
function Months({ field: { label, months, ongoing }, item, onChange, goesOn, onGoesOn }: FieldProps<MonthsField>) {
  return (
    <Labelled label={label} required={months.some(({ missing }) => missing)}>
      <View style={styles.months}>
        {months.map(month => !(month.of === 'end' && goesOn) && <Month key={month.of} field={month} item={item} onChange={onChange} />)}
      </View>
      {ongoing && <AnimatedCheckBox text={ongoing.label} isChecked={goesOn} onPress={onGoesOn} />}
    </Labelled>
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
  page: { flex: 1, backgroundColor: ColorEnum.white },
  body: { gap: 16, padding: 16, paddingBottom: 120 },
  field: { gap: 8 },
  months: { flexDirection: 'row', gap: 12 },
  month: { flex: 1, gap: 4 },
  caption: { fontSize: 13, lineHeight: 18, color: ColorEnum.gray500 },
  description: { height: 120 },
  foot: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  cancel: { borderWidth: 1, borderColor: configs.mainColor, backgroundColor: ColorEnum.white },
});
