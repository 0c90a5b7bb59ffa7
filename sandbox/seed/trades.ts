/** What the invented employers hire for: the source of every job text. */
export type Trade = {
  category: string;
  /** Every company hires for these, not only those of the trade. */
  everywhere?: true;
  skills: string[];
  tasks: string[];
  requirements: string[];
  /** Title, salary in million dong a month, years of experience and level. */
  positions: [title: string, from: number, to: number, years: number, level: string][];
};

export const trades: Trade[] = [
  {
    category: 'Kinh doanh / Bán hàng',
    everywhere: true,
    skills: ['Bán hàng', 'Đàm phán', 'Tư vấn khách hàng', 'Chốt đơn', 'Excel', 'Tìm kiếm khách hàng', 'Chăm sóc đại lý'],
    tasks: [
      'Tìm kiếm, tiếp cận khách hàng mới qua điện thoại, mạng xã hội và gặp trực tiếp',
      'Tư vấn sản phẩm, báo giá và đàm phán hợp đồng với khách hàng',
      'Theo dõi tiến độ giao hàng, công nợ và chăm sóc khách hàng sau bán',
      'Xây dựng kế hoạch bán hàng theo tuần, tháng và báo cáo kết quả cho quản lý',
      'Phối hợp với bộ phận marketing triển khai các chương trình khuyến mại tại khu vực phụ trách',
      'Thu thập thông tin thị trường, đối thủ và đề xuất giải pháp tăng doanh số',
    ],
    requirements: [
      'Giao tiếp tự tin, kiên trì và chịu được áp lực doanh số',
      'Có máy tính cá nhân và phương tiện đi lại',
      'Sử dụng tốt tin học văn phòng, ưu tiên biết dùng phần mềm quản lý khách hàng',
      'Ưu tiên ứng viên đã có sẵn tệp khách hàng trong ngành',
    ],
    positions: [
      ['Nhân Viên Kinh Doanh', 10, 25, 0, 'Nhân viên'],
      ['Nhân Viên Tư Vấn Bán Hàng Tại Showroom', 9, 18, 0, 'Nhân viên'],
      ['Trưởng Nhóm Kinh Doanh', 20, 35, 2, 'Trưởng nhóm'],
      ['Chuyên Viên Phát Triển Thị Trường (B2B)', 15, 30, 1, 'Nhân viên'],
      ['Giám Đốc Kinh Doanh Vùng', 50, 80, 5, 'Giám đốc'],
      ['Cộng Tác Viên Bán Hàng Cuối Tuần', 3, 6, 0, 'Nhân viên'],
    ],
  },
  {
    category: 'Marketing / Truyền thông',
    everywhere: true,
    skills: ['Content Marketing', 'Facebook Ads', 'Google Ads', 'SEO', 'Canva', 'Lập kế hoạch', 'Viết kịch bản video', 'Google Analytics'],
    tasks: [
      'Lên ý tưởng, viết nội dung cho fanpage, website và các kênh video ngắn',
      'Triển khai, theo dõi và tối ưu ngân sách quảng cáo trên các nền tảng số',
      'Phối hợp với thiết kế để sản xuất hình ảnh, video theo kế hoạch tháng',
      'Đo lường hiệu quả chiến dịch và báo cáo định kỳ kèm đề xuất cải tiến',
      'Làm việc với báo chí, KOL và đối tác truyền thông cho các sự kiện ra mắt sản phẩm',
    ],
    requirements: [
      'Viết tốt, nhạy với xu hướng và chỉn chu trong câu chữ',
      'Có sản phẩm hoặc chiến dịch đã thực hiện để gửi kèm CV',
      'Biết đọc số liệu và ra quyết định dựa trên số liệu',
      'Chủ động, quản lý được nhiều đầu việc cùng lúc',
    ],
    positions: [
      ['Chuyên Viên Content Marketing', 10, 16, 1, 'Nhân viên'],
      ['Digital Marketing Executive', 12, 20, 2, 'Nhân viên'],
      ['Trưởng Phòng Marketing', 30, 45, 4, 'Trưởng/Phó phòng'],
      ['Thực Tập Sinh Marketing', 3, 5, 0, 'Thực tập sinh'],
      ['Nhân Viên Livestream Bán Hàng', 8, 15, 0, 'Nhân viên'],
    ],
  },
  {
    category: 'IT phần mềm',
    skills: ['JavaScript', 'TypeScript', 'React', 'React Native', 'Node.js', 'Java', 'SQL', 'Git', 'Docker', 'Kiểm thử phần mềm', 'Agile'],
    tasks: [
      'Tham gia phân tích yêu cầu, thiết kế và phát triển tính năng mới của sản phẩm',
      'Viết mã rõ ràng, có kiểm thử tự động và tham gia review code cùng nhóm',
      'Phối hợp với thiết kế và quản lý sản phẩm để đưa tính năng tới người dùng',
      'Theo dõi hệ thống đang chạy, tìm nguyên nhân và xử lý sự cố',
      'Viết tài liệu kỹ thuật và hướng dẫn thành viên mới',
      'Đề xuất cải tiến về hiệu năng, bảo mật và quy trình làm việc',
    ],
    requirements: [
      'Nắm vững cấu trúc dữ liệu, giải thuật và nguyên tắc thiết kế phần mềm',
      'Đọc hiểu tài liệu tiếng Anh tốt',
      'Có kinh nghiệm làm việc theo mô hình Agile/Scrum là lợi thế',
      'Ham học hỏi, sẵn sàng nhận và cho phản hồi thẳng thắn',
    ],
    positions: [
      ['Lập Trình Viên React Native', 20, 40, 2, 'Nhân viên'],
      ['Kỹ Sư Phần Mềm Backend (Java/Node.js)', 25, 50, 3, 'Nhân viên'],
      ['Frontend Developer (ReactJS)', 15, 30, 1, 'Nhân viên'],
      ['Nhân Viên Kiểm Thử Phần Mềm (Tester)', 12, 22, 1, 'Nhân viên'],
      ['Trưởng Nhóm Kỹ Thuật', 50, 75, 5, 'Trưởng nhóm'],
      ['Thực Tập Sinh Lập Trình Web', 4, 7, 0, 'Thực tập sinh'],
      ['Chuyên Viên Phân Tích Nghiệp Vụ (Business Analyst)', 18, 35, 2, 'Nhân viên'],
    ],
  },
  {
    category: 'Kế toán / Kiểm toán',
    everywhere: true,
    skills: ['Kế toán tổng hợp', 'Báo cáo thuế', 'Excel', 'Phần mềm kế toán', 'Quyết toán', 'Đối chiếu công nợ'],
    tasks: [
      'Kiểm tra, hạch toán và lưu trữ chứng từ phát sinh hằng ngày',
      'Theo dõi công nợ phải thu, phải trả và đối chiếu với khách hàng, nhà cung cấp',
      'Lập báo cáo thuế, báo cáo tài chính theo tháng, quý, năm',
      'Phối hợp kiểm kê kho, tài sản định kỳ',
      'Làm việc với cơ quan thuế, kiểm toán khi có yêu cầu',
    ],
    requirements: [
      'Tốt nghiệp chuyên ngành Kế toán, Kiểm toán, Tài chính',
      'Cẩn thận, trung thực và có trách nhiệm với số liệu',
      'Thành thạo Excel và ít nhất một phần mềm kế toán',
    ],
    positions: [
      ['Kế Toán Tổng Hợp', 12, 18, 2, 'Nhân viên'],
      ['Nhân Viên Kế Toán Bán Hàng', 8, 12, 1, 'Nhân viên'],
      ['Kế Toán Trưởng', 25, 40, 5, 'Trưởng/Phó phòng'],
      ['Kế Toán Kho', 8, 11, 0, 'Nhân viên'],
    ],
  },
  {
    category: 'Hành chính / Văn phòng',
    everywhere: true,
    skills: ['Tin học văn phòng', 'Soạn thảo văn bản', 'Sắp xếp công việc', 'Tiếng Anh giao tiếp', 'Lễ tân'],
    tasks: [
      'Đón tiếp khách, tiếp nhận điện thoại và chuyển tới bộ phận liên quan',
      'Soạn thảo, lưu trữ hợp đồng, công văn và hồ sơ',
      'Quản lý văn phòng phẩm, tài sản và đặt lịch phòng họp',
      'Hỗ trợ tổ chức sự kiện nội bộ, đặt vé và khách sạn cho ban lãnh đạo',
    ],
    requirements: ['Ngoại hình ưa nhìn, giọng nói dễ nghe', 'Gọn gàng, đúng giờ và chu đáo', 'Thành thạo Word, Excel, PowerPoint'],
    positions: [
      ['Nhân Viên Hành Chính Văn Phòng', 8, 11, 0, 'Nhân viên'],
      ['Thư Ký Tổng Giám Đốc', 15, 22, 2, 'Nhân viên'],
      ['Lễ Tân Văn Phòng', 7, 10, 0, 'Nhân viên'],
    ],
  },
  {
    category: 'Nhân sự',
    everywhere: true,
    skills: ['Tuyển dụng', 'Phỏng vấn', 'Luật lao động', 'Tính lương', 'Đào tạo nội bộ', 'Truyền thông nội bộ'],
    tasks: [
      'Đăng tin, tìm kiếm, sàng lọc hồ sơ và phỏng vấn ứng viên',
      'Theo dõi chấm công, tính lương và các chế độ bảo hiểm cho nhân viên',
      'Tổ chức đào tạo hội nhập và các hoạt động gắn kết',
      'Xây dựng quy trình, chính sách nhân sự phù hợp với từng giai đoạn của công ty',
    ],
    requirements: [
      'Hiểu luật lao động, luật bảo hiểm xã hội',
      'Lắng nghe tốt, giữ bí mật thông tin',
      'Ưu tiên ứng viên từng tuyển số lượng lớn',
    ],
    positions: [
      ['Chuyên Viên Tuyển Dụng', 10, 16, 1, 'Nhân viên'],
      ['Nhân Viên C&B', 12, 18, 2, 'Nhân viên'],
      ['Trưởng Phòng Nhân Sự', 30, 45, 5, 'Trưởng/Phó phòng'],
      ['Thực Tập Sinh Nhân Sự', 3, 4, 0, 'Thực tập sinh'],
    ],
  },
  {
    category: 'Chăm sóc khách hàng',
    everywhere: true,
    skills: ['Giao tiếp qua điện thoại', 'Xử lý khiếu nại', 'Tốc độ gõ phím', 'Kiên nhẫn', 'Phần mềm CRM'],
    tasks: [
      'Tiếp nhận và giải đáp thắc mắc của khách hàng qua tổng đài, email và tin nhắn',
      'Ghi nhận phản ánh, phối hợp với các bộ phận để xử lý đúng hạn',
      'Gọi khảo sát mức độ hài lòng sau khi khách sử dụng dịch vụ',
      'Cập nhật thông tin khách hàng lên hệ thống',
    ],
    requirements: [
      'Giọng nói rõ ràng, không nói ngọng, không nói lắp',
      'Làm việc theo ca xoay, nghỉ 1 ngày trong tuần',
      'Bình tĩnh khi gặp khách hàng khó tính',
    ],
    positions: [
      ['Nhân Viên Chăm Sóc Khách Hàng', 8, 12, 0, 'Nhân viên'],
      ['Nhân Viên Trực Tổng Đài Ca Tối', 6, 9, 0, 'Nhân viên'],
      ['Trưởng Nhóm Chăm Sóc Khách Hàng', 14, 20, 2, 'Trưởng nhóm'],
    ],
  },
  {
    category: 'Thiết kế / Mỹ thuật',
    skills: ['Photoshop', 'Illustrator', 'Figma', 'Premiere', 'After Effects', 'Dàn trang', 'Tư duy thẩm mỹ'],
    tasks: [
      'Thiết kế ấn phẩm truyền thông, bao bì và hình ảnh cho các kênh số',
      'Phối hợp với nội dung để lên concept cho từng chiến dịch',
      'Thiết kế giao diện web, ứng dụng và xây dựng thư viện thành phần dùng chung',
      'Quay, dựng video ngắn theo kịch bản',
    ],
    requirements: [
      'Gửi kèm portfolio khi ứng tuyển',
      'Có gu thẩm mỹ tốt và biết lắng nghe góp ý',
      'Thành thạo bộ công cụ thiết kế thông dụng',
    ],
    positions: [
      ['Nhân Viên Thiết Kế Đồ Họa', 10, 16, 1, 'Nhân viên'],
      ['UI/UX Designer', 18, 32, 2, 'Nhân viên'],
      ['Nhân Viên Quay Dựng Video', 10, 18, 1, 'Nhân viên'],
    ],
  },
  {
    category: 'Xây dựng / Kiến trúc',
    skills: ['AutoCAD', 'Revit', 'Bóc tách khối lượng', 'Giám sát thi công', 'Đọc bản vẽ', 'An toàn lao động'],
    tasks: [
      'Giám sát chất lượng, tiến độ và an toàn tại công trường',
      'Bóc tách khối lượng, lập dự toán và hồ sơ thanh toán',
      'Triển khai bản vẽ thi công, bản vẽ hoàn công',
      'Làm việc với chủ đầu tư, tư vấn giám sát và thầu phụ',
    ],
    requirements: [
      'Tốt nghiệp đại học chuyên ngành Xây dựng, Kiến trúc',
      'Sẵn sàng đi công trình theo phân công',
      'Có chứng chỉ hành nghề là lợi thế',
    ],
    positions: [
      ['Kỹ Sư Giám Sát Công Trình', 15, 25, 2, 'Nhân viên'],
      ['Kiến Trúc Sư Thiết Kế Nội Thất', 14, 25, 2, 'Nhân viên'],
      ['Chỉ Huy Trưởng Công Trình', 30, 45, 5, 'Trưởng nhóm'],
      ['Họa Viên Kiến Trúc', 9, 14, 0, 'Nhân viên'],
    ],
  },
  {
    category: 'Sản xuất / Cơ khí',
    skills: ['Vận hành máy CNC', 'Quản lý chất lượng', 'SolidWorks', '5S', 'Bảo trì thiết bị', 'Đo kiểm'],
    tasks: [
      'Vận hành, theo dõi thông số của dây chuyền theo hướng dẫn',
      'Kiểm tra chất lượng sản phẩm đầu vào, đầu ra và lập biên bản lỗi',
      'Bảo trì, bảo dưỡng thiết bị theo kế hoạch',
      'Tham gia cải tiến quy trình nhằm giảm hao hụt và tăng năng suất',
    ],
    requirements: [
      'Sức khỏe tốt, làm việc được theo ca',
      'Tuân thủ nội quy an toàn lao động',
      'Tốt nghiệp trung cấp trở lên các ngành kỹ thuật',
    ],
    positions: [
      ['Kỹ Sư Cơ Khí', 12, 20, 1, 'Nhân viên'],
      ['Nhân Viên QA/QC', 9, 14, 0, 'Nhân viên'],
      ['Công Nhân Vận Hành Máy', 8, 13, 0, 'Nhân viên'],
      ['Quản Đốc Xưởng Sản Xuất', 25, 35, 5, 'Trưởng/Phó phòng'],
    ],
  },
  {
    category: 'Điện / Điện tử',
    skills: ['PLC', 'Đọc sơ đồ mạch', 'Điện công nghiệp', 'Hàn mạch', 'Tự động hóa'],
    tasks: [
      'Lắp đặt, đấu nối tủ điện và hệ thống điều khiển',
      'Xử lý sự cố điện trong nhà máy, tòa nhà',
      'Lập trình và hiệu chỉnh thiết bị tự động hóa',
      'Lập kế hoạch vật tư và nhật ký bảo trì',
    ],
    requirements: ['Có chứng chỉ an toàn điện', 'Đọc hiểu bản vẽ kỹ thuật', 'Chấp nhận đi công tác ngắn ngày'],
    positions: [
      ['Kỹ Sư Điện Tự Động Hóa', 15, 28, 2, 'Nhân viên'],
      ['Nhân Viên Kỹ Thuật Tòa Nhà', 9, 12, 0, 'Nhân viên'],
      ['Kỹ Thuật Viên Lắp Đặt Điện Mặt Trời', 10, 16, 1, 'Nhân viên'],
    ],
  },
  {
    category: 'Kho vận / Logistics',
    skills: ['Khai báo hải quan', 'Quản lý kho', 'Incoterms', 'Lái xe', 'Điều phối vận tải', 'Tiếng Anh thương mại'],
    tasks: [
      'Lập kế hoạch nhập, xuất hàng và sắp xếp kho theo quy định',
      'Chuẩn bị chứng từ, khai báo hải quan và theo dõi lô hàng',
      'Điều phối xe, tài xế để giao hàng đúng hẹn',
      'Kiểm kê, đối chiếu số lượng tồn cuối ngày',
    ],
    requirements: ['Nhanh nhẹn, trung thực', 'Biết sử dụng phần mềm quản lý kho', 'Có bằng lái B2 là lợi thế'],
    positions: [
      ['Nhân Viên Chứng Từ Xuất Nhập Khẩu', 10, 16, 1, 'Nhân viên'],
      ['Nhân Viên Điều Phối Vận Tải', 9, 13, 0, 'Nhân viên'],
      ['Trưởng Kho', 15, 22, 3, 'Trưởng nhóm'],
      ['Nhân Viên Giao Hàng', 10, 18, 0, 'Nhân viên'],
    ],
  },
  {
    category: 'Giáo dục / Đào tạo',
    skills: ['Giảng dạy', 'Soạn giáo án', 'IELTS', 'Quản lý lớp học', 'Thuyết trình'],
    tasks: [
      'Giảng dạy theo giáo trình có sẵn, theo sát tiến độ từng học viên',
      'Soạn bài tập, chấm bài và trao đổi với phụ huynh',
      'Tham gia xây dựng chương trình học và các buổi ngoại khóa',
      'Tư vấn lộ trình học phù hợp cho học viên mới',
    ],
    requirements: [
      'Yêu trẻ, kiên nhẫn và phát âm chuẩn',
      'Có nghiệp vụ sư phạm hoặc chứng chỉ tương đương',
      'Có thể làm việc buổi tối và cuối tuần',
    ],
    positions: [
      ['Giáo Viên Tiếng Anh Trẻ Em', 12, 20, 1, 'Nhân viên'],
      ['Trợ Giảng Tiếng Anh Buổi Tối', 3, 6, 0, 'Nhân viên'],
      ['Chuyên Viên Tư Vấn Tuyển Sinh', 9, 18, 0, 'Nhân viên'],
      ['Gia Sư Toán Online', 4, 8, 0, 'Nhân viên'],
    ],
  },
  {
    category: 'Y tế / Dược',
    skills: ['Tư vấn thuốc', 'Điều dưỡng', 'Xét nghiệm', 'GPP', 'Giao tiếp với bệnh nhân'],
    tasks: [
      'Tư vấn, bán thuốc theo đơn và hướng dẫn cách dùng',
      'Chăm sóc bệnh nhân theo phác đồ của bác sĩ',
      'Quản lý hạn dùng, nhiệt độ bảo quản và sổ sách',
      'Giới thiệu sản phẩm tới bác sĩ, nhà thuốc trên địa bàn',
    ],
    requirements: ['Tốt nghiệp trung cấp Dược, Điều dưỡng trở lên', 'Có chứng chỉ hành nghề', 'Tận tâm, nhẹ nhàng với người bệnh'],
    positions: [
      ['Dược Sĩ Bán Thuốc', 8, 14, 0, 'Nhân viên'],
      ['Điều Dưỡng Viên', 9, 14, 1, 'Nhân viên'],
      ['Trình Dược Viên', 12, 30, 1, 'Nhân viên'],
    ],
  },
  {
    category: 'Nhà hàng / Khách sạn / Du lịch',
    skills: ['Phục vụ bàn', 'Pha chế', 'Tiếng Anh giao tiếp', 'Nấu ăn', 'Điều hành tour'],
    tasks: [
      'Đón khách, nhận yêu cầu và phục vụ theo tiêu chuẩn của cơ sở',
      'Chuẩn bị nguyên liệu, chế biến món theo định lượng',
      'Giữ khu vực làm việc sạch sẽ, đúng quy định an toàn thực phẩm',
      'Thiết kế lịch trình, làm việc với nhà cung cấp dịch vụ',
    ],
    requirements: ['Vui vẻ, sạch sẽ, trung thực', 'Làm được cuối tuần và ngày lễ', 'Ưu tiên ứng viên ở gần nơi làm việc'],
    positions: [
      ['Nhân Viên Phục Vụ Bán Thời Gian', 3, 5, 0, 'Nhân viên'],
      ['Nhân Viên Pha Chế', 7, 10, 0, 'Nhân viên'],
      ['Bếp Chính Món Việt', 14, 22, 3, 'Nhân viên'],
      ['Lễ Tân Khách Sạn', 8, 12, 0, 'Nhân viên'],
      ['Điều Hành Tour Nội Địa', 10, 18, 1, 'Nhân viên'],
    ],
  },
  {
    category: 'Tài chính / Ngân hàng',
    skills: ['Phân tích tài chính', 'Tín dụng', 'Thẩm định', 'Tư vấn đầu tư', 'Excel'],
    tasks: [
      'Tư vấn sản phẩm vay, thẻ và tiết kiệm cho khách hàng cá nhân',
      'Thu thập, kiểm tra hồ sơ và lập tờ trình thẩm định',
      'Theo dõi khoản vay sau giải ngân',
      'Phân tích báo cáo tài chính và cảnh báo rủi ro',
    ],
    requirements: ['Tốt nghiệp đại học khối kinh tế', 'Trung thực, bảo mật thông tin khách hàng', 'Có khả năng thuyết phục'],
    positions: [
      ['Chuyên Viên Quan Hệ Khách Hàng Cá Nhân', 12, 28, 1, 'Nhân viên'],
      ['Giao Dịch Viên', 9, 13, 0, 'Nhân viên'],
      ['Chuyên Viên Phân Tích Tài Chính', 18, 30, 2, 'Nhân viên'],
    ],
  },
  {
    category: 'Bất động sản',
    skills: ['Môi giới', 'Tư vấn dự án', 'Đàm phán', 'Chăm sóc khách hàng'],
    tasks: [
      'Tư vấn căn hộ, đất nền và mặt bằng cho khách hàng có nhu cầu',
      'Dẫn khách tham quan dự án, nhà mẫu',
      'Hỗ trợ khách hàng hoàn thiện thủ tục pháp lý, vay vốn',
      'Cập nhật nguồn hàng và diễn biến thị trường khu vực',
    ],
    requirements: ['Ngoại hình sáng, tác phong chuyên nghiệp', 'Có phương tiện đi lại', 'Chưa có kinh nghiệm sẽ được đào tạo'],
    positions: [
      ['Chuyên Viên Tư Vấn Bất Động Sản', 10, 50, 0, 'Nhân viên'],
      ['Trưởng Phòng Kinh Doanh Bất Động Sản', 30, 70, 3, 'Trưởng/Phó phòng'],
    ],
  },
  {
    category: 'Bán lẻ / Chuỗi cửa hàng',
    skills: ['Thu ngân', 'Trưng bày sản phẩm', 'Quản lý ca', 'Bán hàng'],
    tasks: [
      'Bán hàng, thu ngân và trưng bày sản phẩm theo hướng dẫn',
      'Kiểm tra hàng hóa, hạn dùng và bổ sung lên kệ',
      'Mở, đóng cửa hàng và bàn giao ca',
      'Giải quyết thắc mắc của khách tại cửa hàng',
    ],
    requirements: ['Tốt nghiệp THPT trở lên', 'Trung thực, chịu khó', 'Làm theo ca, được chọn ca linh hoạt'],
    positions: [
      ['Nhân Viên Bán Hàng Siêu Thị', 6, 9, 0, 'Nhân viên'],
      ['Cửa Hàng Trưởng', 12, 18, 2, 'Trưởng nhóm'],
      ['Nhân Viên Thu Ngân Ca Sáng', 4, 6, 0, 'Nhân viên'],
    ],
  },
];

