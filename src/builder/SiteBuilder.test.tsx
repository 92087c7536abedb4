import { act, fireEvent, screen, waitFor, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { changeLanguage } from '@/core/i18n/changeLanguage'
import { browser } from '@/core/platform/browser'
import { renderApp } from '@/testing/renderApp'

const drawn = vi.hoisted(() => [] as string[])

vi.mock('@/public_site/renderer/pageSections', async (original) => {
  const real = await original<typeof import('@/public_site/renderer/pageSections')>()
  const sectionSettings: typeof real.sectionSettings = (section, style) => {
    drawn.push(section.type)
    return real.sectionSettings(section, style)
  }
  return { ...real, sectionSettings }
})

const BUILDER = '/manage/website/builder'
const card = (id: string) => within(document.getElementById(id) as HTMLElement)
const canvas = () => card('visual-builder-canvas')

test('a site without pages gets the first template, and a keystroke draws only its own section', async () => {
  localStorage.setItem('vsb.simpleMode', 'advanced')
  const { user, backend } = await renderApp(BUILDER, { as: 'blank' })
  await screen.findByText('Our story')
  expect(backend.seen('POST /api/website/templates/import').map(({ body }) => body)).toEqual([
    expect.objectContaining({ key: 'wellness-studio', version: '1.1.0', publish: true, clear_existing: false }),
  ])

  await user.click(canvas().getByText('1. Hero'))
  await user.click(card('inspector-block').getByText('Advanced'))
  await user.click(card('inspector-block').getByLabelText('Heading'))
  drawn.length = 0
  await user.keyboard('!')
  expect(canvas().getByText('Time for yourself!')).toBeInTheDocument()
  expect([...new Set(drawn)]).toEqual(['hero'])

  await user.click(screen.getByText('Choose another template'))
  await user.click(await screen.findByText('Keep editing'))
  expect(window.location.pathname).toBe(BUILDER)
  await user.keyboard('{Control>}z{/Control}')
  expect(canvas().getByText('Time for yourself')).toBeInTheDocument()

  await user.click(card('inspector-block').getByLabelText('Heading'))
  await user.keyboard('?{Control>}s{/Control}')
  await waitFor(() =>
    expect(JSON.stringify(backend.seen('PUT /api/website/pages/*').at(-1)?.body)).toContain('Time for yourself?'),
  )
})

test('a failed start offers another try, and the lab’s preset is imported once', async () => {
  const { user } = await renderApp(`${BUILDER}?importLabPresetOnce=1&cid=2`, {
    as: 'blank',
    prepare({ faults, store }) {
      store.table('sites').update(2, { settings: { layout_lab_preset: { layout: 'full' } } })
      faults.failNext('GET /admin/website/settings')
    },
  })
  await screen.findByText('Setup failed. Please refresh.')
  await user.click(screen.getByText('Try again'))
  await screen.findByText('Imported Lab preset from server. Remember to Save/Publish.')
  expect(screen.getByText('Unsaved page settings')).toBeInTheDocument()
  await waitFor(() => expect(window.location.search).toBe('?cid=2'))
})

test('without a session the way leads to the sign-in, and back', async () => {
  await renderApp(`${BUILDER}?cid=2`)
  await waitFor(() => expect(new URLSearchParams(window.location.search).get('next')).toBe(`${BUILDER}?cid=2`))
})

test('a sign-out asks about unsaved edits first', async () => {
  const { user, backend } = await renderApp(`${BUILDER}?cid=1`, { as: 'manager' })
  const [remove] = await screen.findAllByTitle('Delete')
  await user.click(remove as HTMLElement)
  await user.click(await screen.findByRole('button', { name: 'Logout' }))
  const saveChanges = await screen.findByText('Save changes')
  expect(localStorage.getItem('token')).not.toBeNull()
  await user.click(saveChanges)
  await waitFor(() => expect(browser.open).toHaveBeenCalledWith('/login'))
  expect(backend.seen('PUT /api/website/pages/*')).toHaveLength(1)
})

test('a save by the keys of another keyboard tells its end in the language chosen since the builder opened', async () => {
  await renderApp(`${BUILDER}?cid=1`, { as: 'manager' })
  await screen.findAllByTitle('Delete')
  await act(async () => changeLanguage('ru'))
  await screen.findByText('Холст')
  expect(screen.getByText('Book a visit').closest('[role=group]')).toHaveAccessibleName('1. Обложка')
  fireEvent.keyDown(document.body, { key: 'ы', code: 'KeyS', ctrlKey: true })
  await screen.findByText('Сохранено')
})

test('another page’s frame never opens the site’s own editor', async () => {
  vi.spyOn(window, 'top', 'get').mockReturnValue({} as never)
  await renderApp('/sunrise-studio?edit=1', { as: 'manager' })
  await screen.findByText('Book a visit')
})

test('the site’s own editor asks before it closes on unsaved edits', async () => {
  const { user, backend } = await renderApp('/nightjar-barbers?edit=1', {
    as: 'blank',
    prepare({ store }) {
      const account = store.table('accounts').find(({ email }) => email === 'blank@demo.test')
      store.table('accounts').update(account?.id ?? 0, { company_id: 3 })
    },
  })
  const [remove] = await screen.findAllByTitle('Delete')
  await user.click(remove as HTMLElement)
  await user.click(screen.getByLabelText('Close'))
  await user.click(await screen.findByText('Save changes'))
  await screen.findByText('Edit Site')
  expect(backend.seen('PUT /api/website/pages/*')).toHaveLength(1)
})
