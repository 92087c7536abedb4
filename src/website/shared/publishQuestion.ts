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
): Question | null {
  const reasons = [
    shown.is_live && latest?.is_live === false && 'The website has been taken offline since you opened it here.',
    (isOthersDraft || !shown.has_unpublished_changes) &&
      latest?.has_unpublished_changes &&
      'It has changes that have never been published, and somebody else may still be working on them.',
  ].filter(Boolean)
  if (!reasons.length) return null
  return {
    title: 'Publish this website?',
    text: [...reasons, 'Visitors will see all of it as it is saved now.'].join('\n'),
    confirmLabel: 'Publish',
  }
}
