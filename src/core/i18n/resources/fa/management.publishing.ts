/*
 * Persian confirmation texts for publishing a website and for taking it offline, including
 * warnings about changes made by someone else.
 */
import type { Translation } from '../../section'
import type { publishingTexts } from '../en/management.publishing'

/**
 * The unpublish button reads "cancel publishing", so the way out uses a different word; a plain
 * "cancel" beside it would be ambiguous.
 */
export default {
  publish: {
    title: 'این وب‌سایت منتشر شود؟',
    takenOffline: 'از زمانی که وب‌سایت را اینجا باز کردید، انتشار آن لغو شده است.',
    othersDraft: 'وب‌سایت تغییراتی دارد که هرگز منتشر نشده و شاید فرد دیگری هنوز روی آن‌ها کار می‌کند.',
    effect: 'بازدیدکنندگان همه‌چیز را همان‌طور که اکنون ذخیره شده است می‌بینند.',
    confirm: 'انتشار',
  },
  unpublish: {
    title: 'انتشار وب‌سایت لغو شود؟',
    text: 'بازدیدکنندگان تا انتشار دوباره، {{site}} را نمی‌بینند.',
    yourSite: 'سایت شما',
    confirm: 'لغو انتشار',
    keep: 'انصراف',
  },
} satisfies Translation<typeof publishingTexts>
