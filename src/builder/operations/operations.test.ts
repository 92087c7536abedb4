// @vitest-environment jsdom
import { describe, expect, test, vi } from 'vitest'
import { isAnythingUploading, uploading } from '@/builder_inspector/fields/media/runningUploads'
import { openQuestion } from '@/core/ui/ask'
import { pageStyleFromSections } from '@/public_site/shared/sitePages'
import type { SiteSection } from '@/public_site/shared/siteRecords'
import { beginVisit, type VisitOptions } from '@/testing/visit'
import { createCheckpoint, restoreCheckpoint } from '../checkpoints/checkpointOperations'
import type { Chrome } from '../draft/chrome'
import { mergingProps, visibleSections } from '../draft/sectionChanges'
import { keyOf } from '../draft/sectionKeys'
import { applyStarterPack } from '../presets/applyPresets'
import { industryStarterPacks } from '../presets/industryStarterPacks'
import type { StarterPack } from '../presets/presetRecords'
import type { LeaveChoice } from '../state/builderState'
import { type Builder, createBuilder } from '../state/createBuilder'
import { draftOf, hasUnsavedEdits, hasUnsavedPageSettings, workingPages } from '../state/selectors'
import {
  appendLibraryBlock,
  deleteSection,
  editChrome,
  editSection,
  pageStyleWriter,
  redo,
  removeFooterItem,
  undo,
  updatePageFields,
} from './editing'
import { loadBuilder, reloadBuilder } from './loading'
import { duplicatePages, openPage, removeFromMenu, updatePageInList } from './pageList'
import { publishSite, unpublishSite } from './publishing'
import { autosave, saveBranding, saveNavStyle, savePage } from './saving'
import { hostedStartUp, routeStartUp } from './startUps'
import { applyPageStyleToAllPages, restyle } from './styling'

/**
 * Patterns for the test back end: a method, a space and a path in which `*` covers the part that
 * varies, here the page id. The same pattern counts requests in `seen` and picks the request that
 * a fault hits.
 */
const PAGE_SAVE = 'PUT /api/website/pages/*'
const IMPORT = 'POST /api/website/templates/import'

/**
 * Gives the slugs of the working pages that are marked as homepage, so a test notices two homes as
 * well as none. `flatMap` drops the unmarked pages, because an empty array adds nothing to the
 * result.
 */
const homesOf = (builder: Builder) =>
  workingPages(builder.get()).flatMap(({ is_homepage, slug }) => (is_homepage ? slug : []))

/** A builder that has loaded a tenant's site, and the back end behind it. */
async function open({ as = 'manager', ...options }: VisitOptions = {}) {
  // The visit has to begin first: the next line reads the company id from local storage, and
  // without an entry there it would be 0.
  const { backend } = beginVisit('/manage/website/builder', { as, ...options })
  const companyId = Number(localStorage.getItem('company_id'))
  const builder = createBuilder(companyId, hostedStartUp)
  await loadBuilder(builder)
  // `draft` and `stored` look up the present value on each call, so a test can use them before and
  // after a step. The first shows what the builder holds, the second what has reached the back
  // end; comparing them tells an edit from a save.
  const draft = () => draftOf(builder.get())
  const stored = (slug: string) =>
    backend.store.table('site_pages').find((page) => page.company_id === companyId && page.slug === slug)
  return {
    backend,
    builder,
    draft,
    stored,
    // Gives 0 once the page is gone from the table, so a test that needs the id of a removed page
    // has to read it before the removal.
    idOf: (slug: string) => stored(slug)?.id ?? 0,
    site: () => backend.store.table('sites').get(companyId),
    outcome: () => builder.get().outcome,
    // The parts are laid over the chrome one level deep. A returned `footer` replaces the whole
    // footer, which is why callers spread the old one into it.
    change: (parts: (chrome: Chrome) => Partial<Chrome>) =>
      editChrome(builder, (chrome) => ({ ...chrome, ...parts(chrome) })),
    /** Answers the question before a step that concerns the whole site, and gives its text. */
    async confirm(isWanted: boolean) {
      // Waits until a question is open, so it has to run beside the step that asks, usually in one
      // `Promise.all`. Awaiting the step first would never end, since the step itself waits for
      // this answer.
      const { text, answer } = await vi.waitUntil(openQuestion.get)
      answer(isWanted)
      return text
    },
    async answer(choice: LeaveChoice) {
      // The question about leaving unsaved edits is kept in the builder's state and not in
      // `openQuestion`, so it needs a helper of its own with the same rule: run it beside the
      // step.
      await vi.waitUntil(() => builder.get().answerQuestion)
      builder.get().answerQuestion?.(choice)
    },
  }
}

