import Box from '@mui/material/Box'
import { type ReactNode, useEffect, useRef } from 'react'
import { MOTION_ALLOWED } from './looks'

export interface RevealPreset {
  /** The transform that the element starts from. */
  from: string
  seconds: number
  /** The share of the element that must be in view. */
  amount: number
}

const revealOnScroll: RevealPreset = { from: 'translateY(24px)', seconds: 0.45, amount: 0.35 }

interface Props {
  preset?: RevealPreset
  /** In seconds. */
  delay?: number
  children: ReactNode
}

/**
 * Fades its content in, once, when it is scrolled into view. Only what lies below the window is ever hidden, and only
 * by script: a page that was written out as HTML can be read as it is and does not blink when the application starts.
 */
export function Reveal({ preset = revealOnScroll, delay = 0, children }: Props) {
  const wrapper = useRef<HTMLDivElement>(null)
  const { from, seconds, amount } = preset

  useEffect(() => {
    const element = wrapper.current
    if (!element || element.getBoundingClientRect().top < window.innerHeight) return
    element.dataset.reveal = 'waiting'
    // In a low window a tall element would never show its share.
    const threshold = Math.min(amount, window.innerHeight / 2 / element.offsetHeight)
    const observer = new IntersectionObserver(
      (entries) => {
        if (!entries.some((entry) => entry.isIntersecting)) return
        element.dataset.reveal = 'shown'
        observer.disconnect()
      },
      { threshold },
    )
    observer.observe(element)
    return () => {
      observer.disconnect()
      delete element.dataset.reveal
    }
  }, [amount])

  const motion = {
    '&[data-reveal="waiting"]:not(:focus-within)': { opacity: 0, transform: from },
    '&[data-reveal="shown"]': { transition: `opacity ${seconds}s ease-out, transform ${seconds}s ease-out` },
  }
  return (
    <Box
      ref={wrapper}
      style={delay ? { transitionDelay: `${delay}s` } : undefined}
      sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', [MOTION_ALLOWED]: motion }}
    >
      {children}
    </Box>
  )
}
