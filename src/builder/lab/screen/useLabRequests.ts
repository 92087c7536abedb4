/*
 * Carries out the lab's requests to the back end and reports how they ended. Writes run inside
 * `step`, which refuses a second run of the same action, turns the outcome into a notice and
 * answers with a boolean. Publishing and opening the builder chain several steps and stop at the
 * first that answers false. What the back end returns flows back into the lab's state and the
 * cached list of pages.
 */
import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query'
import { useRef, useState } from 'react'
import { errorMessage, UserError } from '@/core/http/errorMessage'
import { bodyOf } from '@/core/http/requestParts'
import { merged } from '@/core/merge/merged'
import { browser } from '@/core/platform/browser'
import { ask } from '@/core/ui/ask'
import { withKnownIds, withLabSectionIds } from '@/public_site/shared/sitePages'
import type { ThemeOverrides } from '@/public_site/shared/siteRecords'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { listDraftPages } from '@/website/shared/listDraftPages'
import { publishQuestion } from '@/website/shared/publishQuestion'
import { refreshPublicSite } from '@/website/shared/refreshPublicSite'
import { useSupportQuerySuffix } from '@/website/shared/supportSession'
import { websiteBuilderApi } from '@/website/shared/websiteBuilderApi'
import { readWebsiteSettings, settingsSlug } from '@/website/shared/websiteSettingsQuery'
import type { StoredLabPreset } from '../withLabPreset'
import { type LabPage, upsertLabPage } from './labPages'
import { loadedRecord, presetIn } from './labRecord'
import type { Lab } from './useLab'

export interface Notice {
  severity: 'success' | 'error'
  text: string
}

/**
 * Each place holds one notice, so a new step replaces what an earlier one said there.
 */
type Place = 'preset' | 'page'

/**
 * The company is part of the key, which keeps the lists of two companies apart in the cache.
 * `saveLabPage` uses the same key to put a saved page into the list.
 */
const pagesQuery = (companyId: number | null) =>
  queryOptions({
    queryKey: ['website', companyId, 'lab-pages'],
    queryFn: async (): Promise<LabPage[]> => (await listDraftPages(companyId)).map(withLabSectionIds),
    enabled: Boolean(companyId),
  })

/**
 * Palette and shape are merged one level down, so stored entries that weren't touched survive.
 * With a stored palette of `{ primary: A, secondary: B }` and a change of `{ primary: C }`, the
 * result is `{ primary: C, secondary: B }`.
 */
function withThemeChanges(stored: ThemeOverrides | null | undefined, { palette, shape }: ThemeOverrides) {
  return {
    ...stored,
    ...(palette && { palette: { ...stored?.palette, ...palette } }),
    ...(shape && { shape: { ...stored?.shape, ...shape } }),
  }
}

/** A save replaces the whole page, which the builder may have changed in another tab since the lab loaded it. */
async function withNewerChanges(companyId: number, page: LabPage, loaded: LabPage | undefined): Promise<LabPage> {
  // Without a loaded copy of this very page there is no common base to compare with, so the page
  // goes out as it is.
  if (!loaded?.id || loaded.id !== page.id) return page
  // A failed read doesn't stop the save: it ends up as null, and the next line then returns the
  // lab's own page.
  const newer: LabPage | null = await bodyOf(websiteBuilderApi.getPage(companyId, loaded.id)).catch(() => null)
  if (!Array.isArray(newer?.content?.sections)) return page
  // The loaded page is the base from which both the lab's changes and the newer ones are told.
  return merged(loaded, page, withLabSectionIds(withKnownIds(newer, loaded)))
}

