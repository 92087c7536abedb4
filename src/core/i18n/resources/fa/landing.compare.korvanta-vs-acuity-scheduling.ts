/*
 * Persian copy for the comparison with an online appointment tool, built on the point that shifts,
 * attendance and payroll matter more as staff numbers grow.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.korvanta-vs-acuity-scheduling'

/**
 * Keep the order of the scenarios: the first two fit a business with a team or wider needs, and
 * the third describes someone working alone.
 */
export default {
  kind: 'نرم‌افزار نوبت‌دهی آنلاین',
  heroSubtitle: 'از تقویمی برای رزرو مشتریان تا کسب‌وکاری که کارمند دارد.',
  intro: [
    'نرم‌افزار Acuity Scheduling برای نوبت‌دهی آنلاین است. Korvanta رزرو آنلاین را همراه با شیفت، حضور و غیاب و حقوق و دستمزد کسانی که وقتشان رزرو می‌شود ارائه می‌دهد.',
    'هرچه کارکنان بیشتری داشته باشید، این نیمه دوم مهم‌تر می‌شود.',
  ],
  scenarios: [
    'متخصصانی دارید که شیفتی کار می‌کنند و انعام می‌گیرند',
    'در کنار رزروها، وب‌سایت، فروشگاه و کمپین هم می‌خواهید',
    'تنها کار می‌کنید و فقط تقویم نوبت‌دهی می‌خواهید',
  ],
  conclusion: 'برای کار تک‌نفره شاید یک تقویم کافی باشد. وقتی صاحب تیم شدید، Korvanta را با یک هفته واقعی امتحان کنید.',
} satisfies Translation<typeof vendorTexts>
