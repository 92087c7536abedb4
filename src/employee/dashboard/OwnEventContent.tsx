/*
 * Draws the inside of one event in the employee's calendar. Own slots and overlays look different,
 * but both take their label and tone from `KINDS` and keep the fuller text in a tooltip.
 */
import { SlotEvent } from '@/scheduling/shared/slot_calendar/SlotCalendar'
import { joined, timesText } from '@/scheduling/shared/slot_calendar/slotDay'
import { type CalendarItem, type CalendarSlot, isOwnSlot, KINDS, type Overlay } from './ownCalendar'

/**
 * A leave shows its label without times, which are then found only in the tooltip. Bookings show
 * both, as in "Client Booking • 09:00–10:00".
 */
function OverlayContent({ overlay }: { overlay: Overlay }) {
  const { label, tone } = KINDS[overlay.kind]
  const times = timesText(overlay)
  return (
    <SlotEvent tone={tone} tooltip={joined('\n', [label, times, overlay.candidate_name])}>
      <strong>{overlay.title}</strong>
      <span>{overlay.kind === 'leave' ? label : `${label} • ${times}`}</span>
    </SlotEvent>
  )
}

/**
 * A free slot leads with its times, a taken one with its title. The title is empty for a reserved
 * slot without a service, so the label "Reserved" stands in.
 */
function SlotContent({ slot }: { slot: CalendarSlot }) {
  const { kind, title, service_name } = slot
  const { label, tone } = KINDS[kind]
  const times = timesText(slot)
  const tooltip = joined('\n', [title, times, service_name && `Service: ${service_name}`])
  return kind === 'available' ? (
    <SlotEvent tone={tone} tooltip={tooltip}>
      <span>
        <span className="slot-tag">{label}</span> {times}
      </span>
      {service_name && <span>{service_name}</span>}
    </SlotEvent>
  ) : (
    <SlotEvent tone={tone} tooltip={tooltip}>
      <strong>{title || label}</strong>
      <span>{kind === 'meeting' ? `${label} • ${times}` : times}</span>
    </SlotEvent>
  )
}

export const ownEventContent = (item: CalendarItem) =>
  isOwnSlot(item) ? <SlotContent slot={item} /> : <OverlayContent overlay={item} />
