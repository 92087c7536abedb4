/*
 * Drives the template gallery through the whole application and judges the outcome by the requests
 * that reached the test back end and by the text on screen. The import tests follow one path:
 * choose a template, answer the question, then land in the builder or stay in the gallery after a
 * failure. The preview of a template without pages is rendered by itself, since it needs no route.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { renderControl } from '@/testing/renderControl'
import { TemplatePreview } from './TemplatePreview'

// The builder is replaced by a line of text, so finding that text proves the navigation without
// loading the real one.
vi.mock('@/builder/WebsiteBuilderEntry', () => ({ WebsiteBuilderEntry: () => 'The builder' }))

const PATH = '/manager/website/templates'
const IMPORT = 'POST /api/website/templates/import'

test('the version chosen in the preview is shown and imported, on an empty site too after a question', async () => {
  const { user, backend } = await renderApp(PATH, { as: 'blank' })
  await user.click(await screen.findByLabelText('Preview Wellness Studio'))
  const dialog = within(screen.getByRole('dialog'))
  await dialog.findByText('Rituals')
  await user.click(dialog.getByText('v1.1.0'))
  // The list of versions opens outside the dialog's element, so the option is looked up on the
  // whole screen.
  await user.click(screen.getByText('v1.0.0'))
  // Waiting for the older version's page comes first; otherwise the next check could run while the
  // newer version is still shown.
  await dialog.findByText('About')
  expect(dialog.queryByText('Rituals')).toBeNull()

  // The double clicks show that a hasty user neither skips the question nor imports twice: nothing
  // is sent after the first one, and exactly one request after the second.
  await user.dblClick(dialog.getByText('Use this template'))
  expect(backend.seen(IMPORT)).toEqual([])
  await user.dblClick(await screen.findByText('Import and publish'))
  await screen.findByText('The builder')
  const key = 'wellness-studio'
  expect(backend.seen(IMPORT).map(({ body }) => body)).toEqual([
    { key, template_key: key, version: '1.0.0', clear_existing: true, publish: true, set_theme_from_template: true },
  ])
})

test('a failed import stays in the gallery', async () => {
  const { user, backend } = await renderApp(PATH, { as: 'manager' })
  await user.click(await screen.findByLabelText('Use Hair Salon'))
  // The button is held as an element so that its removal can be checked once the question closes.
  const confirm = await screen.findByText('Import and publish')
  // The failure has to be set up before the click that sends the request.
  backend.failNext(IMPORT, 500, { error: 'The disk is full.' })
  await user.click(confirm)
  expect(await screen.findByText('The disk is full.')).toBeVisible()
  await waitFor(() => expect(confirm).not.toBeInTheDocument())
  expect(window.location.pathname).toBe(PATH)
})

test('a template without pages can still be read as JSON', async () => {
  const { user } = await renderControl(<TemplatePreview template={{ key: 'bare', theme_key: 'Minimal' }} />)
  expect(screen.getByText('No page selected.')).toBeVisible()
  await user.click(screen.getByText('JSON'))
  expect(screen.getByText(/"theme_key": "Minimal"/)).toBeVisible()
})

test('platform staff put an empty site online only after a question', async () => {
  const { user, backend } = await renderApp(`${PATH}?support_session=41&company_id=2`, {
    prepare({ store }) {
      const ticket = store.table('support_tickets').get(3)
      const agent_id = ticket?.assigned_admin_id ?? 0
      // The approval spans 2020 to 2100, so the session is within its time whenever the test runs.
      const window = {
        approved_at: '2020-01-01T00:00:00Z',
        expires_at: '2100-01-01T00:00:00Z',
        requested_at: '2020-01-01T00:00:00Z',
      }
      // The id and company match the query string of the address, and the agent is the one
      // assigned to the ticket.
      const session = {
        id: 41,
        company_id: 2,
        ticket_id: 3,
        agent_id,
        status: 'active' as const,
        scope: 'website_all',
        approval_token: 'x',
      }
      store.table('support_sessions').insert({ ...session, ...window })
    },
  })
  await user.click(await screen.findByLabelText('Use Hair Salon'))
  await user.click(await screen.findByText('Import and publish'))
  await screen.findByText('The builder')
  expect(backend.seen(IMPORT)).toHaveLength(1)
})
