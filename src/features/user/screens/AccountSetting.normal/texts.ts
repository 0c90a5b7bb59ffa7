export const noCV = 'Bạn chưa có CV, vui lòng tạo CV để bật tìm việc.';
