/*
 * Provides the Persian texts for the Stripe checkout settings: payment mode, card storage, tax,
 * currency and logo. The three payment modes run through it under the same keys, once in modes as
 * a title with a caption and once in alerts as the consequence of that choice. The stripeHub texts
 * describe the same modes again, so a change in meaning has to reach all three places.
 */
import type { Translation } from '../../section'
import type { checkoutSettingsTexts } from '../en/settings.checkout'

/**
 * The tab name stays in English, and stripeHub quotes it in that form. With pricesIncludeTax on,
 * tax is split out of the shown price: 110 at a 10% rate means 100 plus 10 tax, not 121. In
 * taxCountry.names, QC is listed beside the countries so that Quebec can be picked apart from the
 * rest of Canada. The displayCurrency.differs text covers prices shown in one currency while the
 * card is charged in US dollars.
 */
export default {
  tab: 'Checkout & Payments',
  title: 'پرداخت‌های Stripe و کارت ذخیره‌شده',
  subheader: 'اتصال Stripe، شیوه محاسبه مالیات و امکانات کارت ذخیره‌شده را تنظیم کنید',
  modeLabel: 'حالت تسویه‌حساب',
  modes: {
    offline: {
      title: 'رزرو بدون پرداخت آنلاین',
      caption: 'مشتریان بدون واردکردن اطلاعات پرداخت رزرو می‌کنند. وجه را خارج از Stripe دریافت کنید.',
    },
    card_on_file: {
      title: 'کارت ذخیره‌شده',
      caption: 'مشتریان نوبت را قطعی و کارتی ذخیره می‌کنند تا مدیران بعداً از داشبورد برداشت کنند.',
    },
    pay_now: {
      title: 'پرداخت هنگام تسویه‌حساب',
      caption: 'مشتریان همان لحظه با Stripe پرداخت می‌کنند. کارت می‌تواند برای برداشت‌های بعدی یا بازپرداخت ذخیره بماند.',
    },
  },
  alerts: {
    offline: 'رزروها بدون Stripe ثبت می‌شوند. وجه را از بخش پرداخت‌های مدیر یا با صورت‌حساب جداگانه دریافت کنید.',
    card_on_file:
      'مشتریان هنگام تسویه‌حساب پرداخت نمی‌کنند، اما می‌توانند کارتی را با خیال راحت ذخیره کنند تا مدیران بعداً برداشت کنند.',
    pay_now: 'پرداخت با Stripe هنگام رزرو الزامی است. کارت‌های ذخیره‌شده برای برداشت‌های بعدی در دسترس می‌مانند.',
  },
  publishableKey: { label: 'کلید عمومی Stripe', toggle: 'نمایش یا پنهان‌کردن کلید عمومی' },
  bookingHold: {
    label: 'مدت نگه‌داشتن رزرو (دقیقه)',
    unit: 'دقیقه',
    helperText: 'زمان انتخاب‌شده هنگام تسویه‌حساب چه مدت برای مشتری نگه داشته شود.',
  },
  section: { tax: 'مالیات و بومی‌سازی' },
  pricesIncludeTax: {
    label: 'قیمت‌ها شامل مالیات است',
    helperText: 'اگر روشن باشد، قیمت‌های نمایش‌داده‌شده شامل مالیات است و Stripe مالیات را از آن تفکیک می‌کند.',
  },
  chargeCurrencyMode: { label: 'حالت ارز پرداخت' },
  chargeModes: { PLATFORM_FIXED: 'ارز ثابت پلتفرم (USD)', LOCALIZED: 'ارز محلی (USD برای آمریکا، CAD برای کانادا)' },
  taxCountry: {
    label: 'کشور مالیاتی',
    placeholder: 'کشور را انتخاب کنید',
    names: { US: 'ایالات متحده', CA: 'کانادا', QC: 'کانادا - کبک (QST)' },
  },
  taxRegion: {
    label: 'استان / ایالت مالیاتی',
    codeLabel: 'کد منطقه مالیاتی',
    codeHint: 'اختیاری؛ برای وقتی که Stripe کد منطقه مشخصی لازم دارد.',
  },
  displayCurrency: {
    label: 'ارز نمایشی',
    localized: 'تا وقتی ارز محلی فعال است، ارز نمایشی از کشور مالیاتی شما پیروی می‌کند.',
    differs:
      'مشتریان قیمت‌ها را به این ارز می‌بینند، اما از کارتشان دلار آمریکا کسر می‌شود. برای یکسان شدن، ارز محلی را انتخاب کنید یا قیمت‌ها را به USD نشان دهید.',
  },
  logo: {
    label: 'نشانی لوگو',
    hint: 'نشانی مستقیم تصویر را وارد کنید',
    alt: 'پیش‌نمایش لوگو',
    none: 'لوگویی تعیین نشده است.',
  },
  buttons: { save: 'ذخیره تنظیمات Stripe', taxHelp: 'راهنمای مالیات', openDashboard: 'بازکردن داشبورد Stripe' },
  saved: 'تنظیمات پرداخت Stripe ذخیره شد.',
  loadFailed: 'تنظیمات پرداخت Stripe بارگیری نشد.',
  dashboardFailed: 'داشبورد Stripe باز نشد.',
} satisfies Translation<typeof checkoutSettingsTexts>