/** Everything that the lab asks of the back end, and what it says about each outcome. */
export function useLabRequests(lab: Lab, companyId: number | null) {
  const queryClient = useQueryClient()
  const pages = useQuery(pagesQuery(companyId))
  const supportSuffix = useSupportQuerySuffix(companyId)
  const [notices, setNotices] = useState<Partial<Record<Place, Notice>>>({})
  // A ref, not state, because a second click may come before the next render and must already see
  // the entry.
  const running = useRef(new Set<string>())

  /** Runs a step unless the same one is under way, says how it ended, and tells whether it went well. */
  async function step(place: Place, failureText: string, work: (companyId: number) => Promise<string>) {
    // The failure text is also the key of the action, so two actions that may overlap need
    // different texts. A refused repeat returns false without a notice, which stops a chain such
    // as publishing as well.
    if (running.current.has(failureText)) return false
    const say = (notice?: Notice) => setNotices((held) => ({ ...held, [place]: notice }))
    running.current.add(failureText)
    // Clears this place's old notice, so an earlier success isn't shown while the new attempt
    // runs.
    say()
    try {
      // Thrown inside the `try` so that a missing company becomes a notice like any other failure.
      if (!companyId) throw new UserError('Sign in as a manager first.')
      say({ severity: 'success', text: await work(companyId) })
      return true
    } catch (failure) {
      say({ severity: 'error', text: errorMessage(failure, failureText) })
      return false
    } finally {
      running.current.delete(failureText)
    }
  }

  /** The device is the browser's own choice: the back end's record never changes it. */
  const takePreset = (stored: StoredLabPreset) => lab.setRecord(({ device }) => ({ ...loadedRecord(stored), device }))

  const saveBackendPreset = () =>
    step('preset', 'Failed to save preset.', async (company) => {
      // `settings` and `website` are taken apart from the rest because each gets the preset added
      // beside its own keys. Together with the top level these are the three places where
      // `presetIn` looks.
      const { settings, website, ...others } = (await readWebsiteSettings(company).catch(
        (): SiteSettings => ({}),
      )) as Record<string, object>
      const preset = { layout_lab_preset: lab.record }
      const body = { ...others, ...preset, settings: { ...settings, ...preset }, website: { ...website, ...preset } }
      await websiteBuilderApi.saveSettings(company, body, { publish: false })
      // Reads the settings back to learn whether the preset was really kept, and then shows the
      // stored record instead of the one that was sent.
      const stored = presetIn(await readWebsiteSettings(company))
      if (!stored) throw new UserError('Saved, but server did not return the preset. Check backend settings mapping.')
      takePreset(stored)
      return 'Preset saved to backend.'
    })

  const loadBackendPreset = () =>
    step('preset', 'Failed to load preset.', async (company) => {
      const stored = presetIn(await readWebsiteSettings(company))
      if (!stored) throw new UserError('No backend preset found.')
      takePreset(stored)
      return 'Preset loaded from backend.'
    })

  // A caller can hand over a page that the lab's state doesn't hold yet; otherwise the page under
  // edit is saved.
  const saveLabPage = (page = lab.workingPage) =>
    step('page', 'Failed to save page.', async (company) => {
      if (!page?.id) throw new UserError('Load a live page first.')
      const body = await withNewerChanges(company, withLabSectionIds(page), lab.loadedPage)
      // If the answer has no body, what was sent counts as the saved page.
      const saved = withLabSectionIds((await bodyOf(websiteBuilderApi.updatePage(company, page.id, body))) ?? body)
      // What was tuned or loaded while the answer was on its way stays.
      lab.setWorkingPage((held) => (held && held.id === page.id ? merged(page, held, saved) : held))
      // The saved page becomes the base for the next save. The check on the id leaves the state
      // alone if another page was loaded while this save was running.
      lab.setLoadedPage((held) => (held?.id === page.id ? saved : held))
      // Updates the cached list without another request. A page that isn't in it yet goes to the
      // front.
      queryClient.setQueryData(pagesQuery(company).queryKey, (held = []) => upsertLabPage(held, saved))
      return 'Page saved.'
    })

  const saveThemeOverrides = () =>
    step('page', 'Failed to save theme.', async (company) => {
      if (!Object.keys(lab.themeChanges).length) throw new UserError('No theme changes to save.')
      // The overrides are sent as a whole, so they are built on a fresh copy of the stored ones:
      // those at the top level if present, else those under `settings`.
      const stored = await readWebsiteSettings(company)
      const theme_overrides = withThemeChanges(
        stored.theme_overrides ?? stored.settings?.theme_overrides,
        lab.themeChanges,
      )
      await websiteBuilderApi.saveSettings(company, { theme_overrides }, { publish: false })
      return 'Theme overrides saved.'
    })

  // True when no page is loaded, since there is nothing to save and the chain may go on; otherwise
  // the outcome of the save.
  const saveLoadedPage = async () => !lab.workingPage?.id || saveLabPage()

  async function publishFromLab() {
    // The settings are read here only in a support session with a company, and a failed read
    // counts as null. The question comes before the save, so declining it leaves the back end
    // unchanged.
    const latest = supportSuffix && companyId ? await readWebsiteSettings(companyId).catch(() => null) : null
    const question = publishQuestion({}, latest, true)
    if (question && !(await ask(question))) return
    if (!(await saveLoadedPage())) return
    await step('page', 'Publish failed.', async (company) => {
      const answer = await bodyOf(websiteBuilderApi.publish(company))
      // The second read is needed only if the answer names no slug. Its failure is swallowed
      // because the site is already published by then, and an error here would report the
      // opposite.
      const slug = settingsSlug(answer) || settingsSlug(await readWebsiteSettings(company).catch(() => null))
      refreshPublicSite(slug, answer?.branding_published_at)
      return 'Published.'
    })
  }

  // The preset has to be stored before the builder opens, as the builder imports it from the back
  // end. The address already has a query, so a suffix of `?a=1` is joined to it as `&a=1`.
  async function openInBuilder() {
    if (!(await saveBackendPreset()) || !(await saveLoadedPage())) return
    browser.open(`/manage/website/builder?importLabPresetOnce=1${supportSuffix.replace('?', '&')}`)
  }

  return {
    pages,
    notices,
    clearNotices: () => setNotices({}),
    saveBackendPreset,
    loadBackendPreset,
    saveLabPage,
    saveThemeOverrides,
    publishFromLab,
    openInBuilder,
  }
}

export type LabRequests = ReturnType<typeof useLabRequests>
