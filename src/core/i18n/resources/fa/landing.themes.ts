/*
 * Persian display names for the colour themes, keyed by theme identifier.
 */
import type { Translation } from '../../section'
import type { themeTexts } from '../en/landing.themes'

/**
 * Names are translated for the look, not word for word: cool becomes "cold blue" and cinderBlue
 * "grey blue". The keys are identifiers and stay as they are.
 */
export default {
  title: 'پوسته‌ها',
  names: {
    sunset: 'غروب',
    emeraldNight: 'شب زمردی',
    dark: 'تیره',
    cool: 'آبی سرد',
    navy: 'شب سرمه‌ای',
    aqua: 'فیروزه‌ای',
    forest: 'جنگل',
    rose: 'گل سرخ',
    slate: 'سنگ لوح',
    gold: 'طلایی',
    sky: 'آسمان',
    lavender: 'اسطوخودوس',
    mint: 'نعنا',
    coral: 'مرجان',
    crimson: 'زرشکی',
    charcoal: 'زغالی',
    coffee: 'قهوه',
    sunflower: 'آفتابگردان',
    eggplant: 'بادمجانی',
    slateDusk: 'گرگ‌ومیش خاکستری',
    tealTwilight: 'گرگ‌ومیش سبزآبی',
    cinderBlue: 'آبی خاکستری',
    amberSmoke: 'دود کهربایی',
    plumMist: 'مه ارغوانی',
  },
} satisfies Translation<typeof themeTexts>
