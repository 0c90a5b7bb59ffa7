import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorEnum } from '#/services/colors';
import { Actions, type ScreenProps } from '#/services/navigation';
import { AboveKeyboard } from '#/UIComponents/AboveKeyboard';
import { FormLabel } from '#/UIComponents/Form/FormLabel';
import { Touchable } from '#/UIComponents/Touchable';
import { useBottomInset } from '#/UIComponents/useKeyboardHeight';
import { VectorIcon } from '#/UIComponents/VectorIcon';
import { BlockEditorHeader } from '../../components/blocks/BlockEditorHeader';
import { BlockFooter } from '../../components/blocks/BlockFooter';
import { blockEditorStyles } from '../../components/blocks/blockEditorStyles';
import { RichTextEditor, type RichTextEditorHandle, type TextAction } from '../../components/blocks/RichTextEditor';
import { RichTextToolbar } from '../../components/blocks/RichTextToolbar';
import { useUnfinished } from '../../unfinished';

/** Where the formatted texts of a CV are written. */
export function HTMLEditor({ name, label, required, placeholder, action, initValue, onSave, navigation }: ScreenProps<'HTMLEditor'>) {
  const editor = useRef<RichTextEditorHandle>(null);
  const [focused, setFocused] = useState(true);
  const [active, setActive] = useState<TextAction[]>([]);
  const bottom = useBottomInset();

  useUnfinished(() => {
    const html = editor.current?.known() ?? initValue;
    return html === initValue ? {} : { [name]: html };
  });
  const close = () => Actions.pop();
  const save = async () => {
    const html = await editor.current?.read();
    if (html === undefined || !navigation.isFocused()) return;
    onSave(html);
    close();
  };
  return (
    <View style={blockEditorStyles.screen}>
      <BlockEditorHeader title={action} editable={false} onCancel={close} onSave={save} />
      <AboveKeyboard style={styles.page}>
        <View style={styles.label}>
          <FormLabel label={label} required={required} />
        </View>
        <RichTextEditor ref={editor} {...{ initValue, label, placeholder }} onFocus={setFocused} onActive={setActive} />
        {focused ? (
          <View style={[styles.tools, { paddingBottom: bottom + 8 }]}>
            <Touchable aria-label="Xong" onPress={() => editor.current?.blur()} style={styles.done}>
              <VectorIcon kind="regular" name="check" size={20} color={ColorEnum.main} />
            </Touchable>
            <RichTextToolbar active={active} onAct={tool => editor.current?.act(tool)} />
          </View>
        ) : (
          <BlockFooter title="Lưu" onPress={save} cancel={{ title: 'Huỷ', onPress: close }} />
        )}
      </AboveKeyboard>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  label: { paddingHorizontal: 16, paddingTop: 16 },
  tools: { borderTopWidth: 1, borderTopColor: ColorEnum.neutral20, backgroundColor: ColorEnum.white },
  done: { alignSelf: 'flex-end', width: 48, height: 40, marginRight: 8, alignItems: 'center', justifyContent: 'center' },
});
