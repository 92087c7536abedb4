import { publishingTexts } from '@/core/i18n/resources/en/management.publishing'
import type { Question } from '@/core/ui/ask'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'

/**
 * Before a site goes live by somebody who may not know how it stands: since it was loaded, its owner has taken it off line, or
 * somebody else has saved a draft. `isOthersDraft` tells that of a draft in which this screen has a part, too.
 */
export function publishQuestion(
  shown: SiteSettings,
  latest: SiteSettings | null,
  isOthersDraft: boolean,
  { publish: texts } = publishingTexts.english,
): Question | null {
  const reasons = [
    shown.is_live && latest?.is_live === false && texts.takenOffline,
    (isOthersDraft || !shown.has_unpublished_changes) && latest?.has_unpublished_changes && texts.othersDraft,
  ].filter(Boolean)
  if (!reasons.length) return null
  return {
    title: texts.title,
    text: [...reasons, texts.effect].join('\n'),
    confirmLabel: texts.confirm,
  }
}
