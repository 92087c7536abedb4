/*
 * Leads the visitor from a day to a time to a provider, then navigates to the booking page. The
 * useServiceTimes hook supplies the date, the free times and the chosen time, and useGuidedView is
 * told which part to show next; the component itself keeps which sheet is open and where it is
 * already heading. Wide screens show the providers inside the dialog, small ones in a sheet. A
 * time with a single bookable provider skips the provider step and goes straight to booking.
 */
import Close from '@mui/icons-material/Close'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import Dialog from '@mui/material/Dialog'
import DialogActions from '@mui/material/DialogActions'
import DialogContent from '@mui/material/DialogContent'
import DialogTitle from '@mui/material/DialogTitle'
import IconButton from '@mui/material/IconButton'
import type { Theme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import useMediaQuery from '@mui/material/useMediaQuery'
import { useRef, useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { formatLongDate } from '@/core/dates/zonedMoment'
import { useEmbedParams } from '@/core/hosts/embed'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { bookingAddress } from '../availability/bookingAddress'
import { type MergedTimeSlot, slotOf, type TimeProvider } from '../availability/mergedTimes'
import { ProviderChooser } from '../availability/ProviderChooser'
import { TimeButtons } from '../availability/TimeButtons'
import { providersText } from '../availability/timeLabels'
import { randomKey } from '../checkout/sending/idempotencyKey'
import type { ServicePlace } from '../common/serviceAddress'
import type { PublicProvider, PublicService } from '../shared/publicService'
import { SlotPickerCalendar } from '../shared/slot_picker/SlotPickerCalendar'
import { SlotPickerNotice } from '../shared/slot_picker/SlotPickerNotice'
import { SlotPickerSheet } from '../shared/slot_picker/SlotPickerSheet'
import { isSlotBookable } from '../shared/slot_picker/slotRules'
import { TakenTime } from '../shared/slot_picker/TakenTime'
import { useGuidedView } from '../shared/slot_picker/useGuidedView'
import { ProviderPrice } from './ProviderPrice'
import { useServiceTimes } from './useServiceTimes'

interface Props {
  place: ServicePlace
  service: PublicService
  providers: PublicProvider[]
  onClose: () => void
}

const timesAvailable = (count: number) => `${count} ${count === 1 ? 'time' : 'times'} available`

/** Chooses a day, a time and who performs the service; then the booking page takes over. */
export function AvailabilityDialog({ place, service, providers, onClose }: Props) {
  // Decides between sheets and sections, while isFull below only stretches the dialog. Between the
  // sm and md breakpoints the dialog is therefore full-screen but has no sheets.
  const isSmall = useMediaQuery((theme: Theme) => theme.breakpoints.down('sm'))
  const isFull = useMediaQuery((theme: Theme) => theme.breakpoints.down('md'))
  const navigate = useNavigate()
  const location = useLocation()
  const embed = useEmbedParams()

  // Small screens show the next step in a sheet above the last one, so there nothing is chosen for the visitor.
  const choice = useServiceTimes({ place, service, providers, startsWithFirst: !isSmall })
  // The time is null until one is chosen; the providers section, its jump button and the main
  // action at the bottom all depend on that.
  const { date, day, free, time } = choice
  // One value for both sheets, so opening one closes the other.
  const [sheet, setSheet] = useState<'times' | 'providers' | null>(null)
  // The hook gets a date only on wider screens and once that day has free times; otherwise it gets
  // false.
  const view = useGuidedView(!isSmall && free.length > 0 && date)

  // Both calls run at every width. The sheet state shows only on small screens, where the sheets
  // are rendered, and the section behind view.providers exists only on wider ones.
  function showProviders() {
    setSheet('providers')
    view.showProviders()
  }
  function showTimes() {
    setSheet('times')
    view.showTimes()
  }

  // The sheet is requested before the new day's times need to be there; its canOpen follows
  // free.length, so an empty day does not count as ready to open.
  function openDay(chosen: string) {
    view.ask()
    choice.openDay(chosen)
    setSheet('times')
  }

  // A ref and not state, because a second tap may arrive before the next render and must already
  // see what the first one wrote.
  const leavingFor = useRef('')

  function book(chosen: MergedTimeSlot, provider: TimeProvider) {
    const address = bookingAddress(place, embed, chosen, provider)
    // A second tap may come before the next page does.
    if (leavingFor.current === address) return
    // Only a repeat of the same address is stopped; a choice that leads to another address still
    // goes through.
    leavingFor.current = address
    // Whoever comes back finds the time that was chosen last, and another one takes its place.
    const [choiceId, lastChoice] = [randomKey(), location.state?.choiceId]
    // Spreading the old state keeps whatever else this history entry carries. The earlier choiceId
    // has been read above, before the new one replaces it here.
    const state = { ...location.state, chosenSlot: slotOf(chosen, provider), choiceId }
    // Must run before the next navigate: it stores the choice in the entry of this page, to be
    // found on the way back. After the push, replace would overwrite the booking page's entry
    // instead.
    navigate(location, { state, replace: true })
    // The first choice sends its own id, say A, and no lastChoice. Coming back and choosing again
    // sends B with lastChoice A, which links the new choice to the one it replaces.
    navigate(address, { state: { choiceId, lastChoice } })
  }

  // Handles a click on a time, from the section as well as from the sheet. With one bookable
  // provider it books at once; with several, or none, it selects the time and moves on to the
  // providers.
  function pick(chosen: MergedTimeSlot) {
    // Providers that cannot be booked do not count: of three with one bookable, "only" is that one
    // and "others" is empty, so there is nothing left to ask.
    const [only, ...others] = chosen.providers.filter(isSlotBookable)
    if (only && !others.length) return book(chosen, only)
    choice.pick(chosen.key)
    showProviders()
  }

  // On small screens these buttons appear twice, in the section and as a list in the sheet. Both
  // use pick, so the rule for a single provider holds in either place.
  const timeButtons = (isList: boolean) => (
    <TimeButtons day={day} date={date} selectedKey={time?.key ?? null} onSelect={pick} isList={isList} />
  )
  // The sheet renders this even while no time is chosen, so ProviderChooser has to accept a null
  // time. It calls book directly and must pass the time first and the provider second.
  const chooser = (isDrawer: boolean) => (
    <ProviderChooser
      time={time}
      zone={day.zone}
      serviceName={service.name}
      priceOf={(id) => <ProviderPrice slug={place.slug} service={service} providerId={id} />}
      onChoose={book}
      isDrawer={isDrawer}
    />
  )

  // Escape and a click on the backdrop are ignored while view.isMoving() holds; the Close and
  // Cancel buttons call onClose regardless. The count of times stays blank after an error, so a
  // failed day is not announced as having 0 times.
  return (
    <Dialog
      open
      fullWidth
      maxWidth="md"
      fullScreen={isFull}
      onClose={() => view.isMoving() || onClose()}
      aria-labelledby="choose-time"
      {...view.watched}
    >
      <Box sx={{ display: 'flex', alignItems: 'center', pr: 1 }}>
        <DialogTitle id="choose-time" sx={{ flexGrow: 1 }}>
          Select a Time Slot
        </DialogTitle>
        <IconButton aria-label="Close" onClick={onClose}>
          <Close />
        </IconButton>
      </Box>
      <DialogContent dividers sx={{ display: 'grid', gap: 2, alignContent: 'start' }}>
        <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1 }}>
          <Typography component="h3" variant="h6" sx={{ flexGrow: 1 }}>
            Choose a time — {service.name || 'Selected service'}
          </Typography>
          <Chip size="small" color="primary" label={`TZ: ${day.zone}`} />
          <Chip
            size="small"
            label={
              <bdi>
                {providers.length} {providers.length === 1 ? 'provider' : 'providers'}
              </bdi>
            }
          />
        </Box>
        <Box sx={{ display: 'grid', gridTemplateColumns: { md: '340px minmax(0, 1fr)' }, gap: { xs: 2, md: 4 } }}>
          <div>
            <SlotPickerCalendar date={date} today={choice.today} freeDates={choice.freeDates} onSelect={openDay} />
            <FailureAlert
              of={choice.published}
              fallback="The days with free times could not be marked."
              onRetry={choice.published.refetch}
            />
          </div>
          <Box sx={{ display: 'grid', gap: 2, alignContent: 'start' }}>
            <Box ref={view.times} component="section" aria-label="Available times" sx={{ display: 'grid', gap: 1.5 }}>
              <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 2 }}>
                <Typography sx={{ fontWeight: 600 }}>Showing: {formatLongDate(date)}</Typography>
                <Typography>
                  <bdi>{day.isLoading ? 'Loading…' : !day.error && timesAvailable(free.length)}</bdi>
                </Typography>
              </Box>
              {choice.lost && <TakenTime time={choice.lost} />}
              {timeButtons(false)}
            </Box>
            {time && (
              <Button onClick={showProviders} sx={{ justifySelf: 'start' }}>
                Jump to providers
              </Button>
            )}
            {time && !isSmall && (
              <Box
                ref={view.providers}
                component="section"
                aria-label="Providers"
                sx={{ borderTop: 1, borderColor: 'divider', pt: 2 }}
              >
                {chooser(false)}
              </Box>
            )}
          </Box>
        </Box>
        <SlotPickerNotice>
          {choice.isKnown && (free.length ? timesAvailable(free.length) : 'No times available for this date')}
        </SlotPickerNotice>
        <SlotPickerNotice>{time && providersText(time)}</SlotPickerNotice>
        {isSmall && (
          <>
            <SlotPickerSheet
              title="Available times"
              label="Choose a time"
              zone={day.zone}
              isOpen={sheet === 'times'}
              canOpen={free.length > 0}
              onOpen={() => setSheet('times')}
              onClose={() => setSheet(null)}
            >
              {timeButtons(true)}
            </SlotPickerSheet>
            <SlotPickerSheet
              title="Choose a provider"
              zone={day.zone}
              maxHeight="85vh"
              isOpen={sheet === 'providers'}
              canOpen={time !== null}
              onOpen={() => setSheet('providers')}
              onClose={() => setSheet(null)}
            >
              {chooser(true)}
            </SlotPickerSheet>
          </>
        )}
      </DialogContent>
      <DialogActions sx={{ px: 3, py: 2 }}>
        <Button onClick={onClose}>Cancel</Button>
        <Button variant="contained" onClick={time ? showProviders : showTimes}>
          {time ? 'Go to providers' : 'Select a time'}
        </Button>
      </DialogActions>
    </Dialog>
  )
}
