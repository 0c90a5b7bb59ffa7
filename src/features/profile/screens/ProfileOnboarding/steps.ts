import { images } from '#/services/images';

const pictures = images.profileVelka.onboarding;

export const introduction = {
  picture: pictures[1],
  title: 'Hồ sơ Velka - Velka Profile',
  subtitle: 'Trang cá nhân online',
  description:
    'Giúp bạn xây dựng thương hiệu cá nhân chuyên nghiệp. Đây là cách tốt nhất để bạn có thể giới thiệu với mọi người mình là ai, đã làm gì và những thành tích nổi bật của bạn.\n\nSử dụng Velka Profile sẽ giúp bạn nổi bật hơn trong mắt nhà tuyển dụng và cộng đồng người dùng Velka, điều mà các bản mẫu CV không thể làm tốt được.',
};

export const benefits = [
  { picture: pictures[2], title: 'Xây dựng thương hiệu cá nhân', description: 'Xây dựng hình ảnh cá nhân cho riêng bạn' },
  {
    picture: pictures[3],
    title: 'Kết nối với nhà tuyển dụng',
    description: 'Những nhà tuyển dụng nào đã xem hoặc đang tìm kiếm bạn',
  },
  {
    picture: pictures[4],
    title: 'Hồ sơ Velka sẽ cho bạn biết',
    description: 'Khám phá mạng lưới những người cùng ngành nghề, cùng địa phương hoặc đang làm ở những công ty bạn quan tâm',
  },
];

export const choice = { picture: pictures[5], title: 'Bạn muốn khởi tạo hồ sơ' };
