import { replaceEqualDeep } from '@tanstack/react-query'
import { isSame } from '@/core/merge/merged'
import type { EditedPage } from '@/public_site/shared/sitePages'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { brandingOf, partsOf } from '../draft/chrome'
import { type History, recorded, startHistory, withEveryStep } from '../draft/history'
import type { PageChange, PageId } from '../draft/pageChanges'
import { sectionOf, withKeysOf } from '../draft/sectionKeys'
import { BLANK_PAGE, type BuilderState } from './builderState'
import { changedChromeParts, draftOf, storedPage, workingPage } from './selectors'

function withClosedDraft(state: BuilderState, id: PageId, draft: EditedPage | null): BuilderState {
  const closedDrafts = new Map(state.closedDrafts)
  if (draft) closedDrafts.set(id, draft)
  else closedDrafts.delete(id)
  return { ...state, closedDrafts }
}

/** The selection stays on its section, wherever that now stands, and ends when it is gone. */
export function withHistory(state: BuilderState, history: History<EditedPage>): BuilderState {
  const selectedKey = sectionOf(history.present, state.selectedKey) ? state.selectedKey : null
  return { ...state, history, selectedKey }
}

/** Changes a page by its id: as an undo step when it is the open one. */
export function withEditedPage(state: BuilderState, id: PageId | undefined, change: PageChange, gesture?: symbol) {
  const page = workingPage(state, id)
  if (!page) return state
  const changed = withKeysOf(page, change(page))
  if (page === draftOf(state)) return withHistory(state, recorded(state.history, changed, gesture))
  return id === undefined || changed === page ? state : withClosedDraft(state, id, changed)
}

/** Opens a page with a history of its own. What was not saved of the open one is dropped, and its style goes to no others. */
export function withOpenPage(state: BuilderState, id: PageId | undefined): BuilderState {
  const history = startHistory(workingPage(state, id) ?? BLANK_PAGE)
  const opened = { ...state, history, selectedKey: null, applyToAllPages: false, triedOn: [] }
  return id === undefined ? opened : withClosedDraft(opened, id, null)
}

/** The back end has a newer draft than visitors see, so a notice that the latest edits are published goes. */
export const withUnpublishedChanges = (state: BuilderState): BuilderState => ({
  ...state,
  settings: { ...state.settings, has_unpublished_changes: true },
  outcome: state.outcome.isAboutSite && state.outcome.message ? {} : state.outcome,
})

/** The list with a stored page in its place, a new one first. A site has one homepage. */
export function listedWith(pages: readonly EditedPage[], stored: EditedPage): EditedPage[] {
  const listed = pages.some(({ id }) => id === stored.id) ? pages : [stored, ...pages]
  return listed.map((page) => {
    if (page.id === stored.id) return stored
    return stored.is_homepage && page.is_homepage ? { ...page, is_homepage: false } : page
  })
}

/** The back end takes the homepage's place from the page that has it when another is saved as the homepage. */
export function withHomeTaken(state: BuilderState, id: PageId | undefined): BuilderState {
  const home = state.pages.find((page) => page.is_homepage && page.id !== id)
  return home
    ? { ...state, pages: listedWith(state.pages, { ...home, is_homepage: false }), formerHomeId: home.id }
    : state
}

/** Takes the answer to a page's save. It replaces the manager's page only when that is still the one that was sent. */
export function withStoredPage(state: BuilderState, sent: EditedPage, answer: EditedPage): BuilderState {
  const stored = withKeysOf(sent, replaceEqualDeep(sent, answer))
  const next = withUnpublishedChanges({ ...state, pages: listedWith(state.pages, stored) })
  if (sent.id !== undefined && state.closedDrafts.get(sent.id) === sent) return withClosedDraft(next, sent.id, null)
  if (draftOf(state).id !== sent.id) return next
  const history = draftOf(state) === sent ? { ...state.history, present: stored } : state.history
  const withId: PageChange = (page) => (page.id === stored.id ? page : { ...page, id: stored.id })
  return withHistory({ ...next, triedOn: [] }, withEveryStep(history, withId))
}

/**
 * Takes a page that was changed elsewhere since it was loaded. `join` takes those changes into an edited page: the manager's
 * edits stay, and no undo takes the others back.
 */
export function withNewerPage(state: BuilderState, newer: EditedPage, join: PageChange): BuilderState {
  const { id } = newer
  const loaded = storedPage(state, id)
  if (id === undefined || isSame(loaded, newer)) return state
  const caughtUp: PageChange = (page) => withKeysOf(page, replaceEqualDeep(page, join(page)))
  const next = { ...state, pages: listedWith(state.pages, withKeysOf(loaded, newer)) }
  if (draftOf(state).id === id) return withHistory(next, withEveryStep(state.history, caughtUp))
  const closedDraft = state.closedDrafts.get(id)
  return closedDraft ? withClosedDraft(next, id, caughtUp(closedDraft)) : next
}

/** Takes an answer with settings. What it lacks stays as it is, and so does every edit that is not saved yet. */
export function withSettings(state: BuilderState, answer: SiteSettings | null | undefined): BuilderState {
  if (!answer || typeof answer !== 'object') return state
  const branding = brandingOf(answer)
  const edited = partsOf(state.chrome, changedChromeParts(state))
  return {
    ...state,
    settings: { ...state.settings, ...answer },
    savedChrome: { ...state.savedChrome, ...branding },
    chrome: replaceEqualDeep(state.chrome, { ...state.chrome, ...branding, ...edited }),
  }
}
