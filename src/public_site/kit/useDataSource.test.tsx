/*
 * Checks how a section's stored data source becomes a request: which address is asked, when an
 * earlier answer is used again, and what the section sees on failure. The hook runs inside a
 * router, a query client and a site slug, while a stubbed fetch records each address and answers
 * with the number of requests so far. That number shows whether data is fresh or remembered.
 */
import { QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react'
import type { ReactNode } from 'react'
import { MemoryRouter } from 'react-router'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { apiBaseUrl } from '@/core/http/apiClient'
import { createQueryClient } from '@/core/http/queryClient'
import { SiteSlugContext } from '../shared/siteSlug'
import { useDataSource } from './useDataSource'

const requests: string[] = []
let status = 200

beforeEach(() => {
  requests.length = 0
  status = 200
  vi.stubGlobal('fetch', async (request: Request) => {
    requests.push(request.url)
    return Response.json({ items: [requests.length], error: 'No' }, { status })
  })
})
afterEach(() => void vi.unstubAllGlobals())

/**
 * Each call makes its own query client, so two hooks can share an answer only through the session
 * store.
 */
function open(source: unknown, { slug = '', path = '/' } = {}) {
  const client = createQueryClient()
  const wrapper = ({ children }: { children: ReactNode }) => (
    <MemoryRouter initialEntries={[path]}>
      <QueryClientProvider client={client}>
        <SiteSlugContext value={slug}>{children}</SiteSlugContext>
      </QueryClientProvider>
    </MemoryRouter>
  )
  return renderHook((stored) => useDataSource(stored), { wrapper, initialProps: source }).result
}

const loaded = async (source: unknown, place?: { slug?: string; path?: string }) => {
  const result = open(source, place)
  await waitFor(() => expect(result.current.loading).toBe(false))
  return result
}

test('equal questions of two sections are asked once within a minute, also after a reload', async () => {
  // Only the date is faked; the real timers must go on running, since waitFor depends on them.
  vi.useFakeTimers({ now: new Date('2026-03-02T15:00:00Z'), toFake: ['Date'] })
  const url = '/public/{{slug}}/services'
  const first = await loaded({ url, pick: 'items', params: { a: 1, b: 2 } }, { slug: 'acme' })
  expect(first.current.data).toEqual([1])
  // The key is built from sorted members, so the JSON text with its params in the other order
  // finds the first answer.
  const second = await loaded(JSON.stringify({ url, pick: 'items', params: { b: 2, a: 1 } }), { slug: 'acme' })
  expect(second.current.data).toEqual([1])
  act(() => first.current.reload())
  await waitFor(() => expect(first.current.loading).toBe(false))
  expect(requests).toEqual([`${apiBaseUrl}/public/acme/services?a=1&b=2`])

  // Exactly 60,000 ms have passed. An entry counts only while its age is below that, so this
  // reload asks again.
  vi.setSystemTime(new Date('2026-03-02T15:01:00Z'))
  act(() => first.current.reload())
  await waitFor(() => expect(first.current.data).toEqual([2]))
})

// The slug from the context comes first, then the site parameter, then the first part of the path.
// Where none of them gives a slug, the placeholder stays in the address and is percent-encoded.
test.each([
  [{ slug: 'acme', path: '/manager/website' }, 'acme'],
  [{ path: '/sunrise?site=other' }, 'other'],
  [{ path: '/sunrise/team' }, 'sunrise'],
  [{ path: '/manager/website' }, '%7B%7Bslug%7D%7D'],
])('on %j the data is that of %s', async (place, slug) => {
  await loaded({ url: '/public/{{slug}}/x' }, place)
  expect(requests).toEqual([`${apiBaseUrl}/public/${slug}/x`])
})

// URL parsing reads a backslash as a slash, and whatever stands before an @ as user information,
// so these forms too lead to another origin.
test.each(['https://evil.test/x', '//evil.test/x', '/\\evil.test/x', 'https://evil.test@example.test/x', 'data:,x'])(
  'the session is not sent to %s',
  async (url) => {
    const result = await loaded({ url })
    expect(result.current).toMatchObject({ data: null, error: expect.any(Error) })
    expect(requests).toEqual([])
  },
)

test('a failure is told and not remembered; without an address nothing is asked', async () => {
  status = 500
  const failed = await loaded({ url: '/x' })
  expect(failed.current).toMatchObject({ data: null, error: { response: { status: 500 } } })
  status = 200
  expect((await loaded({ url: '/x' })).current.data).toMatchObject({ items: [2] })

  for (const source of [undefined, '', 'nonsense', {}, { url: 7 }]) {
    expect(open(source).current).toMatchObject({ data: null, loading: false, error: null })
  }
  // One request failed and one succeeded: the failure was neither retried nor stored, and sources
  // without an address sent nothing.
  expect(requests).toHaveLength(2)
})
