/*
 * Persian texts for choosing what staff see of a booking and what they may do with their own free
 * time. The same `show_…` keys run through the switch labels, the hints and the preview samples,
 * which ties a switch to its explanation and its example row. Group texts serve the shortcuts that
 * show or hide several details at once.
 */
import type { Translation } from '../../section'
import type { visibilityTexts } from '../en/settings.visibility'

export default {
  title: 'آنچه کارکنان می‌بینند و می‌توانند انجام دهند',
  description: 'تعیین کنید کارکنان چه چیزی از رزروها ببینند و با زمان‌های آزاد خود چه کنند',
  restore: 'بازگرداندن تنظیمات پیشنهادی',
  reset: 'بازگشت به پیش‌فرض',
  save: 'ذخیره همه تنظیمات',
  quickToggles: 'انتخاب سریع',
  groups: {
    identity: { title: 'مشتری', show: 'نمایش مشتری', hide: 'پنهان‌کردن مشتری' },
    service: { title: 'خدمت و مبلغ', show: 'نمایش خدمت و مبلغ', hide: 'پنهان‌کردن خدمت و مبلغ' },
    misc: { title: 'سایر', show: 'نمایش سایر', hide: 'پنهان‌کردن سایر' },
  },
  flags: {
    show_client_name: 'نام مشتری',
    show_client_email: 'ایمیل مشتری',
    show_service_name: 'نام خدمت',
    show_service_duration: 'مدت خدمت',
    show_service_price: 'قیمت خدمت',
    show_payment_status: 'وضعیت پرداخت',
    show_paid_amount: 'مبلغ پرداخت‌شده',
    show_booking_notes: 'یادداشت‌های رزرو',
    show_meeting_link: 'لینک جلسه',
  },
  hints: {
    show_service_price: 'اگر روشن باشد، کارکنان قیمت خدمت رزروشده را می‌بینند',
    show_payment_status: 'مثلاً پرداخت‌شده، پرداخت‌نشده یا بازپرداخت‌شده',
    show_paid_amount: 'جمع پرداخت‌های موفق این نوبت',
  },
  preview: 'پیش‌نمایش (آنچه کارکنان می‌بینند)',
  sample: {
    show_client_name: { label: 'نام', value: 'سارا کریمی' },
    show_client_email: { label: 'ایمیل', value: 'sara@example.com' },
    show_service_name: { label: 'خدمت', value: 'اصلاح و رنگ ابرو' },
    show_service_duration: { label: 'مدت', value: '۲۰ دقیقه' },
    show_service_price: { label: 'قیمت', value: '\u200e$۳۵٫۰۰' },
    show_payment_status: { label: 'وضعیت', value: 'پرداخت‌شده' },
    show_paid_amount: { label: 'پرداخت‌شده', value: '\u200e$۳۵٫۰۰' },
    show_meeting_link: { label: 'لینک جلسه', value: 'https://meet.example.com/appt-123' },
    show_booking_notes: { label: 'یادداشت‌ها', value: 'مشتری رنگ تیره را ترجیح می‌دهد' },
  },
  permissions: {
    title: 'دسترسی کارکنان به زمان‌های آزاد خود',
    closeSlots: 'کارکنان بتوانند زمان‌های آزاد یک روز خود را ببندند یا کوتاه کنند',
    closeSlotsHelp:
      'گزینه‌های «Close rest of day» و «Truncate day to time» را در منوی «Bulk» تقویم زمان‌های آزاد فعال می‌کند',
  },
} satisfies Translation<typeof visibilityTexts>
