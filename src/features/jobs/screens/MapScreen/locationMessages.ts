import { Platform } from 'react-native';
import { linking } from '#/platform/linking';
import { utilities } from '#/services/utilities';

export function showLocationUnavailable() {
  if (Platform.OS !== 'ios') return utilities.showMessage('Tính năng định vị không khả dụng trên thiết bị của bạn');
  utilities.showConfirm(
    'Xác định vị trí',
    'Bạn hãy vào Cặt đặt -> Quyền riêng tư -> Dịch vụ định vị, và bật Dịch vụ định vị để sử dụng tính năng định vị',
    'Đã hiểu',
    'Hủy',
  );
}

export const askForLocation = () =>
  utilities.showConfirm(
    'Xác định vị trí',
    'Bạn có muốn cho phép ứng dụng xác định vị trí của bạn?\n (vào Cài Đặt để cấp quyền)',
    'Có',
    'Không',
    linking.openSettings,
  );
