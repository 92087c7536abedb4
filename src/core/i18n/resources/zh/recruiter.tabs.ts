import type { Translation } from '../../section'
import type { workspaceTabTexts } from '../en/recruiter.tabs'

export default {
  calendar: '日历',
  myTime: '我的工时',
  invitations: '邀请',
  candidateSearch: '候选人搜索',
  jobPostings: '招聘职位',
} satisfies Translation<typeof workspaceTabTexts>
