/*
 * Drives the manager screen through the whole app against a simulated backend, whose tables a test
 * can read and alter behind the screen's back. Requests can be made to fail or lose their answer.
 * The tests act on visible texts and labels, wait for the message that ends a step, and then
 * compare the stored records. Much of what they check is that a save made from an old copy spares
 * what was changed elsewhere.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

const PATH = '/manager/website'
const HELLO = { id: 'hello', type: 'richText', props: { title: 'Hello' } }
/**
 * Belongs to company 2, the one that the user `blank` manages here; the tests run as `manager`
 * work on company 1.
 */
const PAGE = { company_id: 2, slug: 'team', title: 'Us', published: true, content: { sections: [HELLO] } }
/**
 * `PageRows` sets this label only when it has rows, so the helper waits for a list that is not
 * empty and then searches within it.
 */
const pageList = async () => within(await screen.findByLabelText('Pages'))

// One page goes through its whole life: refused for missing names, for broken JSON and by the
// server, then created, edited and deleted.
test('a page is refused with its reason until it is sound, then created, and deleted only after the question', async () => {
  const { user, backend } = await renderApp(PATH, { as: 'blank' })
  await user.click(await screen.findByText('Create'))
  expect(await screen.findByText('Slug and title are required.')).toBeVisible()

  // The slug is typed with a space at its end; the last line of this test finds it stored without
  // one.
  await user.type(screen.getByLabelText(/^Slug/), 'team ')
  await user.type(screen.getByLabelText(/^Title/), 'Us')
  const content = screen.getByLabelText('Content JSON')
  await user.clear(content)
  // Pasted, because `user.type` reads brackets and braces as key descriptions. The text breaks off
  // in the middle, so it cannot be parsed.
  await user.paste('{"sections": [')
  await user.click(screen.getByText('Create'))
  expect(await screen.findByText(/^Invalid JSON: /)).toBeVisible()
  expect(content).toHaveValue('{"sections": [')
  // The form itself refuses the text, so no request may have gone out, and what was typed stays in
  // the field.
  expect(backend.seen('POST /api/website/pages')).toEqual([])

  // Completes the text to `{"sections": []}`. The field is not clicked again, so this also relies
  // on the focus having returned to it after the refusal.
  await user.paste(']}')
  backend.failNext('POST /api/website/pages', 409, { error: 'Another page has this address.' })
  await user.click(screen.getByText('Create'))
  expect(await screen.findByText('Failed to save page. Another page has this address.')).toBeVisible()
  // The page is there although nobody hears of it.
  backend.loseAnswer('POST /api/website/pages')
  await user.click(screen.getByText('Create'))
  // Neither an order nor a published state was entered, so both come from the form's defaults.
  expect(await (await pageList()).findByText('team - order 0 - published')).toBeVisible()
  expect(await screen.findByText('Draft changes pending')).toBeVisible()
  expect(screen.getByLabelText(/^Slug/)).toHaveValue('')

  // Meanwhile the visual builder adds a section. Only the title is saved over it, and the menu follows that.
  await user.click(screen.getByLabelText('Edit Us'))
  const pages = backend.store.table('site_pages')
  // A function, so that each call reads the current row; the pattern fits the title both before
  // and after the edit, `Us` and `Us!`.
  const stored = () => pages.list(({ title }) => /^Us/.test(title ?? ''))[0]
  pages.update(stored()?.id ?? 0, { menu_title: 'Us', content: { sections: [{ id: 'late', type: 'richText' }] } })
  await user.type(screen.getByLabelText(/^Title/), '!')
  // Picks the button inside a form in a card that follows the `#seo` box, so the cards in
  // `WebsiteCards` must remain siblings of that box.
  await user.click(screen.getByText('Save', { selector: '#seo ~ * form button' }))
  await screen.findByText('Page saved.')
  // `toMatchObject` wants arrays of equal length, so the late section must be the only one. The
  // menu title, which equalled the old title, has been emptied.
  expect(stored()).toMatchObject({ title: 'Us!', menu_title: '', content: { sections: [{ id: 'late' }] } })

  await user.click(screen.getByLabelText('Edit Us!'))
  await user.click(screen.getByLabelText('Delete Us!'))
  const question = within(screen.getByRole('dialog', { name: 'Delete this page?' }))
  expect(question.getByText(/^Links to “team” .* may now show the home page/)).toBeVisible()
  await user.click(question.getByText('Delete'))
  expect(await screen.findByText('New Page')).toBeVisible()
  // After the deletion the form offers a new page that still holds the deleted one's values, so it
  // could be created again.
  expect(screen.getByLabelText(/^Slug/)).toHaveValue('team')
})

