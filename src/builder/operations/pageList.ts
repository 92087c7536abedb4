import type { EditedPage } from '@/public_site/shared/sitePages'
import { withEveryStep } from '../draft/history'
import { copyOfPage, type PageId, withPageFields } from '../draft/pageChanges'
import type { BuilderState, Outcome } from '../state/builderState'
import type { Builder } from '../state/createBuilder'
import { draftOf, workingPage, workingPages } from '../state/selectors'
import { withEditedPage, withHomeTaken, withOpenPage, withUnpublishedChanges } from '../state/transitions'
import { runOperation } from './runOperation'
import { pageSaveFailure, saveInBackground, settingsSaveFailure } from './saving'
import { sendPage } from './storing'
import { mayDropEdits } from './unsavedEdits'
import { showCards } from './view'

export type PageFlags = Partial<Pick<EditedPage, 'published' | 'show_in_menu' | 'is_homepage' | 'autosave'>>

export async function openPage(builder: Builder, id: PageId) {
  const isOpen = () => draftOf(builder.get()).id === id
  if (!isOpen() && !(await mayDropEdits(builder, 'page'))) return
  if (!isOpen()) builder.set((state) => withOpenPage(state, id))
  showCards(builder, { pages: true, pageSettings: true })
}

export function tickPage(builder: Builder, id: PageId, isTicked: boolean) {
  const others = builder.get().selectedPageIds.filter((ticked) => ticked !== id)
  builder.set({ selectedPageIds: isTicked ? [...others, id] : others })
}

const withFlags = (state: BuilderState, id: PageId | undefined, flags: PageFlags) =>
  withEditedPage(state, id, (page) => withPageFields(page, flags))

/** Visitors see nothing of this before the whole site is published. */
function publicationNote({ texts, get }: Builder, { published }: PageFlags): Outcome | undefined {
  if (published === undefined || !(published || get().settings.is_live)) return undefined
  const { pageSaved, seenAfterPublish, goneAfterPublish } = texts.website
  return { message: `${pageSaved} ${published ? seenAfterPublish : goneAfterPublish}`, isAboutSite: true }
}

/** Switches flags of a listed page, and saves it at once. Only "Unset homepage" waits for "Save settings". */
export async function updatePageInList(builder: Builder, id: PageId, flags: PageFlags) {
  const state = flags.is_homepage ? withHomeTaken(builder.get(), id) : builder.get()
  const formerHomes = flags.is_homepage ? workingPages(state).filter((page) => page.is_homepage && page.id !== id) : []
  const withoutHome = formerHomes.reduce((next, home) => withFlags(next, home.id, { is_homepage: false }), state)
  builder.set({
    ...withFlags(withoutHome, id, flags),
    selectedPageIds: state.selectedPageIds.includes(id) ? state.selectedPageIds : [id],
    autosaveEnabled: (draftOf(state).id === id ? flags.autosave : undefined) ?? state.autosaveEnabled,
  })
  if (flags.is_homepage !== false)
    await saveInBackground(builder, id, settingsSaveFailure(builder), publicationNote(builder, flags))
}

/** The × of a menu entry in the canvas. It is saved at once, and no undo step brings the entry back or removes it again. */
export function removeFromMenu(builder: Builder, id: PageId) {
  function show(show_in_menu: boolean, outcome: Outcome) {
    builder.set((state) => ({
      outcome,
      ...(draftOf(state).id === id && {
        history: withEveryStep(state.history, (step) => withPageFields(step, { show_in_menu })),
      }),
    }))
    return updatePageInList(builder, id, { show_in_menu })
  }
  return show(false, { message: builder.texts.removedFromMenu, takeBack: () => void show(true, {}) })
}

/** Copies the pages one after another and opens the first copy. Copies made before a failure stay in the list. */
export async function duplicatePages(builder: Builder, ids: readonly PageId[]) {
  if (!(await mayDropEdits(builder, 'page'))) return
  const leftDraft = draftOf(builder.get())

  async function duplicate() {
    const copies: EditedPage[] = []
    for (const source of ids.flatMap((id) => workingPage(builder.get(), id) ?? [])) {
      const usedSlugs = builder.get().pages.map(({ slug }) => slug)
      const copy = await sendPage(builder, copyOfPage(source, usedSlugs))
      builder.set((state) => withUnpublishedChanges({ ...state, pages: state.pages.toSpliced(copies.length, 0, copy) }))
      copies.push(copy)
    }
    // Whoever went on editing in the meantime stays with that page.
    const [first] = draftOf(builder.get()) === leftDraft ? copies : []
    builder.set((state) => ({ ...(first && withOpenPage(state, first.id)), selectedPageIds: [] }))
    return { message: builder.texts.created }
  }
  await runOperation(builder, duplicate, pageSaveFailure(builder))
}
