/*
 * Loads YouTube's script into the page and builds players with it. `loadYoutubePlayer` waits for
 * the script's global callback, then returns a mount function that can be used at once. Callers
 * that wait at the same time share one script element and one chain of callbacks.
 */
import type { MountPlayer } from './videoLibrary'

/** Its methods appear only once it is ready. */
interface YoutubePlayer {
  getCurrentTime?: () => number
  getDuration?: () => number
  seekTo?: (seconds: number, allowSeekAhead: boolean) => void
  destroy?: () => void
}

interface YoutubeApi {
  Player: new (elementId: string, options: object) => YoutubePlayer
  PlayerState: Record<'PLAYING' | 'PAUSED' | 'ENDED', number>
}

declare global {
  interface Window {
    YT?: Partial<YoutubeApi>
    onYouTubeIframeAPIReady?: () => void
  }
}

const SCRIPT_ID = 'korvanta-youtube-iframe-api'

function addScript(): HTMLElement {
  const script = document.createElement('script')
  script.id = SCRIPT_ID
  script.src = 'https://www.youtube.com/iframe_api'
  // Without it in the page, the next player loads it anew.
  script.addEventListener('error', () => script.remove())
  return document.body.appendChild(script)
}

const loadApi = () =>
  new Promise<YoutubeApi>((resolve, reject) => {
    if (window.YT?.Player) return resolve(window.YT as YoutubeApi)
    // The API calls a single global function, so each waiting caller wraps the one before it.
    // Replacing it outright would leave the earlier promises pending for good.
    const earlier = window.onYouTubeIframeAPIReady
    window.onYouTubeIframeAPIReady = () => {
      earlier?.()
      resolve(window.YT as YoutubeApi)
    }
    // A script that is still loading is found by its id, and each caller listens for its failure.
    const script = document.getElementById(SCRIPT_ID) ?? addScript()
    script.addEventListener('error', () => reject(new Error('The video player did not load.')))
  })

export async function loadYoutubePlayer(): Promise<MountPlayer> {
  const { Player, PlayerState } = await loadApi()
  return (box, { elementId, videoId, startSeconds, onPlay, onPause, onEnded, onFailure }) => {
    // The API puts its frame in the place of this element.
    box.replaceChildren(Object.assign(document.createElement('div'), { id: elementId }))
    // Keyed by the state's number, so that a state without a handler, such as buffering, does
    // nothing.
    const handlers = { [PlayerState.PLAYING]: onPlay, [PlayerState.PAUSED]: onPause, [PlayerState.ENDED]: onEnded }
    const player = new Player(elementId, {
      videoId,
      playerVars: { start: startSeconds, rel: 0, modestbranding: 1, enablejsapi: 1, origin: window.location.origin },
      events: {
        onReady: () => startSeconds > 0 && player.seekTo?.(startSeconds, true),
        onStateChange: ({ data }: { data: number }) => handlers[data]?.(),
        onError: onFailure,
      },
    })
    return {
      // Until the player is ready its methods are missing, and both figures are undefined instead
      // of an error.
      playhead: () => ({ position: player.getCurrentTime?.(), duration: player.getDuration?.() }),
      destroy() {
        try {
          player.destroy?.()
        } catch {
          // It throws when its frame has already left the page.
        }
        box.replaceChildren()
      },
    }
  }
}