// The form works on the copy it was opened with, while the store moves on.
test('sections edited as JSON keep what the visual builder has changed since, and a new slug says what it breaks', async () => {
  const { user, backend } = await renderApp(PATH, {
    as: 'blank',
    prepare: ({ store }) => store.table('site_pages').insert(PAGE),
  })
  const pages = backend.store.table('site_pages')
  const stored = () => pages.find(({ title }) => title === 'Us')
  await user.click((await pageList()).getByLabelText('Edit Us'))
  // Adds a second section after the form was opened, so the form knows only `hello`.
  pages.update(stored()?.id ?? 0, { content: { sections: [HELLO, { id: 'new', type: 'faq' }] } })

  expect(screen.queryByText(/^Links to “team”/)).toBeNull()
  // Makes the slug `teams`. The note is absent while the slug equals the stored one and appears
  // with the first letter that differs.
  await user.type(screen.getByLabelText(/^Slug/), 's')
  expect(screen.getByText(/^Links to “team”/)).toBeVisible()
  const content = screen.getByLabelText('Content JSON')
  await user.clear(content)
  await user.paste(JSON.stringify({ sections: [{ ...HELLO, props: { title: 'Hi' } }] }))
  await user.click(screen.getByText('Save', { selector: '#seo ~ * form button' }))
  await screen.findByText('Page saved.')
  // The edit of `hello` and the unseen section `new` both survive: one section was sent from the
  // form, two are stored.
  expect(stored()).toMatchObject({ slug: 'teams', content: { sections: [{ props: { title: 'Hi' } }, { id: 'new' }] } })

  await user.click(screen.getByLabelText('Edit Us'))
  // The page is stored as published, so this click withdraws it, and the message has to say that
  // visitors still see it for now.
  await user.click(screen.getByLabelText('Published'))
  await user.click(screen.getByText('Save', { selector: '#seo ~ * form button' }))
  await screen.findByText('Page saved. Visitors see it until you publish the site again.')
})

