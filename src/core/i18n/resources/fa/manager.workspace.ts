/*
 * Provides the Persian texts for the manager workspace: its menu, access checks and home page. The
 * access texts separate a check that failed from an account that lacks permission, since only the
 * second calls for asking a manager.
 */
import type { Translation } from '../../section'
import type { workspaceTexts } from '../en/manager.workspace'

/**
 * The right-to-left mark before T4 separates it from ROE; without it the two Latin names would
 * join into one left-to-right run and swap places in the list. In home.shortcuts, value is an
 * action word such as open or review, not a count.
 */
export default {
  menu: 'منو',
  menuLabel: 'منوی فضای کاری',
  navigation: 'بخش‌های فضای کاری مدیر',
  collapse: 'جمع‌کردن منو',
  expand: 'بازکردن منو',
  tooltips: {
    employeeManagement: 'کارکنان: فهرست تیم، پروفایل‌ها، نقش‌ها و دسترسی‌ها.',
    advancedPayroll: 'حقوق و دستمزد: لیست‌های حقوق، مالیات، ROE، \u200fT4 و W2 و فاکتورها.',
    websitePages: 'وب‌سایت: سایت‌ساز، صفحه‌ها، سئو و انتشار.',
  },
  loading: 'در حال بارگیری فضای کاری',
  dashboard: 'داشبورد مدیر',
  gettingStarted: 'شروع کار',
  access: {
    loading: 'در حال بررسی دسترسی شما',
    loadFailed: 'دسترسی شما بررسی نشد.',
    none: 'حساب شما به این صفحه دسترسی ندارد.',
    askManager: 'اگر برای کارتان لازم است، از یک مدیر بخواهید دسترسی بدهد.',
    ownPages: 'رفتن به صفحه‌های خودتان',
  },
  home: {
    greetings: { morning: 'صبح بخیر', afternoon: 'روز بخیر', evening: 'عصر بخیر' },
    nameless: 'مدیر',
    title: 'خانه',
    employeeView: 'فضای کاری کارمند',
    shortcuts: {
      shifts: { label: 'شیفت‌های امروز', value: 'بازکردن' },
      checkedIn: { label: 'حاضران', value: 'مشاهده' },
      leaves: { label: 'مرخصی‌های در انتظار', value: 'بررسی' },
      swaps: { label: 'جابه‌جایی‌های باز', value: 'مشاهده' },
    },
    quickActions: 'دسترسی سریع',
    more: 'بیشتر',
    employees: 'کارکنان',
  },
} satisfies Translation<typeof workspaceTexts>
