/*
 * Persian messages for form inputs: validation errors, choice lists, staff pickers and the prompt
 * shown when two people have changed the same value.
 */
import type { Translation } from '../../section'
import type { fieldTexts } from '../en/kit.fields'

export default {
  required: 'این فیلد را پر کنید.',
  notNumber: 'عدد وارد کنید.',
  notWhole: 'عدد صحیح وارد کنید.',
  tooSmall: 'عددی نه کمتر از {{min}} وارد کنید.',
  tooLarge: 'عددی نه بیشتر از {{max}} وارد کنید.',
  search: 'جست‌وجو',
  choices: {
    none: 'موردی پیدا نشد',
    loading: 'در حال بارگیری…',
    open: 'بازکردن',
    close: 'بستن',
    clear: 'پاک‌کردن',
  },
  staff: {
    archived: 'بایگانی‌شده',
    employeesFailed: 'فهرست کارکنان بارگیری نشد.',
    departmentsFailed: 'فهرست دپارتمان‌ها بارگیری نشد.',
  },
  clash: {
    title: 'فرد دیگری هم این را تغییر داده است',
    theirs: 'نسخه او: \u2068{{value}}\u2069',
    ours: 'نسخه شما: \u2068{{value}}\u2069',
    saveOurs: 'ذخیره نسخه من',
    keepTheirs: 'نگه‌داشتن نسخه او',
    yes: 'بله',
    no: 'خیر',
  },
} satisfies Translation<typeof fieldTexts>
