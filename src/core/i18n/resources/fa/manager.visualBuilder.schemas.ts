/*
 * Labels the Persian property fields of a visual page builder, grouped by block, with a shared
 * group for layout settings and an array group for adding entries. Keys stay in English because
 * they are the names labels are looked up by; only the values are shown.
 */
import type { Translation } from '../../section'
import type { schemaTexts } from '../en/manager.visualBuilder.schemas'

/**
 * Units and formats sit inside the labels, such as px for corner radius and blur or CSS for
 * shadows, so dropping them would hide what kind of value to type. The pageStyle note asks users
 * to keep that section first, since it sets the background of the whole page. In pricingTable and
 * testimonials, plans and items sit beside fields, not inside it, because they name lists.
 */
export default {
  pageStyle: {
    note: 'نکته: این بخش را اول نگه دارید. رنگ یا تصویر پس‌زمینه کل صفحه را، با لایه پوششی اختیاری، تعیین می‌کند.',
    fields: {
      backgroundImage: 'تصویر پس‌زمینه',
      overlayColor: 'رنگ لایه پوششی',
      backgroundColor: 'رنگ پس‌زمینه',
      backgroundRepeat: 'تکرار',
      backgroundSize: 'اندازه',
      backgroundPosition: 'موقعیت',
      backgroundAttachment: 'حالت پیمایش',
      headingColor: 'رنگ تیتر',
      bodyColor: 'رنگ متن',
      linkColor: 'رنگ لینک (و آیکون شبکه‌های اجتماعی)',
      headingFont: 'فونت تیتر (اختیاری)',
      bodyFont: 'فونت متن (اختیاری)',
      heroHeadingShadow: 'سایه تیتر بنر اصلی (CSS)',
      cardBg: 'پس‌زمینه کارت (رنگ CSS یا rgba)',
      cardRadius: 'گردی گوشه کارت (px)',
      cardBlur: 'محوی کارت (px)',
      cardShadow: 'سایه کارت (CSS)',
      btnBg: 'پس‌زمینه دکمه (CSS)',
      btnColor: 'رنگ متن دکمه (CSS)',
      btnRadius: 'گردی گوشه دکمه (px)',
    },
  },
  shared: {
    contentAlignment: 'تراز محتوا',
    innerContentMaxWidth: 'حداکثر عرض محتوای داخلی',
    innerGutter: 'حاشیه داخلی (px)',
    maxWidth: 'حداکثر عرض',
  },
  bookingCtaBar: { fields: { buttonText: 'متن دکمه', buttonLink: 'لینک دکمه (URL)', text: 'متن' } },
  pricingTable: { fields: { ctaText: 'متن دکمه', ctaLink: 'لینک دکمه (URL)' }, plans: 'طرح‌ها' },
  testimonials: { fields: { title: 'عنوان' }, items: 'نظرهای مشتریان' },
  array: { addValue: 'افزودن', addItem: 'افزودن مورد' },
} satisfies Translation<typeof schemaTexts>
