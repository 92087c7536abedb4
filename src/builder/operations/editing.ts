/*
 * Applies edits to the builder's state at once and leaves saving to others, except when an edit
 * meets a closed page or a step moves the homepage. Changes travel as functions from the old page
 * to the new one, so they work on the state of the moment they run. Undo, redo, duplicate and
 * delete call `flushPendingEdits` before they look at the draft, so that typed text still waiting
 * is part of what they work on. The header, footer, theme and menu take a separate path through
 * `editChrome`.
 */
import { currentGesture, flushPendingEdits, type Update } from '@/builder_inspector/shared/sectionEditor'
import { merged } from '@/core/merge/merged'
import type { PageStyle } from '@/public_site/shared/pageStyle'
import type { FooterItem } from '@/public_site/shared/SitePreview'
import {
  type EditedPage,
  labPageSections,
  makeLongId,
  withFollowingMenu,
  withLabPageMeta,
} from '@/public_site/shared/sitePages'
import type { SiteSection } from '@/public_site/shared/siteRecords'
import { type Chrome, withoutFooterItem } from '../draft/chrome'
import { redone, undone } from '../draft/history'
import { type PageChange, type PageId, withPageFields } from '../draft/pageChanges'
import {
  copyOfSection,
  type Direction,
  ensurePageStyleSection,
  isPageStyle,
  type SectionChange,
  withAddedSection,
  withChangedSection,
  withMovedSection,
  withoutSection,
} from '../draft/sectionChanges'
import { keyOf, type SectionKey, sectionOf } from '../draft/sectionKeys'
import { newLibraryBlock } from '../library/blockLibrary'
import { updatePageStyle } from '../presets/pageLook'
import type { PanelSave } from '../state/builderState'
import type { Builder } from '../state/createBuilder'
import { draftOf, storedPage, workingPages } from '../state/selectors'
import { withEditedPage, withHistory } from '../state/transitions'
import { updatePageInList } from './pageList'
import { saveInBackground } from './saving'
import { selectSection, showCards } from './view'

/** Every change of the open page goes through here, and is one undo step. */
export function editDraft(builder: Builder, change: PageChange, gesture = currentGesture()) {
  builder.set((state) => withEditedPage(state, draftOf(state).id, change, gesture))
}

/** A change may come when its page is no longer open, as from a slow upload. It is then stored at once. */
function editPage(builder: Builder, id: PageId | undefined, change: PageChange, gesture = currentGesture()) {
  builder.set((state) => withEditedPage(state, id, change, gesture))
  // Asked after the change, because it may be this change that gives the closed page a draft. A
  // page without an id has never been stored and is passed over.
  if (id !== undefined && builder.get().closedDrafts.has(id)) void saveInBackground(builder, id)
}

/** Changes a section on whichever page holds it; nothing when it is gone. */
export function editSection(builder: Builder, key: SectionKey, change: SectionChange, gesture?: symbol) {
  const state = builder.get()
  // The draft is searched first, so a section of the open page is found in its edited form.
  const page = [draftOf(state), ...workingPages(state)].find((entry) => sectionOf(entry, key))
  if (page) editPage(builder, page.id, (current) => withChangedSection(current, key, change), gesture)
}

/** Changes the look of one page of one load, whichever page is open when it is called. */
export function pageStyleWriter(builder: Builder, id: PageId | undefined, loadCount: number): Update<PageStyle> {
  return (change) => {
    // A load raises `loadCount`: a writer handed out at count 3 does nothing once the count is 4,
    // so a late change cannot reach a page that was loaded anew.
    if (builder.get().loadCount === loadCount) editPage(builder, id, (page) => updatePageStyle(page, change))
  }
}

export function updatePageFields(builder: Builder, fields: Partial<EditedPage>) {
  const stored = storedPage(builder.get(), draftOf(builder.get()).id)
  editDraft(builder, (page) => {
    const changed = withPageFields(page, fields)
    // `in` tests for the key and not for a value, so clearing the title counts as changing it,
    // while a change of other fields leaves the menu alone.
    return 'title' in fields ? withFollowingMenu(changed, stored) : changed
  })
}

