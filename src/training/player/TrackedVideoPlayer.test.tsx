/*
 * Drives TrackedVideoPlayer through the browser surface that the providers use: window messages
 * from the Vimeo frame, and the script element and window.YT for YouTube. play renders a fixed
 * item, left at 125 seconds, with an onProgress that answers 12 percent. Heartbeats come when a
 * test advances the faked interval, so what was sent can be compared exactly.
 */
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { TrackedVideoPlayer } from './TrackedVideoPlayer'

const VIMEO = 'https://player.vimeo.com'

beforeEach(() => {
  vi.stubEnv('VITE_VIDEO_PLAYERS', 'provider')
  // setTimeout stays real; just the interval behind the heartbeat waits for the test.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] })
})
afterEach(() => {
  // Unmounting comes before the real timers return, so the player clears its interval with the
  // same clock that made it.
  cleanup()
  vi.useRealTimers()
  vi.unstubAllEnvs()
  vi.restoreAllMocks()
  // A plain assignment is not undone by the restoring calls above, and window outlives a test.
  window.YT = undefined
})

function play(video_provider: string, external_url: string) {
  const onProgress = vi.fn(async () => ({ progress: { progress_percent: 12 } }))
  const asset = { id: 1, asset_type: 'video_link', video_provider, external_url } as const
  const item = { id: 7, item_type: 'video', asset, progress: { last_position_seconds: 125 } } as const
  return { onProgress, ...render(<TrackedVideoPlayer trainingItem={item} onProgress={onProgress} />) }
}

/**
 * One step equals HEARTBEAT_SECONDS. The async act also lets the answer of onProgress arrive and
 * render before the next assertion.
 */
const nextHeartbeat = () => act(async () => void vi.advanceTimersByTime(10_000))

test('only visible playback in the provider’s own frame counts, and only the back end names the percentage', async () => {
  const { onProgress } = play('vimeo', 'https://vimeo.com/123/ab12cd')
  const frame = await screen.findByTitle<HTMLIFrameElement>('Training video')
  // 123 and ab12cd are the two path parts of the link, and 7 is the item's id.
  expect(frame.src).toBe(`${VIMEO}/video/123?api=1&player_id=training-vimeo-7&h=ab12cd`)
  const source = frame.contentWindow as Window
  const sent = vi.spyOn(source, 'postMessage')
  const tell = (event: string, data?: object, origin = VIMEO) =>
    fireEvent(window, new MessageEvent('message', { source, origin, data: JSON.stringify({ event, data }) }))

  tell('ready')
  expect(sent).toHaveBeenLastCalledWith('{"method":"setCurrentTime","value":125}', VIMEO)
  // The playhead is near the end, but no play event has come from the provider's origin yet, so
  // the next tick must report nothing.
  tell('timeupdate', { seconds: 590.7, duration: 600, percent: 0.98 })
  tell('play', {}, 'https://evil.test')
  await nextHeartbeat()
  expect(screen.getByText('Watching required')).toBeVisible()

  tell('play')
  // Now the video plays, yet on a hidden page, so this tick is skipped too.
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true)
  await nextHeartbeat()
  expect(onProgress).not.toHaveBeenCalled()

  hidden.mockReturnValue(false)
  await nextHeartbeat()
  expect(screen.getByText('12%')).toBeVisible()
  tell('ended')
  await nextHeartbeat()
  expect(screen.getByText(/Not all of the video was counted/)).toBeVisible()
  // wholeSeconds floors 590.7 to 590. Comparing the whole list of calls also shows that the tick
  // after the end sent nothing.
  const at = { position_seconds: 590, duration_seconds: 600 }
  expect(onProgress.mock.calls).toEqual([
    [{ ...at, event_type: 'heartbeat', watched_seconds_delta: 10 }],
    [{ ...at, event_type: 'ended', watched_seconds_delta: 0 }],
  ])
})

test('a script that did not load is said, and the next opening loads it anew', async () => {
  // waitFor polls with setInterval, which beforeEach has faked; this test needs no heartbeat.
  vi.useRealTimers()
  const script = () => waitFor(() => document.getElementById('korvanta-youtube-iframe-api') ?? expect.fail('no script'))
  const first = play('youtube', 'https://youtu.be/abc')
  fireEvent.error(await script())
  await screen.findByText(/could not be loaded/)
  first.unmount()

  play('youtube', 'https://youtu.be/abc')
  await script()
  const Player = vi.fn()
  window.YT = { Player, PlayerState: { ENDED: 0, PLAYING: 1, PAUSED: 2 } }
  await act(async () => window.onYouTubeIframeAPIReady?.())
  // One call in all: the unmounted first player is not built when the script is ready at last.
  expect(Player.mock.calls).toMatchObject([['training-youtube-7', { videoId: 'abc', playerVars: { start: 125 } }]])
})