describe('starting', () => {
  test('an empty site gets the default template, once', async () => {
    const { backend, builder, draft, outcome } = await open({ as: 'blank' })
    expect(outcome().message).toBe('Starter pages created. ✔')
    expect(draft().slug).toBe('home')
    // The second load finds the pages of the first import, so the list of import requests still
    // has one entry.
    await loadBuilder(builder)
    expect(backend.seen(IMPORT).map(({ body }) => body)).toEqual([{ key: 'wellness-studio' }])
  })

  test.each([
    [true, undefined],
    [false, 'home'],
  ])('its first pages go online, unless platform staff have opened the builder (%s)', async (isSupport, liveSlug) => {
    const { backend } = beginVisit('/manage/website/builder', { as: 'blank' })
    // Built by hand because `open` offers neither `routeStartUp` nor the support flag. The 2 is
    // the company whose row in `sites` is read below. For support staff there is no live page,
    // hence `undefined`; for the tenant the home page is live at once.
    const builder = createBuilder(2, routeStartUp, isSupport)
    await loadBuilder(builder)
    expect(draftOf(builder.get()).slug).toBe('home')
    expect(backend.store.table('sites').get(2)?.live?.pages[0]?.slug).toBe(liveSlug)
    expect(Boolean(builder.get().outcome.message?.includes('online'))).toBe(!isSupport)
  })

  // The middle row matters most: status 200 with a body that is no list. Read as "no pages", it
  // would start the template import on a site that has some, so the test also checks that no
  // import was requested. The 403 differs only in its phase.
  test.each([
    [500, {}, 'failed'],
    [200, { ok: true }, 'failed'],
    [403, {}, 'denied'],
  ])('a page list answered with %i %j is no empty site', async (status, body, phase) => {
    const { backend, builder } = await open({
      prepare: ({ faults }) => faults.failNext('GET /api/website/pages', status, body),
    })
    expect(builder.get().phase.name).toBe(phase)
    expect(backend.seen(IMPORT)).toEqual([])
  })

  test('without a template the blank page is created, and no undo takes its id away', async () => {
    const { builder, draft, outcome, idOf } = await open({
      as: 'blank',
      prepare: ({ faults }) => faults.failNext(IMPORT),
    })
    expect(outcome().error).toBe("Couldn't auto-provision pages. Please try again.")
    updatePageFields(builder, { title: 'First' })
    await savePage(builder)
    expect(outcome().message).toBe('Created')
    // Undo turns the title "First" back into "New Page", but the id came with the answer to the
    // save and is not an edit. If it went too, the next save would no longer know which page to
    // update.
    undo(builder)
    expect(draft()).toMatchObject({ id: idOf('new-page'), title: 'New Page' })
  })
})

describe('saving', () => {
  test('saves wait for each other, and a slow answer takes nothing away that was typed since', async () => {
    const { backend, builder, draft, stored } = await open()
    builder.set({ autosaveEnabled: true })
    updatePageFields(builder, { title: 'One' })
    // Keeps the answer to the first save back until `release` is called, so the title can be
    // changed while that save is under way.
    const release = backend.holdNext(PAGE_SAVE)
    const first = savePage(builder)
    await vi.waitUntil(() => backend.seen(PAGE_SAVE).length)
    updatePageFields(builder, { title: 'One, two' })
    const later = [autosave(builder), autosave(builder)]
    // Gives both autosaves 20 milliseconds to send something too early. The count of one then
    // shows that they wait for the first save.
    await new Promise((resolve) => setTimeout(resolve, 20))
    expect(backend.seen(PAGE_SAVE)).toHaveLength(1)

    release()
    await Promise.all([first, ...later])
    expect([draft().title, stored('home')?.title]).toEqual(['One, two', 'One, two'])
    // Three saves make two requests: the first carries "One", the second "One, two", and the last
    // finds nothing left to send. The two entries in `past` are the two title edits, so the
    // answers from the server have added no undo step.
    expect(backend.seen(PAGE_SAVE)).toHaveLength(2)
    expect(builder.get().history.past).toHaveLength(2)
    expect(hasUnsavedEdits(builder.get())).toBe(false)
  })

  test('an expired session keeps the edit and the page open until it is saved', async () => {
    const { backend, builder, draft, stored, idOf, outcome, answer } = await open()
    updatePageFields(builder, { title: 'Kept' })
    backend.failNext(PAGE_SAVE, 401, { error: 'Please sign in.' })
    // Leaving the page with an unsaved title raises the question, and "save" is the answer. As the
    // save fails with 401, the switch must not happen, or the edit would be out of sight with no
    // page to sign in for.
    await Promise.all([openPage(builder, idOf('about')), answer('save')])
    expect(outcome()).toEqual({ error: 'Failed to save page. Please sign in.', remedy: 'signIn' })
    expect(draft().title).toBe('Kept')

    await Promise.all([openPage(builder, idOf('about')), answer('save')])
    expect([draft().slug, stored('home')?.title]).toEqual(['about', 'Kept'])
    // The second attempt saves and switches. The history now belongs to the page just opened, so
    // it starts empty.
    expect(builder.get().history.past).toEqual([])
  })

  test('an upload that ends after a page switch lands in its own section', async () => {
    const { builder, draft, stored, idOf } = await open()
    // Taken before the switch, as a slow upload would hold on to it: the key finds the section
    // later, whichever page is open.
    const hero = keyOf(visibleSections(draft())[0] as SiteSection)
    editSection(builder, hero, mergingProps({ heading: 'Saved first' }))
    // Saving first means that the home page is closed without unsaved edits. The late picture is
    // then the change that makes a draft of it again, which is the harder case for `editPage`.
    await savePage(builder)
    await openPage(builder, idOf('about'))
    const about = draft()
    editSection(builder, hero, mergingProps({ backgroundUrl: '/late.png' }))
    // The save of a closed page runs in the background and hands back no promise, so the test
    // waits for its effect. `toBe` then checks that the open page is the very same object, not
    // merely an equal one.
    await vi.waitUntil(() => !hasUnsavedEdits(builder.get()))
    expect(draft()).toBe(about)
    expect(stored('home')?.content?.sections?.find(({ id }) => id === 'hero')?.props?.backgroundUrl).toBe('/late.png')
  })

  test('"Set as homepage" saves that page alone and leaves nothing unsaved', async () => {
    const { backend, builder, stored, idOf } = await open()
    await updatePageInList(builder, idOf('about'), { is_homepage: true })
    expect(homesOf(builder)).toEqual(['about'])
    // One request is enough for two pages: `about` is sent, and the former homepage loses its mark
    // without a save of its own.
    expect(backend.seen(PAGE_SAVE)).toHaveLength(1)
    expect(hasUnsavedPageSettings(builder.get())).toBe(false)

    // The home page is the open one. Undo marks it again, so `settleHome` saves it under its own
    // id; redo takes the mark away, no page is home then, and `settleHome` falls back on
    // `formerHomeId`, which leads to `about`.
    undo(builder)
    await vi.waitUntil(() => stored('home')?.is_homepage)
    redo(builder)
    await vi.waitUntil(() => stored('about')?.is_homepage)
    expect(homesOf(builder)).toEqual(['about'])
  })

  test.each(['answered', 'under way', 'lost'])(
    '"Undo" gives the former homepage its place back: the save is %s',
    async (state) => {
      const { backend, builder, stored, idOf } = await open()
      await openPage(builder, idOf('about'))
      if (state === 'lost') backend.loseAnswer(PAGE_SAVE)
      const saved = updatePageInList(builder, idOf('about'), { is_homepage: true })
      // In the case "under way" the undo comes while the first request is still running, so two
      // saves about the homepage overlap. The `Promise.all` below waits for both before anything
      // is compared.
      if (state !== 'under way') await saved
      undo(builder)
      await Promise.all([saved, vi.waitUntil(() => stored('home')?.is_homepage)])
      await publishSite(builder)
      expect(homesOf(builder)).toEqual(['home'])
      // Checked on the stored pages too, after publishing, because a builder that shows one home
      // could still have left two marks, or none, on the server.
      expect([stored('home'), stored('about')]).toMatchObject([{ is_homepage: true }, { is_homepage: false }])
    },
  )

  test('copies that were made before a failure are listed', async () => {
    const { backend, builder, idOf, outcome } = await open()
    // Holding a request and releasing it at once lets the first copy through, so that the failure
    // set up next meets the second. The copy of `team` exists by then and has to be in the list,
    // although the operation ends with an error.
    backend.holdNext('POST /api/website/pages')()
    backend.failNext('POST /api/website/pages')
    await duplicatePages(builder, [idOf('team'), idOf('about')])
    expect(outcome().error).toBe('Failed to save page.')
    expect(builder.get().pages[0]?.slug).toBe('duplicatedteam')
  })

  test('answers with settings leave unsaved edits alone', async () => {
    const { builder, change } = await open()
    // The spacing of 31 is never saved with `saveNavStyle`, and the footer text comes after the
    // branding save. Both have to outlive the answers to `saveBranding` and `unpublishSite`, which
    // carry settings that know nothing of them.
    change(({ nav_style }) => ({ nav_style: { ...nav_style, item_spacing: 31 } }))
    await saveBranding(builder, builder.get().chrome)
    change(({ footer }) => ({ footer: { ...footer, text: 'Unsaved' } }))
    await unpublishSite(builder)
    expect(builder.get().chrome).toMatchObject({ nav_style: { item_spacing: 31 }, footer: { text: 'Unsaved' } })
  })
})

