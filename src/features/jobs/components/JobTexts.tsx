import type { JobDetailInfo } from '../model';
import { AddressesBlock, ApplyReasonsBox, JobBlock, SkillsBlock, WorkingTimeBlock } from './JobBlocks';
import { JobHtmlContent } from './JobHtmlContent';

/** What the job asks for and offers. Some headings stand even where the employer wrote nothing. */
export const JobTexts = ({ job }: { job?: JobDetailInfo }) => (
  <>
    <ApplyReasonsBox reasons={job?.apply_reasons} />
    <JobBlock title="Mô tả công việc">
      <JobHtmlContent content={job?.description} />
    </JobBlock>
    <JobBlock title="Yêu cầu ứng viên">
      <JobHtmlContent content={job?.job_requirement} />
    </JobBlock>
    <JobBlock title="Quyền lợi">
      <JobHtmlContent content={job?.job_benefit} />
    </JobBlock>
    <AddressesBlock addresses={job?.addresses} />
    <WorkingTimeBlock times={job?.working_times} />
    <SkillsBlock title="Kỹ năng cần có" skills={job?.require_skills} />
    <SkillsBlock title="Kỹ năng nên có" skills={job?.should_skills} />
  </>
);
