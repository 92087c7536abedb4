/*
 * Persian heading and one-sentence descriptions for the set of comparison pages. One heading
 * serves them all through {{competitor}}, while each description is written out in full because
 * the point of comparison differs from page to page.
 */
import type { Translation } from '../../section'
import type { compareHubTexts } from '../en/landing.compareHub'

/**
 * The keys under descriptions are page identifiers, not display names, so they stay in Latin
 * letters and need quotes when they contain a hyphen. One of them, korvanta-vs-acuity-scheduling,
 * carries a longer prefix than its neighbours; shortening it to match them would break the link
 * with the English key.
 */
export default {
  heroTitle: 'مقایسه Korvanta با {{competitor}}',
  descriptions: {
    vagaro: 'مقایسه Korvanta با Vagaro برای سالن‌ها و اسپاها: رزرو، شیفت‌بندی کارکنان و حقوق و دستمزد.',
    quickbooks: 'مقایسه Korvanta با QuickBooks و اینکه عملیات و حسابداری چگونه کنار هم کار می‌کنند.',
    gusto: 'مقایسه Korvanta با Gusto برای تیم‌هایی که حقوق و دستمزدشان از شیفت آغاز می‌شود.',
    adp: 'مقایسه Korvanta با ADP برای تیم‌های خدماتی در کانادا و ایالات متحده.',
    'quickbooks-payroll':
      'مقایسه Korvanta با QuickBooks Payroll بر سر جای حقوق و دستمزد: کنار دفتر کل یا کنار برنامه شیفت‌ها.',
    paychex: 'مقایسه Korvanta با Paychex و اینکه یک تیم خدماتی چه وقت از هر دو استفاده می‌کند.',
    humi: 'مقایسه Korvanta با Humi برای تیم‌های خدماتی کانادا.',
    'square-appointments': 'مقایسه Korvanta با Square Appointments برای کسب‌وکارهای نوبت‌محور با تیمی رو به رشد.',
    xero: 'مقایسه Korvanta با Xero و اینکه این دو چگونه کار را تقسیم می‌کنند.',
    'hubspot-meetings': 'مقایسه Korvanta با HubSpot Meetings در رزرو جلسه و رزرو خدمات پولی.',
    homebase: 'مقایسه Korvanta با Homebase برای تیم‌های ساعتی: شیفت، استراحت، کارکرد و حقوق و دستمزد.',
    'when-i-work': 'مقایسه Korvanta با When I Work در شیفت‌بندی و آنچه پس از آن می‌آید.',
    'korvanta-vs-acuity-scheduling': 'مقایسه Korvanta با Acuity Scheduling برای کسب‌وکارهای نوبت‌محوری که کارمند دارند.',
    deputy: 'مقایسه Korvanta با Deputy در شیفت، رعایت قوانین استراحت، کارکرد و حقوق و دستمزد.',
  },
} satisfies Translation<typeof compareHubTexts>
