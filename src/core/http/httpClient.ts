import { takeEarlyAnswer } from './earlyAnswers'
import { type ProgressListener, sendWithProgress } from './sendWithProgress'

export interface HttpOptions {
  /** The query; values that are missing are left out, a list goes as `name[]=` once for each element. */
  params?: object
  headers?: Record<string, string | number | null | undefined>
  /** The body of a request whose method takes none as an argument. */
  data?: unknown
  baseURL?: string
  responseType?: 'json' | 'text' | 'blob' | 'arraybuffer'
  signal?: AbortSignal
  /** Lets a small request finish after the page has been closed. */
  keepalive?: boolean
  onUploadProgress?: ProgressListener
}

/** A request on its way out; whoever prepares it may change its headers. */
export interface HttpRequest<Options = HttpOptions> {
  method: string
  /** As the caller gave it. */
  url: string
  fullUrl: string
  headers: Headers
  options: Options
}

export interface HttpResponse<T = unknown> {
  status: number
  headers: Record<string, string>
  data: T
}

export class HttpError<Body = unknown> extends Error {
  code?: string
  /** Absent when no answer arrived. */
  response?: HttpResponse<Body>

  constructor(
    message: string,
    readonly request: HttpRequest,
    details: { code?: string; response?: HttpResponse<Body>; cause?: unknown } = {},
  ) {
    super(message, { cause: details.cause })
    this.name = 'HttpError'
    this.code = details.code
    this.response = details.response
  }
}

/** True when the caller itself gave the request up. */
export const isCanceled = (error: unknown) => error instanceof HttpError && error.code === 'ERR_CANCELED'

interface Hooks<Options> {
  baseURL: string
  /** "omit" keeps cookies out of the requests, also where the back end shares the page's origin. */
  credentials?: RequestCredentials
  prepare?: (request: HttpRequest<Options>) => void
  onAnswer?: (response: HttpResponse, request: HttpRequest<Options>) => void
  /** Adds what callers read of a failure. */
  onFailure?: (error: HttpError) => void
}

/** A change that has waited so long for its answer counts as one whose answer was lost. */
const PATIENCE_MS = 30_000

const isAbsolute = (url: string) => /^([a-z][a-z\d+.-]*:)?\/\//i.test(url)

function queryText(params: HttpOptions['params'] = {}): string {
  if (params instanceof URLSearchParams) return params.toString()
  const query = new URLSearchParams()
  const add = (name: string, value: unknown) => {
    if (value === null || value === undefined) return
    if (value instanceof Date) query.append(name, value.toISOString())
    else query.append(name, typeof value === 'object' ? JSON.stringify(value) : String(value))
  }
  for (const [name, value] of Object.entries(params))
    if (Array.isArray(value)) for (const item of value) add(`${name}[]`, item)
    else add(name, value)
  return query.toString()
}

function addressOf(url: string, baseURL: string, params: HttpOptions['params']): string {
  const address = isAbsolute(url) ? url : `${baseURL.replace(/\/$/, '')}/${url.replace(/^\//, '')}`
  const query = queryText(params)
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address
}

/** Records and lists go as JSON; forms, files, texts and queries as they are. */
function bodyOf(data: unknown, headers: Headers): BodyInit | undefined {
  if (data === undefined || data === null) return undefined
  // Only the browser knows the boundary between the parts, which belongs into this header.
  if (data instanceof FormData) headers.delete('Content-Type')
  const isPlain =
    typeof data !== 'string' && (Array.isArray(data) || Object.prototype.toString.call(data) === '[object Object]')
  if (!isPlain) return data as BodyInit
  if (!headers.has('Content-Type')) headers.set('Content-Type', 'application/json')
  return JSON.stringify(data)
}

const asJson = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

/** What a café's network or a misled proxy sends in place of the back end's JSON or file. */
function isWebPage({ data, headers }: HttpResponse, type: HttpOptions['responseType']): boolean {
  const text = typeof data === 'string' ? data.trim() : undefined
  // What could be read as JSON is no page, whatever its label says.
  if (text === '' || (text === undefined && type === 'json')) return false
  return /html/i.test(headers['content-type'] ?? '') || /^<(!doctype html|html|head|body)\b/i.test(text ?? '')
}

