/*
 * Lays out the booking step of the intake form: status, summary, slot picker and confirm button.
 * The booking state comes from two places: useSlotBooking holds the selection and the notice,
 * while the booked slot lives in the intake, where the rest of the form sees it too. A pick flows
 * from the picker into the hook and comes back as `chosen`, which feeds the summary, the
 * highlighted slot and the button. Once a slot is booked, picker and button are locked and the
 * confirmation appears.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import CircularProgress from '@mui/material/CircularProgress'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { getBrowserTimezone } from '@/core/dates/zones'
import { isSafeLink } from '@/core/safety/links'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { UnderHeading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { describeSelection } from '../../interview/interviewSlot'
import { column, SoftText } from '../../portal/pageParts'
import { RevealedAlert } from '../../portal/RevealedAlert'
import { type BookedSlot, describeBookedSlot } from '../bookedSlot'
import type { Intake } from '../useIntake'
import { BookingNotes } from './BookingNotes'
import { describeSlotChoice } from './describeSlotChoice'
import { SlotPicker } from './SlotPicker'
import { useSlotBooking } from './useSlotBooking'

/**
 * Takes the whole result of useIntake, since useSlotBooking also needs the answers, the identity
 * and the documents from it.
 */
export function InterviewSlotStep({ intake }: { intake: Intake }) {
  const { bookedSlot, isBooking, isReadOnly } = intake
  const { open, chosen, ...booking } = useSlotBooking(intake)
  // Affects only the wording of the summary; the picker keeps to the list's own zone. UTC steps in
  // when the browser names no zone.
  const [displayZone, setDisplayZone] = useState(() => getBrowserTimezone() || 'UTC')
  const isPhone = useIsNarrow()
  // A link books only once, so a booked slot locks the step just as a running request or a
  // read-only form does. If the booking is cancelled and the slot becomes null, the step opens
  // again.
  const isLocked = isBooking || isReadOnly || Boolean(bookedSlot)

  // Built once and placed in one of two spots: above the picker on a wide screen, in a folded
  // section below the button on a phone. The zone is kept in this component, so it survives a
  // switch between the two.
  const notes = (
    <BookingNotes
      choice={chosen && describeSlotChoice(chosen, open.timezone, displayZone)}
      isBooked={Boolean(bookedSlot)}
      displayZone={displayZone}
      onDisplayZoneChange={setDisplayZone}
    />
  )

  return (
    <Box sx={{ ...column(2), '& .MuiCard-root': { boxShadow: 'none' } }}>
      <UnderHeading atLeast={3}>
        <FoldedSection
          title="Booking details & status"
          open={booking.areDetailsOpen}
          onToggle={booking.setAreDetailsOpen}
        >
          <SoftText>
            Select a time that works best for you, then confirm the booking. The form below unlocks after your slot is
            reserved.
          </SoftText>
          <RevealedAlert notice={booking.notice} onClose={booking.dismissNotice} />
          {bookedSlot && <Confirmation slot={bookedSlot} />}
        </FoldedSection>
      </UnderHeading>
      {!isPhone && <AutoGrid min={360}>{notes}</AutoGrid>}
      <SlotPicker
        slots={open.slots}
        timezone={open.timezone}
        selectedSlotId={chosen?.id}
        onSelect={booking.pick}
        loading={open.isLoading}
        error={open.error}
        onRetry={open.reload}
        disabled={isLocked}
      />
      <Row sx={{ columnGap: 2 }}>
        <Button
          variant="contained"
          size="large"
          fullWidth={isPhone}
          disabled={isLocked || !chosen}
          startIcon={isBooking && <CircularProgress size={16} color="inherit" aria-hidden />}
          onClick={booking.confirm}
        >
          {confirmLabel(intake)}
        </Button>
        {chosen && !bookedSlot && <Typography variant="body2">{describeSelection(chosen, open.timezone)}</Typography>}
      </Row>
      {isPhone && (
        <UnderHeading atLeast={3}>
          <FoldedSection title="Booking summary & timezone">{notes}</FoldedSection>
        </UnderHeading>
      )}
    </Box>
  )
}

/**
 * The booked slot is looked at first, so a booking that is already stored reads 'Slot booked' even
 * while its request still counts as running.
 */
function confirmLabel({ isBooking, bookedSlot }: Intake): string {
  if (bookedSlot) return 'Slot booked'
  return isBooking ? 'Booking...' : 'Confirm slot'
}

/** The site's own link color, which this has to outrank, cannot be read on every tint. */
const readableLinks = { '&&& a': { color: 'inherit' } }

/**
 * The role replaces the 'alert' that the component has by default, because this is lasting
 * information and not an event to be announced at once. The check of the cancellation link drops
 * the whole row, so that no label is left without a link.
 */
const Confirmation = ({ slot }: { slot: BookedSlot }) => (
  <Alert severity="success" role="note" sx={readableLinks}>
    {describeBookedSlot(slot)}
    {slot.location && <div>Location: {slot.location}</div>}
    <div>
      <ExternalLink href={slot.meetingLink}>Join meeting</ExternalLink>
    </div>
    {isSafeLink(slot.cancelLink) && (
      <div>
        Cancellation link: <ExternalLink href={slot.cancelLink} />
      </div>
    )}
  </Alert>
)
