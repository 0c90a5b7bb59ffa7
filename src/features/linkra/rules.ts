export type Rule = { title: string; detail: string };

/** What a user accepts before the first message. */
export const rules: Rule[] = [
  {
    title: '1.  Phiên bản 4.2.1',
    detail:
      'Phiên bản hiện tại là phiên bản thử nghiệm. Trong quá trình sử dụng có thể xảy ra lỗi và một số chức năng có thể chưa hoạt động tốt.',
  },
  {
    title: ' 2. Giới hạn tạo cuộc hội thoại mới mỗi ngày.',
    detail:
      'Mỗi tài khoản ứng viên được tạo tối đa 5 cuộc hội thoại mới mỗi ngày. Mỗi tài khoản nhà tuyển dụng được tạo tối đa 100 cuộc hội thoại mới mỗi ngày.',
  },
  {
    title: '3. Lịch sự khi tương tác, trao đổi.',
    detail:
      'Hãy giữ thái độ lịch sự khi trao đổi. Không gửi hoặc tiếp tay cho việc gửi nội dung không phù hợp, tin nhắn quảng cáo hoặc tin nhắn tự động với số lượng lớn.',
  },
  {
    title: '4. Nghiêm cấm thực hiện hành vi lừa đảo.',
    detail:
      'Không thực hiện hành vi lừa đảo hoặc có dấu hiệu lừa đảo qua Linkra. Không yêu cầu hoặc thu thập dữ liệu nhạy cảm. Không lừa người dùng khác chia sẻ thông tin. Không mạo danh người khác hoặc cung cấp thông tin sai lệch về bản thân. Không quấy rối, đe dọa người khác. Không xúi giục người khác thực hiện những hành vi trên.',
  },
  {
    title: '5. Không sử dụng các phần mềm độc hại.',
    detail:
      'Không phát tán phần mềm độc hại, vi-rút, trojan, tệp lỗi hoặc mã phá hoại có thể gây hại hoặc cản trở hoạt động của mạng lưới, máy chủ hay cơ sở hạ tầng khác của Velka và của các bên khác.',
  },
  {
    title: '6. Sử dụng tài khoản không đúng mục đích',
    detail:
      'Không sử dụng Linkra để quảng bá, tổ chức hoặc tham gia các hoạt động trái pháp luật, hoặc để phát tán nội dung chống phá Nhà nước Việt Nam.',
  },
  {
    title: '7. Vô hiệu hóa tài khoản không tuân thủ chính sách.',
    detail:
      'Velka có thể vô hiệu hóa những tài khoản vi phạm các quy định trên. Nếu bạn cho rằng đây là nhầm lẫn, vui lòng liên hệ bộ phận hỗ trợ.',
  },
];
