import { useState } from 'react'

export interface PageRequest {
  page: number
  q: string
  /** Counts the loads, so that the same search is sent again. */
  attempt: number
}

/** The search text and page of a list. Typing loads nothing; every load takes the text that is then in the box. */
export function useSearchedPage() {
  const [text, setText] = useState('')
  const [request, setRequest] = useState<PageRequest>({ page: 1, q: '', attempt: 0 })
  const load = (page?: number) =>
    setRequest((last) => ({ page: page ?? last.page, q: text, attempt: last.attempt + 1 }))
  return { text, setText, request, load }
}
