/*
 * Lets a client move a booking with nothing but the id and token in its link. Rescheduling loads
 * the booking and turns away links and visits that cannot be used; TimeChoice then offers the
 * slots of one day and sends the chosen start. Before and after saving, the booking's latest time
 * can be compared with the wanted one. Success leads to the confirmation page.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useNavigate } from 'react-router'
import { todayIn } from '@/core/dates/formatDate'
import { formatLongDate } from '@/core/dates/zonedMoment'
import { useEmbedParams, withEmbedQuery } from '@/core/hosts/embed'
import { errorStatus } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { formatDollars } from '@/core/money/formatMoney'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { notify } from '@/core/ui/notify'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { CallButton } from '../common/CallButton'
import { canChange, VISIT_OVER } from '../common/canChange'
import { movedMeanwhile } from '../common/movedMeanwhile'
import { useWayBack } from '../common/useWayBack'
import { moneyWords } from '../common/visitMoney'
import { newVisit, providerSlotsQuery } from '../shared/providerSlots'
import { useIsTaxAdded } from '../shared/publicSettings'
import { SlotPickerCalendar } from '../shared/slot_picker/SlotPickerCalendar'
import { SlotPickerChips } from '../shared/slot_picker/SlotPickerChips'
import { isSlotBookable, type PublicAvailabilitySlot } from '../shared/slot_picker/slotRules'
import { Amounts } from './Amounts'
import { type AppointmentLink, appointmentLinkApi } from './appointmentLinkApi'
import { LinkedPage } from './LinkedPage'
import { type LinkedVisit, linkedVisit, startText } from './linkedVisit'
import { ShownTime } from './ShownTime'
import { isCompleteLink, useAppointmentLink } from './useAppointmentLink'

/** Moves a booking to another time by its link, without a session. */
export function ReschedulePage({ slugOverride }: { slugOverride?: string }) {
  const link = useAppointmentLink(slugOverride)
  // The key remounts everything below when the slug, booking or token changes, so a day and time
  // picked for one booking cannot be carried over to another.
  return (
    <LinkedPage slug={link.slug} title="Reschedule">
      <Rescheduling key={[link.slug, link.bookingId, link.token].join(' ')} link={link} />
    </LinkedPage>
  )
}

function Rescheduling({ link }: { link: AppointmentLink }) {
  const load = useQuery({
    queryKey: ['booking-to-move', link],
    async queryFn() {
      const body = await appointmentLinkApi.readForMove(link)
      // The company's phone comes with the same answer and travels with the visit, ready for the
      // call buttons.
      return { ...linkedVisit(body, link.bookingId), phone: body.company?.phone }
    },
    enabled: isCompleteLink(link),
  })
  // Must come before the checks on the query: it is disabled for such a link, has no data, and
  // would end in the loading failure below.
  if (!isCompleteLink(link)) return <Alert severity="error">Invalid reschedule link.</Alert>
  if (load.isLoading) return <LoadingPage label="Loading booking" />
  // Tests the data and not the error, so a failed background refresh leaves the form standing on
  // the booking already loaded.
  if (!load.data) return <FailureAlert of={load} fallback="Could not load booking details." onRetry={load.refetch} />
  if (!canChange(load.data))
    return (
      <Alert severity="info">
        {load.data.ending === 'Cancelled' ? 'This booking has been cancelled.' : VISIT_OVER}
      </Alert>
    )
  return <TimeChoice link={link} visit={load.data} />
}

interface NewTime {
  date: string
  start_time: string
}

/**
 * One empty set outside the component gives the calendar the same object on each render.
 */
const NO_MARKS: ReadonlySet<string> = new Set()

