/*
 * Persian copy for one comparison page, contrasting a meeting scheduler tied to a CRM with a
 * product for booking paid services.
 */
import type { Translation } from '../../section'
import type { vendorTexts } from '../en/landing.compare.hubspot-meetings'

/**
 * The scenarios carry no keys, so order is all that tells them apart: the first two describe
 * service businesses with staff, the last a sales team booking calls.
 */
export default {
  kind: 'ابزار تنظیم جلسه، وابسته به یک CRM',
  heroSubtitle: 'مردم وقت گفت‌وگو رزرو می‌کنند یا یک خدمت؟',
  intro: [
    'ابزار HubSpot Meetings برای تنظیم جلسه و بخشی از یک CRM است. در Korvanta خدماتی رزرو می‌شوند که قیمت، متخصص و گاهی اتاق یا ظرفیت مشخص دارند.',
    'هر متخصص در Korvanta لینک جلسه هم دارد، اما این محصول برای مراجعه پولی و کارکنان پشت آن ساخته شده است.',
  ],
  scenarios: [
    'نوبت، کلاس یا پکیج می‌فروشید',
    'برای متخصصانی که کار را انجام می‌دهند شیفت می‌چینید و حقوق می‌پردازید',
    'تیم فروشی هستید که تماس رزرو می‌کند و با CRM شرکت HubSpot کار می‌کند',
  ],
  conclusion: 'اگر رزرو گامی به‌سوی فروش است، سراغ ابزارهای فروش بروید. اگر رزرو خودِ فروش است، Korvanta را امتحان کنید.',
} satisfies Translation<typeof vendorTexts>
