/*
 * Provides the Chinese tab names for an employee workspace.
 */
import type { Translation } from '../../section'
import type { workspaceTabTexts } from '../en/recruiter.tabs'

/**
 * Here availability means hours open for booking, while myTime means hours worked, so their labels
 * should stay distinct.
 */
export default {
  calendar: '日历',
  myTime: '我的工时',
  availability: '可预约时间',
  training: '培训',
  communications: '公告',
  fieldPhotos: '现场照片',
  payslips: '我的工资单',
  meetings: '会议',
  googleCalendar: 'Google 日历',
  bookingLink: '预约链接',
  invitations: '邀请',
  candidateSearch: '候选人搜索',
  jobPostings: '招聘职位',
} satisfies Translation<typeof workspaceTabTexts>
