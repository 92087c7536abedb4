// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { apiBaseUrl } from '@/core/http/apiClient'
import { mediaFileUrl, normalizeMediaItem } from '@/core/http/endpoints/mediaItem'
import { recordRequests } from '@/testing/recordRequests'
import { websiteBuilderApi } from './websiteBuilderApi'
import { websiteContentApi } from './websiteContentApi'

const nav = { variant: 'pill' }

// `title` reaches all three places although it is not among the shared settings, because it stands
// at the top of the payload. `is_live: null` is kept, since only undefined counts as absent.
test('a saved setting stands at the top, in the settings and in the website', async () => {
  const requests = recordRequests()
  await websiteBuilderApi.saveSettings(7, { settings: { nav_style: nav, is_live: null }, title: 'Acme' })
  const shared = { nav_style: nav, is_live: null, title: 'Acme' }
  expect(requests[0]?.body).toEqual({
    ...shared,
    settings: shared,
    website: shared,
    _publish_now: true,
    _draft_only: false,
  })
})

// The top `header` replaces the empty one in `settings`. The top `footer` is undefined and drops
// out, so the one in `settings` is used and also copied to the top; `website` keeps its own
// footer. `nav` appears in several members on purpose: each must get the whole record.
test('a record shared by members is saved in each, and what they already hold is kept', async () => {
  const requests = recordRequests()
  await websiteBuilderApi.saveSettings(
    7,
    { header: nav, footer: undefined, settings: { header: {}, footer: nav }, website: { footer: { own: true } } },
    { schemaVersion: 2, publish: false },
  )
  expect(requests[0]?.body).toEqual({
    header: nav,
    footer: nav,
    settings: { header: nav, footer: nav },
    website: { header: nav, footer: { own: true } },
    _publish_now: false,
    _draft_only: true,
    _schema_version: 2,
  })
})

// A null `publish` counts as not given and means true. The last row shows that the two flags are
// independent once both are given.
test.each([
  [{}, true, false],
  [{ publish: null }, true, false],
  [{ publish: true, draftOnly: true }, true, true],
])('saving with %o', async (options, _publish_now, _draft_only) => {
  const requests = recordRequests()
  await websiteBuilderApi.saveSettings(7, {}, options)
  expect(requests[0]?.body).toMatchObject({ _publish_now, _draft_only })
})

test.each([
  [404, 2],
  [405, 2],
  [500, 1],
])('settings refused with %i take %i requests', async (status, count) => {
  // Only the administration's path refuses; the other path answers 200, so a second attempt
  // succeeds.
  const requests = recordRequests((line) => ({ status: line.includes('/admin/') ? status : 200 }))
  await Promise.allSettled([websiteBuilderApi.getSettings(7)])
  await Promise.allSettled([websiteBuilderApi.saveSettings(7, { title: 'Acme' })])
  // One read and one save were made, each taking `count` requests: 4 in all for 404 and 405, 2 for
  // 500.
  expect(requests).toHaveLength(2 * count)
  // The last `count` requests belong to the save. With a count of 1 there is no `last`, and the
  // comparison is skipped; otherwise the repeated save must differ in its address alone.
  const [first, last] = requests.slice(-count)
  if (last) expect(last).toEqual({ ...first, line: 'PUT /api/website/settings' })
})

test.each([
  [{ items: [{ id: 1 }] }, [{ id: 1 }]],
  [[{ id: 1 }], [{ id: 1 }]],
  [{ message: 'none' }, []],
])('the themes in %o are %o', async (data, themes) => {
  recordRequests(() => ({ status: 200, data }))
  expect(await websiteBuilderApi.listThemes(7)).toEqual({ data: themes })
})

const library = `${apiBaseUrl}/api/website/media/file`

// Without a company the address uses the segment `company`, and only the file name of the key is
// kept, encoded. A `url` in the record wins over `stored_name`, an absolute address stays as it
// is, `variant_urls` goes before `variants`, and a root-relative address is completed with the
// page's origin.
test.each([
  [{ key: 'media/7/a b.png' }, undefined, `${library}/company/a%20b.png`],
  [{ stored_name: 'a.png' }, 7, `${library}/7/a.png`],
  [{ stored_name: 'a.png', url: '/api/website/media/file/9/b.png' }, 7, `${library}/9/b.png`],
  [{ url_public: 'HTTPS://cdn.test/a.png' }, 7, 'HTTPS://cdn.test/a.png'],
  [
    { variants: [{ href: '/small.png' }], variant_urls: [{ url: '/large.png' }] },
    7,
    `${window.location.origin}/large.png`,
  ],
])('the media item %o of company %s lies at %s', (item, companyId, url) => {
  expect(normalizeMediaItem(item, companyId)).toMatchObject({ ...item, url })
})

test('no file has no address', () => {
  expect([mediaFileUrl(7, ''), normalizeMediaItem(null)]).toEqual(['', null])
})

test('only the first file is uploaded, and none without a request', async () => {
  // The null entry in the answer must vanish from the result instead of becoming an item.
  const requests = recordRequests(() => ({ status: 200, data: { items: [{ stored_name: 'a.png' }, null] } }))
  expect(await websiteContentApi.uploadMedia([])).toEqual({ items: [] })
  const files = ['a', 'b', 'c'].map((name) => new File([name], `${name}.png`))
  const { items } = await websiteContentApi.uploadMedia(files, { companyId: 7 })
  expect(items).toEqual([{ stored_name: 'a.png', url: `${library}/7/a.png` }])
  // Collects the files of all recorded requests, so a second file would be noticed whether it came
  // in the same form or in another request.
  const sent = requests.flatMap(({ body }) => (body as FormData).getAll('file') as File[])
  expect(sent).toHaveLength(1)
})
