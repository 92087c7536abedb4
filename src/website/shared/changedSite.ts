import type { Question } from '@/core/ui/ask'

type Named = Partial<Record<'title' | 'slug', string | null>>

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
