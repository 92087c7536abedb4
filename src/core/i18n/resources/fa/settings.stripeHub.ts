/*
 * Provides the Persian texts for an overview of the Stripe setup: connection state, checkout mode,
 * reset and a short checklist. The connection has four states, which depend on whether an account
 * is connected, whether it can take charges and whether payouts are active. Charges on with
 * payouts waiting is payoutsPending, while a connected account without charges is chargesDisabled.
 */
import type { Translation } from '../../section'
import type { stripeHubTexts } from '../en/settings.stripeHub'

/**
 * chargesDisabled appears twice: the one in states is a full sentence with the next step, the
 * other a short label. The reset text tells managers that payments stop until they reconnect while
 * existing invoices and subscriptions stay as they are, so keep both halves when rewording. Help
 * items are an ordered array, and the last one mentions a link below, which ties it to its place
 * at the end. Several texts quote the checkout tab by its English name from settings.checkout.
 */
export default {
  connect: {
    title: 'وضعیت Stripe Connect',
    description: 'روند راه‌اندازی و آمادگی دریافت وجه و واریز را بررسی کنید.',
    loading: 'در حال بارگیری وضعیت Stripe Connect…',
    loadFailed: 'وضعیت Stripe بارگیری نشد',
    states: {
      ready: 'حساب Stripe Connect آماده است؛ دریافت وجه و واریز فعال است.',
      payoutsPending: 'حساب Stripe Connect آماده است؛ دریافت وجه فعال و واریز در انتظار است.',
      chargesDisabled: 'حساب Stripe Connect متصل است، اما دریافت وجه غیرفعال است. راه‌اندازی را در Stripe تکمیل کنید.',
      notConnected: 'حساب Stripe Connect هنوز متصل نیست. برای فعال‌شدن پرداخت‌ها، راه‌اندازی را تکمیل کنید.',
    },
    chargesEnabled: 'دریافت وجه فعال',
    chargesDisabled: 'دریافت وجه غیرفعال',
    payoutsEnabled: 'واریز فعال',
    payoutsDisabled: 'واریز غیرفعال',
    requirements: 'الزامات باقی‌مانده',
  },
  buttons: {
    refresh: 'تازه‌سازی وضعیت',
    connect: 'اتصال به Stripe',
    resume: 'ادامه راه‌اندازی',
    dashboard: 'بازکردن داشبورد Stripe',
    checkout: 'بازکردن Checkout & Payments',
    profile: 'بازکردن پروفایل شرکت',
    taxGuide: 'راهنمای تنظیم مالیات',
    payments: 'بازکردن مرکز پرداخت‌ها',
  },
  reset: {
    banner: 'حساب Stripe قبلی شما بسته یا قطع شده است. لطفاً بازنشانی کنید و دوباره متصل شوید.',
    title: 'بازنشانی و اتصال دوباره Stripe',
    text: 'با این کار پرداخت‌های Stripe شرکت شما قطع می‌شود و باید دوباره متصل شوید. فاکتورها و اشتراک‌های فعلی در Korvanta تغییری نمی‌کنند.',
    confirm: 'بازنشانی و اتصال دوباره',
    running: 'در حال بازنشانی…',
  },
  checkout: {
    title: 'تسویه‌حساب و حالت پرداخت',
    description: 'شیوه تسویه‌حساب، کارت‌های ذخیره‌شده و کلید عمومی Stripe را مرور کنید.',
    modes: {
      offline: 'رزرو بدون پرداخت آنلاین: وجه را خارج از Stripe دریافت کنید.',
      card_on_file: 'کارت ذخیره‌شده: مشتریان رزرو را قطعی می‌کنند و مدیران بعداً برداشت می‌کنند.',
      pay_now: 'پرداخت هنگام تسویه‌حساب: مشتریان همان لحظه با Stripe پرداخت می‌کنند.',
    },
    key: 'کلید عمومی',
    noKey: 'کلید عمومی تعیین نشده است.',
    copy: 'کپی کلید عمومی',
    copied: 'کلید عمومی کپی شد.',
    copyFailed: 'کلید کپی نشد.',
  },
  help: {
    title: 'چک‌لیست لازم دارید؟',
    description: 'یادآوری‌های کوتاه برای راه‌اندازی Stripe:',
    items: [
      'راه‌اندازی Stripe Connect را تکمیل کنید تا دریافت وجه و واریز فعال بماند.',
      'حالت تسویه‌حساب، کلید عمومی و لوگو را در «Checkout & Payments» تعیین کنید.',
      'کشور و منطقه مالیاتی و ارز نمایشی را در «Checkout & Payments» به‌روز کنید.',
      'برای برداشت از کارت‌های ذخیره‌شده یا بازپرداخت، به مدیریت پیشرفته ← پرداخت‌ها بروید.',
      'تنظیمات کامل تسویه‌حساب و مالیات در تنظیمات ← «Checkout & Payments» است (لینک پایین).',
    ],
  },
} satisfies Translation<typeof stripeHubTexts>
