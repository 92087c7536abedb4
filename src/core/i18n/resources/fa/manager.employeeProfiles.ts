/*
 * Provides the Persian texts for editing an employee's profile, from the filters and form labels
 * to the unsaved-changes prompt and result messages. Some strings carry slots in double braces and
 * invisible direction marks, which must survive any rewording.
 */
import type { Translation } from '../../section'
import type { employeeProfileTexts } from '../en/manager.employeeProfiles'

/**
 * The marks around sign in hourlyRate isolate it as left-to-right text. The mark before 12345-6789
 * in the ZIP hint stops the preceding Persian letter from turning the hyphen into a right-to-left
 * break, which would show the code as 6789-12345. The page and total slots are matched by name: 2
 * and 7 read as page 2 of 7.
 */
export default {
  title: 'پروفایل کارمند',
  subtitle: 'مشخصات، حقوق و دستمزد و اطلاعات تماس کارکنان را مدیریت کنید.',
  filters: { department: 'فیلتر بر اساس دپارتمان', allDepartments: 'همه دپارتمان‌ها', employee: 'انتخاب کارمند' },
  pagination: { page: 'صفحه {{page}} از {{total}}' },
  form: {
    firstName: 'نام',
    lastName: 'نام خانوادگی',
    role: 'عنوان شغلی (نمایش عمومی)',
    roleHint: 'در صفحه‌های عمومی مانند خدمات و لینک جلسه نمایش داده می‌شود.',
    email: 'ایمیل',
    phone: 'تلفن',
    department: 'دپارتمان',
    hourlyRate: 'نرخ ساعتی (\u2066{{sign}}\u2069)',
    rateMissing: 'نرخ را وارد کنید. اگر ندارد، 0 بنویسید.',
    insuranceNumber: 'شماره بیمه',
    sin: 'شماره بیمه اجتماعی (SIN)',
    hireDate: 'تاریخ استخدام',
    street: 'نشانی',
    country: 'کشور',
    countries: { Canada: 'کانادا', USA: 'ایالات متحده' },
    province: 'استان / ایالت',
    city: 'شهر',
    postalCode: { label: 'کد پستی (A1A 1A1)', help: 'الگو: A1A 1A1', hint: 'الگو: A1A 1A1 (حروف بزرگ، با فاصله)' },
    zipCode: { label: 'کد پستی (ZIP)', hint: 'الگو: 12345 یا \u200e12345-6789' },
  },
  actions: { save: 'ذخیره پروفایل' },
  unsaved: {
    title: 'تغییرات کنار گذاشته شود؟',
    text: 'این پروفایل تغییرات ذخیره‌نشده دارد.',
    confirmLabel: 'کنار گذاشتن تغییرات',
  },
  messages: {
    listFailed: 'فهرست کارکنان بارگیری نشد.',
    loadFailed: 'پروفایل کارمند بارگیری نشد.',
    saved: 'پروفایل به‌روز شد.',
    saveFailed: 'پروفایل کارمند به‌روز نشد.',
  },
} satisfies Translation<typeof employeeProfileTexts>
