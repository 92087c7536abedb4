/*
 * Names the workspace settings and their six integration tabs in Persian, each with a label and a
 * caption saying what the tab is for.
 */
import type { Translation } from '../../section'
import type { settingsHubTexts } from '../en/settings.hub'

/**
 * The activity label is quoted word for word in the accounting and QuickBooks texts, so renaming
 * it here alone would leave those instructions pointing to a tab that cannot be found.
 */
export default {
  title: 'تنظیمات فضای کاری',
  subtitle: 'قوانین رزرو، پرداخت‌ها، نظرها و یکپارچه‌سازی‌ها',
  integrations: 'یکپارچه‌سازی‌ها',
  integrationTabs: {
    activity: { label: 'فعالیت یکپارچه‌سازی‌ها', caption: 'ببینید چه چیزی، چه زمانی و با چه نتیجه‌ای ارسال شده است.' },
    zapier: { label: 'Zapier', caption: 'کارها را با Zapier خودکار کنید.' },
    googleCalendar: {
      label: 'تقویم Google',
      caption: 'رزروها را در تقویم Google ثبت کنید و زمان‌های پر آن را به مشتریان نشان ندهید.',
    },
    xero: { label: 'Xero', caption: 'فاکتورها و پرداخت‌ها را با Xero همگام کنید.' },
    quickbooks: { label: 'QuickBooks', caption: 'حساب‌هایتان را با QuickBooks هماهنگ نگه دارید.' },
    easypost: { label: 'EasyPost', caption: 'ارسال خودکار با EasyPost و نشانی مبدأ را تنظیم کنید.' },
  },
  saved: 'تنظیمات ذخیره شد.',
  loadFailed: 'تنظیمات بارگیری نشد.',
} satisfies Translation<typeof settingsHubTexts>
