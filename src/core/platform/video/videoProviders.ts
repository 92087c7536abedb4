import { apiBaseUrl } from '../../http/apiClient'
import { type MountPlayer, type ProviderVideo, VIMEO_PLAYER_ORIGIN, type VideoProvider } from './videoLibrary'

export type * from './videoLibrary'

const usesProviders = () => import.meta.env.VITE_VIDEO_PLAYERS === 'provider'

/** Loads the code that embeds a provider's player and follows its playback. */
export async function loadVideoPlayer(provider: VideoProvider): Promise<MountPlayer> {
  // Asked in place, so that a build for the providers leaves the stand-in out.
  if (import.meta.env.VITE_VIDEO_PLAYERS !== 'provider') {
    const { sandboxPlayer } = await import('./sandboxPlayer')
    return sandboxPlayer(sandboxFilm())
  }
  return provider === 'youtube'
    ? (await import('./youtubePlayer')).loadYoutubePlayer()
    : (await import('./vimeoPlayer')).mountVimeoPlayer
}

const sandboxFilm = () => `${apiBaseUrl}/pictures/sunrise.webm`

/** The address of a frame that only shows the video. */
export function videoFrameAddress({ provider, videoId, key }: ProviderVideo): string {
  if (!usesProviders()) return sandboxFilm()
  if (provider === 'youtube') return `https://www.youtube.com/embed/${videoId}`
  return `${VIMEO_PLAYER_ORIGIN}/video/${videoId}${key ? `?h=${key}` : ''}`
}

export const youtubeStillAddress = (videoId: string) =>
  usesProviders()
    ? `https://img.youtube.com/vi/${videoId}/hqdefault.jpg`
    : `${apiBaseUrl}/pictures/interior-${videoId}.svg`