describe('with the site open in a second tab', () => {
  async function twoTabs() {
    const opened = await open()
    // The second builder shares the back end with the first but has its own state, and both begin
    // with the same site. What one saves stays unknown to the other until that one reads from the
    // server again.
    const other = createBuilder(opened.builder.companyId, hostedStartUp)
    await loadBuilder(other)
    return { ...opened, other }
  }

  test('"Publish" keeps what the other tab has saved, and no undo takes it back', async () => {
    const { builder, other, draft, site, confirm } = await twoTabs()
    const heroOf = (tab: typeof builder) => keyOf(visibleSections(draftOf(tab.get()))[0] as SiteSection)
    editSection(other, heroOf(other), mergingProps({ heading: 'Theirs' }))
    appendLibraryBlock(other, 'blogList')
    await savePage(other)

    const hero = heroOf(builder)
    editSection(builder, hero, mergingProps({ ctaText: 'Ours' }))
    // The first result tells whether the site was published, the second is the text of the
    // question. The merge works on single props: the heading was changed in one tab and the button
    // text in the other, so the live section has both.
    const [, news] = await Promise.all([publishSite(builder), confirm(true)])
    expect(news).toContain('never been published')
    const live = site()?.live?.pages.find(({ slug }) => slug === 'home')?.content?.sections
    expect(live?.find(({ id }) => id === 'hero')?.props).toMatchObject({ heading: 'Theirs', ctaText: 'Ours' })
    expect(live?.at(-1)?.type).toBe('blogList')
    expect(hasUnsavedEdits(builder.get())).toBe(false)

    // Undo takes back our button text alone. Their heading came in with the merge and is no step
    // of ours. The key is compared as well, since a section that changed its key in the merge
    // could no longer be selected or edited through the old one.
    undo(builder)
    expect(heroOf(builder)).toBe(hero)
    expect(visibleSections(draft())[0]?.props).toMatchObject({ heading: 'Theirs' })
    expect(visibleSections(draft())[0]?.props?.ctaText).not.toBe('Ours')
  })

  test('"Publish" names a page that was deleted meanwhile, and offers a reload', async () => {
    const { backend, builder, idOf, outcome, draft, confirm } = await open()
    await openPage(builder, idOf('about'))
    // Removing the row directly plays the part of another person, so the builder hears nothing of
    // it before it publishes.
    backend.store.table('site_pages').remove(idOf('about'))
    await Promise.all([publishSite(builder), confirm(true)])
    const error = 'Publish failed: “About” has been deleted meanwhile. Reload the site to go on.'
    expect(outcome()).toMatchObject({ error, remedy: 'reload' })
    // No question is answered here, so the reload finds nothing unsaved to ask about. `about` no
    // longer exists, and the home page is opened in its place.
    await reloadBuilder(builder)
    await publishSite(builder)
    expect([draft().slug, outcome().error]).toEqual(['home', undefined])
  })

  test('a page that somebody else has deleted leaves the site only after a question, and only once', async () => {
    const { backend, builder, site, idOf, confirm } = await open()
    const isLive = () => site()?.live?.pages.some(({ slug }) => slug === 'team')
    const saveTitle = (title: string) => {
      updatePageFields(builder, { title })
      return savePage(builder)
    }
    await saveTitle('Ours')
    backend.store.table('site_pages').remove(idOf('team'))
    // Refused, the page stays live; accepted, it goes. Both answers are tried on the same builder,
    // which shows that a refusal does not count as consent for the next attempt.
    await Promise.all([publishSite(builder), confirm(false)])
    expect(isLive()).toBe(true)
    await Promise.all([publishSite(builder), confirm(true)])
    expect(isLive()).toBe(false)
    await saveTitle('Ours again')
    // A page list that cannot be read must not stop the publishing. Nor may the question return:
    // no `confirm` runs here, so `publishSite` would wait for an answer and the test would time
    // out.
    backend.failNext('GET /api/website/pages')
    await publishSite(builder)
    expect(site()?.live?.pages.find(({ slug }) => slug === 'home')?.title).toBe('Ours again')
  })

  test('whoever leaves the question about two people’s edits has saved nothing, and nothing has failed', async () => {
    const { builder, other, stored, outcome } = await twoTabs()
    for (const [tab, title] of [
      [other, 'Theirs'],
      [builder, 'Ours'],
    ] as const)
      updatePageFields(tab, { title })
    await savePage(other)
    // Both steps have to end the same way when the question is closed without an answer: the
    // result is `false`, no error is shown, and the stored title is still theirs. The edit stays
    // unsaved after the first round, so the second meets the same conflict.
    for (const step of [savePage, publishSite]) {
      const isDone = step(builder)
      await vi.waitUntil(openQuestion.get)
      openQuestion.dismiss()
      expect([await isDone, outcome().error, stored('home')?.title]).toEqual([false, undefined, 'Theirs'])
    }
  })

  test('a switch in the list of pages and a branding save change only what was changed', async () => {
    const { builder, other, stored, idOf, site, change } = await twoTabs()
    await openPage(other, idOf('about'))
    updatePageFields(other, { title: 'Theirs' })
    await savePage(other)
    const { chrome } = other.get()
    // `saveBranding` saves the chrome it is given, not the one in the state, so the footer text
    // can be changed in the argument alone.
    await saveBranding(other, { ...chrome, footer: { ...chrome.footer, text: 'Theirs' } })
    editChrome(other, ({ nav_style, ...parts }) => ({ ...parts, nav_style: { ...nav_style, text: '#114477' } }))
    await saveNavStyle(other)

    // From here the first tab saves values loaded before the other tab's changes. Page, branding
    // and menu style each get one new field, and the expectations pair it with the field that the
    // other tab set: title with menu entry, text colour with spacing, footer with header.
    await updatePageInList(builder, idOf('about'), { show_in_menu: false })
    change(({ header }) => ({ header: { ...header, text: 'Ours' } }))
    await saveBranding(builder, builder.get().chrome)
    change(({ nav_style }) => ({ nav_style: { ...nav_style, item_spacing: 31 } }))
    await saveNavStyle(builder)
    expect(stored('about')).toMatchObject({ title: 'Theirs', show_in_menu: false })
    expect(site()?.settings?.nav_style).toMatchObject({ text: '#114477', item_spacing: 31 })
    expect(site()?.settings).toMatchObject({ header: { text: 'Ours' }, footer: { text: 'Theirs' } })
    expect(hasUnsavedEdits(builder.get())).toBe(false)
  })

  test.each(['arrived', 'got lost'])(
    'a save without an answer %s: the next one keeps theirs and ours',
    async (fate) => {
      const { backend, builder, other, draft, stored, site, change, confirm } = await twoTabs()
      // `loseAnswer` lets the request take effect and withholds the reply, while `dropNext` keeps
      // it from arriving. The builder sees the same in both cases, a save without an answer, and
      // has to cope without knowing which it was.
      const miss = fate === 'arrived' ? backend.loseAnswer : backend.dropNext
      const hero = (tab: Builder) => keyOf(visibleSections(draftOf(tab.get()))[0] as SiteSection)
      miss(PAGE_SAVE)
      editSection(builder, hero(builder), mergingProps({ heading: 'Ours', ctaText: 'Ours' }))
      await savePage(builder)
      miss('PUT /admin/website/settings')
      change(({ header }) => ({ header: { ...header, text: 'Ours' } }))
      await saveBranding(builder, builder.get().chrome)

      editSection(other, hero(other), mergingProps({ heading: 'Theirs', subheading: 'Theirs' }))
      editChrome(other, ({ footer, ...parts }) => ({ ...parts, footer: { ...footer, text: 'Theirs' } }))
      const publishing = publishSite(other)
      // That there is a draft by somebody else, and that both have changed the heading.
      if (fate === 'arrived') for (const isWanted of [true, true]) await confirm(isWanted)
      await publishing
      await publishSite(builder)
      // The expected result is the same for both fates: the heading and subheading last set in the
      // other tab, and the button text that only this one changed. The draft is then compared with
      // the stored content, so the two cannot have drifted apart.
      const texts = { heading: 'Theirs', subheading: 'Theirs', ctaText: 'Ours' }
      expect(visibleSections(draft())[0]?.props).toMatchObject(texts)
      expect(stored('home')?.content).toEqual(draft().content)
      expect(site()?.settings).toMatchObject({ header: { text: 'Ours' }, footer: { text: 'Theirs' } })
    },
  )

  test('a look is taken back from each page that is left, without what the other tab has made of it', async () => {
    const { backend, builder, stored, idOf, outcome, confirm } = await open()
    const lookOf = (slug: string) => pageStyleFromSections(stored(slug))
    const former = lookOf('about')
    const { footer } = builder.get().chrome
    const noir = industryStarterPacks[4] as StarterPack
    await restyle(builder, (draft) => applyStarterPack(draft, noir), { applyToAll: true })
    // Kept now, because publishing puts its own outcome in the place of this one. The offer still
    // has to work after that, when the new look is both saved and live.
    const { takeBack } = outcome()
    await publishSite(builder)

    const other = createBuilder(builder.companyId, hostedStartUp)
    await loadBuilder(other)
    const headingColor = '#ffcc00'
    for (const slug of ['about', 'services-classic']) {
      await openPage(other, idOf(slug))
      // The writer is made and called in one go with the present load count, so its check passes.
      // It changes a single colour on top of the copied look.
      pageStyleWriter(other, idOf(slug), other.get().loadCount)((style) => ({ ...style, headingColor }))
      await savePage(other)
    }
    const { chrome } = other.get()
    await saveBranding(other, { ...chrome, footer: { ...chrome.footer, text_color: headingColor } })
    // With `team` gone, taking back its look meets a 404. `unlessDeleted` lets that pass, so the
    // pages after it still get their former look.
    backend.store.table('site_pages').remove(idOf('team'))

    takeBack?.()
    await vi.waitUntil(() => outcome().message === 'The former look is back.')
    // `about` had a look before and gets it back with the one colour added since.
    // `services-classic` had none, so the colour is all that remains; the rest of the copied look
    // must not stay behind.
    expect(lookOf('about')).toEqual({ ...former, headingColor })
    expect(lookOf('services-classic')).toEqual({ headingColor })
    expect(builder.get().chrome.footer).toEqual({ ...footer, text_color: headingColor })
    // Nor does the look come back when "unsaved changes" are discarded later.
    expect(hasUnsavedEdits(builder.get())).toBe(false)
    await Promise.all([publishSite(builder), confirm(true)])
    expect(outcome().error).toBeUndefined()
  })

  test('a draft that somebody else has begun since goes live only after a question, and only once', async () => {
    const { builder, other, idOf, site, outcome, confirm } = await twoTabs()
    const titleOf = (id: number) => site()?.live?.pages.find((page) => page.id === id)?.title
    updatePageFields(builder, { title: 'Ours' })
    await savePage(builder)
    await openPage(other, idOf('about'))
    // A title broken off in the middle of a word: the other person is still typing, which is why
    // this draft should not go live unasked.
    updatePageFields(other, { title: 'Half a se' })
    await savePage(other)
    const news = expect.stringContaining('somebody else may still be working on them')
    // Two refusals in a row get the same question and the same outcome, so a "no" is not
    // remembered as having been asked.
    for (const _ of ['first', 'second']) {
      expect(await Promise.all([publishSite(builder), confirm(false)])).toEqual([false, news])
      expect(outcome()).toMatchObject({ error: 'Nothing was published.', remedy: 'reload' })
    }
    expect(titleOf(idOf('about'))).toBe('About')

    await Promise.all([publishSite(builder), confirm(true)])
    expect(titleOf(idOf('about'))).toBe('Half a se')
    // After the consent, further edits go live without another `confirm`. A repeated question
    // would leave `publishSite` waiting until the test times out.
    updatePageFields(builder, { title: 'Ours again' })
    await savePage(builder)
    await publishSite(builder)
    expect(titleOf(idOf('home'))).toBe('Ours again')
  })

  test('a footer text that both have changed is asked about, and so is a colour of the menu', async () => {
    const { builder, other, site, change, confirm } = await twoTabs()
    const withText = (tab: Builder, text: string) => {
      const { chrome } = tab.get()
      return saveBranding(tab, { ...chrome, footer: { ...chrome.footer, text } })
    }
    await withText(other, 'Theirs')
    // `confirm` comes first in the list, so its text is the first result. `false` chooses their
    // value: the text is "Theirs" on the server and in our own footer afterwards, so our version
    // does not linger as an unsaved edit.
    const [text] = await Promise.all([confirm(false), withText(builder, 'Ours')])
    expect(text).toBe('Text\nTheirs: Theirs\nYours: Ours')
    expect([site()?.settings.footer?.text, builder.get().chrome.footer.text]).toEqual(['Theirs', 'Theirs'])

    editChrome(other, (chrome) => ({ ...chrome, nav_style: { ...chrome.nav_style, text: '#114477' } }))
    await saveNavStyle(other)
    change(({ nav_style }) => ({ nav_style: { ...nav_style, text: '#aa0000' } }))
    // This time the answer is `true`, and our colour replaces theirs.
    await Promise.all([confirm(true), saveNavStyle(builder)])
    expect(site()?.settings.nav_style?.text).toBe('#aa0000')
  })

  test('a look that was never saved leaves nothing behind when it is taken back', async () => {
    const { builder, other, stored, site, outcome } = await twoTabs()
    const headingColor = '#ffcc00'
    pageStyleWriter(other, draftOf(other.get()).id, other.get().loadCount)((style) => ({ ...style, headingColor }))
    editChrome(other, ({ header, ...parts }) => ({ ...parts, header: { ...header, bg: '#114477' } }))
    await publishSite(other)

    // Without `applyToAll` and without a save the new look exists in this builder alone.
    // `takeBackLooks` therefore restores the page in the state and does not fetch the saved one,
    // which the other tab has changed meanwhile.
    await restyle(builder, (draft) => applyStarterPack(draft, industryStarterPacks[4] as StarterPack))
    outcome().takeBack?.()
    await vi.waitUntil(() => outcome().message === 'The former look is back.')
    // If taking the look back left the old values behind as edits of ours, this would write them
    // over the other tab's heading colour and header background.
    await publishSite(builder)
    expect(pageStyleFromSections(stored('home'))).toMatchObject({ headingColor })
    expect(site()?.settings?.header).toMatchObject({ bg: '#114477' })
  })
})

