/*
 * Supplies the English wording for saving, listing, previewing, restoring and deleting checkpoints
 * of a website draft. Button labels stand at the top level, while `questions` holds the
 * confirmations and `snapshot` the texts of the preview. Names, numbers and authors come in
 * through the double-brace slots, which have to keep their spelling because callers fill them by
 * name.
 */
import { section } from '../../section'

/**
 * A count of 1 reads "1 page(s)" through `pageCount` but "1 page" through `onePage`; `manyPages`
 * with 3 gives "3 pages". `numbered` needs an id, so 7 gives "Checkpoint #7", while `unnamed`
 * needs no value. The two restore questions differ in effect: one replaces the draft pages, the
 * other also publishes at once.
 */
export const checkpointTexts = section('management.checkpoints', {
  name: 'Checkpoint name',
  nameExample: 'Before homepage redesign',
  note: 'Note (optional)',
  save: 'Save checkpoint',
  saveHint:
    'Creates a restore point for this website draft: pages, section content, SEO/page settings, and website draft settings.',
  refresh: 'Refresh',
  list: 'checkpoints',
  empty: 'No checkpoints saved yet.',
  listNotLoaded: 'Failed to load checkpoints.',
  numbered: 'Checkpoint #{{id}}',
  unnamed: 'Checkpoint',
  pageCount: '{{count}} page(s)',
  onePage: '1 page',
  manyPages: '{{count}} pages',
  savedBy: 'Saved by: {{author}}',
  unknownAuthor: 'Unknown',
  preview: 'Preview',
  restore: 'Restore',
  restoreAndPublish: 'Restore & Publish',
  delete: 'Delete',
  questions: {
    delete: { title: 'Delete checkpoint', text: 'Delete "{{name}}"? This cannot be undone.' },
    restore: { title: 'Restore checkpoint', text: 'Restore "{{name}}"? This will replace current draft pages.' },
    restoreAndPublish: { title: 'Restore and publish', text: 'Restore "{{name}}" and publish immediately?' },
    advice: 'If you may want the present version back, save a checkpoint of it first.',
  },
  snapshot: {
    title: 'Checkpoint preview',
    loading: 'Loading checkpoint...',
    loadFailed: 'Failed to load checkpoint preview.',
    pages: 'Pages in snapshot',
    page: 'Page {{number}}',
    homepage: 'homepage',
    empty: 'No pages found in snapshot.',
  },
})

/**
 * Derived from the `english` property of the section, so the type follows when a key above is
 * added, renamed or removed.
 */
export type CheckpointTexts = typeof checkpointTexts.english
