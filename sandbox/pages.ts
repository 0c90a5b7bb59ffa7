/*
 * Turns a request path into HTML, or into undefined when no page answers it. findPage splits the
 * path, lets the first part choose a branch and looks up the rest in the fixed texts, the seed or
 * the state it is given. Plain pages are wrapped by webPage, while documents, sample CVs and
 * profiles go through renderDocument. viewerPage stands apart: it takes the address of a file and
 * shows either a drawing of it or a link.
 */
import { findDocument, renderDocument } from './documents';
import { profileDocument } from './profiles';
import { posts } from './seed/blog';
import { cvLibrary } from './seed/cvLibrary';
import { mbtiTypes } from './seed/mbti';
import { miNames } from './seed/mi';
import { sampleCV } from './seed/templates';
import type { Account, State } from './state';
import { bullets, escapeHtml } from './text';
import { find } from './views';

/**
 * Escapes each text, so it takes plain words; markup passed in would show up as letters.
 */
const paragraphs = (...texts: string[]) => texts.map(text => `<p>${escapeHtml(text)}</p>`).join('');

/** Pages that the app opens in a web view or a browser. */
const pages: Record<string, [title: string, content: string]> = {
  'gioi-thieu': [
    'Giới thiệu Velka',
    paragraphs(
      'Velka là nền tảng kết nối người tìm việc với nhà tuyển dụng tại Việt Nam.',
      'Chúng tôi tin rằng ai cũng xứng đáng có một công việc phù hợp, và mỗi hồ sơ đều đáng được đọc.',
    ),
  ],
  'tro-giup': [
    'Trợ giúp',
    '<h2>Làm sao để ứng tuyển?</h2>' +
      paragraphs('Mở tin tuyển dụng, bấm "Ứng tuyển ngay" và chọn CV bạn muốn gửi.') +
      '<h2>Tôi quên mật khẩu</h2>' +
      paragraphs('Ở màn hình đăng nhập, bấm "Quên mật khẩu" rồi nhập email đã đăng ký để nhận mã xác thực.') +
      '<h2>Nhà tuyển dụng yêu cầu đóng phí?</h2>' +
      paragraphs('Không chuyển tiền cho bất kỳ ai hứa hẹn việc làm. Hãy báo cáo tin đó cho Velka.'),
  ],
  'dieu-khoan-dich-vu': [
    'Điều khoản dịch vụ',
    bullets([
      'Bạn chịu trách nhiệm về tính chính xác của thông tin trong hồ sơ.',
      'Không đăng nội dung sai sự thật, xúc phạm hoặc vi phạm pháp luật.',
      'Velka có thể tạm khóa tài khoản khi phát hiện hành vi gian lận.',
    ]),
  ],
  'chinh-sach-bao-mat': [
    'Chính sách bảo mật',
    paragraphs(
      'Velka chỉ thu thập dữ liệu cần cho việc tìm việc và kết nối với nhà tuyển dụng.',
      'Bạn có thể yêu cầu xem, sửa hoặc xóa dữ liệu của mình bất cứ lúc nào trong phần Tài khoản.',
    ),
  ],
  'gop-y-linkra': [
    'Góp ý về Linkra',
    paragraphs('Cảm ơn bạn đã dành thời gian. Hãy kể cho chúng tôi điều bạn thích và điều cần cải thiện.'),
  ],
  'viec-lam-dau-nam': ['Việc làm đầu năm', paragraphs('Hàng nghìn cơ hội mới đang chờ bạn. Chúc bạn một năm suôn sẻ!')],
  'tuyen-dung': ['Trang tuyển dụng của nhà tuyển dụng', paragraphs('Gửi hồ sơ của bạn qua biểu mẫu trên trang này.')],
  'ban-do': ['Bản đồ', `<img alt="" src="/files/scene/77.svg">${paragraphs('Vị trí công ty trên bản đồ.')}`],
  'khoa-hoc': ['Khóa học dành cho bạn', paragraphs('Học theo tốc độ của riêng bạn, có chứng nhận khi hoàn thành.')],
  'truc-tiep': ['Đang phát trực tiếp', `<img alt="" src="/files/scene/42.svg">${paragraphs('Buổi phát đang diễn ra. Chúc bạn xem vui!')}`],
  plyx: [
    'Plyx',
    paragraphs('Plyx là phiên bản dành cho người đi làm có kinh nghiệm: hồ sơ chuyên nghiệp, kết nối trực tiếp và việc làm chọn lọc.'),
  ],
};

/**
 * Escapes the title but inserts the content as it is, so callers must escape whatever they build
 * it from.
 */
const webPage = (title: string, content: string) => `<!doctype html>
<html lang="vi"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><link rel="icon" href="data:,"><title>${escapeHtml(title)}</title>
<style>body{font:16px/1.6 Inter,Arial,sans-serif;color:#212f3f;max-width:680px;margin:0 auto;padding:20px}h1{font-size:24px;line-height:1.3}h2{font-size:18px}img{max-width:100%;border-radius:8px}a{color:#00b14f}</style>
</head><body><h1>${escapeHtml(title)}</h1>${content}</body></html>`;

/** Shows a file that phones cannot draw themselves. Of the platform's own documents there is a drawing. */
export function viewerPage(url: string) {
  // Keeps the address up to the document's number: one ending in /documents/12.pdf is cut to
  // /documents/12, and .svg is added below. What follows .pdf, such as a query, is dropped. An
  // address that does not match gives undefined and is shown as a link.
  const drawing = /^(https?:\/\/[^/]+\/documents\/\d+)\.pdf/.exec(url)?.[1];
  const address = escapeHtml(url);
  return webPage(
    'Xem tài liệu',
    drawing ? `<img alt="" src="${escapeHtml(drawing)}.svg">` : `<p><a href="${address}" target="_blank">Mở tệp</a></p>`,
  );
}

