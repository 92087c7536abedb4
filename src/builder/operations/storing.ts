import { validateHeaderFooter } from '@/builder_inspector/shared/branding'
import { createOrFind } from '@/core/http/createOrFind'
import { errorStatus, isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { fill } from '@/core/i18n/useTexts'
import { isRecord } from '@/core/isRecord'
import { settled } from '@/core/merge/joinEdits'
import { isSame, merged } from '@/core/merge/merged'
import { normalizeNavStyle } from '@/public_site/shared/navStyle'
import { type EditedPage, ensureSectionIds, withKnownIds } from '@/public_site/shared/sitePages'
import type { SitePage } from '@/public_site/shared/siteRecords'
import { listDraftPages } from '@/website/shared/listDraftPages'
import { navStyleApi } from '@/website/shared/navStyleApi'
import { websiteBuilderApi } from '@/website/shared/websiteBuilderApi'
import { BRANDING_PARTS, brandingOf, type Chrome, partsOf } from '../draft/chrome'
import { type PageId, readyPage } from '../draft/pageChanges'
import type { Builder, SaveSubject } from '../state/createBuilder'
import { changedChromeParts, changedPages, storedPage, workingPage } from '../state/selectors'
import {
  withHomeTaken,
  withNewerPage,
  withSettings,
  withStoredPage,
  withUnpublishedChanges,
} from '../state/transitions'
import { wholePages } from './loadSite'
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

/** Waits for a save. What was sent without an answer may be in the draft: it is remembered until another save has got one. */
export async function answerTo<Answer>(builder: Builder, subject: SaveSubject, sent: object, save: Promise<Answer>) {
  try {
    const answer = await save
    builder.unanswered.delete(subject)
    return answer
  } catch (failure) {
    if (isOutcomeUnknown(failure)) {
      builder.unanswered.set(subject, sent)
      builder.set(withUnpublishedChanges)
    }
    throw failure
  }
}

/**
 * Gives the way to take into an edited record what others have stored of it since it was loaded. It holds over what was sent
 * from here without an answer, but not over what was edited since, unless the user has chosen so.
 */
async function joining<Value extends object>(
  builder: Builder,
  subject: SaveSubject,
  { loaded, newer, edited }: Record<'loaded' | 'newer' | 'edited', Value>,
) {
  const sent = { ...loaded, ...builder.unanswered.get(subject) }
  builder.unanswered.delete(subject)
  const theirs = merged(loaded, newer, sent)
  // Which page is the homepage the builder may know before it is stored.
  if (!isSame({ ...sent, is_homepage: null }, { ...theirs, is_homepage: null })) builder.hasOthersDraft = true
  const settle = await settled(sent, edited, theirs)
  return (value: Value) => merged(sent, value, theirs, settle)
}

/** No failed read stops a save, unless the page has been deleted. */
const readPage = (builder: Builder, id: PageId) =>
  bodyOf(websiteBuilderApi.getPage(builder.companyId, id)).catch((failure) => {
    if (errorStatus(failure) !== 404) return null
    const { title, slug } = storedPage(builder.get(), id)
    throw new UserError(fill(builder.texts.pageDeleted, { page: title || slug }), { cause: failure })
  })

/** A save replaces the whole page, so what another tab or tool has stored is taken in first. */
export async function catchUpWithPage(builder: Builder, id: PageId, read?: SitePage) {
  const answer = read ?? (await readPage(builder, id))
  if (!Array.isArray(answer?.content?.sections)) return
  const loaded = storedPage(builder.get(), id)
  const newer = readyPage({ ...loaded, ...withKnownIds(answer, loaded) })
  const join = await joining(builder, id, { loaded, newer, edited: workingPage(builder.get(), id) ?? loaded })
  builder.set((state) => withNewerPage(state, newer, join))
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
const readSettings = ({ companyId }: Builder) => bodyOf(websiteBuilderApi.getSettings(companyId)).catch(() => null)

export async function readSettingsBack(builder: Builder) {
  const settings = await readSettings(builder)
  builder.set((state) => withSettings(state, settings))
}

export function markSaved(builder: Builder, parts: Partial<Chrome>) {
  builder.set((state) => withUnpublishedChanges({ ...state, savedChrome: { ...state.savedChrome, ...parts } }))
}

/** The same for header, footer, theme and menu. Gives `edited` with what others have made of these parts. */
async function takeNewerChrome(builder: Builder, subject: SaveSubject, parts: Partial<Chrome>, edited: Chrome) {
  const loaded = builder.get().savedChrome
  const join = await joining(builder, subject, { loaded, newer: { ...loaded, ...parts }, edited })
  builder.set(({ chrome, savedChrome }) => ({ savedChrome: { ...savedChrome, ...parts }, chrome: join(chrome) }))
  return join(edited)
}

/** Takes in what another tab or tool has stored of the branding. Gives the settings, and `checked` with those changes. */
export async function catchUpWithBranding(builder: Builder, checked: Chrome) {
  const settings = await readSettings(builder)
  if (!settings) return { settings, chrome: checked }
  return { settings, chrome: await takeNewerChrome(builder, 'branding', brandingOf(settings), checked) }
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
  if (newer) await takeNewerChrome(builder, 'navStyle', { nav_style: normalizeNavStyle(newer) }, builder.get().chrome)
}

/** That a page is gone is somebody else's draft, too. One that is edited here stays, and its save says so. */
function dropDeletedPages(builder: Builder, stored: readonly SitePage[]) {
  const { pages, closedDrafts, history } = builder.get()
  const isDeleted = ({ id }: EditedPage) => !stored.some((page) => page.id === id)
  if (!pages.some(isDeleted)) return
  builder.hasOthersDraft = true
  const isEdited = ({ id }: EditedPage) => id === history.present.id || (id !== undefined && closedDrafts.has(id))
  builder.set({ pages: pages.filter((page) => !isDeleted(page) || isEdited(page)) })
}

/** Takes in all that somebody else has saved and not published, before it goes live. Gives the settings. */
export async function catchUpWithSite(builder: Builder) {
  const { settings } = await catchUpWithBranding(builder, builder.get().chrome)
  if (!settings?.has_unpublished_changes) return settings
  const [pages] = await Promise.all([wholePages(builder.companyId).catch(() => null), catchUpWithNavStyle(builder)])
  if (!pages) return settings
  dropDeletedPages(builder, pages)
  for (const page of pages) if (page.id !== undefined) await catchUpWithPage(builder, page.id, page)
  return settings
}

export async function storeNavStyle(builder: Builder) {
  await catchUpWithNavStyle(builder)
  const sent = builder.get().chrome.nav_style
  const save = navStyleApi.updateStyle(builder.companyId, sent)
  const answer = await answerTo(builder, 'navStyle', { nav_style: sent }, save)
  const nav_style = normalizeNavStyle({ ...sent, ...(isRecord(answer) && answer) })
  markSaved(builder, { nav_style })
  builder.set(({ chrome }) => (chrome.nav_style === sent ? { chrome: { ...chrome, nav_style } } : {}))
}

/** The header, footer and theme as they stand now. Throws the panel's messages when its checks refuse a change. */
export function checkedChrome(builder: Builder) {
  const { chrome } = builder.get()
  const changed = changedChromeParts(builder.get())
  const needsCheck = changed.some((part) => ['header', 'footer', 'nav_overrides'].includes(part))
  const problems = needsCheck ? validateHeaderFooter(chrome, builder.texts.problems) : []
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
