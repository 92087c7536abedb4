import { parseUrl } from '@/core/parseUrl'
import { type ProviderVideo, videoFrameAddress, youtubeStillAddress } from '@/core/platform/video/videoProviders'

type Link = string | null | undefined

const PROVIDER_HOSTS = {
  YouTube: ['youtube.com', 'youtu.be'],
  Vimeo: ['vimeo.com'],
  Loom: ['loom.com'],
  Drive: ['drive.google.com'],
  Cloudflare: ['cloudflare.com', 'cloudflarestream.com'],
}

const isOn = ({ hostname }: URL, host: string) => hostname === host || hostname.endsWith(`.${host}`)

/** A known provider's name, else the link's host; empty for a text that is no address. */
export function detectVideoProvider(link: Link): string {
  const url = parseUrl(link)
  if (!url) return ''
  const known = Object.entries(PROVIDER_HOSTS).find(([, hosts]) => hosts.some((host) => isOn(url, host)))
  return known?.[0] ?? url.hostname.replace(/^www\./, '')
}

/** The video that a link names at one of the two providers whose playback can be followed. */
export function providerVideoOf(link: Link): ProviderVideo | null {
  const url = parseUrl(link)
  if (!url) return null
  const segments = url.pathname.split('/').filter(Boolean)
  const [first = '', second] = segments
  const onYoutube = (videoId: Link): ProviderVideo | null =>
    videoId && /^[\w-]+$/.test(videoId) ? { provider: 'youtube', videoId } : null

  if (isOn(url, 'youtu.be')) return onYoutube(first)
  if (isOn(url, 'youtube.com'))
    return onYoutube(['embed', 'shorts', 'live'].includes(first) ? second : url.searchParams.get('v'))
  return isOn(url, 'vimeo.com') ? vimeoVideoOf(url) : null
}

/** The key of an unlisted video stands behind the id, or, in a player's address, in the query. */
function vimeoVideoOf({ pathname, search }: URL): ProviderVideo | null {
  const [, videoId, keyBehind] = pathname.match(/.*\/(\d+)(?:\/([\da-f]+))?(?:\/|$)/i) ?? []
  const [, keyAsked] = search.match(/[?&]h=([\da-f]+)/i) ?? []
  return videoId ? { provider: 'vimeo', videoId, key: keyBehind ?? keyAsked } : null
}

export function youtubeThumbnailUrl(link: Link): string {
  const video = providerVideoOf(link)
  return video?.provider === 'youtube' ? youtubeStillAddress(video.videoId) : ''
}

/** The provider's player for a link to its page; any other link as it is. */
export function videoEmbedUrl(link: Link): string {
  const video = providerVideoOf(link)
  if (video) return videoFrameAddress(video)
  const address = link ?? ''
  const provider = detectVideoProvider(address)
  if (provider === 'Loom') return address.replace('/share/', '/embed/')
  return provider === 'Drive' ? address.replace('/view', '/preview') : address
}
