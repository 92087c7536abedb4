import { useState } from 'react'

export interface PageRequest {
  page: number
  q: string
  /** Counts the loads, so that the same search is sent again. */
  attempt: number
}

/**
 * The search text and page of a list. Typing loads nothing until the box is empty again; every load takes the text that is then in
 * the box, and another text begins with the first page.
 */
export function useSearchedPage() {
  const [text, setText] = useState('')
  const [request, setRequest] = useState<PageRequest>({ page: 1, q: '', attempt: 0 })
  const send = (q: string, page?: number) =>
    setRequest((last) => ({ page: q === last.q ? (page ?? last.page) : 1, q, attempt: last.attempt + 1 }))

  function type(next: string) {
    setText(next)
    if (!next && request.q) send(next)
  }

  return { text, setText: type, request, load: (page?: number) => send(text, page) }
}
