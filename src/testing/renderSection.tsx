/*
 * Mounts a tenant's page sections for a test, with the router, query client, theme and site slug
 * that they read from context. `renderSection` puts one section into a list and hands it to
 * `renderPage`, which looks for elements only after loading has ended. The `redraw` of both goes
 * back to the same render root and query client, so new settings reach the page that is already
 * mounted.
 */
import { ThemeProvider } from '@mui/material/styles'
import { QueryClientProvider } from '@tanstack/react-query'
import { render, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { MemoryRouter, useLocation } from 'react-router'
import { createQueryClient } from '@/core/http/queryClient'
import { themesByName } from '@/core/theme/themes'
import { PageRenderer } from '@/public_site/shared/PageRenderer'
import type { SiteSection } from '@/public_site/shared/siteRecords'
import { SiteSlugContext } from '@/public_site/shared/siteSlug'

/** Where the links of the page have led. */
function Address() {
  const { pathname, search } = useLocation()
  return <output data-testid="address">{pathname + search}</output>
}

/** Draws a tenant's page of these sections and waits until all of them are there. */
export async function renderPage(sections: SiteSection[], path = '/sunrise-studio') {
  // Reads `client`, which is declared further down; this works because the first call comes after
  // that line.
  const page = (shown: SiteSection[]) => (
    <MemoryRouter initialEntries={[path]}>
      <QueryClientProvider client={client}>
        <ThemeProvider theme={themesByName.cool}>
          <SiteSlugContext value="sunrise-studio">
            <PageRenderer sections={shown} />
          </SiteSlugContext>
          <Address />
        </ThemeProvider>
      </QueryClientProvider>
    </MemoryRouter>
  )
  const client = createQueryClient()
  const { container, rerender } = render(page(sections))
  // `waitFor` tries again as long as the callback throws, and gives up with this error when its
  // time runs out.
  await waitFor(() => {
    if (container.querySelector('[aria-busy="true"]')) throw new Error('The sections are still loading.')
  })
  return {
    user: userEvent.setup(),
    scope: container.querySelector('.page-scope') as HTMLElement,
    // `MemoryRouter` reads `initialEntries` only when it mounts, so a redraw keeps the address
    // that links have led to. Nothing is awaited here: a section type that still has to load needs
    // a wait in the test.
    redraw: (changed: SiteSection[]) => rerender(page(changed)),
  }
}

/** Draws one section with these settings, as the page renderer does. */
export async function renderSection(type: string, props: Record<string, unknown> = {}, path?: string) {
  // An absent `path` is passed on as undefined, so the default of `renderPage` applies.
  const { scope, redraw, ...page } = await renderPage([{ type, props }], path)
  return {
    ...page,
    section: scope.querySelector('section') as HTMLElement,
    // The new settings replace the former ones whole; nothing is merged.
    redraw: (changed: Record<string, unknown>) => redraw([{ type, props: changed }]),
  }
}
