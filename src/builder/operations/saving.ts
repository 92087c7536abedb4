import { type SiteBranding, validateHeaderFooter } from '@/builder_inspector/shared/branding'
import { withReason } from '@/core/http/errorMessage'
import type { PageId } from '../draft/pageChanges'
import { ownPageStyle } from '../presets/pageLook'
import type { BuilderState, Outcome } from '../state/builderState'
import type { Builder } from '../state/createBuilder'
import { changedChromeParts, draftOf, isAutosaveDue } from '../state/selectors'
import { copyStyleToOtherPages } from './copyStyle'
import { failedOutcome, runOperation } from './runOperation'
import { storeBranding, storeChangedPages, storeChrome, storeNavStyle, storePage } from './storing'

export const pageSaveFailure =
  ({ texts }: Builder) =>
  (failure: unknown) =>
    withReason(texts.pageNotSaved, failure)
export const settingsSaveFailure =
  ({ texts }: Builder) =>
  (failure: unknown) =>
    withReason(texts.pageSettingsNotSaved, failure)

export function savePage(builder: Builder) {
  async function save() {
    const { id } = draftOf(builder.get())
    await storePage(builder, id)
    if (id === undefined) return { message: builder.texts.created }
    const style = builder.get().applyToAllPages && ownPageStyle(draftOf(builder.get()))
    return { message: builder.texts.saved, ...(style && (await copyStyleToOtherPages(builder, style)).outcome) }
  }
  return runOperation(builder, save, pageSaveFailure(builder))
}

export function savePageSettings(builder: Builder) {
  if (draftOf(builder.get()).id === undefined) return savePage(builder)
  async function save() {
    await storeChangedPages(builder, [draftOf(builder.get()).id, ...builder.get().selectedPageIds])
    builder.set({ selectedPageIds: [] })
    return { message: builder.texts.pageSettingsSaved }
  }
  return runOperation(builder, save, settingsSaveFailure(builder))
}

/** For a save that nobody waits for. What could be taken back still can. */
function tellFailure(builder: Builder, failure: unknown, text: ReturnType<typeof pageSaveFailure>) {
  const failed = failedOutcome(failure, text)
  if (!failed.error) return
  builder.set(({ outcome: { takeBack, staysOnOffer } }) => ({
    outcome: staysOnOffer ? failed : { ...failed, takeBack },
  }))
}

/** Saves a page while the manager goes on working, and speaks up only when that fails, or when there is a `note`. */
export function saveInBackground(builder: Builder, id: PageId, failureText = pageSaveFailure(builder), note?: Outcome) {
  async function save() {
    await storePage(builder, id)
    if (note) builder.set({ outcome: note })
  }
  return builder.inTurn(save).catch((failure) => tellFailure(builder, failure, failureText))
}

/** Header, footer and theme, if they were changed. While one is still being filled in, they wait. */
function chromeToAutosave(state: BuilderState) {
  const { phase, autosaveEnabled, chrome } = state
  const changed = changedChromeParts(state)
  const isDue = phase.name === 'ready' && autosaveEnabled && changed.length > 0 && !validateHeaderFooter(chrome).length
  return isDue ? { chrome, changed } : null
}

/** Whether it is due is judged in its turn: a restore or a save by hand may have come before it. */
export function autosave(builder: Builder) {
  return builder.inTurn(async () => {
    const state = builder.get()
    const isPageDue = isAutosaveDue(state)
    const changedChrome = builder.isSupport && chromeToAutosave(state)
    if (!isPageDue && !changedChrome) return
    try {
      if (isPageDue) await storePage(builder, draftOf(state).id)
      if (changedChrome) await storeChrome(builder, changedChrome)
      // That publishing failed stays in view.
      builder.set(({ outcome }) =>
        outcome.isAboutSite && outcome.error ? {} : { outcome: { message: builder.texts.autosaved } },
      )
    } catch (failure) {
      tellFailure(builder, failure, pageSaveFailure(builder))
    }
  })
}

/** A save whose button and outcome stand in a panel of its own. */
async function saveFromPanel(builder: Builder, panel: 'brandingSave' | 'navSave', store: () => Promise<void>) {
  if (builder.get()[panel].saving) return
  const { done, failed } = builder.texts[panel]
  builder.set({ [panel]: { saving: true } })
  try {
    await builder.inTurn(store)
    builder.set({ [panel]: { message: done }, outcome: { message: done } })
  } catch (failure) {
    builder.set({ [panel]: failedOutcome(failure, failed) })
  }
}

/** Takes the record that has passed the panel's checks. */
export function saveBranding(builder: Builder, branding: SiteBranding) {
  const chrome = { ...builder.get().chrome, ...branding }
  builder.set({ chrome })
  return saveFromPanel(builder, 'brandingSave', () => storeBranding(builder, chrome))
}

export const saveNavStyle = (builder: Builder) => saveFromPanel(builder, 'navSave', () => storeNavStyle(builder))
