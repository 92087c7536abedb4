import { validateHeaderFooter } from '@/builder_inspector/shared/branding'
import { createOrFind } from '@/core/http/createOrFind'
import { errorStatus, isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { isRecord } from '@/core/isRecord'
import { settled } from '@/core/merge/joinEdits'
import { merged } from '@/core/merge/merged'
import { normalizeNavStyle } from '@/public_site/shared/navStyle'
import { type EditedPage, ensureSectionIds } from '@/public_site/shared/sitePages'
import { listDraftPages } from '@/website/shared/listDraftPages'
import { navStyleApi } from '@/website/shared/navStyleApi'
import { websiteBuilderApi } from '@/website/shared/websiteBuilderApi'
import { BRANDING_PARTS, type Chrome, partsOf } from '../draft/chrome'
import { type PageId, readyPage } from '../draft/pageChanges'
import { mergedSince, withKnownIds } from '../shared/mergePages'
import type { Builder, SaveSubject } from '../state/createBuilder'
import { changedChromeParts, changedPages, storedPage, workingPage } from '../state/selectors'
import {
  withHomeTaken,
  withNewerBranding,
  withNewerPage,
  withSettings,
  withStoredPage,
  withUnpublishedChanges,
} from '../state/transitions'
import { showCards } from './view'

// The steps of which operations are made. Each runs in its operation's turn, and sends what the builder holds by then.

const createPage = ({ companyId }: Builder, page: EditedPage) =>
  createOrFind(
    () => bodyOf(websiteBuilderApi.createPage(companyId, page)),
    () => listDraftPages(companyId),
    ({ slug }) => slug === page.slug,
  )

/** Creates or updates a page, and gives it as it was stored. */
export async function sendPage(builder: Builder, page: EditedPage): Promise<EditedPage> {
  const sent = ensureSectionIds(page)
  const stored = await (sent.id === undefined
    ? createPage(builder, sent)
    : bodyOf(websiteBuilderApi.updatePage(builder.companyId, sent.id, sent)))
  const answer = isRecord(stored) ? stored : null
  return readyPage({ ...sent, ...answer, content: answer?.content ?? sent.content })
}

/** Waits for a save, and remembers what was sent without an answer until another save has got one. */
export async function answerTo<Answer>(builder: Builder, subject: SaveSubject, sent: object, save: Promise<Answer>) {
  try {
    const answer = await save
    builder.unanswered.delete(subject)
    return answer
  } catch (failure) {
    if (isOutcomeUnknown(failure)) builder.unanswered.set(subject, sent)
    throw failure
  }
}

/** What this builder sent last without an answer, else what it had loaded. For when the back end has been read again. */
function lastSent<Value extends object>({ unanswered }: Builder, subject: SaveSubject, loaded: Value): Value {
  const sent = { ...loaded, ...unanswered.get(subject) }
  unanswered.delete(subject)
  return sent
}

/**
 * A save replaces the whole page, so what another tab or tool has stored is taken in first. No failed read stops a save,
 * unless the page has been deleted.
 */
export async function catchUpWithPage(builder: Builder, id: PageId) {
  const answer = await bodyOf(websiteBuilderApi.getPage(builder.companyId, id)).catch((failure) => {
    if (errorStatus(failure) !== 404) return null
    const { title, slug } = storedPage(builder.get(), id)
    throw new UserError(`“${title || slug}” has been deleted meanwhile. Reload the site to go on.`, { cause: failure })
  })
  if (!Array.isArray(answer?.content?.sections)) return
  const loaded = storedPage(builder.get(), id)
  const sent = lastSent(builder, id, loaded)
  const newer = readyPage({ ...loaded, ...withKnownIds(answer, loaded) })
  const settle = await settled(sent, workingPage(builder.get(), id), merged(loaded, newer, sent))
  builder.set((state) => withNewerPage(state, newer, sent, settle))
}

export async function storePage(builder: Builder, id: PageId | undefined) {
  if (builder.get().phase.name !== 'ready') return
  if (id !== undefined) await catchUpWithPage(builder, id)
  const page = workingPage(builder.get(), id)
  if (!page) return
  if (page.is_homepage) builder.set((state) => withHomeTaken(state, id))
  const sent = ensureSectionIds(page)
  const save = sendPage(builder, sent)
  const stored = await (id === undefined ? save : answerTo(builder, id, sent, save))
  builder.set((state) => withStoredPage(state, page, stored))
}

/** Stores these pages, and every other one that has unsaved changes. */
export async function storeChangedPages(builder: Builder, also: readonly (PageId | undefined)[] = []) {
  const ids = new Set([...also, ...changedPages(builder.get()).map(({ id }) => id)])
  for (const id of ids) await storePage(builder, id)
}

/** The settings as the back end has them; null when they cannot be read. */
export const readSettings = ({ companyId }: Builder) =>
  bodyOf(websiteBuilderApi.getSettings(companyId)).catch(() => null)

export async function readSettingsBack(builder: Builder) {
  const settings = await readSettings(builder)
  builder.set((state) => withSettings(state, settings))
}

export function markSaved(builder: Builder, parts: Partial<Chrome>) {
  builder.set((state) => withUnpublishedChanges({ ...state, savedChrome: { ...state.savedChrome, ...parts } }))
}

/** Takes in what another tab or tool has stored of the branding. Gives the settings, and `checked` with those changes. */
export async function catchUpWithBranding(builder: Builder, checked: Chrome) {
  const settings = await readSettings(builder)
  if (!settings) return { settings, chrome: checked }
  const loaded = builder.get().savedChrome
  const sent = lastSent(builder, 'branding', loaded)
  builder.set((state) => withNewerBranding(state, settings, sent))
  return { settings, chrome: mergedSince(loaded, sent, checked, builder.get().savedChrome) }
}

export async function storeBranding(builder: Builder, checked: Chrome) {
  const { chrome } = await catchUpWithBranding(builder, checked)
  const branding = partsOf(chrome, BRANDING_PARTS)
  const save = websiteBuilderApi.saveSettings(builder.companyId, branding, { publish: false })
  await answerTo(builder, 'branding', branding, save)
  markSaved(builder, branding)
  await readSettingsBack(builder)
}

/** The same for the look of the menu, which has requests of its own. */
export async function catchUpWithNavStyle(builder: Builder) {
  const newer = await navStyleApi.getStyle(builder.companyId).catch(() => null)
  if (!newer) return
  const nav_style = normalizeNavStyle(newer)
  const loaded = builder.get().savedChrome.nav_style
  const sent = lastSent(builder, 'navStyle', loaded)
  builder.set(({ chrome, savedChrome }) => ({
    savedChrome: { ...savedChrome, nav_style },
    chrome: { ...chrome, nav_style: mergedSince(loaded, sent, chrome.nav_style, nav_style) },
  }))
}

export async function storeNavStyle(builder: Builder) {
  await catchUpWithNavStyle(builder)
  const sent = builder.get().chrome.nav_style
  const answer = await answerTo(builder, 'navStyle', sent, navStyleApi.updateStyle(builder.companyId, sent))
  const nav_style = normalizeNavStyle({ ...sent, ...(isRecord(answer) && answer) })
  markSaved(builder, { nav_style })
  builder.set(({ chrome }) => (chrome.nav_style === sent ? { chrome: { ...chrome, nav_style } } : {}))
}

/** The header, footer and theme as they stand now. Throws the panel's messages when its checks refuse a change. */
export function checkedChrome(builder: Builder) {
  const { chrome } = builder.get()
  const changed = changedChromeParts(builder.get())
  const needsCheck = changed.some((part) => ['header', 'footer', 'nav_overrides'].includes(part))
  const problems = needsCheck ? validateHeaderFooter(chrome) : []
  if (problems.length) {
    showCards(builder, { branding: true })
    throw new UserError(problems.join(' '))
  }
  return { chrome, changed }
}

export async function storeChrome(builder: Builder, { chrome, changed }: ReturnType<typeof checkedChrome>) {
  if (changed.includes('nav_style')) await storeNavStyle(builder)
  if (changed.some((part) => part !== 'nav_style')) await storeBranding(builder, chrome)
}

/** Makes the back end's draft what the builder shows. */
export async function storeEverything(builder: Builder) {
  const checked = checkedChrome(builder)
  await storeChangedPages(builder)
  await storeChrome(builder, checked)
}
