/*
 * Turns a stored company into the shapes that the app reads: an entry for lists, a record for its
 * own page and a summary of its reviews. The results are worked out at the call and nothing is
 * written back. The page takes its rating and its number of reviews from the same summary that
 * delivers the reviews, so the figures agree.
 */
import type { CompanyRecord, CompanySummary, OverallReview } from '#/features/company/model';
import type { CompanyOfJob } from '#/features/jobs/model';
import type { State } from './state';
import { bullets, escapeHtml } from './text';
import type { Company } from './types';
import { isOpen, placeName, site } from './views';

type Viewer = { state: State; url: (path: string) => string };

/**
 * Mean with one decimal: 4, 5 and 4 give 13 / 3 = 4.33, times ten rounds to 43, so 4.3. An empty
 * list gives 0, where the division would give NaN.
 */
const average = (values: number[]) =>
  values.length ? Math.round((values.reduce((sum, value) => sum + value, 0) / values.length) * 10) / 10 : 0;
const ratingOf = ({ criteria }: Company['reviews'][number]) => average(Object.values(criteria));

/**
 * The overall average is taken over ratings that are already rounded, not over the single
 * criteria. Two recommendations in three reviews give 67 percent.
 */
export const reviewSummary = ({ reviews }: Company): OverallReview => ({
  review_count: reviews.length,
  overall_average: average(reviews.map(ratingOf)),
  would_recommend_percentage: reviews.length
    ? Math.round((reviews.filter(review => review.would_recommend).length / reviews.length) * 100)
    : 0,
  reviews: reviews.map(review => ({ ...review, avg_rating: ratingOf(review) })),
});

type JobCount = 'active_job_count' | 'totalActiveJobs' | 'total_active_jobs';
/** A company as lists hold it; each list names the number of open jobs in its own way. */
export function companySummary(company: Company, { state, url }: Viewer, count: JobCount = 'totalActiveJobs'): CompanySummary {
  // Goes through the whole job list for one company, so a list of companies repeats the scan.
  const openJobs = state.jobs.filter(job => job.company_id === company.id && isOpen(job)).length;
  // `count` becomes the key itself. When it is not "total_active_jobs", the last spread receives
  // false and adds no key.
  return {
    id: company.id,
    name: company.name,
    logo: company.is_bare ? '' : url(`/files/logo/${company.id}.svg`),
    industry: company.trade,
    label: company.label,
    is_premium: company.is_premium,
    [count]: openJobs,
    ...(count === 'total_active_jobs' && { number_followers: company.number_followers }),
  };
}

/** A company as its own page shows it. */
export function companyRecord(company: Company, { url }: Viewer): CompanyRecord & CompanyOfJob {
  // What a bare company shares with a full one. Premium pages are found by slug alone, the others
  // by slug and id.
  const about = {
    id: company.id,
    name: company.name,
    is_premium: company.is_premium,
    url: site(url, company.is_premium ? `/brand/${company.slug}` : `/cong-ty/${company.slug}/${company.id}.html`),
    number_followers: company.number_followers,
  };
  // The remaining fields stay absent rather than empty.
  if (company.is_bare) return about;

  const summary = reviewSummary(company);
  // The position in the list picks year and picture: for company 7, founded in 2001, the second
  // title says 2003 and shows picture 8.
  const things = (kind: string, titles: string[]) =>
    titles.map((title, index) => ({
      title,
      description: `${title} của ${company.short_name}, được khách hàng tin dùng từ năm ${company.year + index + 1}.`,
      image: url(`/files/${kind}/${company.id + index}.svg`),
      url: about.url,
    }));
  // Pictures are numbered from three times the id: company 7 shows 21 to 24, and company 8 starts
  // again at 24. The fourth has no caption.
  return {
    ...about,
    logo_url: url(`/files/logo/${company.id}.svg`),
    cover_url: url(`/files/cover/${company.id}.svg`),
    primary_color: company.colour,
    label: company.label,
    top_lists: company.label ? [{ title: 'Top 500 doanh nghiệp Việt Nam' }, { title: 'Nơi làm việc được yêu thích' }] : [],
    description: `<p>${escapeHtml(company.motto)}.</p><p>Thành lập năm ${company.year}, ${escapeHtml(company.short_name)} hiện có ${company.size.toLowerCase()} làm việc tại ${placeName(company.city_id)} và nhiều chi nhánh. Chúng tôi tin rằng kết quả tốt đến từ những con người được tôn trọng và được trao quyền.</p>${bullets(['Làm thật, nói thật', 'Khách hàng là người cùng nhà', 'Học mỗi ngày'])}`,
    year: company.year,
    size: company.size,
    avg_age: company.avg_age,
    services: things('scene', ['Giải pháp chủ lực', 'Dịch vụ sau bán hàng', 'Tư vấn theo yêu cầu']),
    projects: things('scene', ['Dự án tiêu biểu trong năm', 'Chương trình vì cộng đồng']),
    images: ['Không gian làm việc', 'Một buổi họp nhóm', 'Du lịch hè cùng công ty', undefined].map((caption, index) => ({
      image: url(`/files/scene/${company.id * 3 + index}.svg`),
      caption,
    })),
    youtube_video_id: company.is_premium ? `velka-${company.id}` : undefined,
    hr_policy: bullets(['Lộ trình thăng tiến công khai cho từng vị trí', 'Đánh giá hiệu quả công việc hai lần mỗi năm']),
    education_policy: bullets(['Tài trợ học phí cho khóa học liên quan đến công việc', 'Thư viện sách và buổi chia sẻ nội bộ hằng tuần']),
    welfare_policy: bullets(['Lương tháng 13, thưởng theo kết quả kinh doanh', 'Bảo hiểm sức khỏe cho nhân viên và người thân']),
    address: `${company.address}, ${placeName(company.city_id)}`,
    address_iframe_url: company.map ?? url(`/pages/ban-do?title=${encodeURIComponent(company.short_name)}`),
    website: `https://${company.slug}.example`,
    rate_overall: summary.overall_average,
    total_reviews: summary.review_count,
  };
}
