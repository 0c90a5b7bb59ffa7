/*
 * Turns the sandbox's stored jobs into the records that the app receives. The short record for
 * lists is the base, and the detail record spreads it and adds what needs the employer, the
 * options and the user's own applications. Both take a viewer, which supplies the state to look
 * things up in, the user the flags refer to and the function that makes addresses of paths.
 * Nothing here changes the state.
 */
import type { JobDetailInfo, JobRecord } from '#/features/jobs/model';
import { slugOf } from './seed/companies';
import { experienceKey, options } from './seed/configuration';
import { places } from './seed/places';
import type { Account, State } from './state';
import { bullets, dayText } from './text';
import type { Company, Job } from './types';

/**
 * user is missing for a guest; the records then show the job as neither saved nor applied for.
 */
export type Viewer = { state: State; user?: Account; url: (path: string) => string };

/**
 * Compares ids as text, so that "12" from a query finds the item with id 12. An unknown id gives
 * undefined.
 */
export const find = <T extends { id: number }>(list: T[], id: number | string | undefined) =>
  list.find(item => String(item.id) === String(id));

/** An address of the web site, as it is shared: the app takes such links back. */
export const site = (url: Viewer['url'], path: string) => url(path).replace('//localhost', '//www.localhost');

export const salaryText = ({ salary }: Job) => (salary ? `${salary.from} - ${salary.to} triệu` : 'Thoả thuận');
export const placeName = (id: number) => places.find(place => place.id === id)?.name ?? '';
/**
 * Zero years counts as no requirement and never reaches experienceKey.
 */
const experienceText = (job: Job) => (job.years ? options.exp[experienceKey(job.years) as keyof typeof options.exp] : 'Không yêu cầu');

const companyLine = (company: Company, url: Viewer['url']) => ({
  id: company.id,
  name: company.name,
  logo_url: company.is_bare ? '' : url(`/files/logo/${company.id}.svg`),
  is_premium: company.is_premium,
  label: company.label,
});

/** A job as lists hold it. */
export function jobRecord(job: Job, { state, user, url }: Viewer): JobRecord {
  // May be undefined when no company has this id. The record then goes out without a company, and
  // as not verified, with auth_level 2.
  const company = find(state.companies, job.company_id);
  return {
    id: job.id,
    title: job.title,
    company: company && companyLine(company, url),
    employer_id: job.employer_id,
    salary: salaryText(job),
    location: placeName(job.city_id),
    experience: experienceText(job),
    deadline: job.deadline && dayText(job.deadline),
    publish_from: job.published_at.toISOString(),
    coordinates: job.latitude === undefined ? undefined : { latitude: job.latitude, longitude: job.longitude },
    is_saved: user?.savedJobs.includes(job.id) ?? false,
    is_bg_featured: job.is_featured,
    is_highlight: job.is_featured && job.is_hot,
    is_hot_job: job.is_hot,
    is_urgent: job.is_urgent,
    is_bulk_recruitment: job.is_bulk,
    is_remote: job.is_remote,
    is_flash: job.is_flash,
    is_pro: job.is_plyx,
    apply_reasons: job.apply_reasons,
    auth_level: company?.is_verified ? 5 : 2,
    is_verified_employer: company?.is_verified ?? false,
    job_recommendation_id: job.id * 10 + 1,
  };
}

/** Employers put a dash before each point, as lists reach the app without marks. */
const dashed = (lines: string[]) => bullets(lines.map(line => `- ${line}`));

/** The same job with all that its own screen shows. */
export function jobDetail(job: Job, viewer: Viewer): JobDetailInfo {
  const { state, user, url } = viewer;
  // Employers are stored inside their company, so the company is looked up first; if it is
  // missing, the empty list leaves employer undefined as well.
  const employer = find(find(state.companies, job.company_id)?.employers ?? [], job.employer_id);
  // Counts this user's applications to the job, and the flags below follow from it: with 0 one may
  // apply but not reapply, with 1 or 2 both, with 3 neither.
  const applications = user?.applications.filter(({ job_id }) => job_id === job.id).length ?? 0;
  return {
    ...jobRecord(job, viewer),
    employer: employer && {
      id: employer.id,
      name: employer.fullname,
      logo_url: url(employer.avatar),
      position_label: employer.position,
    },
    type: options.job_type[job.type as keyof typeof options.job_type],
    quantity: `${job.quantity} người`,
    gender: job.gender,
    position: job.level,
    description: dashed(job.tasks),
    job_requirement: dashed(job.requirements),
    job_benefit: dashed(job.benefits),
    addresses: [`- ${placeName(job.city_id)}: ${job.address}`],
    working_times: job.type === 3 ? ['Ca 4 - 5 giờ, chọn ca linh hoạt'] : ['Thứ 2 - Thứ 6 (từ 08:30 đến 17:30)'],
    require_skills: job.skills.slice(0, 3),
    should_skills: job.skills.slice(3),
    is_applied: applications > 0,
    can_reapply: applications > 0 && applications < 3,
    allow_apply: applications < 3,
    count_apply_job: applications,
    apply_url: job.apply_url && url(job.apply_url),
    share_url: site(url, `/viec-lam/${slugOf(job.title)}/${job.id}.html`),
    is_ply_x: job.is_plyx,
  };
}

/**
 * A job without a deadline stays open; one whose deadline is this very moment is already closed.
 */
export const isOpen = ({ deadline }: Job) => !deadline || deadline.getTime() > Date.now();
