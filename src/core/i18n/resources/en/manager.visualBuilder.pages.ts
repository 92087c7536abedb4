/*
 * Holds two prompts that point to the SEO settings, each with a link inside the sentence.
 */
import { section } from '../../section'

/**
 * The `seoLink` tags enclose the words to be linked; translations must keep the pair.
 */
export const builderPageTexts = section('manager.visualBuilder.pages', {
  seoPrompt: 'Need page-level SEO? Visit <seoLink>Website Manager → SEO</seoLink> to set site defaults.',
  seo: { advancedPrompt: 'Need advanced SEO? Open <seoLink>Website Manager → SEO & Metadata</seoLink>.' },
})
