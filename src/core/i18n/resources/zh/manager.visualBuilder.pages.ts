/*
 * Holds two Chinese hints leading to the site's SEO settings; the seoLink tags must stay paired
 * around the link text.
 */
import type { Translation } from '../../section'
import type { builderPageTexts } from '../en/manager.visualBuilder.pages'

export default {
  seoPrompt: '需要页面级 SEO？请前往<seoLink>网站管理 → SEO 与元数据</seoLink>设置网站默认值。',
  seo: { advancedPrompt: '需要高级 SEO？请打开<seoLink>网站管理 → SEO 与元数据</seoLink>。' },
} satisfies Translation<typeof builderPageTexts>
