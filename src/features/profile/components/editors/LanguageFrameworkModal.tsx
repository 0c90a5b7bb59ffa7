import { type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '#/UIComponents/AppText';
import { Button } from '#/UIComponents/Button';
import { Cover } from '#/UIComponents/Cover';
import { PageHead } from './PickerPage';

export type LanguageFrameworkHandle = { show: () => void; close: () => void };
type LanguageFrameworkProps = { ref?: Ref<LanguageFrameworkHandle>; title?: string };

/** Explains the levels. */
export function LanguageFrameworkModal({ ref, title = 'Khung năng lực ngoại ngữ' }: LanguageFrameworkProps) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({ show: () => setOpen(true), close }));
  return (
    <Cover open={open} onClose={close} from="bottom" label={title}>
      <PageHead title={title} onClose={close} />
      <ScrollView style={styles.fill} contentContainerStyle={styles.levels}>
        {levels.map(([name, text]) => (
          <AppText key={name} style={styles.text}>
            <AppText style={[styles.text, styles.name]}>{name}:</AppText> {text}
          </AppText>
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <Button title="Tôi đã hiểu" onPress={close} />
      </View>
    </Cover>
  );
}

const levels = [
  [
    'Sơ cấp - Bậc 1',
    'Có thể giới thiệu bản thân và người khác, trả lời những câu hỏi đơn giản về bản thân. Có thể giao tiếp đơn giản nếu người đối thoại nói chậm, rõ ràng và sẵn sàng giúp đỡ.',
  ],
  [
    'Sơ cấp - Bậc 2',
    'Có thể trao đổi thông tin về những chủ đề đơn giản, quen thuộc hằng ngày. Có thể mô tả đơn giản về bản thân, môi trường xung quanh và những nhu cầu thiết yếu.',
  ],
  [
    'Trung cấp - Bậc 1',
    'Có thể nắm được ý chính và viết về các chủ đề quen thuộc. Có thể mô tả những trải nghiệm, sự kiện, giấc mơ, hy vọng, hoài bão và trình bày ngắn gọn lý do, ý kiến, kế hoạch của mình.',
  ],
  [
    'Trung cấp - Bậc 2',
    'Có thể hiểu văn bản phức tạp về các chủ đề cụ thể và trừu tượng trong lĩnh vực chuyên môn của mình. Có thể giao tiếp trôi chảy, tự nhiên; viết được văn bản dài, rõ ràng, nêu quan điểm, ưu điểm, nhược điểm và giải pháp chi tiết.',
  ],
  [
    'Cao cấp - Bậc 1',
    'Có thể hiểu các văn bản dài với phạm vi rộng. Có thể diễn đạt trôi chảy mà không cần tìm từ ngữ, sử dụng ngôn ngữ linh hoạt trong mọi lĩnh vực.',
  ],
  [
    'Cao cấp - Bậc 2',
    'Có thể dễ dàng hiểu ngôn ngữ nói và viết. Có thể tóm tắt thông tin nhanh, trôi chảy, chính xác và phân tích được các sắc thái ý nghĩa trong những tình huống phức tạp nhất.',
  ],
];

const styles = StyleSheet.create({
  fill: { flex: 1 },
  levels: { gap: 16, padding: 16 },
  text: { fontSize: 14, lineHeight: 22, fontWeight: '400' },
  name: { fontWeight: '700' },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
});
