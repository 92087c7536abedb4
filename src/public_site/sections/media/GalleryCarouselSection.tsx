/*
 * Shows a list of pictures one at a time, moving on by timer, arrow buttons or dots. All three
 * routes change the one step held by useAutoAdvance, and the visible picture, the selected dot and
 * the spoken slide number are derived from it on every render. Pointer and keyboard handlers
 * report through setHeld when the visitor is busy with the slides. With a single picture the
 * controls are left out, and with none just the header remains.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { useId } from 'react'
import { cssValue } from '@/core/safety/css'
import { safeMediaUrl } from '@/core/safety/links'
import { parseJsonArray } from '../../kit/lists'
import { SectionContainer } from '../../kit/SectionContainer'
import { StepButton } from '../../kit/StepButton'
import { textAlign } from '../../kit/textAlign'
import { useAutoAdvance } from '../../kit/useAutoAdvance'
import { usePrefersReducedMotion } from '../../kit/usePrefersReducedMotion'
import { heldByKeyboard } from '../parts/AutoSlides'
import { SectionHeader } from '../parts/SectionHeader'

interface Props {
  title?: unknown
  caption?: unknown
  images?: unknown
  /**
   * Runs unless this is exactly false, so a missing setting means that the slides move.
   */
  autoplay?: unknown
  titleAlign?: unknown
  maxWidth?: unknown
  aspectRatio?: unknown
}

/**
 * Half of the 36 pixel height is taken off the 50%, which centres the button on the edge of the
 * frame.
 */
const onEdge = { position: 'absolute', top: 'calc(50% - 18px)', width: 36, height: 36 } as const

/** One picture at a time. */
export function GalleryCarouselSection(props: Props) {
  // Entries without a usable address go before counting, so neither the dots nor the slide numbers
  // include them.
  const images = parseJsonArray(props.images).map(safeMediaUrl).filter(Boolean)
  const count = images.length
  const alignment = textAlign(props.titleAlign)
  const isCalm = usePrefersReducedMotion()
  // The third argument switches the timer off for visitors who prefer reduced motion as well as by
  // the owner's setting; otherwise a slide stands for 4000 ms.
  const [step, setStep, setHeld] = useAutoAdvance(count, 4000, isCalm || props.autoplay === false)
  // The step can lie beyond the list after it shrinks: step 2 with one picture left gives 2 % 1 =
  // 0. Dividing by 1 when the list is empty avoids NaN.
  const current = step % (count || 1)
  // With one picture this equals current, and after the last one it wraps to 0.
  const next = (current + 1) % (count || 1)
  // Adding count keeps the remainder from going negative: from 0 back by 1 with three pictures is
  // (0 - 1 + 3) % 3 = 2. It runs from buttons that exist for two or more pictures, so count is not
  // 0 here.
  const move = (by: number) => setStep((current + by + count) % count)
  // Ties the dots to the frame through aria-controls; a generated id stays unique when a page
  // holds several carousels.
  const frameId = useId()

  return (
    <SectionContainer maxWidth={props.maxWidth}>
      <SectionHeader title={props.title} text={props.caption} align={alignment} />
      {count > 0 && (
        <Box {...heldByKeyboard(setHeld)}>
          <Box
            id={frameId}
            role={count > 1 ? 'tabpanel' : undefined}
            aria-label={count > 1 ? `Slide ${current + 1} of ${count}` : undefined}
            onPointerEnter={() => setHeld(true)}
            onPointerLeave={() => setHeld(false)}
            sx={{
              position: 'relative',
              aspectRatio: cssValue(props.aspectRatio) ?? '4 / 3',
              borderRadius: 3,
              overflow: 'hidden',
            }}
          >
            {images.map((image, index) => (
              <Box
                key={index}
                component="img"
                src={image}
                alt=""
                loading="lazy"
                sx={{
                  position: 'absolute',
                  inset: 0,
                  width: '100%',
                  height: '100%',
                  objectFit: 'cover',
                  visibility: index === current ? 'visible' : 'hidden',
                  // The next one loads out of sight, the rest when their turn comes.
                  display: index === current || index === next ? 'block' : 'none',
                }}
              />
            ))}
            {count > 1 && (
              <>
                <StepButton by={-1} label="Previous slide" onStep={move} sx={{ ...onEdge, left: 12 }} />
                <StepButton by={1} label="Next slide" onStep={move} sx={{ ...onEdge, right: 12 }} />
              </>
            )}
          </Box>
          {count > 1 && (
            <Box role="tablist" aria-label="Slides" sx={{ display: 'flex', justifyContent: 'center', mt: 1 }}>
              {images.map((_, index) => (
                <ButtonBase
                  key={index}
                  role="tab"
                  aria-label={`Slide ${index + 1}`}
                  aria-selected={index === current}
                  aria-controls={frameId}
                  onClick={() => setStep(index)}
                  sx={{
                    width: 24,
                    height: 24,
                    '&::before': {
                      content: '""',
                      width: 10,
                      height: 10,
                      borderRadius: '50%',
                      bgcolor: 'currentColor',
                      opacity: index === current ? 1 : 0.3,
                    },
                    '&.Mui-focusVisible::before': { outline: '2px solid currentColor', outlineOffset: 2 },
                  }}
                />
              ))}
            </Box>
          )}
        </Box>
      )}
    </SectionContainer>
  )
}