/** Categories of the platform that no employer of the seed hires for. */
export const quietCategories = [
  'Bảo hiểm', 'Biên / Phiên dịch', 'Dệt may / Da giày', 'Hàng không', 'Hóa học / Công nghệ sinh học', 'In ấn / Xuất bản', 'IT phần cứng / Mạng',
  'Luật / Pháp lý', 'Môi trường / Xử lý chất thải', 'Nông / Lâm / Ngư nghiệp', 'Ô tô / Xe máy', 'Tổ chức sự kiện', 'Tư vấn', 'Viễn thông',
]; // biome-ignore format: a list to skim

export const benefits = [
  'Lương tháng 13 và thưởng theo hiệu quả công việc',
  'Đóng đầy đủ BHXH, BHYT, BHTN ngay khi ký hợp đồng chính thức',
  'Khám sức khỏe định kỳ hằng năm tại bệnh viện uy tín',
  'Du lịch, liên hoan và teambuilding ít nhất 2 lần mỗi năm',
  'Được đào tạo bài bản, có người hướng dẫn trong 2 tháng đầu',
  'Xét tăng lương 2 lần mỗi năm',
  'Phụ cấp ăn trưa, gửi xe và điện thoại',
  'Môi trường trẻ, cởi mở, tôn trọng ý kiến cá nhân',
  '12 ngày phép năm, nghỉ lễ Tết theo quy định của Nhà nước',
  'Hỗ trợ máy tính và 2 ngày làm việc từ xa mỗi tuần',
  'Cơ hội thăng tiến lên vị trí quản lý sau 12 tháng',
];

export const applyReasons = [
  'Thu nhập không giới hạn, thưởng nóng mỗi tuần',
  'Được đào tạo từ đầu, không yêu cầu kinh nghiệm',
  'Lộ trình thăng tiến rõ ràng sau 6 tháng',
  'Làm việc tại trung tâm, văn phòng mới',
  'Nghỉ thứ Bảy, Chủ nhật',
  'Phỏng vấn và nhận kết quả trong ngày',
  'Thưởng lương tháng 13, 14',
];
