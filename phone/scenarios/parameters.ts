export const job = 20191;

const picture = { url: 'https://sandbox.test/a.png', image: 'https://sandbox.test/a.png', type: 'image', title: 'Ảnh' };
const event = { id: 1, title: 'Sự kiện', livestream_url: 'https://sandbox.test/embed/1', link: 'https://sandbox.test/pages/1' };

/** What screens are opened with, by the parameters' names: every screen gets all of it and takes what it knows. */
const common = {
  ...{ jobId: job, jobID: job, jobTitle: 'Kế toán', jobType: 'featured', keyword: 'kế toán' },
  ...{ employer_id: 5001, employerID: 5001, company_name: 'Công ty', employer_name: 'Chị Lan' },
  ...{ event, eventId: event.id, category: { id: 340, name: 'Sự kiện' }, attachments: [picture], images: [picture] },
  ...{ id: 1, name: 'Công ty', title: 'Tựa', label: 'Nhãn', action: 'Sửa', description: 'Mô tả', level: 'Nhân viên' },
  ...{ url: 'https://sandbox.test/pages/1', link: 'https://sandbox.test/pages/1', email: 'a@velka.example' },
  ...{ initValue: '<p>Chữ</p>', content: '<p>Chữ</p>', clLanguage: 'vi', mbti: 'INTJ', type: 'active', quantity: 2 },
  ...{ confirmMessage: 'Xóa?', confirmButtonText: 'Có', onSave() {} },
};

/** Where a screen means something else by a name. */
const own: Record<string, object> = {};

export const parametersOf = (name: string) => ({ ...common, ...own[name] });