/** A failure is always read as text or JSON, so that its words can be shown whatever the caller had asked for. */
async function readBody(answer: Response, type: HttpOptions['responseType']): Promise<unknown> {
  if (answer.ok && type === 'blob') return answer.blob()
  if (answer.ok && type === 'arraybuffer') return answer.arrayBuffer()
  const text = await answer.text()
  return answer.ok && type === 'text' ? text : asJson(text)
}

/** One connection to a back end: what all its requests carry and how their failures are told. */
export function createHttpClient<Options extends HttpOptions>({
  baseURL,
  credentials,
  prepare,
  onAnswer,
  onFailure,
}: Hooks<Options>) {
  async function send<T>(
    method: string,
    url: string,
    options = {} as Options,
    data = options.data,
  ): Promise<HttpResponse<T>> {
    const headers = new Headers({ Accept: 'application/json, text/plain, */*' })
    for (const [name, value] of Object.entries(options.headers ?? {}))
      if (value !== null && value !== undefined) headers.set(name, String(value))
    const fullUrl = addressOf(url, options.baseURL ?? baseURL, options.params)
    const request: HttpRequest<Options> = { method, url, fullUrl, headers, options }
    prepare?.(request)
    try {
      const response = await exchange<T>(request, data)
      onAnswer?.(response, request)
      return response
    } catch (error) {
      onFailure?.(error as HttpError)
      throw error
    }
  }

  function transmit({ method, fullUrl, headers, options }: HttpRequest, data: unknown): Promise<Response> {
    const { signal, keepalive, onUploadProgress } = options
    // A file may take as long as it takes; older browsers cannot limit the rest.
    const isLimited = method !== 'GET' && !(data instanceof FormData || data instanceof Blob)
    const outgoing = {
      method,
      headers,
      body: bodyOf(data, headers),
      signal: signal ?? (isLimited ? AbortSignal.timeout?.(PATIENCE_MS) : undefined),
      credentials,
      keepalive,
    }
    if (onUploadProgress) return sendWithProgress(fullUrl, outgoing, onUploadProgress)
    const early = method === 'GET' ? takeEarlyAnswer(fullUrl, outgoing) : undefined
    return early ?? fetch(new Request(new URL(fullUrl, window.location.href), outgoing))
  }

  async function exchange<T>(request: HttpRequest, data: unknown): Promise<HttpResponse<T>> {
    const { signal, responseType = 'json' } = request.options
    const isOffline = navigator.onLine === false
    let answer: Response
    let body: unknown
    try {
      answer = await transmit(request, data)
      body = await readBody(answer, responseType)
    } catch (cause) {
      if (signal?.aborted) throw new HttpError('The request was given up.', request, { code: 'ERR_CANCELED', cause })
      throw new HttpError('Network Error', request, { code: isOffline ? 'ERR_OFFLINE' : 'ERR_NETWORK', cause })
    }
    const response = { status: answer.status, headers: Object.fromEntries(answer.headers), data: body as T }
    if (!answer.ok) throw new HttpError(`Request failed with status code ${answer.status}`, request, { response })
    // It keeps its successful status: nobody knows whether the request was carried out.
    if (!request.headers.get('Accept')?.includes('text/html') && isWebPage(response, responseType))
      throw new HttpError('The server’s answer could not be read.', request, { code: 'ERR_BAD_RESPONSE', response })
    return response
  }

  return {
    get: <T = unknown>(url: string, options?: Options) => send<T>('GET', url, options),
    delete: <T = unknown>(url: string, options?: Options) => send<T>('DELETE', url, options),
    post: <T = unknown>(url: string, body?: unknown, options?: Options) => send<T>('POST', url, options, body),
    put: <T = unknown>(url: string, body?: unknown, options?: Options) => send<T>('PUT', url, options, body),
    patch: <T = unknown>(url: string, body?: unknown, options?: Options) => send<T>('PATCH', url, options, body),
    /** The whole request as one record. */
    request: <T = unknown>({ method = 'GET', url, ...options }: Options & { method?: string; url: string }) =>
      send<T>(method.toUpperCase(), url, options as unknown as Options),
  }
}
