/*
 * Tests the header and footer panel as a manager uses it, from clicks and typing to the site value
 * that results. The panel is controlled, so a host component keeps the site and feeds changes back
 * in; the tests compare what the fields show with what the host holds. The two may differ on
 * purpose: a half-entered row stays visible while the site gets a cleaned list. Uploads are either
 * held open by a mocked call or failed through the test backend.
 */
import { act, fireEvent, screen, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { normalizeFooterSettings, normalizeHeaderSettings } from '@/public_site/shared/siteChrome'
import { renderControl } from '@/testing/renderControl'
import { websiteContentApi } from '@/website/shared/websiteContentApi'
import { HeaderFooterSettingsPanel } from '../shared/HeaderFooterSettingsPanel'
import type { Change } from '../style_parts/change'
import { TestHost } from '../style_parts/TestHost'
import type { SiteBranding } from './siteBranding'

/**
 * Renders the panel in a stateful host. `stored` replaces whole top-level members of the blank
 * site, so a test that passes `header` must pass it complete.
 */
async function openPanel(stored: Partial<SiteBranding> = {}) {
  const blank = {
    header: normalizeHeaderSettings(),
    footer: normalizeFooterSettings(),
    theme_overrides: null,
    nav_overrides: null,
  }
  const host = { site: { ...blank, ...stored }, change: vi.fn<Change<SiteBranding>>(), onSave: vi.fn() }
  function panel(site: SiteBranding, setSite: Change<SiteBranding>) {
    // Refreshes `host` on each render, so `host.site` is the latest site and `host.change` works
    // like an edit from outside the panel. Read `host.site` after the action in question; a copy
    // taken earlier stays old.
    Object.assign(host, { site, change: setSite })
    return (
      <HeaderFooterSettingsPanel
        companyId={1}
        value={site}
        onChange={setSite}
        onSave={host.onSave}
        pages={[]}
        onRequestPagesJump={vi.fn()}
      />
    )
  }
  return {
    host,
    ...(await renderControl(<TestHost<SiteBranding> initial={host.site}>{panel}</TestHost>, { as: 'manager' })),
  }
}

/**
 * Both cards have fields with the same labels, such as "Label" and "URL"; searching inside a named
 * group keeps them apart.
 */
const group = (name: string) => within(screen.getByLabelText(name, { selector: '[role=group]' }))

function chooseLogo(label: string, size = 100) {
  // A file's size follows from its content and is read-only, so it is redefined on the object.
  // That lets a test claim more than 5 MB with four bytes of content.
  const file = Object.defineProperty(new File(['logo'], 'logo.png', { type: 'image/png' }), 'size', { value: size })
  fireEvent.change(screen.getByLabelText(`${label} file`), { target: { files: [file] } })
}

test('a row stays as it is entered, reaches the site cleaned, and blocks the save until it has a link', async () => {
  const { host, user } = await openPanel({ nav_overrides: { login_tab_label: 'Enter' } })
  await user.click(screen.getByText('Manual list'))
  await user.click(screen.getByText('Add nav item'))
  await user.click(screen.getByText('Save now'))
  expect(screen.getByText('Nav item 1 must have a valid link.')).toBeVisible()
  expect(host.onSave).not.toHaveBeenCalled()

  // The trailing space is deliberate: the field must keep it while the site receives "A b".
  await user.type(screen.getByLabelText('Label'), 'A b ')
  // On its way this address is "/terms", which the site stores as its own page.
  await user.click(screen.getByLabelText('Href'))
  // Pasting enters "/terms" in one change, and the "2" typed after it must still extend the
  // address to "/terms2" although the shorter one was already a valid link.
  await user.paste('/terms')
  await user.keyboard('2')
  await user.click(screen.getByText('Save now'))
  expect(screen.getByLabelText('Label')).toHaveValue('A b ')
  expect(screen.queryByText(/must have a valid link/)).toBeNull()
  // Arrays must match in length, so this also proves that `onSave` ran once, for the second click,
  // and that the stored login label survived the switch to the manual menu.
  expect(host.onSave.mock.calls).toMatchObject([
    [
      {
        header: { nav_items: [{ label: 'A b', href: '/terms2' }] },
        nav_overrides: { login_tab_label: 'Enter', menu_source: 'manual' },
      },
    ],
  ])
})

test('a pasted profile is stored as it is, and a new row without one reaches no visitor', async () => {
  const { host, user } = await openPanel()
  const links = group('Header social links')
  await user.click(links.getByText('Add social link'))
  // The blank row is on screen, yet the site's list is still empty.
  expect(host.site.header.social_links).toEqual([])
  await user.click(links.getByLabelText('URL'))
  await user.paste('https://instagram.com/us')
  expect(host.site.header.social_links).toMatchObject([{ icon: 'instagram', href: 'https://instagram.com/us' }])
})

test('rows move, outlast other changes while blank, and follow a removal from elsewhere', async () => {
  const { host, user } = await openPanel()
  const legal = group('Legal links')
  const labels = () => legal.getAllByLabelText<HTMLInputElement>('Label').map(({ value }) => value)
  await user.click(screen.getByText('Insert legal links'))
  await user.click(legal.getByLabelText('Move link 2 up'))
  await user.click(legal.getByText('Add legal link'))
  // An unrelated footer change while the last row is blank; the row must survive the new site
  // value that comes back.
  await user.click(group('Editorial Dark').getByText('Apply footer style'))
  expect(labels()).toEqual(['Terms of Service', 'Privacy Policy', 'Cookie Policy', ''])

  const { footer } = host.site
  expect(footer.bg).toBe('#17141b')
  // Removes the first link behind the panel's back. The rows then follow the site, and the blank
  // one goes too, leaving two of four. `act` is needed because the change does not come through
  // `user`.
  act(() => host.change((site) => ({ ...site, footer: { ...footer, legal_links: footer.legal_links.slice(1) } })))
  expect(labels()).toEqual(['Privacy Policy', 'Cookie Policy'])
})

test("a token preset keeps the theme designer's fields, and is no longer named once a token is edited", async () => {
  const { host, user } = await openPanel({ theme_overrides: { typography: { fontFamily: 'Lora' } } })
  const select = screen.getByLabelText('Theme preset')
  await user.click(select)
  await user.click(screen.getByText('Noir'))
  expect(select).toHaveTextContent('Noir')

  // One token away from "Noir" is enough to lose the name; the preset's background "#050505"
  // stays.
  await user.click(group('Header text token: quick choices').getByText('Brand'))
  expect(select).toHaveTextContent('Custom')
  expect(host.site.theme_overrides).toMatchObject({
    typography: { fontFamily: 'Lora' },
    header: { background: '#050505', text: 'var(--brand-color)' },
  })
})

test('a logo that arrives late undoes no edit, and a removed one leaves no address behind', async () => {
  // The promise's executor runs at once and puts its resolver here, so the test decides when the
  // upload ends.
  let finish = () => {}
  const item = { id: 7, url: 'https://files.test/logo.png' }
  vi.spyOn(websiteContentApi, 'uploadMedia').mockReturnValue(
    new Promise((resolve) => {
      finish = () => resolve({ items: [item] })
    }),
  )
  const { host, user } = await openPanel()
  chooseLogo('Footer logo')
  // One upload marks both logo fields as busy.
  expect(await screen.findAllByText('Uploading…')).toHaveLength(2)
  expect(screen.getByText('Save now')).toBeDisabled()

  // Edited while the upload is pending. If the finished upload wrote back the footer from its
  // start, this summary would be lost.
  await user.click(screen.getByLabelText('Footer summary'))
  await user.paste('Since 2019')
  finish()
  const remove = await screen.findByText('Remove')
  expect(host.site.footer).toMatchObject({ text: 'Since 2019', logo_asset_id: 7, logo_asset: item })
  expect(host.site.header.logo_asset).toBeNull()

  await user.click(remove)
  expect(host.site.footer).toMatchObject({ logo_asset_id: null, logo_asset: null, logo_url: '', logo_asset_url: '' })
})

test('a refused logo is said at its field; one that is too large is not even sent', async () => {
  const { backend } = await openPanel()
  const upload = 'POST /api/website/media'
  const field = group('Header logo')
  // One byte over 5 MB, that is 5,242,881 bytes.
  chooseLogo('Header logo', 5 * 1024 * 1024 + 1)
  expect(await field.findByText(/^Image is too large/)).toBeVisible()
  expect(backend.seen(upload)).toEqual([])

  backend.failNext(upload, 400, { error: 'Not a picture' })
  chooseLogo('Header logo')
  expect(await field.findByText('Not a picture')).toBeVisible()
  // This file has 100 bytes, so the message comes from the 413 answer and not from the size check
  // before sending.
  backend.failNext(upload, 413, {})
  chooseLogo('Header logo')
  expect(await field.findByText(/^Image is too large/)).toBeVisible()
})