function TimeChoice({ link, visit }: { link: AppointmentLink; visit: LinkedVisit & { phone: unknown } }) {
  const { slug, bookingId, token } = link
  const { basePath } = siteAddress(slug)
  const navigate = useNavigate()
  const goBack = useWayBack(slug)
  const embed = useEmbedParams()
  const isTaxAdded = useIsTaxAdded(slug)

  const { serviceId, providerId, shown } = visit
  const today = todayIn(shown.zone)
  // The visit's day is only the starting value; a later reload of the booking does not move the
  // calendar away from the day being viewed. Without a date it opens on today in the visit's zone.
  const [date, setDate] = useState(visit.date || today)
  const [time, setTime] = useState('')
  const [isIncomplete, setIsIncomplete] = useState(false)
  // newVisit is handed over uncalled, so React runs it on mount and the slot queries of this page
  // keep sharing its result.
  const [visitOfPage] = useState(newVisit)
  // The date is part of the request, so choosing another day loads its slots. The booking and its
  // token go along as the one being moved. Without a service or provider id nothing is asked, and
  // the slot list stays empty.
  const day = useQuery({
    ...providerSlotsQuery(visitOfPage, {
      ...{ slug, serviceId, providerId, date },
      moving: { appointment_id: bookingId, token },
    }),
    enabled: Boolean(serviceId && providerId),
  })
  const slots = (day.data ?? []).filter(isSlotBookable)
  // Both day and start must match: with a visit on Monday at 10:00, Tuesday's 10:00 is not its own
  // slot.
  const isOwn = ({ start_time }: PublicAvailabilitySlot) => date === visit.date && start_time === visit.time
  // Looked up anew in the current slots on each render. If 10:00 was picked and a refresh leaves
  // 09:00 and 11:00, this becomes undefined and confirm will not send the lost time.
  const chosen = slots.find(({ start_time }) => start_time === time)?.start_time
  // The first slot that names a zone decides the label; an empty day falls back to the visit's
  // zone.
  const zone = slots.find(({ timezone }) => timezone)?.timezone ?? shown.zone

  const isAt = (to: NewTime, found: LinkedVisit) => found.date === to.date && found.time === to.start_time
  // One comparison serves two checks on a fresh read of the booking. If 14:00 is wanted and the
  // booking already stands there, questionBefore has nothing to ask and findDone answers true. If
  // it stands elsewhere, movedMeanwhile gets the start shown on this page and the latest one to
  // compare.
  const saving = useAction({
    read: async () => linkedVisit(await appointmentLinkApi.readForMove(link), bookingId),
    questionBefore: (to, latest) =>
      isAt(to, latest) ? null : movedMeanwhile(startText(visit), startText(latest), 'Confirm new slot'),
    mutationFn: async (to: NewTime) => void (await appointmentLinkApi.move(link, to)),
    findDone: (to, latest) => isAt(to, latest),
    isRepeatable: true,
    once: true,
    onSuccess() {
      notify('Rescheduled!', { variant: 'success' })
      // The token goes along because the next page is opened by link as well. Replacing the
      // history entry keeps Back from returning to this form with the old time.
      const query = withEmbedQuery(new URLSearchParams({ token }).toString(), embed)
      navigate(`${basePath}/booking-confirmation/${encodeURIComponent(bookingId)}?${query}`, { replace: true })
    },
  })

  // The time has to be cleared with the day: a 10:00 picked on Monday would otherwise match
  // Tuesday's 10:00 and count as chosen. The reset drops the failure of an earlier attempt.
  function openDay(chosenDay: string) {
    setDate(chosenDay)
    setTime('')
    saving.reset()
  }

  function confirm() {
    // Sets or clears the warning with each press, and nothing is sent without a chosen slot.
    setIsIncomplete(!chosen)
    if (chosen) saving.run({ date, start_time: chosen })
  }

  // The notice about no free slots uses every, which is true for an empty list and also when the
  // visit's own slot is the only one left. A phone button joins it, and again when saving fails
  // with status 403.
  return (
    <Card sx={{ display: 'grid', gap: 3, p: { xs: 2, sm: 4 } }}>
      <div>
        <Typography variant="h4" component="h1">
          Reschedule — {visit.service || 'Service'}
        </Typography>
        <Typography sx={{ mt: 1 }}>
          Current time: <ShownTime {...shown} />
        </Typography>
      </div>
      <SlotPickerCalendar date={date} today={today} freeDates={NO_MARKS} onSelect={openDay} />
      <Box component="section" sx={{ display: 'grid', gap: 1.5 }}>
        <Typography component="h2" variant="h6">
          Select a time:
        </Typography>
        <Typography sx={{ fontWeight: 600 }}>Showing: {formatLongDate(date)}</Typography>
        <Typography variant="body2">Times are shown in {zone}.</Typography>
        {day.isLoading && <LoadingRows label="Loading available times" rows={2} />}
        <FailureAlert of={day} fallback="Unable to load availability." onRetry={day.refetch} />
        {!day.isLoading && !day.error && slots.every(isOwn) && (
          <>
            <Alert severity="info">No free slots for this day.</Alert>
            <CallButton phone={visit.phone} />
          </>
        )}
        <SlotPickerChips
          slots={slots}
          chosen={chosen ?? ''}
          isOwn={isOwn}
          onChoose={(start) => {
            // A new choice makes both the warning and the last failure out of date.
            setTime(start)
            setIsIncomplete(false)
            saving.reset()
          }}
        />
      </Box>
      <Amounts rows={moneyWords(visit.money, formatDollars, isTaxAdded).rows} />
      {isIncomplete && <Alert severity="warning">Pick a date & time first.</Alert>}
      <FailureAlert of={saving} fallback="Reschedule failed. Please pick another slot." />
      {errorStatus(saving.error) === 403 && <CallButton phone={visit.phone} />}
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1.5 }}>
        <Button variant="contained" size="large" disabled={saving.isPending} onClick={confirm}>
          {saving.isPending ? 'Saving…' : 'Confirm new slot'}
        </Button>
        <Button size="large" onClick={goBack}>
          Back
        </Button>
      </Box>
    </Card>
  )
}