describe('when an answer is lost or late', () => {
  test('the builder does not take its own save for another tab’s', async () => {
    const { backend, builder, stored } = await open()
    const added = appendLibraryBlock(builder, 'blogList')
    // The page with the new block is stored, but the builder never learns of it. At the next save
    // the block on the server could pass for an addition from another tab, and the merge would
    // then bring it back after its deletion.
    backend.loseAnswer(PAGE_SAVE)
    await savePage(builder)
    expect(stored('home')?.content?.sections?.at(-1)?.type).toBe('blogList')
    deleteSection(builder, added)
    await savePage(builder)
    expect(stored('home')?.content?.sections?.at(-1)?.type).not.toBe('blogList')
  })

  test('whoever works alone is asked about nobody else', async () => {
    const { backend, builder, site } = await open()
    updatePageFields(builder, { title: 'Ours' })
    backend.loseAnswer(PAGE_SAVE)
    await savePage(builder)
    // No `confirm` runs beside this. The stored title comes from our own unanswered save, and a
    // question about somebody else's draft would keep the test waiting.
    await publishSite(builder)
    expect(site()?.live?.pages.find(({ slug }) => slug === 'home')?.title).toBe('Ours')
  })

  test('a copy that was made is found and opened', async () => {
    const { backend, builder, draft, idOf } = await open()
    backend.loseAnswer('POST /api/website/pages')
    await duplicatePages(builder, [idOf('team')])
    // The id is compared with the stored one, so a draft that merely looks like the copy, without
    // an id, does not pass.
    expect(draft()).toMatchObject({ id: idOf('duplicatedteam'), slug: 'duplicatedteam' })
  })

  test('a reload does not replace what was typed while it was under way', async () => {
    const { backend, builder, draft, outcome } = await open()
    const release = backend.holdNext('GET /api/website/pages')
    const reload = reloadBuilder(builder)
    // The first request for the list came from `open`, the second is that of the reload. Typing
    // starts after it has gone out, so the edit falls between the check for unsaved edits and the
    // answer.
    await vi.waitUntil(() => backend.seen('GET /api/website/pages').length === 2)
    updatePageFields(builder, { title: 'Kept' })
    release()
    await reload
    // `loadOrProvision` sees that the draft is another object than before the request, keeps it
    // and offers a new reload instead.
    expect([draft().title, outcome().remedy]).toEqual(['Kept', 'reload'])
  })
})

