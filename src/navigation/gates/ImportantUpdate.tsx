import { images } from '#/services/images';
import { utilities } from '#/services/utilities';
import { Button } from '#/UIComponents/Button';
import { GatePage } from './GatePage';

/** The server no longer talks to this version. */
export function ImportantUpdate() {
  return (
    <GatePage
      picture={images.update}
      title="Hệ thống đã được nâng cấp."
      text="Để trải nghiệm những cải tiến tốt hơn về giao diện và tính năng. Vui lòng cập nhật lên phiên bản mới nhất."
    >
      <Button title="Cập nhật ngay" icon="download" onPress={() => utilities.openAppStore()} style={{ alignSelf: 'stretch' }} />
    </GatePage>
  );
}
