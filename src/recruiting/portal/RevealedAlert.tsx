import Alert, { type AlertProps } from '@mui/material/Alert'
import { useEffect, useRef } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'

export interface PageNotice {
  severity: NonNullable<AlertProps['severity']>
  text: string
  /** The failure that it tells of. Of a refused session it says how to sign in again. */
  error?: unknown
  /** Set where the candidate already sees the same thing elsewhere. */
  staysPut?: boolean
}

/** A message that comes into view: on a phone, the button that caused it is often screens away. */
export function RevealedAlert({ notice, onClose }: { notice: PageNotice | null; onClose?: () => void }) {
  const box = useRef<HTMLDivElement>(null)
  useEffect(() => {
    if (notice && !notice.staysPut) box.current?.scrollIntoView({ block: 'center' })
  }, [notice])

  if (!notice) return null
  if (notice.error)
    return (
      <div ref={box}>
        <FailureAlert error={notice.error} fallback={notice.text} words="fixed" onClose={onClose} />
      </div>
    )
  return (
    <Alert ref={box} severity={notice.severity} onClose={onClose} sx={{ whiteSpace: 'pre-line' }}>
      {notice.text}
    </Alert>
  )
}
