/*
 * Lays a backdrop over the page with a spinner and a line of text that changes on a timer. It
 * takes no props and knows nothing of the request, so the parent has to mount it when a booking
 * starts and remove it when the booking ends.
 */
import Backdrop from '@mui/material/Backdrop'
import CircularProgress from '@mui/material/CircularProgress'
import Typography from '@mui/material/Typography'
import { useEffect, useState } from 'react'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { Sheet, SoftText } from '../portal/pageParts'

const STEPS = [
  '🏢 updating schedule…',
  '📡 syncing calendars…',
  '🔄 propagating changes…',
  '🔔 notifying recruiter…',
  '🧭 reconfirming availability…',
  '✅ finalizing booking…',
]
/**
 * With six steps a round takes 5.4 seconds, after which it starts over.
 */
const STEP_MS = 900

/** Covers the page while a booking is on its way. Its steps only pass the time: they follow no progress. */
export function BookingOverlay() {
  const [step, setStep] = useState(0)
  // The updater works from the current step, so one timer serves the whole life of the overlay:
  // after 5 comes (5 + 1) % 6 = 0. Removal stops it.
  useEffect(() => {
    const timer = setInterval(() => setStep((shown) => (shown + 1) % STEPS.length), STEP_MS)
    return () => clearInterval(timer)
  }, [])

  // A backdrop is hidden from screen readers by default, which would silence the live text inside
  // it.
  return (
    <Backdrop open aria-hidden={false} sx={{ zIndex: 'tooltip', p: 2 }}>
      <Sheet gap={1.5} sx={{ width: 380, bgcolor: 'background.default', backgroundImage: 'none' }}>
        <div>
          <Typography variant="overline">enterprise-grade</Typography>
          <Heading>Processing your booking…</Heading>
        </div>
        <Row>
          <CircularProgress size={20} aria-hidden />
          <Typography aria-live="polite">{STEPS[step]}</Typography>
        </Row>
        <SoftText variant="caption">Please don’t close or click back.</SoftText>
      </Sheet>
    </Backdrop>
  )
}
