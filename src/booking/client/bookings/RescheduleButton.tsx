import Button from '@mui/material/Button'
import { inNewTab } from '@/core/ui/ExternalLink'
import type { ClientPortalBooking } from './clientBooking'

/** Opens the page on which the client moves the booking; nothing for one that cannot be moved. */
export const RescheduleButton = ({ booking: { reschedule_link } }: { booking: ClientPortalBooking }) =>
  reschedule_link ? (
    <Button variant="outlined" {...inNewTab(reschedule_link)} sx={{ justifySelf: 'start' }}>
      Reschedule
    </Button>
  ) : null
