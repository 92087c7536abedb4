/*
 * Provides the Persian accounting texts that the Xero and QuickBooks settings have in common,
 * covering connection, account mapping, defaults and the journal preview. Where only the service
 * name differs, one sentence takes it through the service slot. Where the wording itself differs,
 * the texts are split under xero and quickbooks keys.
 */
import type { Translation } from '../../section'
import type { accountingTexts } from '../en/settings.accounting'

/**
 * With Xero as the service, status reads as the status of Xero, so the slot name must stay as
 * written. The keys in kinds and the capitalised Debit and Credit are lookup names, and their
 * exact spelling and case matter. Both notes send the reader to the integration activity tab by
 * the label it has in settings.hub, so that label and these notes must change together.
 */
export default {
  loaded: {
    status: 'وضعیت {{service}}',
    presets: 'الگوهای آماده',
    accounts: 'حساب‌ها',
    mappings: 'تطبیق حساب‌ها',
    mappingStatus: 'وضعیت تطبیق',
    departments: 'دپارتمان‌ها',
    departmentMappings: 'تطبیق دپارتمان‌ها',
  },
  connection: {
    connectFailed: 'اتصال به {{service}} آغاز نشد',
    noPage: 'صفحه اتصال به {{service}} باز نشد',
    disconnected: 'اتصال به {{service}} قطع شد',
    disconnectFailed: 'اتصال قطع نشد',
  },
  accountsFailed: 'حساب‌های {{service}} بارگیری نشد',
  defaults: {
    saved: { xero: 'پیش‌فرض‌ها ذخیره شد', quickbooks: 'مراجع پیش‌فرض QuickBooks ذخیره شد' },
    saveFailed: 'پیش‌فرض‌ها ذخیره نشد',
    notes: {
      xero: 'سندها همیشه تراز هستند (بدهکار = بستانکار). با تاریخ قفل از دوره‌های بسته‌شده محافظت کنید و در «فعالیت یکپارچه‌سازی‌ها» ببینید چه کسی، چه چیزی را، چه زمانی و با کدام شناسه Xero فرستاده است.',
      quickbooks:
        'سندهای Korvanta همیشه تراز هستند (بدهکار = بستانکار). با «قفل خروجی‌های پیش از» از دوره‌های بسته‌شده محافظت کنید و در «فعالیت یکپارچه‌سازی‌ها» ببینید چه کسی، چه چیزی را، چه زمانی و با کدام شناسه بیرونی فرستاده است.',
    },
  },
  mapping: {
    account: 'حساب',
    unnamed: 'بدون نام',
    saving: 'در حال ذخیره',
    saved: 'تطبیق ذخیره شد',
    removed: 'تطبیق حذف شد',
    saveFailed: 'تطبیق ذخیره نشد',
  },
  departments: 'دپارتمان‌ها',
  kinds: {
    wages_expense: 'هزینه دستمزد',
    vacation_expense: 'هزینه مرخصی',
    tips_expense: 'هزینه انعام',
    commission_expense: 'هزینه پورسانت',
    withheld_income_tax: 'مالیات بر درآمد پرداختنی',
    withheld_cpp: 'بدهی CPP/QPP',
    withheld_ei: 'بدهی EI',
    withheld_fica: 'بدهی FICA',
    withheld_medicare: 'بدهی Medicare',
    net_payable: 'خالص حقوق (صندوق یا بانک)',
    service_revenue: 'درآمد خدمات',
    product_revenue: 'درآمد محصولات',
    tax_collected: 'مالیات فروش دریافت‌شده',
    tips_payable: 'انعام پرداختنی',
  },
  journal: {
    label: 'ردیف‌های سند',
    account: 'حساب',
    description: 'شرح',
    Debit: 'بدهکار',
    Credit: 'بستانکار',
    empty: 'این لیست حقوق ردیفی برای سند ندارد.',
    loadFailed: 'پیش‌نمایش بارگیری نشد',
  },
} satisfies Translation<typeof accountingTexts>
