import { blankDocument, type SavedDocument } from '../documents';
import { sampleCV } from './templates';

type Owner = { fullname: string; email: string };

/** CVs that the app must bear: an unusable phone number and a list that is null, a Japanese one with a block that has no Japanese title, one that it cannot edit. */
export const unusualCVs = (from: number, { fullname, email }: Owner): SavedDocument[] => [
  {
    ...blankDocument(from, 'vi', 'CV nhập từ trang cũ'),
    template: 'van_phong',
    template_id: 3,
    data: {
      layout: { header: ['profile'], content: ['objective', 'education'] },
      profile: { fullname, email, phone: '+84 1', address: 'Hà Nội' },
      objective: sampleCV('vi').objective,
      education: sampleCV('vi').education,
      award: null,
    },
  },
  {
    ...blankDocument(from + 1, 'jp', '履歴書'),
    template: 'giay_trang',
    template_id: 8,
    data: {
      layout: { header: ['profile'], content: ['objective', 'research_experience'] },
      profile: { fullname, email, phone: '0912000111', address: 'Hà Nội' },
      objective: sampleCV('jp').objective,
      research_experience: [{ organization: '経済大学', position: '助手', start: '2020', end: '2022', experience: '<p>市場調査</p>' }],
    },
  },
  {
    ...blankDocument(from + 2, 'vi', 'CV làm trên trang web'),
    template: 'van_phong',
    is_cv_builder: true,
    data: {
      layout: { header: ['profile'], content: ['objective'] },
      profile: { fullname, email, phone: '0912000111', address: 'Hà Nội' },
      objective: sampleCV('vi').objective,
    },
  },
];
