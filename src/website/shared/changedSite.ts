import { hashKey } from '@tanstack/react-query'
import type { Question } from '@/core/ui/ask'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { currentThemeId } from '../theme/themeChoice'

type Named = Partial<Record<'title' | 'slug', string | null>>

export const FRAME_FIELDS = ['header', 'nav_overrides', 'nav_style', 'footer']
export const THEME_FIELDS = ['theme', 'theme_id', 'theme_overrides']

/** What all pages share, under the name that a question gives it. */
const SHARED_PARTS: [title: string, partOf: (settings: SiteSettings) => unknown[]][] = [
  ['Header, menu and footer', (settings) => FRAME_FIELDS.map((field) => settings[field])],
  ['Theme', (settings) => [currentThemeId(settings), settings.theme_overrides]],
]

/** The shared parts that differ between two states of the settings, named as changed pages are. */
export const changedParts = (shown: SiteSettings, latest: SiteSettings): Named[] =>
  SHARED_PARTS.filter(([, partOf]) => hashKey(partOf(shown)) !== hashKey(partOf(latest))).map(([title]) => ({ title }))

/**
 * A save's answer without fields that it was not about: it tells also what others have made of them by now, which the screen
 * does not show, and a publish must still ask about.
 */
export const answerWithout = (answer: SiteSettings | null | undefined, ...fields: string[]): SiteSettings =>
  Object.fromEntries(Object.entries(answer ?? {}).filter(([name]) => !fields.includes(name)))

const titlesOf = (pages: readonly Named[]) => pages.map(({ title, slug }) => `“${title || slug}”`).join(', ')

/** What a step does with the whole site, and the button that goes on with it. */
export type SiteStep = [consequence: string, confirmLabel: string]

/** Before a step that takes the whole site, of which this screen shows an older state: another tab may have restored a version. */
export const changedSiteQuestion = (
  changed: readonly Named[],
  deleted: readonly Named[],
  [consequence, confirmLabel]: SiteStep = ['Visitors will see it as it is saved now.', 'Publish'],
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
