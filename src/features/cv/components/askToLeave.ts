import { Actions } from '#/services/navigation';
import { utilities } from '#/services/utilities';

/** Asks before an editor with changes closes. The question lies above it, so both go. */
export function askToLeave(onLeave?: () => void) {
  const leave = () => {
    onLeave?.();
    Actions.pop();
    Actions.pop();
  };
  utilities.showConfirm('Thông báo', question, 'Ở lại', 'Hủy', undefined, leave);
}

const question = 'Nếu Hủy, hệ thống sẽ không lưu lại những thay đổi của bạn. Bạn có chắc chắn muốn Hủy không?';
