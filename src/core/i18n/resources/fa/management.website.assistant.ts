/*
 * Persian texts for the settings of a website chatbot: whether it is shown, its name and greeting,
 * two link buttons, business knowledge and ready-made questions. Labels name the inputs, while
 * placeholders and sample questions show what an owner might enter.
 */
import type { Translation } from '../../section'
import type { chatbotTexts } from '../en/management.website.assistant'

export default {
  title: 'چت‌بات',
  description: 'دستیاری که در سایت به بازدیدکنندگان پاسخ می‌دهد.',
  loadFailed: 'تنظیمات چت‌بات بارگیری نشد.',
  save: 'ذخیره تنظیمات چت‌بات',
  saving: 'در حال ذخیره…',
  saved: 'تنظیمات چت‌بات ذخیره شد.',
  saveFailed: 'تنظیمات چت‌بات ذخیره نشد.',
  enabled: 'نمایش چت‌بات در سایت',
  fields: {
    name: { label: 'نام دستیار', placeholder: 'دستیار استودیو آکمه' },
    greeting: { label: 'متن خوشامد', placeholder: 'درباره رزرو، خدمات و قوانین می‌توانم کمکتان کنم.' },
    primaryLabel: { label: 'متن دکمه اصلی', placeholder: 'رزرو' },
    primaryLink: { label: 'لینک دکمه اصلی', placeholder: '\u200e/book' },
    secondaryLabel: { label: 'متن دکمه دوم', placeholder: 'دیدن خدمات' },
    secondaryLink: { label: 'لینک دکمه دوم', placeholder: '\u200e/services' },
    knowledge: {
      label: 'اطلاعات کسب‌وکار',
      placeholder: 'درباره کسب‌وکار، خدمات، ساعت‌های کاری، قوانین و پرسش‌های پرتکرار بنویسید.',
    },
  },
  quickReplies: 'پرسش‌های آماده (هر کدام در یک خط، حداکثر {{max}})',
  sampleReplies: ['درباره کسب‌وکارتان بگویید', 'چه خدماتی دارید؟', 'چطور رزرو کنم؟'],
  length: 'تعداد نویسه: {{length}} از {{max}}',
  updated: 'آخرین تغییر: \u2068{{time}}\u2069',
} satisfies Translation<typeof chatbotTexts>
