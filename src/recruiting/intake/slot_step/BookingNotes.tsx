/*
 * Draws a summary of the chosen slot and a panel of general notes that holds the time zone field.
 * It keeps no state: a change of zone goes up to the parent, which hands back the zone and the
 * choice worded anew. The zone field is loaded on demand, with a placeholder of fixed height until
 * it arrives.
 */
import Typography from '@mui/material/Typography'
import { Suspense } from 'react'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { optionalPart } from '@/core/ui/optionalPart'
import { Panel, SoftText, Subheading } from '../../portal/pageParts'

// On a phone it lies in a folded panel that most candidates never open.
const TimezoneSelect = optionalPart(async () => (await import('@/core/dates/TimezoneSelect')).TimezoneSelect)

interface Props {
  /** The chosen slot in words. */
  choice?: string
  /**
   * Does not depend on `choice`: a booking clears the selection, so this can be true while there
   * is no choice.
   */
  isBooked: boolean
  /**
   * May be half a name while the candidate is typing, so check it before any date is formatted
   * with it.
   */
  displayZone: string
  onDisplayZoneChange: (zone: string) => void
}

/** The two boxes that accompany the slot picker. */
export const BookingNotes = ({ choice, isBooked, displayZone, onDisplayZoneChange }: Props) => (
  <>
    <Panel>
      <Subheading>Booking summary</Subheading>
      {choice && <Typography>{choice}</Typography>}
      <SoftText>
        {choice
          ? 'We’ll send the confirmation with timezone details.'
          : 'Select a date to see available times in your timezone.'}
      </SoftText>
      {isBooked && (
        <Typography variant="body2" sx={{ color: 'success.text' }}>
          Confirmation sent. Use the links above to join or cancel.
        </Typography>
      )}
    </Panel>
    <Panel>
      <Subheading>Good to know</Subheading>
      <SoftText>
        We hold your selected slot for a short time while you complete the form. All uploads are encrypted in transit.
        Need to reschedule? Use your confirmation link anytime.
      </SoftText>
      <Subheading variant="subtitle2">Your timezone</Subheading>
      <Suspense fallback={<LoadingRows label="Loading time zones" rows={1} height={130} />}>
        <TimezoneSelect value={displayZone} onChange={onDisplayZoneChange} />
      </Suspense>
    </Panel>
  </>
)