test('saving untouched is no change, and a new theme stays a draft of a site that stays live', async () => {
  const { user, backend } = await renderApp(PATH, { as: 'manager' })
  const site = () => backend.store.table('sites').get(1)
  // A copy, so that a later change to the stored record cannot alter what it is compared with.
  const before = structuredClone(site())
  await user.click((await pageList()).getByLabelText('Edit Studio policies'))
  await user.click(screen.getByText('Save', { selector: '#seo ~ * form button' }))
  await screen.findByText('Page saved.')
  await user.click(screen.getByText('Save Theme'))
  await screen.findByText('Settings saved.')
  expect(site()).toEqual(before)
  expect(screen.queryByText('Draft changes pending')).toBeNull()

  // The select shows the current theme; clicking that name opens it, and the next click chooses.
  await user.click(screen.getByText('Sunrise'))
  await user.click(screen.getByText('Plum'))
  await user.click(screen.getByText('Save Theme'))
  await screen.findByText('Draft changes pending')
  // The request must leave `is_live` out, and the next line checks the outcome: the draft has
  // theme 4 while the live copy is what it was.
  expect(backend.seen('PUT /admin/website/settings').at(-1)?.body).not.toHaveProperty('is_live')
  expect(site()).toMatchObject({ is_live: true, settings: { theme_id: 4 }, live: before?.live })

  await user.click(screen.getByText('Republish'))
  await screen.findByText('Site published.')
  expect(site()?.live?.settings.theme_id).toBe(4)
  expect(localStorage.getItem('korv_public_site_version')).toContain('sunrise-studio')

  // By now another tab has begun a page, which this one does not show, and this one has a draft of its own.
  await user.click(screen.getByText('Plum'))
  await user.click(screen.getByText('Sunrise'))
  await user.click(screen.getByText('Save Theme'))
  await screen.findByText('Draft changes pending')
  const pages = backend.store.table('site_pages')
  // Goes straight into the store, so the list on the screen does not know the page and only a
  // fresh look before publishing can find it.
  const { id } = pages.insert({ company_id: 1, slug: 'news' })
  async function expectQuestion() {
    await user.click(screen.getByText('Republish'))
    expect(await screen.findByText(/^It has changes that have never been published/)).toBeVisible()
  }
  await expectQuestion()
  await user.click(screen.getByText('Go back'))
  // The added page goes, and so does `team`, which this test did not add. The second question is
  // thus about a page that is gone, not one too many.
  pages.remove(id)
  pages.remove(pages.find(({ slug }) => slug === 'team')?.id ?? 0)
  await expectQuestion()
  // The one request is from the first publish; neither question let another through.
  expect(backend.seen('POST /admin/website/publish')).toHaveLength(1)
})

// Each path fails just once. The profile still loads and supplies the slug that `loadPageList`
// needs for its fallback.
test('what did not load cannot be saved, and the pages fall back to the public site', async () => {
  const { user } = await renderApp(PATH, {
    as: 'manager',
    prepare({ faults }) {
      for (const path of ['/admin/website/settings', '/api/chatbot/settings', '/api/website/pages'])
        faults.failNext(`GET ${path}`)
    },
  })
  expect((await pageList()).getByLabelText('Edit Team')).toBeDisabled()
  expect(screen.getByText(/^Read-only mode/)).toBeVisible()
  expect(screen.getAllByText('Failed to load website settings.')[0]).toBeVisible()
  expect(screen.getByText('Save Theme')).toBeDisabled()
  expect(screen.queryByText('Save chatbot settings')).toBeNull()

  // The second request for the pages succeeds, and the refreshed list replaces the read-only
  // snapshot, which unlocks the rows.
  await user.click(screen.getByText('Refresh', { selector: '#seo ~ * button' }))
  await waitFor(() => expect(screen.getByLabelText('Edit Team')).toBeEnabled())
})

test('the designer opens on the stored theme, and its save keeps the rest of it', async () => {
  const { user, backend } = await renderApp(PATH, { as: 'manager' })
  await user.click(await screen.findByText('Theme', { selector: 'button' }))
  expect(screen.getByLabelText('Primary color')).toHaveValue('#b8492c')
  // An emptied radius counts as 0, both in the preview and in what is saved.
  await user.clear(screen.getByLabelText('Border radius'))
  await waitFor(() => expect(screen.getByTitle('Live preview').getAttribute('srcdoc')).toContain('--radius:0px'))
  expect(screen.getByTitle('Live preview')).toHaveAttribute('sandbox', '')
  await user.click(screen.getByText('Save overrides'))
  await screen.findByText('Theme overrides saved.')
  // The background colour was never touched in the dialog, so finding it here shows that the save
  // did not drop the other values.
  expect(backend.store.table('sites').get(1)?.settings.theme_overrides).toMatchObject({
    palette: { primary: { main: '#b8492c' }, background: { default: '#fffaf4' } },
    shape: { borderRadius: 0 },
  })
})

// With no `as`, nobody is signed in. The path travels encoded, as `?next=%2Fmanager%2Fwebsite`.
test('a stranger is led to the sign-in and back', async () => {
  await renderApp(PATH)
  await waitFor(() => expect(window.location.search).toBe(`?next=${encodeURIComponent(PATH)}`))
})
