/*
 * Reads the builder's state without changing it: which version of a page counts now, and what
 * differs from the back end's copy. The open page lives in the history, other edited pages in
 * `closedDrafts` and stored ones in `pages`. No flag marks a change; each question is answered by
 * comparing with the stored copy.
 */
import { isSame } from '@/core/merge/merged'
import type { PageStyle } from '@/public_site/shared/pageStyle'
import { type EditedPage, pageStyleFromSections } from '@/public_site/shared/sitePages'
import type { Chrome } from '../draft/chrome'
import { type PageId, pageSettingsOf, withPageFields } from '../draft/pageChanges'
import { siteDefaultPageStyle } from '../presets/pageLook'
import { BLANK_PAGE, type BuilderState } from './builderState'

export const draftOf = ({ history }: BuilderState): EditedPage => history.present

/**
 * A page that was never created has no stored copy. It is held against the blank page, so it
 * counts as changed only once it differs from that.
 */
export const storedPage = ({ pages }: BuilderState, id: PageId | undefined): EditedPage =>
  pages.find((page) => page.id === id) ?? BLANK_PAGE

/** A page with the manager's changes, open or not. Without an id it is the open page that was never created. */
export function workingPage(state: BuilderState, id: PageId | undefined): EditedPage | undefined {
  if (draftOf(state).id === id) return draftOf(state)
  // A closed draft wins over the stored page. An id found in neither gives undefined, on which
  // `withEditedPage` leaves the state alone.
  return id === undefined ? undefined : (state.closedDrafts.get(id) ?? state.pages.find((page) => page.id === id))
}

export const workingPages = (state: BuilderState): EditedPage[] =>
  state.pages.map((page) => workingPage(state, page.id) ?? page)

const isStored = (state: BuilderState, page: EditedPage) => isSame(storedPage(state, page.id), page)

export const isDraftChanged = (state: BuilderState) => !isStored(state, draftOf(state))

export const changedPages = (state: BuilderState): EditedPage[] =>
  [draftOf(state), ...state.closedDrafts.values()].filter((page) => !isStored(state, page))

export const changedChromeParts = ({ chrome, savedChrome }: BuilderState) =>
  (Object.keys(chrome) as (keyof Chrome)[]).filter((part) => !isSame(savedChrome[part], chrome[part]))

/**
 * Until the phase is "ready" the state holds only placeholders, which must not count as edits.
 */
export const hasUnsavedEdits = (state: BuilderState) =>
  state.phase.name === 'ready' && changedPages(state).length + changedChromeParts(state).length > 0

export const hasUnsavedPageSettings = (state: BuilderState) =>
  changedPages(state).some((page) => !isSame(pageSettingsOf(storedPage(state, page.id)), pageSettingsOf(page)))

export function hasEditsBeyondPageSettings(state: BuilderState): boolean {
  const differsOtherwise = (page: EditedPage) => {
    const stored = storedPage(state, page.id)
    const settings = pageSettingsOf(stored)
    // Both sides get the stored settings before they are compared, so a difference in the settings
    // alone cancels out and only other edits remain.
    return !isSame(withPageFields(stored, settings), withPageFields(page, settings))
  }
  return changedChromeParts(state).length > 0 || changedPages(state).some(differsOtherwise)
}

export function isAutosaveDue(state: BuilderState): boolean {
  // A page without an `autosave` value counts as switched on. One without an id is never due, so
  // autosave creates no pages.
  const { id, autosave = true } = draftOf(state)
  return state.phase.name === 'ready' && state.autosaveEnabled && autosave && id !== undefined && isDraftChanged(state)
}

/** The look in which visitors will see the open page. */
export const shownPageStyle = (state: BuilderState): PageStyle =>
  pageStyleFromSections(draftOf(state)) ?? siteDefaultPageStyle(state.settings)
