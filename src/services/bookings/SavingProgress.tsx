import LinearProgress from '@mui/material/LinearProgress'
import { useEffect, useState } from 'react'
import { bookingsTexts } from '@/core/i18n/resources/en/manager.bookings'
import { useTexts } from '@/core/i18n/useTexts'
import { Muted } from '@/core/ui/Muted'

const STEP_MS = 900

/** Shown while a move is saved, which makes the back end rearrange calendars and write to the client. */
export function SavingProgress() {
  const { progress } = useTexts(bookingsTexts)
  const [step, setStep] = useState(0)
  useEffect(() => {
    const timer = setInterval(() => setStep((last) => last + 1), STEP_MS)
    return () => clearInterval(timer)
  }, [])
  return (
    <div>
      <LinearProgress aria-label={progress[0]} />
      <Muted sx={{ mt: 0.75 }}>{progress[step % progress.length]}</Muted>
    </div>
  )
}
