import type { Translation } from '../../section'
import type { workspaceTabTexts } from '../en/recruiter.tabs'

export default {
  calendar: 'تقویم',
  myTime: 'کارکرد من',
  invitations: 'دعوت‌نامه‌ها',
  candidateSearch: 'جست‌وجوی متقاضی',
  jobPostings: 'آگهی‌های استخدام',
} satisfies Translation<typeof workspaceTabTexts>
