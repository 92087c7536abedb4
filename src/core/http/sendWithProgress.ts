export type ProgressListener = (progress: { loaded: number; total?: number }) => void

interface Outgoing {
  method: string
  headers: Headers
  body?: BodyInit
  signal?: AbortSignal
}

/** Answers that a `Response` refuses to be made of when they have a body, even an empty one. */
const WITHOUT_BODY = [204, 205, 304]

const headersOf = (request: XMLHttpRequest) =>
  new Headers(
    [...request.getAllResponseHeaders().matchAll(/^([^:\r\n]+): *(.*?)\r?$/gm)].map(([, name = '', value = '']) => [
      name,
      value,
    ]),
  )

/** Sends a request and tells how much of its body has left, which `fetch` cannot do. */
export function sendWithProgress(
  url: string,
  { method, headers, body, signal }: Outgoing,
  onProgress: ProgressListener,
): Promise<Response> {
  return new Promise((resolve, reject) => {
    signal?.throwIfAborted()
    const request = new XMLHttpRequest()
    request.open(method, url)
    request.responseType = 'arraybuffer'
    headers.forEach((value, name) => {
      request.setRequestHeader(name, value)
    })
    request.upload.onprogress = ({ loaded, total, lengthComputable }) =>
      onProgress({ loaded, total: lengthComputable ? total : undefined })
    request.onload = () => {
      const { status } = request
      const body = WITHOUT_BODY.includes(status) ? null : (request.response as ArrayBuffer)
      resolve(new Response(body, { status, headers: headersOf(request) }))
    }
    request.onerror = () => reject(new TypeError('Failed to send'))
    request.onabort = () => reject(new TypeError('Given up'))
    signal?.addEventListener('abort', () => request.abort(), { once: true })
    request.send(body as XMLHttpRequestBodyInit)
  })
}
