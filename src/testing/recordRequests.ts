import { vi } from 'vitest'
import { apiBaseUrl } from '@/core/http/apiClient'

interface RecordedRequest {
  /** Method and address, as "GET /path?query"; an address that is not on the API keeps its origin. */
  line: string
  body: unknown
  headers: Headers
}

interface Answer {
  /** None at all stands for a network failure. */
  status?: number
  data?: unknown
}

/** Answers the requests of the page in place of the network, and keeps a record. */
export function recordRequests(answer: (line: string) => Answer | Promise<Answer> = () => ({ status: 200 })) {
  const requests: RecordedRequest[] = []
  vi.stubGlobal('fetch', async (request: Request) => {
    const line = `${request.method} ${request.url.replace(apiBaseUrl, '')}`
    requests.push({ line, body: await readBody(request), headers: request.headers })
    const { status, data } = await answer(line)
    if (!status) throw new TypeError('Failed to fetch')
    return Response.json(data ?? null, { status })
  })
  return requests
}

async function readBody(request: Request): Promise<unknown> {
  const type = request.headers.get('Content-Type') ?? ''
  if (type.includes('json')) return request.json()
  return type.includes('form-data') ? request.formData() : undefined
}
