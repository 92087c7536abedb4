/*
 * Embeds a Vimeo player as an iframe and talks to it through window messages. Nothing is asked of
 * the frame before its 'ready' message; then it is told which events to report and where to start.
 * Its reports either call the page's callbacks or update the position and duration that `playhead`
 * reads.
 */
import { type MountPlayer, VIMEO_PLAYER_ORIGIN } from './videoLibrary'

interface Message {
  event?: string
  method?: string
  data?: { seconds?: number; duration?: number }
}

function readMessage(data: unknown): Message {
  try {
    return (typeof data === 'string' ? JSON.parse(data) : data) ?? {}
  } catch {
    return {}
  }
}

export const mountVimeoPlayer: MountPlayer = (box, options) => {
  const { elementId, videoId, key, title, startSeconds } = options
  const frame = Object.assign(document.createElement('iframe'), {
    id: elementId,
    title,
    src: `${VIMEO_PLAYER_ORIGIN}/video/${videoId}?api=1&player_id=${elementId}${key ? `&h=${key}` : ''}`,
    allow: 'autoplay; fullscreen; picture-in-picture',
    allowFullscreen: true,
  })
  let position: number | undefined
  let duration: number | undefined

  const send = (method: string, value: string | number) =>
    frame.contentWindow?.postMessage(JSON.stringify({ method, value }), VIMEO_PLAYER_ORIGIN)

  function subscribe() {
    for (const event of ['play', 'pause', 'ended', 'timeupdate']) send('addEventListener', event)
    if (startSeconds > 0) send('setCurrentTime', startSeconds)
  }

  function receive({ source, origin, data }: MessageEvent) {
    // Messages from every frame of the page arrive here. Two Vimeo players share one origin, so
    // only the source tells them apart.
    if (source !== frame.contentWindow || origin !== VIMEO_PLAYER_ORIGIN) return
    const message = readMessage(data)
    switch (message.event ?? message.method) {
      case 'ready':
        return subscribe()
      case 'play':
        return options.onPlay()
      case 'pause':
        return options.onPause()
      case 'ended':
        return options.onEnded()
      case 'timeupdate':
        // A report that lacks a figure leaves the last known one in place, while a 0 is taken
        // over.
        position = message.data?.seconds ?? position
        duration = message.data?.duration ?? duration
    }
  }

  window.addEventListener('message', receive)
  box.replaceChildren(frame)
  return {
    playhead: () => ({ position, duration }),
    destroy() {
      window.removeEventListener('message', receive)
      frame.remove()
    },
  }
}
