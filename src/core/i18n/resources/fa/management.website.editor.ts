/*
 * Persian texts for the website editor page, covering the theme and publishing, checkpoints, the
 * custom domain, the site menu and page editing. Most sections pair a success message with a
 * failure message, so each operation reports its own result. The checkpoint texts warn before a
 * restore that the current draft pages will be replaced.
 */
import type { Translation } from '../../section'
import type { websiteEditorTexts } from '../en/management.website.editor'

export default {
  title: 'ویرایشگر وب‌سایت',
  loadFailed: 'اطلاعات وب‌سایت بارگیری نشد.',
  loaded: 'اطلاعات وب‌سایت بارگیری شد.',
  company: { label: 'شناسه شرکت', helperText: 'خودکار از حساب شما شناسایی شده است (در صورت نیاز تغییر دهید)' },
  address: 'نشانی سایت عمومی شما به نامک ختم می‌شود. نامک را در «پروفایل شرکت» ببینید.',
  more: {
    title: 'قالب یا امکانات بیشتری می‌خواهید؟',
    templates: 'دیدن قالب‌ها',
    builder: 'بازکردن سایت‌ساز بصری',
    manager: 'مدیریت وب‌سایت',
  },
  theme: {
    title: 'پوسته و انتشار',
    saved: 'پوسته ذخیره شد.',
    saveFailed: 'پوسته ذخیره نشد.',
    unpublish: 'لغو انتشار',
    unpublished: 'انتشار سایت لغو شد.',
    publishFailed: 'وضعیت انتشار تغییر نکرد.',
  },
  checkpoints: {
    title: 'نقاط بازیابی',
    description: 'پیش از تغییرات بزرگ یک نقطه بازیابی ذخیره کنید؛ خودکار ذخیره نمی‌شود. ۲۰ نقطه آخر نگه داشته می‌شود.',
    saved: 'نقطه بازیابی ذخیره شد.',
    saveFailed: 'نقطه بازیابی ذخیره نشد.',
    restoreQuestion: 'سایت به نقطه «\u2068{{name}}\u2069» برگردد؟',
    replacesDraft: 'صفحه‌های پیش‌نویس کنونی جایگزین می‌شوند.',
    restored: 'سایت بازیابی شد (\u2068{{pages}}\u2069).',
    restoreFailed: 'سایت بازیابی نشد.',
    deleteQuestion: 'نقطه بازیابی «\u2068{{name}}\u2069» حذف شود؟',
    deleted: 'نقطه بازیابی حذف شد.',
    deleteFailed: 'نقطه بازیابی حذف نشد.',
  },
  domain: {
    label: 'دامنه (مثلاً www.example.com)',
    verify: 'بررسی',
    saved: 'دامنه ذخیره شد. DNS را به‌روز کنید و سپس «بررسی» را بزنید.',
    saveFailed: 'دامنه ذخیره نشد.',
    verifyFailed: 'دامنه بررسی نشد.',
    connected: 'دامنه متصل شد ✅',
    notConnected: 'دامنه هنوز متصل نیست.',
    result: 'نتیجه بررسی',
  },
  navigation: {
    title: 'منوی سایت (خدمات و نظرها)',
    saved: 'تنظیمات منو ذخیره شد',
    saveFailed: 'تنظیمات منو ذخیره نشد',
  },
  pages: {
    save: 'ذخیره صفحه',
    createFailed: 'صفحه ایجاد نشد.',
    loading: 'در حال بارگیری صفحه‌ها',
    helpers: {
      seoKeywords: 'کلیدواژه‌های این صفحه را با ویرگول جدا کنید.',
      canonicalPath: 'با \u200e/contact یا \u200e?page=slug شروع کنید',
      contentJson: 'مراقب باشید JSON درست بماند. ویرایش بخش‌ها در سایت‌ساز بصری راحت‌تر است.',
    },
  },
} satisfies Translation<typeof websiteEditorTexts>
