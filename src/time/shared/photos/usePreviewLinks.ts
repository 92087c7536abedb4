import useEventCallback from '@mui/utils/useEventCallback'
import { useRef, useState } from 'react'

export type PreviewLinks = ReadonlyMap<number, string>

/** The addresses under which photos are shown. Each is asked for once while the page is open, unless that fails. */
export function usePreviewLinks(getUrl: (photoId: number) => Promise<string>) {
  const [links, setLinks] = useState<PreviewLinks>(new Map())
  const requests = useRef(new Map<number, Promise<string>>())

  async function ask(id: number) {
    let url = ''
    try {
      url = await getUrl(id)
      return url
    } finally {
      if (url) setLinks((known) => new Map(known).set(id, url))
      else requests.current.delete(id)
    }
  }

  const fetchLink = useEventCallback((id: number) => {
    const request = requests.current.get(id) ?? ask(id)
    requests.current.set(id, request)
    return request
  })
  /** Never fails: a photo without its address keeps its placeholder. */
  const preload = useEventCallback((id: number) => fetchLink(id).catch(() => ''))

  return { links, fetchLink, preload }
}
