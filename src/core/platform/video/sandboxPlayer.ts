/*
 * Imitates a video player with a clock of its own: a timer counts whole seconds, and the film is
 * only the picture behind it. Playing, pausing, dragging the slider and reaching the end all work
 * on one position, which the caller reads as the playhead. The timer also serves as the state,
 * since being set means playing. The callbacks tell the caller of play, pause and end; destroying
 * the player calls none of them.
 */
import type { MountPlayer } from './videoLibrary'

/**
 * Used when the expected length is missing or 0.
 */
const DEFAULT_SECONDS = 60

const MARKUP = `
  <div style="display:grid;grid-template-rows:minmax(0,1fr) auto;color:#fff;font-size:13px">
    <video muted loop playsinline aria-hidden="true" style="width:100%;height:100%;object-fit:cover"></video>
    <div style="display:flex;align-items:center;gap:12px;padding:8px 12px;background:#111">
      <button type="button" style="min-width:64px;padding:6px;border:0;border-radius:6px;font:inherit;color:#111;background:#fff;cursor:pointer">Play</button>
      <input type="range" min="0" aria-label="Playhead" style="flex:1;min-width:0;accent-color:#fff">
      <span style="font-variant-numeric:tabular-nums"></span>
    </div>
  </div>`

/**
 * 75 seconds give '1:15', and 65 give '1:05' through the padding.
 */
const clock = (seconds: number) => `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`

/** Stands in for both providers: one short film, looped for as long as the record says that its video lasts. */
export const sandboxPlayer =
  (filmAddress: string): MountPlayer =>
  (box, { elementId, startSeconds, expectedSeconds, onPlay, onPause, onEnded }) => {
    box.innerHTML = MARKUP
    // Takes the first match, so 'div' means the outer box of the markup.
    const part = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag) =>
      box.querySelector(tag) as HTMLElementTagNameMap[Tag]
    const [film, button, slider, time] = [part('video'), part('button'), part('input'), part('span')]
    const duration = expectedSeconds || DEFAULT_SECONDS
    let position = 0
    let timer: number | undefined

    function moveTo(seconds: number) {
      // Keeps the position from passing the end: with a duration of 60, a start at 90 becomes 60.
      position = Math.min(seconds, duration)
      slider.value = String(position)
      time.textContent = `${clock(position)} / ${clock(duration)}`
    }

    // Serves both pause and end; `tell` runs last, when the timer and the button already show the
    // stopped state.
    function stop(tell: () => void) {
      window.clearInterval(timer)
      timer = undefined
      film.pause()
      button.textContent = 'Play'
      tell()
    }

    function play() {
      // Pressing Play at the end starts over.
      if (position >= duration) moveTo(0)
      timer = window.setInterval(() => {
        moveTo(position + 1)
        // Also ends a video whose slider was dragged to the end while playing, at the next tick.
        if (position >= duration) stop(onEnded)
      }, 1000)
      // A film that cannot play leaves the picture black; the clock runs all the same.
      film.play()?.catch(() => {})
      button.textContent = 'Pause'
      onPlay()
    }

    part('div').id = elementId
    film.src = filmAddress
    // Must come before the first `moveTo`: a range input has a maximum of 100 by default and would
    // cut a start at 200 down to that.
    slider.max = String(duration)
    // Dragging leaves the timer alone, so a playing video goes on from the new place.
    slider.addEventListener('input', () => moveTo(Number(slider.value)))
    button.addEventListener('click', () => (timer === undefined ? play() : stop(onPause)))
    moveTo(startSeconds)
    return {
      playhead: () => ({ position, duration }),
      destroy() {
        window.clearInterval(timer)
        box.replaceChildren()
      },
    }
  }
