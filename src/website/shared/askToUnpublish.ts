/*
 * Asks for confirmation before a site is taken offline, in English unless the caller passes texts,
 * and without a name as `yourSite`.
 */
import { publishingTexts } from '@/core/i18n/resources/en/management.publishing'
import { fill } from '@/core/i18n/useTexts'
import { ask } from '@/core/ui/ask'

export const askToUnpublish = (site?: string, { unpublish: texts } = publishingTexts.english) =>
  ask({
    title: texts.title,
    text: fill(texts.text, { site: site ?? texts.yourSite }),
    confirmLabel: texts.confirm,
    cancelLabel: texts.keep,
    isDangerous: true,
  })
