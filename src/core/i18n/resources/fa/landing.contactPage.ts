/*
 * Persian copy for the whole contact page, from search and sharing metadata through the hero,
 * topic cards and form to direct contact lines and common questions. Company, phone and email are
 * placeholders, so contact details can change without touching the translation. Several sections
 * repeat the same promise or name the same form option, and those need to be edited together.
 */
import type { Translation } from '../../section'
import type { contactPageTexts } from '../en/landing.contactPage'

export default {
  meta: {
    title: 'تماس با Korvanta',
    description: 'درباره استقرار اختصاصی، همکاری یا کمک در انتقال اطلاعات با \u2068{{company}}\u2069 گفت‌وگو کنید.',
    og: { title: 'تماس با Korvanta', description: 'از تیمتان بگویید تا در برنامه‌ریزی استقرار کمکتان کنیم.' },
  },
  hero: {
    eyebrow: 'تماس',
    title: ['برای شروع کار،', 'با ما حرف بزنید.'],
    subtitle:
      'درباره پیاده‌سازی اختصاصی، برنامه همکاری یا کمک در انتقال اطلاعات از ما بپرسید. کارشناسان ما ظرف یک روز کاری پاسخ می‌دهند.',
    badge: { overline: 'آماده کمک', title: 'کارشناس استقرار ظرف یک روز کاری پاسخ می‌دهد' },
    primaryCta: { label: 'ایمیل به واحد فروش' },
    secondaryCta: { label: 'تماس با \u2066{{phone}}\u2069' },
    mediaAlt: 'گام‌های رزرو تا پیگیری پس از آن',
  },
  highlights: {
    eyebrow: 'چطور کمک می‌کنیم',
    title: 'با تیم مناسب در تماس باشید',
    subtitle: 'نیازتان را در فرم زیر بنویسید تا به دست کسانی برسد که پاسخش را می‌دانند.',
    items: {
      sales: {
        title: 'فروش و دمو',
        description: 'با در نظر گرفتن خدمات، کارکنان و دوره‌های حقوق خودتان، با Korvanta آشنا شوید.',
      },
      partnerships: {
        title: 'همکاری‌ها',
        description: 'به‌عنوان حسابدار، آژانس یا نماینده فروشِ کسب‌وکارهای خدماتی با ما همکاری کنید.',
      },
      support: { title: 'پشتیبانی', description: 'برای حساب فعلی‌تان کمک بگیرید؛ از دامنه تا حقوق و دستمزد.' },
    },
  },
  form: {
    title: 'ارسال پیام',
    nameLabel: 'نام',
    emailLabel: 'ایمیل',
    companyLabel: 'شرکت',
    planLabel: 'طرح یا موضوع موردنظر',
    messageLabel: 'پیام',
    submit: 'ارسال',
    success: 'سپاسگزاریم! تیم ما ظرف یک روز کاری با شما تماس می‌گیرد.',
    planOptions: ['Starter', 'Plus', 'Pro', 'Enterprise', 'همکاری', 'کمک در انتقال اطلاعات'],
  },
  direct: { title: 'راه‌های تماس مستقیم', lines: ['فروش: \u2066{{phone}}\u2069', 'امور اداری: {{email}}'] },
  faq: {
    title: 'پرسش‌های متداول تماس',
    items: [
      { question: 'چه زمانی پاسخ می‌گیرم؟', answer: 'ظرف یک روز کاری. ساعت کار ما دوشنبه تا جمعه، از ۹ تا ۱۸ است.' },
      {
        question: 'خدمات پیاده‌سازی هم دارید؟',
        answer:
          'بله. می‌توانیم در راه‌اندازی خدمات، کارکنان، حقوق و دستمزد و وب‌سایت کمکتان کنیم. بگویید تیمتان چند نفر است و اکنون از چه ابزاری استفاده می‌کنید.',
      },
      {
        question: 'شرکا و نمایندگان فروش چگونه تماس بگیرند؟',
        answer: 'در فرم «همکاری» را انتخاب کنید یا به {{email}} ایمیل بزنید.',
      },
    ],
  },
} satisfies Translation<typeof contactPageTexts>
