/*
 * Holds two Russian prompts that point to the website's SEO settings.
 */
import type { Translation } from '../../section'
import type { builderPageTexts } from '../en/manager.visualBuilder.pages'

/**
 * The seoLink tags enclose the menu path that becomes the link; its first part matches the
 * «Управление сайтом» tab title.
 */
export default {
  seoPrompt:
    'Нужно SEO для страниц? Общие значения для сайта задаются в разделе <seoLink>Управление сайтом → SEO и соцсети</seoLink>.',
  seo: {
    advancedPrompt: 'Нужно больше настроек SEO? Откройте <seoLink>Управление сайтом → SEO и соцсети</seoLink>.',
  },
} satisfies Translation<typeof builderPageTexts>