describe('publishing', () => {
  test('platform staff take the tenant’s own draft live, or a site that is off line, only after a question', async () => {
    const { builder, idOf, site, outcome, confirm } = await open()
    await openPage(builder, idOf('about'))
    updatePageFields(builder, { title: 'Half a se' })
    await savePage(builder)
    // The third argument marks the builder as support. On loading, `takeSite` then notes that the
    // site has unpublished changes, and these are the tenant's.
    const staff = createBuilder(builder.companyId, hostedStartUp, true)
    await loadBuilder(staff)
    const draft = expect.stringContaining('still be working on them')
    expect(await Promise.all([publishSite(staff), confirm(false)])).toEqual([false, draft])
    expect(site()?.live?.pages.find(({ slug }) => slug === 'about')?.title).toBe('About')
    await Promise.all([publishSite(staff), confirm(true)])

    // From here on the draft is theirs, and saves itself whole.
    updatePageFields(staff, { title: 'Ours' })
    editChrome(staff, ({ footer, ...parts }) => ({ ...parts, footer: { ...footer, text: 'Ours' } }))
    // Saves the page and the footer together: afterwards the text is stored and nothing is
    // unsaved. Before the consent above, the draft still belonged to the tenant.
    await autosave(staff)
    expect([site()?.settings?.footer?.text, hasUnsavedEdits(staff.get())]).toEqual(['Ours', false])
    await publishSite(staff)
    // The tenant takes the site off line. Staff are asked before they put it back, whereas the
    // tenant's own `publishSite` further down runs without an answer and without an error.
    await unpublishSite(builder)
    const offline = expect.stringContaining('taken offline')
    expect(await Promise.all([publishSite(staff), confirm(false)])).toEqual([false, offline])
    expect(site()?.is_live).toBe(false)
    await publishSite(builder)
    expect(outcome().error).toBeUndefined()
  })

  test('takes unsaved header, menu style and theme along', async () => {
    const { builder, change, site, outcome, stored } = await open()
    const pack = industryStarterPacks[0] as StarterPack
    await restyle(builder, (draft) => applyStarterPack(draft, pack), { applyToAll: true })
    // `team` is not the open page, so finding the pack's key there shows that the look was copied
    // to the other pages and stored.
    expect(stored('team')?.content?.meta?.pageStyle).toMatchObject({ industryStarterPackKey: pack.key })
    change(({ header }) => ({ header: { ...header, text: 'New name' } }))
    await publishSite(builder)

    expect(outcome().message).toBe('Site published with your latest edits ✔')
    // Read from the builder after publishing and compared with the live settings, so the test
    // holds for whatever values the pack sets.
    const { nav_style, theme_overrides, site_theme } = builder.get().chrome
    expect(site()?.live?.settings).toMatchObject({
      header: { text: 'New name' },
      nav_style,
      theme_overrides,
      site_theme,
    })
    expect(hasUnsavedEdits(builder.get())).toBe(false)
  })

  test('a new look is taken back from page, header and footer, and keeps what was edited since', async () => {
    const { builder, change, draft, outcome } = await open()
    const { chrome } = builder.get()
    const page = draft()
    await restyle(builder, (current) => applyStarterPack(current, industryStarterPacks[4] as StarterPack))
    expect(outcome().message).toContain('“Undo” takes back this page only')
    // Undo reaches the page and not the header or footer, as the message says; the footer still
    // has the new look. `takeBack` then has to deal with a page that already looks as before and a
    // footer that does not.
    undo(builder)
    expect(builder.get().chrome.footer).not.toEqual(chrome.footer)
    change(({ header }) => ({ header: { ...header, text: 'New name' } }))
    outcome().takeBack?.()
    await vi.waitUntil(() => outcome().message === 'The former look is back.')
    // The former chrome is expected in full, apart from the header text typed after the restyling.
    expect(builder.get().chrome).toEqual({ ...chrome, header: { ...chrome.header, text: 'New name' } })
    expect(draft()).toEqual(page)
  })

  test('names the pages that stay hidden, and a page that was taken out of the menu comes back from the notice', async () => {
    const { builder, stored, idOf, outcome } = await open()
    await updatePageInList(builder, idOf('about'), { published: false })
    // Hiding a page changes the draft, and the live site follows with the next publish. That later
    // message lists the page as hidden.
    expect(outcome().message).toContain('Visitors see it until you publish')
    await publishSite(builder)
    expect(outcome().message).toContain('stay hidden: “About”.')

    await removeFromMenu(builder, idOf('team'))
    expect(stored('team')?.show_in_menu).toBe(false)
    outcome().takeBack?.()
    await vi.waitUntil(() => stored('team')?.show_in_menu)
    // The notice disappears once the entry is back, so the same offer cannot be used twice.
    expect(outcome()).toEqual({})
  })

  test('the open page’s own entry comes back too, after a lost answer as well, and no undo removes it again', async () => {
    const { backend, builder, stored, idOf, outcome, draft } = await open()
    updatePageFields(builder, { title: 'Edited' })
    // The entry is removed on the server, but the reply is lost. The outcome is marked as in doubt
    // and still has to carry `takeBack`.
    backend.loseAnswer(PAGE_SAVE)
    await removeFromMenu(builder, idOf('home'))
    expect([stored('home')?.show_in_menu, outcome().isInDoubt]).toEqual([false, true])
    outcome().takeBack?.()
    await vi.waitUntil(() => stored('home')?.show_in_menu)
    undo(builder)
    // Undo takes back the title "Edited" alone. Removing the entry and restoring it are no undo
    // steps, so the page stays in the menu.
    expect(draft()).toMatchObject({ title: 'Home', show_in_menu: true })
  })

  test('a look that all pages got is taken back from each, and a removed footer column comes back', async () => {
    const { backend, builder, stored, outcome, draft, answer } = await open()
    const home = draft()
    const looks = () => ['team', 'services-classic'].map((slug) => pageStyleFromSections(stored(slug)))
    const before = looks()
    const pack = industryStarterPacks[0] as StarterPack
    await restyle(builder, (current) => applyStarterPack(current, pack), { applyToAll: true })
    expect(looks()).not.toEqual(before)
    const offer = outcome()
    // The other pages have this look already, so their content does not change, `restyled` stays
    // empty and there is nothing to take back. The earlier offer is then put back by hand for the
    // steps below.
    await applyPageStyleToAllPages(builder)
    expect(outcome().takeBack).toBeUndefined()
    builder.set({ outcome: offer })
    // The first attempt fails part of the way. Its outcome carries a new `takeBack`, and calling
    // that one finishes the work.
    backend.failNext(PAGE_SAVE)
    outcome().takeBack?.()
    await vi.waitUntil(() => outcome().error)
    outcome().takeBack?.()
    await vi.waitUntil(() => outcome().message === 'The former look is back.')
    expect(looks()).toEqual(before)
    expect(draft()).toEqual(home)

    // The page behind the lost answer may well have its new look. `copyStyleToOtherPages` lists it
    // as restyled for that reason, or it would be left out when the look is taken back.
    backend.loseAnswer(PAGE_SAVE)
    await restyle(builder, (current) => applyStarterPack(current, pack), { applyToAll: true })
    expect(looks()).not.toEqual(before)
    outcome().takeBack?.()
    await vi.waitUntil(() => outcome().message === 'The former look is back.')
    expect(looks()).toEqual(before)

    // Given up unsaved, it goes from all pages; given up after a save, it stays.
    await restyle(builder, (current) => applyStarterPack(current, pack), { applyToAll: true })
    await Promise.all([reloadBuilder(builder), answer('discard')])
    expect(looks()).toEqual(before)
    await restyle(builder, (current) => applyStarterPack(current, pack), { applyToAll: true })
    // Saving the open page settles the look as wanted. The discard afterwards drops later edits at
    // most, and the copies on the other pages stay.
    await savePage(builder)
    await Promise.all([reloadBuilder(builder), answer('discard')])
    expect(looks()).not.toEqual(before)

    const { footer } = builder.get().chrome
    removeFooterItem(builder, { type: 'column', columnIndex: 0 })
    expect(builder.get().chrome.footer.columns).toHaveLength(footer.columns.length - 1)
    // No wait is needed here: a removed footer item comes back through a merge in the state,
    // without a request.
    outcome().takeBack?.()
    expect(builder.get().chrome.footer).toEqual(footer)
  })

  test('only the page that was open when it was asked for gives its look to all on save, and not after that was taken back', async () => {
    const { builder, stored, outcome, idOf } = await open()
    const look = () => pageStyleFromSections(stored('team'))
    const before = look()
    const saveForAll = async () => {
      // With this flag the look is copied to the other pages by the save and not by the restyling
      // itself.
      builder.set({ applyToAllPages: true })
      await restyle(builder, (current) => applyStarterPack(current, industryStarterPacks[0] as StarterPack))
      await savePage(builder)
    }
    await saveForAll()
    expect(look()).not.toEqual(before)
    outcome().takeBack?.()
    await vi.waitUntil(() => outcome().message === 'The former look is back.')
    // Taking the look back has also cleared `applyToAllPages`. Were it still set, this save would
    // hand the look of the open page to `team` once more.
    await savePage(builder)
    expect(look()).toEqual(before)

    await saveForAll()
    const given = look()
    // The flag belonged to the page that was open before. A different pack on `about` is saved for
    // that page alone, and `team` keeps the look it was given.
    await openPage(builder, idOf('about'))
    await restyle(builder, (current) => applyStarterPack(current, industryStarterPacks[4] as StarterPack))
    await savePage(builder)
    expect(look()).toEqual(given)
  })

  test('waits for an upload, so that its picture goes live', async () => {
    const { builder, change, site } = await open()
    // Replaced by the promise's own `resolve` when the upload starts. Calling it after
    // `publishSite` has begun makes the logo arrive in the middle of publishing.
    let arrive = () => {}
    void uploading(async () => {
      await new Promise<void>((resolve) => {
        arrive = resolve
      })
      change(({ header }) => ({ header: { ...header, logo_url: '/just-uploaded.png' } }))
    })
    const publishing = publishSite(builder)
    arrive()
    await publishing
    expect(site()?.live?.settings).toMatchObject({ header: { logo_url: '/just-uploaded.png' } })
    expect(isAnythingUploading()).toBe(false)
  })

  test('sends nothing while the footer fails its checks', async () => {
    const { backend, builder, change, outcome } = await open()
    change(({ footer }) => ({ footer: { ...footer, legal_links: [{ label: 'Terms', href: 'javascript:alert(1)' }] } }))
    await publishSite(builder)
    expect(outcome().error).toBe('Publish failed: Legal link 1 needs a valid URL.')
    // `P*` covers POST, PUT and PATCH alike, so this rules out a save of the pages as well as the
    // publishing itself.
    expect(backend.seen('P*')).toEqual([])
  })

  test('tells the public caches also when its last step fails, and no autosave hides that it did', async () => {
    const { backend, builder, site, outcome, stored } = await open()
    // The failure hits the publish request, after the saves that come before it. The version in
    // local storage is still renewed, with the site's present `published_at`.
    backend.failNext('POST /admin/website/publish', 500, { error: 'Out of order' })
    await publishSite(builder)
    expect(outcome().error).toBe('Publish failed: Out of order')
    expect(localStorage.getItem('korv_public_site_version')).toContain(site()?.published_at)

    builder.set({ autosaveEnabled: true })
    updatePageFields(builder, { title: 'Saved since' })
    await autosave(builder)
    // The autosave has worked, as the stored title shows, but it must not clear the error: the
    // site is still not published.
    expect([stored('home')?.title, outcome().error]).toEqual(['Saved since', 'Publish failed: Out of order'])
  })
})

