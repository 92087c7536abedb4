/*
 * Persian wording of a four-step guide that takes a manager from the tax settings in this app to
 * automatic tax in Stripe. The steps build on each other: set the region here, connect the
 * account, switch tax on in Stripe, then add registrations. A worked price, short answers and two
 * button labels complete it. The strings carry `<strong>` and `<em>` tags, so whatever shows them
 * has to render markup and not plain text.
 */
import type { Translation } from '../../section'
import type { taxGuideTexts } from '../en/settings.taxGuide'

/**
 * Step numbers are typed into the titles in Persian digits, so moving a step means renumbering by
 * hand. Stripe's own menu names stay in English so that the reader can find them there.
 * `pricesIncludeTax` holds two whole sentences, one for each state of the switch. With a price of
 * $40 and, say, 10% tax, off means the customer pays $44; on means $40, of which about $3.64 is
 * tax. The Yes and No answers in `includeQuestion` must keep matching on and off.
 */
export default {
  title: 'راهنمای تنظیم مالیات (برای مدیران)',
  intro: 'یک بار این مراحل را انجام دهید تا مالیات هر پرداخت خودکار محاسبه شود.',
  steps: {
    app: {
      title: '۱) در همین برنامه: تسویه‌حساب و پرداخت',
      country: '<strong>کشور مالیاتی</strong> و <strong>استان / ایالت مالیاتی</strong> را تعیین کنید.',
      pricesIncludeTax: {
        on: 'گزینه <strong>قیمت‌ها شامل مالیات است</strong> <em>(اکنون روشن: قیمت‌ها با مالیات نمایش داده می‌شوند)</em>',
        off: 'گزینه <strong>قیمت‌ها شامل مالیات است</strong> <em>(اکنون خاموش: مالیات به قیمت افزوده می‌شود)</em>',
      },
    },
    connect: {
      title: '۲) اتصال به Stripe (فقط یک بار)',
      useButton: 'در «مرکز Stripe» دکمه <strong>اتصال به Stripe</strong> را بزنید و راه‌اندازی را تکمیل کنید.',
      ready: 'وقتی کارت تنظیم مالیات پیام <strong>آماده دریافت پرداخت</strong> را نشان دهد، کار تمام است.',
    },
    stripe: {
      title: '۳) در Stripe: روشن‌کردن مالیات خودکار',
      openDashboard: 'دکمه <strong>بازکردن داشبورد Stripe</strong> را در پایین بزنید.',
      navigate: 'به <strong>Tax → Overview</strong> بروید و <strong>Automatic tax</strong> را روشن کنید.',
      origin: 'در <strong>Business information</strong> نشانی مبدأ خود را وارد کنید.',
      products:
        'در <strong>Products & prices</strong> دسته مالیاتی پیش‌فرض را انتخاب کنید. با <em>General - Services</em> شروع کنید.',
      includeQuestion:
        'وقتی پرسیده شد قیمت‌ها شامل مالیات است یا نه، برای افزودن مالیات به قیمت <strong>No</strong> و اگر قیمت‌هایتان شامل مالیات است <strong>Yes</strong> را بزنید.',
    },
    registrations: {
      title: '۴) ثبت‌نام‌های مالیاتی (جاهایی که مالیات می‌گیرید)',
      open: 'بخش <strong>Tax → Registrations</strong> را باز کنید.',
      homeRegion: 'منطقه اصلی خود، مثلاً استان یا ایالتتان، را اضافه کنید.',
      additionalRegions: 'مناطق دیگر را فقط وقتی اضافه کنید که در آن‌ها ثبت‌نام کرده‌اید یا به حد نصاب رسیده‌اید.',
      thresholds: 'گزینه <strong>threshold monitoring</strong> را روشن کنید تا Stripe نزدیک‌شدن به حد نصاب را خبر دهد.',
    },
  },
  tip: '<strong>نمونه:</strong> قیمت شما ۴۰ دلار است. اگر «قیمت‌ها شامل مالیات است» <strong>خاموش</strong> باشد، مشتری ۴۰ دلار به‌اضافه مالیات را می‌بیند. اگر <strong>روشن</strong> باشد، مالیات در همان ۴۰ دلار هست و Stripe آن را تفکیک می‌کند.',
  faqs: {
    title: 'پرسش‌های متداول',
    usRegistration:
      '<strong>باید در آمریکا ثبت‌نام مالیاتی کنم؟</strong> فقط وقتی از حد نصاب یک ایالت بگذرید یا خودتان بخواهید.',
    receipts: '<strong>رسید را چه کسی صادر می‌کند؟</strong> خودِ Stripe، به نام کسب‌وکار شما.',
    crossBorder:
      '<strong>مشتریان مناطق دیگر چه می‌شوند؟</strong> مالیات تابع محل خریدار و ثبت‌نام‌های شماست. جایی که ثبت‌نام نکرده‌اید مالیاتی گرفته نمی‌شود.',
  },
  buttons: { openDashboard: 'بازکردن داشبورد Stripe', closeGuide: 'بستن راهنما' },
} satisfies Translation<typeof taxGuideTexts>