export const updatePageMeta = (builder: Builder, fields: Record<string, unknown>, gesture?: symbol) =>
  editDraft(builder, (page) => withLabPageMeta(page, fields), gesture)

function stepThrough(builder: Builder, step: typeof undone) {
  // Waiting text becomes a step of its own first. Otherwise undo would take back the edit before
  // it.
  flushPendingEdits()
  const wasHome = draftOf(builder.get()).is_homepage
  builder.set((state) => withHistory(state, step(state.history)))
  if (draftOf(builder.get()).is_homepage !== wasHome) settleHome(builder)
}

export const undo = (builder: Builder) => stepThrough(builder, undone)

export const redo = (builder: Builder) => stepThrough(builder, redone)

/** A site has one homepage, so a step that makes the open page that, or no longer, concerns the one before it as well. */
function settleHome(builder: Builder) {
  const state = builder.get()
  const { id, is_homepage } = draftOf(state)
  // When the open page has just lost the mark and another page has it, nothing is left to do. When
  // none has it, the page in `formerHomeId` gets it back; when the open page gained it, that page
  // is saved as home.
  if (!is_homepage && workingPages(state).some((page) => page.is_homepage)) return
  const homeId = is_homepage ? id : state.formerHomeId
  if (homeId !== undefined) void updatePageInList(builder, homeId, { is_homepage: true })
}

function addSection(builder: Builder, section: SiteSection, after?: SectionKey): SectionKey {
  editDraft(builder, (page) => withAddedSection(page, section, after))
  selectSection(builder, keyOf(section))
  return keyOf(section)
}

export const appendLibraryBlock = (builder: Builder, blockKey: string) =>
  addSection(builder, { id: makeLongId(), ...newLibraryBlock(blockKey) })

export function duplicateSection(builder: Builder, key: SectionKey) {
  flushPendingEdits()
  // Reading after the flush puts the latest text into the copy. A key that is not on the open page
  // adds nothing.
  const section = sectionOf(draftOf(builder.get()), key)
  if (section) addSection(builder, copyOfSection(section), key)
}

export function moveSection(builder: Builder, key: SectionKey, direction: Direction) {
  editDraft(builder, (page) => withMovedSection(page, key, direction))
  selectSection(builder, key)
}

export function deleteSection(builder: Builder, key: SectionKey) {
  // The waiting text is stored as a step before the deletion, so undoing the deletion brings the
  // section back with it.
  flushPendingEdits()
  editDraft(builder, (page) => withoutSection(page, key))
  selectSection(builder, null)
}

/** Selects the section that carries the page's look, and gives one to a page without it. */
export function openPageStyleSection(builder: Builder) {
  editDraft(builder, ensurePageStyleSection)
  // Looked up in the new draft, since the section may have been created by the line before.
  const section = labPageSections(draftOf(builder.get())).find(isPageStyle)
  if (section) selectSection(builder, keyOf(section))
}

/** Header, footer, theme and menu have no undo steps. */
export function editChrome(builder: Builder, change: (chrome: Chrome) => Chrome) {
  // Drops the message of the last save, which no longer fits, but keeps `saving`, so a save under
  // way still shows as running.
  const withoutOutcome = ({ saving }: PanelSave): PanelSave => ({ saving })
  builder.set(({ chrome, brandingSave, navSave }) => ({
    chrome: change(chrome),
    brandingSave: withoutOutcome(brandingSave),
    navSave: withoutOutcome(navSave),
  }))
}

export function removeFooterItem(builder: Builder, item: FooterItem) {
  const before = builder.get().chrome
  const after = withoutFooterItem(before, item)
  function takeBack() {
    // A three-way merge: what differs between `after` and the present chrome was edited since and
    // stays, and the rest returns to `before`.
    editChrome(builder, (chrome) => merged(after, chrome, before))
    builder.set({ outcome: {} })
  }
  showCards(builder, { branding: true })
  editChrome(builder, () => after)
  builder.set({ outcome: { message: builder.texts.removedFromFooter, takeBack } })
}
