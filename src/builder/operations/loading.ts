/*
 * Fills the builder with a site from the server, on the first load and on later ones.
 * `loadBuilder` runs `loadOrProvision` as an operation; that reads the site, imports starter pages
 * where there are none, and hands the result to `takeSite`, which swaps the state in one step.
 * `loadBuilder` asks no question, so callers that may lose edits go through `reloadBuilder`.
 */
import { flushPendingEdits, isAnythingUploading } from '@/builder_inspector/shared/sectionEditor'
import { errorStatus } from '@/core/http/errorMessage'
import { chromeOf } from '../draft/chrome'
import { startHistory } from '../draft/history'
import { firstPageToOpen } from '../draft/pageChanges'
import { BLANK_PAGE, type Outcome, type Phase } from '../state/builderState'
import type { Builder } from '../state/createBuilder'
import { draftOf, hasEditsBeyondPageSettings } from '../state/selectors'
import { type LoadedSite, loadSite } from './loadSite'
import { tellPublicSite } from './publishing'
import { runOperation } from './runOperation'
import { mayDropEdits } from './unsavedEdits'

/** Replaces all that the builder holds of the site. */
export function takeSite(builder: Builder, site: LoadedSite, page = firstPageToOpen(site.pages)) {
  // One object becomes both `chrome` and `savedChrome`, so the two start out equal and nothing
  // counts as unsaved.
  const chrome = chromeOf(site.settings)
  builder.unanswered.clear()
  builder.hasOthersDraft = builder.isSupport && Boolean(site.settings.has_unpublished_changes)
  builder.set(({ loadCount }) => ({
    ...site,
    phase: { name: 'ready' },
    loadCount: loadCount + 1,
    formerHomeId: undefined,
    triedOn: [],
    chrome,
    savedChrome: chrome,
    history: startHistory(page ?? BLANK_PAGE),
    closedDrafts: new Map(),
    selectedKey: null,
    selectedPageIds: [],
    applyToAllPages: false,
    brandingSave: {},
    navSave: {},
  }))
}

async function loadOrProvision(builder: Builder): Promise<Outcome> {
  const { companyId, startUp } = builder
  const texts = builder.texts.loading
  const before = builder.get()
  const site = await loadSite(companyId)
  // Only the edits that were made before the load have been given up.
  flushPendingEdits()
  // Compared by identity: an edit made during the request has replaced one of these objects, and
  // then the loaded site is dropped instead of the edit.
  if (draftOf(builder.get()) !== draftOf(before) || builder.get().chrome !== before.chrome)
    return { error: texts.notReloaded, remedy: 'reload' }
  // The flag limits a builder to one successful import, even if the site is found without pages
  // later.
  if (site.pages.length || builder.hasImportedTemplate) {
    takeSite(builder, site)
    return {}
  }
  let isOnline: boolean
  try {
    isOnline = await startUp.importTemplate(companyId, site.settings, builder.isSupport)
  } catch {
    // With an `importFailure` the builder shows a failure; without one it goes on with the empty
    // site and a blank page.
    if (startUp.importFailure) builder.set({ phase: { name: 'failed', text: texts[startUp.importFailure] } })
    else takeSite(builder, site)
    return { error: texts.noStarterPages, remedy: 'reload' }
  }
  builder.hasImportedTemplate = true
  // Read again, because the pages that the import created are not in `site`.
  takeSite(builder, await loadSite(companyId))
  tellPublicSite(builder, builder.get().settings.branding_published_at)
  return { message: isOnline ? texts.starterPagesOnline : texts.starterPages }
}

/** The first load, and every later one. A later one that fails leaves what the builder holds. */
export function loadBuilder(builder: Builder) {
  const holdsSite = builder.get().phase.name === 'ready'
  if (!holdsSite) builder.set({ phase: { name: 'loading' } })

  function failed(failure: unknown): Outcome {
    const texts = builder.texts.loading
    const status = errorStatus(failure)
    // A 401 or 403 asks for a new sign-in, while a 500 offers a reload.
    const isDenied = status === 401 || status === 403
    const phase: Phase = isDenied
      ? { name: 'denied', status }
      : { name: 'failed', text: texts[builder.startUp.loadFailure] }
    if (!holdsSite) builder.set({ phase })
    return { error: texts.failed, remedy: isDenied ? 'signIn' : 'reload' }
  }
  return runOperation(builder, () => loadOrProvision(builder).catch(failed), '')
}

export async function reloadBuilder(builder: Builder) {
  if (await mayDropEdits(builder, 'site')) await loadBuilder(builder)
}

/**
 * Asks first when an upload is running or other edits would be lost. With page settings alone, the
 * call itself is the decision to drop them.
 */
export const discardPageSettings = (builder: Builder) =>
  isAnythingUploading() || hasEditsBeyondPageSettings(builder.get()) ? reloadBuilder(builder) : loadBuilder(builder)
