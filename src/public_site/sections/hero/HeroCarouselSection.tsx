/*
 * Shows stored slides one at a time in a single banner, moving on by a timer or by the dots. The
 * state is one counter, step, which both the timer and SlideDots write; current is derived from it
 * and decides which backdrop and text are seen. All slides stay mounted on top of one another:
 * backdrops fade by opacity, texts switch by visibility.
 */
import Box from '@mui/material/Box'
import { Fragment, useEffect, useState } from 'react'
import { HeroContent } from '../../kit/HeroContent'
import { parseRecords } from '../../kit/lists'
import { SlideDots } from '../../kit/SlideDots'
import { normalizeSectionMaxWidth } from '../../kit/sectionWidth'
import { numberOr } from '../parts/stored'
import { bannerAlign } from './bannerPlacement'
import { BannerBackdrop, type BannerSettings, BannerText, HeroBanner } from './HeroBanner'

interface Props extends BannerSettings {
  slides?: unknown
  autoplay?: unknown
  intervalMs?: unknown
}

export function HeroCarouselSection({ slides: stored, autoplay = true, intervalMs, ...banner }: Props) {
  const slides = parseRecords(stored)
  const [step, setStep] = useState(0)
  const count = slides.length
  // A missing or zero interval becomes 5000 ms, and anything under a second is raised to one: 200
  // gives 1000.
  const interval = Math.max(1000, numberOr(intervalMs, 0) || 5000)
  // A lone slide needs no timer, and with count above 1 the remainder in the timer never divides
  // by zero.
  const isMoving = Boolean(autoplay) && count > 1

  useEffect(() => {
    if (!isMoving) return
    // The updater reads the latest step, so step is not a dependency and a choice by hand does not
    // restart the timer; it goes on from the chosen slide. Of three slides the last leads to (2 +
    // 1) % 3 = 0.
    const timer = setInterval(() => setStep((shown) => (shown + 1) % count), interval)
    return () => clearInterval(timer)
  }, [isMoving, count, interval])

  // The list gets shorter while its owner edits it.
  const current = step % (count || 1)
  // Without a width limit the text's container would fill the grid cell, so it is given its
  // natural width and centered instead.
  const isFullWidth = normalizeSectionMaxWidth(banner.contentMaxWidth) === false

  // One slide with a picture or film is enough for the whole banner to take its colors as over a
  // picture, since the slides share them.
  return (
    <HeroBanner {...banner} hasPicture={slides.some(({ image, backgroundVideo }) => image || backgroundVideo)}>
      {slides.map((slide, index) => {
        const isCurrent = index === current
        return (
          <Fragment key={index}>
            <Box
              aria-hidden={!isCurrent}
              sx={{ position: 'absolute', inset: 0, opacity: isCurrent ? 1 : 0, transition: 'opacity 0.6s' }}
            >
              <BannerBackdrop
                {...banner}
                image={slide.image}
                video={slide.backgroundVideo}
                position={slide.backgroundPosition}
                isFirst={index === 0}
              />
            </Box>
            {/* All texts share one place, so that the banner is as high as the longest and never changes its height. */}
            <BannerText
              contentMaxWidth={banner.contentMaxWidth}
              sx={{
                gridArea: '1 / 1',
                zIndex: 1,
                visibility: isCurrent ? 'visible' : 'hidden',
                ...(isFullWidth && { width: 'auto', justifySelf: 'center' }),
              }}
            >
              <HeroContent {...slide} textAlign={bannerAlign(banner.align)} />
            </BannerText>
          </Fragment>
        )
      })}
      <SlideDots
        count={count}
        current={current}
        onChoose={setStep}
        label="Go to slide"
        sx={{
          position: 'absolute',
          zIndex: 2,
          bottom: 16,
          left: 0,
          right: 0,
        }}
      />
    </HeroBanner>
  )
}
