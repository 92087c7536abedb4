/*
 * Provides the Persian texts for managing staff: an invitation to add a member, the queue of
 * applicants waiting to become employees, and the filters for active and archived staff.
 */
import type { Translation } from '../../section'
import type { employeeManagementTexts } from '../en/manager.employeeManagement'

/**
 * addMemberDesc quotes the name of the add-member page with the same words as addMemberCta, so
 * rename both together or the description will point to a label nobody sees.
 */
export default {
  title: 'مدیریت کارکنان',
  addMemberTitle: 'می‌خواهید عضو جدیدی به تیم اضافه کنید؟',
  addMemberDesc: 'فرم کامل پذیرش (نشانی، دپارتمان، حقوق و دستمزد، رضایت‌نامه) در صفحه «افزودن عضو تیم» است.',
  addMemberCta: 'افزودن عضو تیم',
  pendingTitle: 'درخواست‌های تبدیل متقاضی به کارمند',
  pendingLoading: 'در حال بارگیری…',
  pendingEmpty: 'درخواست تبدیلی در انتظار نیست.',
  table: { candidate: 'متقاضی', email: 'ایمیل', requested: 'زمان درخواست', actions: 'عملیات' },
  approve: 'تأیید',
  reject: 'رد',
  rejectPrompt: 'دلیل رد (اختیاری):',
  activeEmployees: 'کارکنان فعال',
  department: 'دپارتمان',
  allDepartments: 'همه دپارتمان‌ها',
  clearFilter: 'پاک‌کردن فیلتر',
  showArchived: 'نمایش کارکنان بایگانی‌شده',
} satisfies Translation<typeof employeeManagementTexts>
