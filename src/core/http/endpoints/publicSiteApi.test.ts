// @vitest-environment jsdom
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { recordRequests } from '@/testing/recordRequests'
import { localStore } from '../../storage'
import { publicSiteApi } from './publicSiteApi'

const VERSIONS = 'korv_public_site_version'
/**
 * The published time sits under `settings` here, which takes `publishTime` to the last places it
 * looks in.
 */
const publishedAt = (settings: object) => ({ status: 200, data: { settings } })
const lines = (requests: { line: string }[]) => requests.map(({ line }) => line)

beforeEach(() => {
  // Both stores have to be emptied: versions live in `localStorage`, while answers live in a
  // module-level map that outlasts a single test.
  localStorage.clear()
  publicSiteApi.invalidate()
  // The cache compares its expiry with `Date.now()`, so a faked clock lets a test cross the
  // lifetime without waiting.
  vi.useFakeTimers()
  // Vitest runs a function returned from `beforeEach` after the test, which gives the real clock
  // back even when the test fails.
  return () => vi.useRealTimers()
})

describe('cached reads', () => {
  test('equal reads share one request for five minutes', async () => {
    const requests = recordRequests()
    // This promise is deliberately not awaited yet: the next read must find it under way. Both
    // slugs normalize to `acme` and so make the same key.
    const first = publicSiteApi.getWebsiteShell('Acme ')
    expect(await publicSiteApi.getWebsiteShell('acme')).toBe(await first)
    // An entry is still good at exactly 300,000 ms, because `readOnce` compares with `<=`. The
    // single millisecond added further down is what makes it expire.
    vi.advanceTimersByTime(300_000)
    await publicSiteApi.getWebsiteShell('acme')
    expect(requests).toHaveLength(1)
    vi.advanceTimersByTime(1)
    await publicSiteApi.getWebsiteShell('acme')
    expect(requests).toHaveLength(2)
  })

  test('a failure reaches everyone who waits and is asked for again', async () => {
    // The reply function reads this variable at each request, so changing it later changes the
    // next answer.
    let status = 500
    const requests = recordRequests(() => ({ status }))
    // Both calls reach `readOnce` before either is awaited, and 'Home ' normalizes to 'home'. One
    // request therefore carries both, and its failure rejects both.
    const both = [publicSiteApi.getPage('acme', 'home'), publicSiteApi.getPage('acme', 'Home ')]
    expect((await Promise.allSettled(both)).map((result) => result.status)).toEqual(['rejected', 'rejected'])
    status = 200
    await publicSiteApi.getPage('acme', 'home')
    // Two lines, not three: one for the shared failure and one for the retry, which is possible
    // because the failed entry was removed from the cache.
    expect(lines(requests)).toEqual(['GET /api/public/acme/page/home', 'GET /api/public/acme/page/home'])
  })

  test('departments have answers of their own, and a blank one is none', async () => {
    const requests = recordRequests()
    await publicSiteApi.getService('acme', 5)
    // '5 ' is trimmed to '5' and the blank department counts as none, so the key is
    // `service:acme:5:all` again and no second request goes out.
    await publicSiteApi.getService('acme', '5 ', ' ')
    await publicSiteApi.getService('acme', 5, 2)
    await publicSiteApi.getServiceEmployees('acme', 5, 2)
    expect(lines(requests)).toEqual([
      'GET /public/acme/service/5',
      'GET /public/acme/service/5?department_id=2',
      'GET /public/acme/service/5/employees?department_id=2',
    ])
    // These reads are made with `noAuth`, so no session may show in their headers.
    expect(requests[0]?.headers).not.toHaveProperty('Authorization')
  })

  test('the chat assistant of no site is none', async () => {
    const requests = recordRequests()
    expect(await publicSiteApi.getChatbotConfig(' ')).toBeNull()
    // The blank slug is answered before a path or a cache key is built.
    expect(requests).toEqual([])
  })

  test('a site is forgotten with all that was read of it, and no other site', async () => {
    const requests = recordRequests()
    // Six reads with six different keys, hence the sixes and zeros expected below.
    const readAll = async (slug: string) => {
      await publicSiteApi.getWebsiteShell(slug)
      await publicSiteApi.getBootstrap(slug, 'Services')
      await publicSiteApi.getPage(slug, 'home')
      await publicSiteApi.getService(slug, 5)
      await publicSiteApi.getServiceEmployees(slug, 5)
      await publicSiteApi.getChatbotConfig(slug)
    }
    const newRequests = async (slug: string) => {
      const before = requests.length
      await readAll(slug)
      return requests.length - before
    }
    await readAll('acme')
    // The name starts with the other site's name on purpose: forgetting `acme` must compare the
    // whole site part of a key, not its beginning.
    await readAll('acme2')
    publicSiteApi.invalidate(' Acme')
    // The array is evaluated from left to right, so `acme2` is counted first. It is still cached
    // and adds 0, while `acme` has to be read anew and adds 6.
    expect([await newRequests('acme2'), await newRequests('acme')]).toEqual([0, 6])
    // An empty slug names no site, which clears the entire cache.
    publicSiteApi.invalidate('')
    expect([await newRequests('acme2'), await newRequests('acme')]).toEqual([6, 6])
  })
})

