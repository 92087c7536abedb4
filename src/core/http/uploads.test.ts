// @vitest-environment jsdom
import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { original } from '@/testing/page/original'
import { createHttpClient, type HttpOptions } from './httpClient'

// These tests need the real module, because their requests go to a server that listens.
vi.unmock('./sendWithProgress')
// The page's XMLHttpRequest sends only the page's own kind of form.
vi.stubGlobal('FormData', original(globalThis, 'FormData'))
vi.stubGlobal('Blob', original(globalThis, 'Blob'))

let server: Server
let api: ReturnType<typeof createHttpClient<HttpOptions>>
/**
 * Content types of the POSTs that arrived, in order. Preflights are left out, so the length also
 * tells how many uploads were sent.
 */
let types: (string | undefined)[]

beforeAll(async () => {
  types = []
  server = createServer((request, answer) => {
    if (request.method === 'POST') types.push(request.headers['content-type'])
    // Page and server differ in origin: a preflight must be answered too, and the page can read
    // ETag only because it is exposed.
    answer.writeHead(request.url === '/silent' || request.method === 'OPTIONS' ? 204 : 200, {
      'Access-Control-Allow-Origin': '*',
      'Access-Control-Allow-Headers': '*',
      'Access-Control-Expose-Headers': 'ETag',
      ETag: '"7"',
    })
    answer.end()
  })
  // Port 0 takes any free port, which is known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  api = createHttpClient({ baseURL: `http://127.0.0.1:${(server.address() as AddressInfo).port}` })
})
afterAll(() => void server.close())

const form = () => {
  const data = new FormData()
  data.append('file', new Blob(['text']), 'a.txt')
  return data
}

test.each<[string, HttpOptions]>([
  ['an upload', {}],
  ['an upload that tells its progress', { onUploadProgress: () => undefined }],
])('%s has a boundary, whatever type its caller names, and may be answered with nothing', async (_name, options) => {
  // This type lacks the boundary that divides the parts, so it must not reach the server as it
  // stands.
  const headers = { 'Content-Type': 'multipart/form-data' }
  const answer = await api.post('/silent', form(), { ...options, headers })
  // A Response with status 204 throws when given a body, even an empty one, so the progress path
  // has to pass null.
  expect([answer.status, answer.data, answer.headers.etag]).toEqual([204, '', '"7"'])
  expect(types.at(-1)).toMatch(/^multipart\/form-data; ?boundary=.+/)
})

test('an upload that was given up before it began is not sent', async () => {
  // Earlier tests fill the same list, so only the difference counts.
  const before = types.length
  const options = { onUploadProgress: () => undefined, signal: AbortSignal.abort() }
  await expect(api.post('/x', form(), options)).rejects.toMatchObject({ code: 'ERR_CANCELED' })
  expect(types).toHaveLength(before)
})
