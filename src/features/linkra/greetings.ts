import { ColorEnum } from '#/services/colors';

export type GreetingKind = 'connect' | 'opportunity' | 'support';
type Greeting = {
  type: GreetingKind;
  title: string;
  /** Of the button that chooses it */
  label: string;
  text: string;
  color: ColorEnum;
  headerColor: ColorEnum;
  titleColor: ColorEnum;
  numberColor: ColorEnum;
};

/** First texts to an employer, in the order of their cards. */
export const UserSuggestGreetingContents: Record<GreetingKind, Greeting> = {
  connect: {
    type: 'connect',
    title: 'Mẫu Kết nối',
    label: 'Kết nối',
    text: 'Xin chào <<employer_name>>,\nTôi là <<user_name>>. Tôi rất ấn tượng về lịch sử hỗ trợ của bạn với các ứng viên. Tôi muốn được kết nối với bạn, để hỏi thêm về vị trí bạn đang tuyển, kết nối với tôi nhé!',
    color: ColorEnum.semanticBlue01,
    headerColor: ColorEnum.semanticBlue02,
    titleColor: ColorEnum.semanticBlue08,
    numberColor: ColorEnum.semanticBlue06,
  },
  opportunity: {
    type: 'opportunity',
    title: 'Mẫu Cơ hội',
    label: 'Cơ hội',
    text: 'Chào <<employer_name>>,\nTôi là <<user_name>>. Tôi đang tìm kiếm các công việc vị trí.... Hãy cho tôi biết nếu công ty bạn đang tuyển vị trí này! Cảm ơn bạn!',
    color: ColorEnum.semanticOrange10,
    headerColor: ColorEnum.semanticOrange20,
    titleColor: ColorEnum.semanticOrange80,
    numberColor: ColorEnum.semanticOrange60,
  },
  support: {
    type: 'support',
    title: 'Mẫu Hỗ trợ',
    label: 'Hỗ trợ',
    text: 'Xin chào <<employer_name>>,\nTôi muốn ứng tuyển vào vị trí bạn đang tuyển, nhưng có một số thắc mắc cần giải đáp. Hỗ trợ tôi nhé, cảm ơn bạn!',
    color: ColorEnum.semanticGreen10,
    headerColor: ColorEnum.semanticGreen20,
    titleColor: ColorEnum.semanticGreen60,
    numberColor: ColorEnum.semanticGreen60,
  },
};

/** Names are put in as they are, whatever signs they hold. */
export const fillGreeting = (text: string, employerName: string, userName: string) =>
  text.replace('<<employer_name>>', () => employerName).replace('<<user_name>>', () => userName);