describe('a checkpoint', () => {
  async function ruined() {
    const opened = await open()
    const { builder } = opened
    updatePageFields(builder, { title: 'Good' })
    opened.change(({ footer }) => ({ footer: { ...footer, text: 'Good' } }))
    // Title and footer are unsaved at this point, so a checkpoint that holds "Good" proves that
    // the edits were saved first. The name is a single space, and the request checked below has an
    // empty body.
    await createCheckpoint(builder, { name: ' ', note: '' })
    builder.set({ autosaveEnabled: true })
    updatePageFields(builder, { title: 'Ruined' })
    const checkpoint = opened.backend.store.table('site_checkpoints').list().at(-1)
    // Restore and autosave start together, with "Ruined" still unsaved. This is the race that the
    // tests below are about: an autosave that ran after the restore would write the ruined title
    // over the good one.
    const restore = () =>
      Promise.all([restoreCheckpoint(builder, { id: checkpoint?.id ?? 0 }, false), autosave(builder)])
    return { ...opened, restore }
  }

  test('holds what the builder showed, and no autosave undoes its restore', async () => {
    const { backend, builder, draft, stored, outcome, restore } = await ruined()
    expect(backend.seen('POST /api/website/checkpoints')[0]?.body).toEqual({})
    await restore()
    expect(outcome().message).toMatch(/^Checkpoint restored \(\d+ pages\)\.$/)
    // The draft, the stored page and the footer are all checked, since the restore has to reach
    // the builder as well as the server.
    expect([draft().title, stored('home')?.title, builder.get().chrome.footer.text]).toEqual(['Good', 'Good', 'Good'])
  })

  test('whose restore got no answer is not autosaved over', async () => {
    const { backend, stored, outcome, restore } = await ruined()
    // The server has restored the site, but the builder cannot know. Its draft still says
    // "Ruined", so the waiting autosave has to hold back.
    backend.loseAnswer('POST /api/website/checkpoints/*/restore')
    await restore()
    expect(outcome().error).toContain('may or may not be restored')
    expect(stored('home')?.title).toBe('Good')
  })

  test('whose restored site cannot be read never gets the old draft saved over it', async () => {
    const { backend, builder, stored, restore } = await ruined()
    // The restore succeeds and reading the site afterwards fails. The builder goes to the phase
    // `failed` instead of keeping the old draft open, from which a later save could undo the
    // restore.
    backend.failNext('GET /api/website/pages')
    await restore()
    expect(builder.get().phase).toEqual({ name: 'failed', text: expect.stringContaining('Checkpoint restored') })
    expect(stored('home')?.title).toBe('Good')
  })
})
