import type { SvgIconProps } from '@mui/material/SvgIcon'
import { type ComponentType, lazy } from 'react'

type Icon = ComponentType<SvgIconProps>

/** The signs of all networks together weigh more than a site's header, so each loads where it is shown. */
const icon = (load: () => Promise<{ default: Icon }>): Icon => lazy(load)
const drawn = (network: 'tiktok' | 'threads' | 'snapchat' | 'vimeo') =>
  icon(async () => ({ default: (await import('./drawnSocialIcons')).drawnSocialIcons[network] }))

const twitter = icon(() => import('@mui/icons-material/X'))
const chat = icon(() => import('@mui/icons-material/ChatBubbleOutlineOutlined'))

export const defaultSocialIcon = icon(() => import('@mui/icons-material/LinkOutlined'))

/** Icons by network; any other key shows the default one. They need a `Suspense` around them. */
export const socialIconComponents: Record<string, Icon | undefined> = {
  instagram: icon(() => import('@mui/icons-material/Instagram')),
  facebook: icon(() => import('@mui/icons-material/Facebook')),
  linkedin: icon(() => import('@mui/icons-material/LinkedIn')),
  youtube: icon(() => import('@mui/icons-material/YouTube')),
  pinterest: icon(() => import('@mui/icons-material/Pinterest')),
  whatsapp: icon(() => import('@mui/icons-material/WhatsApp')),
  telegram: icon(() => import('@mui/icons-material/Telegram')),
  reddit: icon(() => import('@mui/icons-material/Reddit')),
  rss: icon(() => import('@mui/icons-material/RssFeed')),
  twitter,
  x: twitter,
  discord: chat,
  slack: chat,
  messenger: chat,
  line: chat,
  tiktok: drawn('tiktok'),
  threads: drawn('threads'),
  snapchat: drawn('snapchat'),
  vimeo: drawn('vimeo'),
}
