/*
 * Embeds the video of an item and turns playback into progress reports. An effect loads the
 * provider's player, mounts it into `box` and starts an interval; player events flip isPlaying,
 * which the interval checks at every tick before it reports. Cleanup ends all of this on unmount
 * or when the video changes. The caller has to render `box`, since nothing is mounted without it.
 */
import useEventCallback from '@mui/utils/useEventCallback'
import { useEffect, useRef, useState } from 'react'
import { loadVideoPlayer, type VideoPlayer } from '@/core/platform/video/videoProviders'
import type { TrainingItem } from '../content/item'
import { providerVideoOf } from '../content/videoLinks'

/**
 * Serves as the interval's length and as the watched seconds a heartbeat claims, so the two change
 * together.
 */
const HEARTBEAT_SECONDS = 10

export interface VideoProgressReport {
  position_seconds: number
  watched_seconds_delta: number
  duration_seconds: number
  event_type: 'heartbeat' | 'ended'
}

/**
 * Null, undefined, NaN and negative values become 0; 590.7 becomes 590.
 */
export const wholeSeconds = (seconds: number | null | undefined) => Math.max(0, Math.floor(seconds || 0))

/** Embeds an item's video in `box`, and reports while it plays on a visible page, and when it ends. */
export function useTrackedPlayback(item: TrainingItem, onReport: (report: VideoProgressReport) => void) {
  const box = useRef<HTMLDivElement>(null)
  const [hasFailed, setHasFailed] = useState(false)
  // As they were when the player opened: a fresher record must not restart the video.
  const [opening] = useState(() => ({
    title: item.display_title || 'Training video',
    startSeconds: wholeSeconds(item.progress?.last_position_seconds),
    expectedSeconds: wholeSeconds(item.asset?.duration_seconds),
  }))
  // Keeps one identity while calling the newest onReport, so a render of the caller does not rerun
  // the effect and restart the video.
  const send = useEventCallback(onReport)
  const video = providerVideoOf(item.asset?.external_url)
  // The link must belong to the provider that the asset names. Otherwise all three stay undefined,
  // the effect does nothing and canEmbed is false.
  const { provider, videoId, key } = (video?.provider === item.asset?.video_provider && video) || {}
  const elementId = `training-${provider}-${item.id ?? 'video'}`

  useEffect(() => {
    if (!provider || !videoId) return
    let player: VideoPlayer | undefined
    let [isPlaying, isClosed] = [false, false]

    function report(event_type: VideoProgressReport['event_type']) {
      const { position, duration } = player?.playhead() ?? {}
      const duration_seconds = wholeSeconds(duration || opening.expectedSeconds)
      // A heartbeat without a known duration is dropped, while the end is reported even then, with
      // 0.
      if (event_type === 'heartbeat' && !duration_seconds) return
      send({
        position_seconds: wholeSeconds(position ?? opening.startSeconds),
        watched_seconds_delta: event_type === 'heartbeat' ? HEARTBEAT_SECONDS : 0,
        duration_seconds,
        event_type,
      })
    }

    const stop = () => {
      isPlaying = false
    }
    const events = {
      onPlay() {
        isPlaying = true
      },
      onPause: stop,
      onEnded() {
        stop()
        report('ended')
      },
      onFailure() {
        stop()
        if (!isClosed) setHasFailed(true)
      },
    }

    loadVideoPlayer(provider)
      .then((mount) => {
        // Loading may finish after cleanup has run; a player mounted then would have nothing left
        // to destroy it.
        if (!isClosed && box.current)
          player = mount(box.current, { provider, videoId, key, elementId, ...opening, ...events })
      })
      .catch(events.onFailure)
    const heartbeat = setInterval(() => isPlaying && !document.hidden && report('heartbeat'), HEARTBEAT_SECONDS * 1000)
    return () => {
      isClosed = true
      clearInterval(heartbeat)
      player?.destroy()
    }
  }, [provider, videoId, key, elementId, opening, send])

  return { box, canEmbed: Boolean(provider), hasFailed }
}
