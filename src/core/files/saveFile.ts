import { decodeText } from '../decodeText'
import type { HttpResponse } from '../http/httpClient'

/** Hands a file that was made in memory to the browser's downloads. */
export function saveFile(content: BlobPart, name: string, type?: string) {
  const address = URL.createObjectURL(content instanceof Blob && !type ? content : new Blob([content], { type }))
  const link = document.createElement('a')
  link.href = address
  link.download = name
  link.click()
  // The browser reads the file a moment after the click.
  setTimeout(() => URL.revokeObjectURL(address), 10_000)
}

/** The file name that an answer's `Content-Disposition` gives, without any folder; empty when it gives none. */
export function fileNameOf({ headers }: Pick<HttpResponse, 'headers'>): string {
  const disposition = headers['content-disposition'] ?? ''
  const encoded = disposition.match(/filename\*=(?:[\w-]*'[\w-]*')?"?([^";]+)/i)?.[1]
  const name = encoded
    ? decodeText(encoded)
    : (disposition.match(/filename="([^"]*)"|filename=([^;]+)/i) ?? []).slice(1).join('')
  return name.trim().split(/[/\\]/).pop() ?? ''
}

/** Saves an answer that was asked for as a blob, under the back end's name for it, else under the given one. */
export const saveAnswer = (answer: HttpResponse<Blob>, fallbackName: string) =>
  saveFile(answer.data, fileNameOf(answer) || fallbackName)
