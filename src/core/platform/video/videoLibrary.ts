export type VideoProvider = 'youtube' | 'vimeo'

export interface ProviderVideo {
  provider: VideoProvider
  videoId: string
  /** Opens an unlisted Vimeo video. */
  key?: string
}

interface PlayerOptions extends ProviderVideo {
  elementId: string
  title: string
  startSeconds: number
  /** The length that the record names; 0 when it names none. */
  expectedSeconds: number
  onPlay: () => void
  onPause: () => void
  onEnded: () => void
  /** The player cannot be shown. */
  onFailure: () => void
}

/** What our pages use of a provider's embedded player. */
export interface VideoPlayer {
  /** In seconds; either is missing or 0 while the player does not know it. */
  playhead(): { position?: number; duration?: number }
  destroy(): void
}

export type MountPlayer = (box: HTMLElement, options: PlayerOptions) => VideoPlayer

export const VIMEO_PLAYER_ORIGIN = 'https://player.vimeo.com'
