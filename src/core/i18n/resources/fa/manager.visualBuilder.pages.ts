/*
 * Holds two Persian prompts that lead from page editing to the site-wide SEO settings.
 */
import type { Translation } from '../../section'
import type { builderPageTexts } from '../en/manager.visualBuilder.pages'

/**
 * The left arrow points forward in right-to-left reading.
 */
export default {
  seoPrompt: 'سئوی صفحه لازم دارید؟ پیش‌فرض‌های سایت را در <seoLink>مدیریت وب‌سایت ← سئو و فراداده</seoLink> تنظیم کنید.',
  seo: { advancedPrompt: 'سئوی پیشرفته لازم دارید؟ <seoLink>مدیریت وب‌سایت ← سئو و فراداده</seoLink> را باز کنید.' },
} satisfies Translation<typeof builderPageTexts>
