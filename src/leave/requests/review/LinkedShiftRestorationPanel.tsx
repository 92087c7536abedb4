/*
 * Shows what became of the shift that a leave replaced and whether it can be restored, with
 * whatever blocks that or deserves a warning. It renders nothing for a leave without a linked
 * shift. The chip and the list of blockers are exported to be used apart from the panel.
 */
import Alert from '@mui/material/Alert'
import Typography from '@mui/material/Typography'
import { toList } from '@/core/toList'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import type { LinkedShiftRestoration } from '../managedLeave'
import { hasLinkedShift, linkedShiftRestorationLabel, originalShiftLabel, shiftRestorationTone } from './reviewTexts'

export const RestorationChip = ({ restoration }: { restoration: LinkedShiftRestoration }) => (
  <StatusChip label={linkedShiftRestorationLabel(restoration)} color={shiftRestorationTone(restoration)} />
)

/**
 * An empty list yields false, which React renders as nothing. Keys are positions because two
 * blockers may have the same text.
 */
export const RestorationBlockers = ({ lines }: { lines: string[] }) =>
  lines.length > 0 && (
    <Alert severity="warning" variant="outlined">
      {lines.map((line, index) => (
        <div key={index}>{line}</div>
      ))}
    </Alert>
  )

export function LinkedShiftRestorationPanel({ restoration }: { restoration?: LinkedShiftRestoration | null }) {
  // This check also narrows the type: below it, restoration is known to be present.
  if (!hasLinkedShift(restoration)) return null
  // Without a message the code is made readable, so "shift_taken" becomes "shift taken".
  const blockers = toList(restoration.blockers).map(
    ({ message, code }) => message || code?.replaceAll('_', ' ') || 'Restore blocked',
  )
  return (
    <SectionCard
      title="Original shift"
      actions={
        <>
          <RestorationChip restoration={restoration} />
          {restoration.removed_from_schedule && <StatusChip label="Removed from active schedule" />}
        </>
      }
    >
      <div>
        <Typography variant="body2">{originalShiftLabel(restoration)}</Typography>
        <Muted variant="caption">{restoration.message || 'Linked shift restoration status is available.'}</Muted>
      </div>
      <RestorationBlockers lines={blockers} />
      {toList(restoration.warnings).map(({ message }, index) => (
        <Muted key={index} variant="caption">
          {message}
        </Muted>
      ))}
    </SectionCard>
  )
}
