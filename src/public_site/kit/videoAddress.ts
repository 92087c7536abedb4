import { isVideoProvider } from '@/core/safety/frames'
import { safeMediaUrl } from '@/core/safety/links'

/** A provider's watch or short link as the address that can be embedded; any other text as it is. */
export function toYoutubeEmbedUrl(address: unknown = ''): string {
  const text = typeof address === 'string' ? address.trim() : ''
  const isYoutube = /^((https?:)?\/\/)?([\w-]+\.)*(youtube(-nocookie)?\.com|youtu\.be)\//i.test(text)
  const id =
    isYoutube &&
    text
      .match(/youtu\.be\/([^?&/#]+)|[?&]v=([^?&/#]+)/i)
      ?.slice(1)
      .find(Boolean)
  return id ? `https://www.youtube.com/embed/${id}` : text
}

/** Pages of the providers that refuse to stand in a frame, and the players that take their place. */
function toPlayer(address: string): string {
  return address
    .replace(/^http:/i, 'https:')
    .replace(/^(https:\/\/[\w.]*youtube\.com)\/(?:shorts|live)\//i, '$1/embed/')
    .replace(
      /^https:\/\/(?:www\.)?vimeo\.com\/(\d+)(?:\/(\w+))?.*/i,
      (_, id: string, key?: string) => `https://player.vimeo.com/video/${id}${key ? `?h=${key}` : ''}`,
    )
}

/** How a video from a record is shown: in the provider's frame, or as a file in the browser's own player. */
export function videoSource(address: unknown): { frame: string } | { file: string } {
  const player = toPlayer(toYoutubeEmbedUrl(address))
  return isVideoProvider(player) ? { frame: player } : { file: safeMediaUrl(address) }
}
