/*
 * Provides the Persian texts for placing the booking page on another website, either as a button
 * that opens a popup or as an inline frame. The labels, copy messages and preview come first,
 * followed by help for choosing a method and for specific site builders. The help texts contain
 * strong and em tags that must stay balanced.
 */
import type { Translation } from '../../section'
import type { embedTexts } from '../en/settings.embed'

/**
 * The entries in ways and siteBuilders are arrays, so they are matched by position, not by key.
 * Menu names such as Custom HTML stay in English to match what users look for in those builders.
 * The marks after Wix and WordPress keep the commas right-to-left, so the Latin names follow one
 * another in Persian reading order.
 */
export default {
  title: 'افزودن رزرو به سایت شما',
  description: 'یکی از کدهای زیر را کپی کنید و در سایت خود بگذارید',
  mode: 'رزرو در سایت شما چگونه دیده شود:',
  modes: { popup: 'دکمه با پنجره بازشو', inline: 'داخل صفحه' },
  color: 'رنگ اصلی',
  theme: 'پوسته',
  themes: { light: 'روشن', dark: 'تیره' },
  forceDialog: 'همیشه در پنجره باز شود',
  script: 'کد دکمه (در صفحه خود بگذارید)',
  iframe: 'کد داخل صفحه (در صفحه خود بگذارید)',
  copied: 'کد جاسازی کپی شد',
  copyFailed: 'کپی نشد. کد را دستی کپی کنید.',
  preview: 'پیش‌نمایش',
  previewTitle: 'پیش‌نمایش رزرو',
  blocked: 'اگر این بخش نمایش داده نشد، صفحه رزرو را مستقیم باز کنید.',
  snippets: 'کدهای جاسازی',
  help: {
    title: 'چگونه این را به سایتم اضافه کنم؟',
    description: 'برای بیشتر مدیران یکی از این دو راه مناسب است:',
    ways: [
      '<strong>دکمه (Script)</strong>: دکمه <em>«Book Now»</em> را نشان می‌دهد که با کلیک، تقویم رزرو را در پنجره‌ای باز می‌کند. <em>وقتی مناسب است که سایت‌سازتان اسکریپت بپذیرد</em>.',
      '<strong>داخل صفحه (Iframe)</strong>: کل صفحه رزرو را در خود سایت شما نشان می‌دهد. <em>همه‌جا کار می‌کند (Wix\u200f، WordPress\u200f، Squarespace و Webflow)</em>.',
    ],
    siteBuilders: [
      {
        title: 'Wix',
        text: 'گزینه <strong>Add → Embed → Embed a Site</strong> را بزنید و کد <strong>Iframe</strong> را بگذارید. اگر دکمه می‌خواهید، اسکریپت را در تنظیمات سایت، بخش <strong>Custom Code</strong>، اضافه کنید.',
      },
      {
        title: 'WordPress',
        text: 'در ویرایشگر صفحه، بلوک <strong>Custom HTML</strong> را اضافه کنید و کد را در آن بگذارید. اگر میزبان سایت اسکریپت را مسدود می‌کند، از <strong>Iframe</strong> استفاده کنید.',
      },
      {
        title: 'Squarespace / Webflow',
        text: 'بلوک <strong>Code</strong> یا <strong>Embed</strong> را اضافه کنید. اگر اسکریپت حذف شد، از <strong>Iframe</strong> استفاده کنید.',
      },
    ],
  },
} satisfies Translation<typeof embedTexts>
