/*
 * Renders SiteLink in a memory router and checks where a link leads: through the router for
 * addresses inside the application, or as a plain anchor for others. The starting address matters,
 * because its embed parameter is carried over to links that stay inside.
 */
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { MemoryRouter, useLocation } from 'react-router'
import { expect, test } from 'vitest'
import { InAppLinks } from './InAppLinks'
import { SiteLink } from './SiteLink'

/**
 * An output element has the implicit role of status, by which the tests find the current address.
 */
function Address() {
  const { pathname, search, hash } = useLocation()
  return <output>{pathname + search + hash}</output>
}

// With embed=1 the colors travel along too, and the # of #1976d2 is encoded as %23; embed=0 is
// kept alone. Added parameters go before the hash.
test.each([
  ['/acme/book?x=1#top', '/acme', '/acme/book?x=1#top'],
  ['?page=about', '/acme', '/acme?page=about'],
  ['/acme?page=about', '/acme?embed=1', '/acme?page=about&embed=1&primary=%231976d2&text=light'],
  ['/acme?page=about#top', '/acme?embed=0', '/acme?page=about&embed=0#top'],
])('%s opens inside the application from %s', async (to, from, expected) => {
  render(
    <MemoryRouter initialEntries={[from]}>
      <SiteLink to={to}>Go</SiteLink>
      <Address />
    </MemoryRouter>,
  )
  await userEvent.click(screen.getByRole('link'))
  expect(screen.getByRole('status')).toHaveTextContent(expected)
})

// The page is embedded here, yet none of these addresses gains embed parameters. Refused or absent
// ones become #.
test.each([
  ['https://example.test/?a=1', 'https://example.test/?a=1'],
  ['//example.test/', '//example.test/'],
  ['#team', '#team'],
  ['javascript:alert(1)', '#'],
  [undefined, '#'],
])('%j is an ordinary link to %j, also in a frame', (to, href) => {
  render(
    <MemoryRouter initialEntries={['/acme?embed=1']}>
      <SiteLink to={to} target="_blank">
        Go
      </SiteLink>
    </MemoryRouter>,
  )
  expect(screen.getByRole('link')).toHaveAttribute('href', href)
  expect(screen.getByRole('link')).toHaveAttribute('rel', 'noopener noreferrer')
})

test('a link that opens beside the page leaves the page where it is', async () => {
  render(
    <MemoryRouter initialEntries={['/acme']}>
      <InAppLinks>
        <SiteLink to="/acme?page=team" target="_blank">
          Go
        </SiteLink>
      </InAppLinks>
      <Address />
    </MemoryRouter>,
  )
  await userEvent.click(screen.getByRole('link'))
  // The pattern is anchored because a plain string would also match as a part of /acme?page=team.
  expect(screen.getByRole('status')).toHaveTextContent(/^\/acme$/)
})
