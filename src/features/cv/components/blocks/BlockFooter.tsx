import { View } from 'react-native';
import { Button } from '#/UIComponents/Button';
import { useBottomInset } from '#/UIComponents/useKeyboardHeight';
import { blockEditorStyles } from './blockEditorStyles';

/** The bar under every block with the button that finishes it; what cancels it stands before. */
export function BlockFooter({ title, onPress, cancel }: BlockFooterProps) {
  const bottom = useBottomInset();
  return (
    <View style={[blockEditorStyles.footer, { paddingBottom: bottom + 16 }]}>
      {cancel && <Button kind="secondary" {...cancel} style={blockEditorStyles.footerButton} />}
      <Button title={title} onPress={onPress} style={blockEditorStyles.footerButton} />
    </View>
  );
}
type BlockFooterProps = { title: string; onPress: () => void; cancel?: { title: string; onPress: () => void; kind?: 'outline' } };