const article = [
  'Có những điều không ai nói với bạn trong ngày đầu đi làm, và bạn chỉ hiểu ra sau vài lần vấp. Bài viết này gom lại những điều đó.',
  'Hãy bắt đầu từ việc nhỏ nhất có thể làm hôm nay. Viết nó ra giấy, đặt giờ, và làm xong trước khi nghĩ tới việc tiếp theo.',
  'Nếu bạn thấy khó, hãy hỏi. Người từng đi qua con đường ấy luôn nhớ cảm giác của những ngày đầu và sẽ vui khi được giúp.',
  'Cuối cùng, đừng quên nghỉ ngơi. Một người tỉnh táo làm việc bốn giờ có ích hơn một người mệt mỏi làm việc mười giờ.',
];

/**
 * An id that the library lacks gives undefined, which findPage hands on as no page.
 */
function libraryPage(id: number) {
  const sample = cvLibrary.find(candidate => candidate.id === id);
  if (!sample) return undefined;
  // Later keys win: the profile, skills and experience written here replace any that sampleCV
  // brings, while a layout from sampleCV would replace the one above it.
  const data = {
    layout: { header: ['profile'], main: ['experience', 'education'], right: ['skillrate'] },
    ...sampleCV(sample.lang),
    profile: { fullname: 'Nguyễn Văn A', title: sample.position, email: 'nguyenvana@velka.example' },
    skillrate: sample.skills.slice(0, 5).map(title => ({ title, rate: 4 })),
    experience: [{ position: sample.position, company: sample.industry, start: '2021', end: '2024', experience: bullets(sample.tasks) }],
  };
  return renderDocument({ data, style: { lang: sample.lang, color: '0E7C66', font: 'default', fontsize: 'normal', spacing: 'normal' } });
}

/**
 * Without an account or scores there is no page. Scores run from highest to lowest, so 40, 90 and
 * 65 are shown as 90, 65 and 40.
 */
const miPage = (account: Account | undefined) =>
  account?.miScores &&
  webPage(
    'Kết quả trắc nghiệm đa trí thông minh',
    Object.entries(account.miScores)
      .sort(([, first], [, second]) => second - first)
      .map(
        ([kind, score]) =>
          `<p>${miNames[kind]}: <b>${score}%</b><br><meter min="0" max="100" value="${score}" style="width:100%"></meter></p>`,
      )
      .join(''),
  );

/** The web site: information pages and the public pages of jobs and companies. */
export function findPage(path: string, state: State): string | undefined {
  // The leading slash makes the first part empty, hence the skipped place. With two parts, last
  // falls back to the slug: /documents/7.html gives 7.html for both, while
  // /viec-lam/ke-toan/25.html gives ke-toan and 25.html.
  const [, section, slug = '', last = slug] = path.split('/');
  // Text that is no number gives NaN, which equals no id, so a lookup by id then finds nothing. An
  // empty part gives 0.
  const id = Number(last.replace('.html', ''));
  // hasOwn keeps inherited names such as "constructor" from passing as pages.
  if (section === 'pages' && Object.hasOwn(pages, slug)) return webPage(...pages[slug]);
  // Both NaN and 0 fall back to picture 1.
  if (section === 'embed') return webPage('Giới thiệu công ty', `<img alt="" src="/files/scene/${id || 1}.svg">`);
  if (section === 'viec-lam') {
    const job = state.jobs.find(candidate => candidate.id === id);
    return job && webPage(job.title, `<h2>Mô tả công việc</h2>${bullets(job.tasks)}<h2>Yêu cầu</h2>${bullets(job.requirements)}`);
  }
  if (section === 'cong-ty' || section === 'brand') {
    // Either match is enough, so a company is found by the number at the end or by its slug alone;
    // the first hit in the list wins.
    const company = state.companies.find(candidate => candidate.id === id || candidate.slug === slug);
    return company && webPage(company.name, paragraphs(`${company.motto}.`, company.address));
  }
  if (section === 'documents') {
    const document = findDocument(state, id);
    return document && renderDocument(document);
  }
  // Reads the id from the second part, not the last: /cv-library/12.html gives 12, and parts after
  // it are ignored.
  if (section === 'cv-library') return libraryPage(Number(slug.replace('.html', '')));
  if (section === 'blog') {
    // Title, description and picture come from the post, but the body is the same article for each
    // one.
    const post = posts.find(candidate => candidate.slug === slug);
    return (
      post &&
      webPage(
        post.title,
        `<p><b>${escapeHtml(post.description)}</b></p><img alt="" src="/files/scene/${post.id}.svg">${paragraphs(...article)}`,
      )
    );
  }
  if (section === 'mbti' && mbtiTypes[slug])
    return webPage(`${slug.toUpperCase()} - ${mbtiTypes[slug]}`, paragraphs('Khám phá tính cách của bạn trên ứng dụng Velka.'));
  if (section === 'mi-test') return miPage(find(state.accounts, slug));
  if (section === 'p') {
    // An account may have no profile, hence the optional step on the candidate.
    const profile = state.accounts.map(account => account.profile).find(candidate => candidate?.slug === slug);
    return profile && renderDocument(profileDocument(profile));
  }
  if (section === 'tim-viec-lam') return webPage('Tìm việc làm', bullets(state.jobs.slice(0, 50).map(job => job.title)));
  if (section === 'app-download') return webPage('Tải ứng dụng Velka', paragraphs('Velka có trên Android và iOS.'));
  return undefined;
}
