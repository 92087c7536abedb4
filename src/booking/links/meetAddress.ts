import { safeFrameUrl } from '@/core/safety/frames'
import { buildSettings } from '@/core/settings'

export interface MeetFlags {
  /** The page of the site whose look the meeting page takes. */
  pageKey: string
  /** Leaves out all that tells about the provider. */
  schedulerOnly: boolean
  hideIntroVideo: boolean
}

/** What the address asks the meeting page to leave out. */
export function meetFlags(search: string): MeetFlags {
  const query = new URLSearchParams(search)
  const read = (...names: string[]) => (names.map((name) => query.get(name)).find(Boolean) ?? '').toLowerCase()
  const isOn = (...names: string[]) => ['1', 'true'].includes(read(...names))
  const schedulerOnly = ['1', 'true', 'scheduler'].includes(read('scheduler_only', 'schedulerOnly', 'focus'))
  return {
    pageKey: read('page') || 'meet',
    schedulerOnly,
    hideIntroVideo: isOn('hide_video', 'hideVideo') || isOn('embed') || isOn('dialog') || schedulerOnly,
  }
}

const youtubeId = (text: string | null | undefined) => (/^[\w-]{6,}$/.test(text ?? '') ? text : '')

/** The player of a YouTube video; empty for a link that names none. */
export function meetVideoEmbedUrl(link: string | null | undefined): string {
  const text = link?.trim() ?? ''
  if (/^https?:\/\/(www\.)?youtube\.com\/embed\//i.test(text)) return text
  try {
    const { hostname, pathname, searchParams } = new URL(text)
    const isShort = /^(www\.)?youtu\.be$/i.test(hostname)
    const id = (isShort && youtubeId(pathname.slice(1))) || youtubeId(searchParams.get('v'))
    return id ? `https://www.youtube.com/embed/${id}` : ''
  } catch {
    return ''
  }
}

/** The provider's own film, else the one that the platform shows for everybody, if it has one. */
export const introVideo = (link: string | null | undefined): string | null =>
  safeFrameUrl(meetVideoEmbedUrl(link) || meetVideoEmbedUrl(buildSettings.meetIntroVideo))