describe('published version', () => {
  test('is learnt from the shell and makes the next reads ask for that version', async () => {
    const requests = recordRequests(() => publishedAt({ published_at: 'may' }))
    await publicSiteApi.getWebsiteShell('acme')
    // The first answer stored the version `may`, so this read has the new key `shell:acme:v=may`
    // and goes out once more. The third read finds that key and sends nothing.
    await publicSiteApi.getWebsiteShell('acme')
    await publicSiteApi.getWebsiteShell('acme')
    publicSiteApi.setVersion('ACME', 'june')
    await publicSiteApi.getBootstrap('acme', 'services')
    // A missing version deletes the stored one, so the page below is asked for without `v`.
    publicSiteApi.setVersion('acme', null)
    await publicSiteApi.getPage('acme', 'home')
    expect(lines(requests)).toEqual([
      'GET /api/public/acme/website-shell',
      'GET /api/public/acme/website-shell?v=may',
      'GET /api/public/acme/bootstrap?include=services&v=june',
      'GET /api/public/acme/page/home',
    ])
  })

  test('a shell that was asked for before publishing does not bring the old version back', async () => {
    // Replaced by the resolver of the pending request once that request is made, so the test
    // decides when the answer arrives.
    let answer = (_: object) => {}
    recordRequests(() => new Promise((resolve) => (answer = () => resolve(publishedAt({ published_at: 'may' })))))
    const reading = publicSiteApi.getWebsiteShell('acme')
    // Lets the pending promise steps run, so that the request is out, and `answer` is its
    // resolver, before the version changes.
    await vi.advanceTimersByTimeAsync(0)
    // The shell was asked for without a version, and now `june` is stored. The two differ, so
    // `learn` must leave `june` alone instead of writing `may`.
    publicSiteApi.setVersion('acme', 'june')
    answer({})
    await reading
    expect(localStore.getJson(VERSIONS)).toEqual({ acme: 'june' })
  })

  test.each(['{', 'null', '7', '[]'])('a stored record that reads %s counts as empty', async (stored) => {
    localStore.set(VERSIONS, stored)
    const requests = recordRequests()
    // Plain objects inherit a member called `constructor`. The versions are looked up in a `Map`,
    // so this slug finds nothing and no `v` is sent.
    await publicSiteApi.getPage('constructor', 'home')
    publicSiteApi.setVersion('acme', 'may')
    expect(lines(requests)).toEqual(['GET /api/public/constructor/page/home'])
    expect(localStore.getJson(VERSIONS)).toEqual({ acme: 'may' })
  })
})

test.each([
  [undefined, 'contact'],
  ['', 'contact'],
  ['sales', 'sales'],
])('the contact form "%s" goes to %s through the server of the pages', async (formKey, form) => {
  const requests = recordRequests(() => ({ status: 200, data: { ok: true } }))
  const fields = { name: 'Ada', email: 'ada@acme.test', message: 'Hello' }
  const answer = await publicSiteApi.sendContact('acme', { ...fields, phone: '1' } as typeof fields, formKey)
  expect(answer.ok).toBe(true)
  // The address shows the page's own origin, because on this host the contact form is sent with an
  // empty base URL.
  expect(requests).toMatchObject([{ line: `POST http://localhost:3000/api/public/acme/form/${form}`, body: fields }])
})
