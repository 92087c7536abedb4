import { hashKey } from '@tanstack/react-query'
import type { Question } from '@/core/ui/ask'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'

type Named = Partial<Record<'title' | 'slug', string | null>>

/** What stands around every page; only the visual builder edits it. Equal texts stand for equal frames. */
export const frameOf = ({ header, nav_overrides, footer }: Pick<SiteSettings, 'header' | 'nav_overrides' | 'footer'>) =>
  hashKey([header, nav_overrides, footer])

/** The frame, named among the changed pages. */
export const CHANGED_FRAME = { title: 'Header, menu and footer' }

const titlesOf = (pages: readonly Named[]) => pages.map(({ title, slug }) => `“${title || slug}”`).join(', ')

/** Before a step that takes the whole site, of which this screen shows an older state: another tab may have restored a version. */
export const changedSiteQuestion = (
  changed: readonly Named[],
  deleted: readonly Named[],
  [consequence, confirmLabel] = ['Visitors will see it as it is saved now.', 'Publish'],
): Question => ({
  title: 'Your site has changed since you opened it here',
  text: [
    changed.length && `Changed: ${titlesOf(changed)}`,
    deleted.length && `Deleted: ${titlesOf(deleted)}`,
    consequence,
  ]
    .filter(Boolean)
    .join('\n'),
  confirmLabel,
})

/**
 * Before a site goes live by somebody who may not know how it stands: its owner has taken it off line since it was loaded, or
 * (`isOthersDraft`) is still at work on the draft.
 */
export function publishQuestion(
  shown: SiteSettings,
  latest: SiteSettings | null,
  isOthersDraft: boolean,
): Question | null {
  const reasons = [
    shown.is_live && latest?.is_live === false && 'The website has been taken offline since you opened it here.',
    isOthersDraft &&
      latest?.has_unpublished_changes &&
      'It has changes that have never been published, and the business may still be working on them.',
  ].filter(Boolean)
  if (!reasons.length) return null
  return {
    title: 'Publish this website?',
    text: [...reasons, 'Visitors will see all of it as it is saved now.'].join('\n'),
    confirmLabel: 'Publish',
  }
}
