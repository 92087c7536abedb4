import { firstSegmentSlug } from '../hosts/paths'

/** Pages for signed-in staff. Inside a stranger's page, a click meant for something else could land on them. */
const STAFF_PAGES = new Set(
  'admin analytics api app calendar employee manage manager payroll recruiter recruiter-stats sales settings'.split(
    ' ',
  ),
)

/** The address of an embedded frame: encrypted pages of any host, and this site's own public pages. */
export function safeFrameUrl(address: unknown): string | null {
  const text = typeof address === 'string' ? address.trim() : ''
  if (!text) return null
  try {
    const { origin, pathname, protocol } = new URL(text, window.location.href)
    if (origin === window.location.origin) return STAFF_PAGES.has(firstSegmentSlug(pathname)) ? null : text
    return protocol === 'https:' ? text : null
  } catch {
    return null
  }
}

const VIDEO_HOSTS = ['youtube.com', 'youtube-nocookie.com', 'youtu.be', 'vimeo.com']

/** Whether the address lies on a video provider's host, not merely names one somewhere. */
export function isVideoProvider(address: string): boolean {
  try {
    const { protocol, hostname } = new URL(address)
    return protocol === 'https:' && VIDEO_HOSTS.some((host) => hostname === host || hostname.endsWith(`.${host}`))
  } catch {
    return false
  }
}

/** What a framed page may use. Camera, microphone and place stay with the visitor, who granted them to this site only. */
export const FRAME_PERMISSIONS = [
  'accelerometer',
  'autoplay',
  'clipboard-write',
  'encrypted-media',
  'fullscreen',
  'gyroscope',
  'picture-in-picture',
  'web-share',
]
