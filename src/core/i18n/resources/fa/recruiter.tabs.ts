/*
 * Names the workspace tabs in Persian, one flat key for each tab.
 */
import type { Translation } from '../../section'
import type { workspaceTabTexts } from '../en/recruiter.tabs'

/**
 * The wording of googleCalendar is quoted in the Google Calendar settings texts as a dashboard
 * section, so a rename belongs in both places.
 */
export default {
  calendar: 'تقویم',
  myTime: 'کارکرد من',
  availability: 'زمان‌های آزاد',
  training: 'آموزش',
  communications: 'اطلاعیه‌ها',
  fieldPhotos: 'عکس‌های محل کار',
  payslips: 'فیش‌های حقوقی من',
  meetings: 'جلسه‌ها',
  googleCalendar: 'تقویم Google',
  bookingLink: 'لینک رزرو',
  invitations: 'دعوت‌نامه‌ها',
  candidateSearch: 'جست‌وجوی متقاضی',
  jobPostings: 'آگهی‌های استخدام',
} satisfies Translation<typeof workspaceTabTexts>
