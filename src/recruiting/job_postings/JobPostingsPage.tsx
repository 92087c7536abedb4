import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { EmployeePage } from '@/employee/shared/EmployeePage'
import { JobOpeningsManager } from './JobOpeningsManager'

const hero = { title: 'Job Postings', subtitle: 'Create, publish, and track job openings.' }

export const JobPostingsPage = () => (
  <EmployeePage tab="job-postings" {...hero}>
    <JobOpeningsManager />
  </EmployeePage>
)

/** The same inside the manager's workspace, which has its own menu and access rule. */
export const JobPostingsView = () => (
  <WorkspacePageHero {...hero} fullWidth disableContentCard>
    <JobOpeningsManager />
  </WorkspacePageHero>
)
