/*
 * Holds the Persian texts for a company profile's payment and tax summary and for its public-site
 * panel, exported as one plain object. The English section is imported only as a type, so it adds
 * nothing at run time and serves just to check this object.
 */
import type { Translation } from '../../section'
import type { companyProfileTexts } from '../en/manager.companyProfile'

/**
 * satisfies checks the object against the English section while keeping its own inferred type, so
 * keys stay in English and only values are translated. The link tag in taxNotice and the code tag
 * in noSlug are markup inside the sentence: word order around them may change, but their names
 * must stay.
 */
export default {
  payments: {
    title: 'پرداخت‌ها و مالیات',
    note: 'پرداخت‌های Stripe، تنظیمات مالیات، ارز نمایشی و لوگوی برند را در تنظیمات، زبانه «تسویه‌حساب و پرداخت» مدیریت کنید.',
    taxNotice:
      'نرخ درست را Stripe Tax بر اساس ثبت‌نام‌های مالیاتی شما محاسبه می‌کند. آن‌ها را در <link>داشبورد Stripe Tax</link> به‌روز کنید.',
    turnOn: 'پرداخت‌های Stripe را فعال کنید تا مشتریان آنلاین پرداخت کنند و Stripe مالیات درست را اعمال کند.',
    stripePayments: 'پرداخت‌های Stripe',
    cardsOnFile: 'کارت‌های ذخیره‌شده',
    pricesIncludeTax: 'قیمت‌ها شامل مالیات است',
    chargeCurrencyMode: 'ارز دریافت وجه',
    taxCountry: 'کشور مالیاتی',
    taxRegion: 'منطقه مالیاتی',
    displayCurrency: 'ارز نمایشی',
    allowed: 'مجاز',
    notSet: 'تعیین نشده',
    manage: 'مدیریت تنظیمات پرداخت Stripe',
    currentLogo: 'لوگوی فعلی',
  },
  public: {
    title: 'سایت عمومی',
    noSlug: 'برای فعال‌شدن سایت عمومی، یک نامک تعیین کنید (مثلاً <code>quendrick-corp</code>).',
    copy: 'کپی نشانی',
    viewer: 'مشاهده سایت',
    editor: 'بازکردن ویرایشگر',
    services: 'خدمات',
    reviews: 'نظرها',
    check: 'بررسی صفحه عمومی',
    checking: 'در حال بررسی…',
    success: 'صفحه عمومی در دسترس است.',
    notFound: 'صفحه عمومی پیدا نشد. مطمئن شوید نامک درست است و سایت منتشر شده است.',
  },
} satisfies Translation<typeof companyProfileTexts>
