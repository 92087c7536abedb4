// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest'
import type { TrainingAsset } from '../content/asset'
import { prepareAssetPreview } from './assetPreview'
import { libraryApi } from './libraryApi'

/**
 * A document that is ready in every respect, so each test below changes only the one thing it is
 * about.
 */
const policy: TrainingAsset = {
  id: 1,
  asset_type: 'document',
  has_file: true,
  is_download_ready: true,
  file_name: 'Policy.PDF',
}

// The spies sit on the shared `libraryApi` object and would otherwise carry over into the next
// test.
afterEach(() => void vi.restoreAllMocks())

// Only the encrypted address becomes a video. The others fail by scheme, for being unencrypted, or
// for not being a full address.
test.each([
  ['https://videos.test/a', 'video'],
  ['javascript:alert(1)', 'unavailable'],
  ['data:text/html,<script>alert(1)</script>', 'unavailable'],
  ['http://videos.test/a', 'unavailable'],
  ['/manager/settings', 'unavailable'],
  ['', 'unavailable'],
])('the link "%s" gives the preview "%s"', async (external_url, kind) => {
  expect(await prepareAssetPreview({ id: 1, asset_type: 'video_link', external_url })).toMatchObject({ kind })
})

// Both the header and the Blob say HTML; the result must carry the PDF type regardless.
test('a web page under the name of a PDF is framed as a PDF, never as a page', async () => {
  vi.spyOn(libraryApi, 'fetchDocument').mockResolvedValue({
    contentType: 'text/html',
    bytes: new Blob(['<script>'], { type: 'text/html' }),
  })
  expect(await prepareAssetPreview(policy)).toHaveProperty('source.type', 'application/pdf')
})

// `is_download_ready` is still true here, so the scan status alone has to prevent the request.
test('a blocked file is not even asked for', async () => {
  const fetching = vi.spyOn(libraryApi, 'fetchDocument')
  expect(await prepareAssetPreview({ ...policy, scan_status: 'blocked' })).toEqual({ kind: 'unavailable' })
  expect(fetching).not.toHaveBeenCalled()
})
