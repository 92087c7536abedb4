/*
 * Lets a visitor pick a day in a calendar and then one of that day's free times, shown as buttons
 * and, on a small screen, in a bottom sheet too. The day, the free times and the choice live in
 * `useSlotPicker`; the panel turns them into labels and passes clicks back. Without `onChange` it
 * stands alone: it starts with a time highlighted, leads the visitor on to the times and has its
 * own buttons, of which Continue runs `proceed`. With `onChange` it reports each click to the form
 * around it and leaves the rest to that form.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Chip from '@mui/material/Chip'
import type { Theme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import useMediaQuery from '@mui/material/useMediaQuery'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { formatPickerDate } from '@/core/dates/datePatterns'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { formatDollars } from '@/core/money/formatMoney'
import { appendQueryParams } from '@/core/session/landing'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { chosenBefore } from '../../common/serviceAddress'
import type { PublicService } from '../publicService'
import { useTenantCurrency } from '../useTenantCurrency'
import { SlotPickerCalendar } from './SlotPickerCalendar'
import { SlotPickerChips } from './SlotPickerChips'
import { SlotPickerNotice } from './SlotPickerNotice'
import { SlotPickerSheet } from './SlotPickerSheet'
import { TakenTime } from './TakenTime'
import { useGuidedView } from './useGuidedView'
import { type Id, type StartTime, useSlotPicker } from './useSlotPicker'

/** A start time on the clock of its zone. */
export interface ChosenSlot extends StartTime {
  /**
   * The slot's own zone where it names one, otherwise the zone that the picker shows.
   */
  timezone: string
}

/**
 * Whether `onChange` is given decides how the panel behaves. `earlier` counts only on the first
 * render, because the picker takes it as its initial state.
 */
export interface SlotPickerProps {
  companySlug: string
  artistId: Id
  serviceId: Id
  departmentId?: Id
  /** What the provider takes for it, in major units; without it the service's own price is shown. */
  price?: number
  /** The time that was chosen before. */
  earlier?: StartTime
  /** Takes the chosen time; without it the tenant's booking page opens. */
  onSlotSelect?: (slot: ChosenSlot) => void
  /**
   * For a form around the picker: it has the highlighted time at once. The picker then chooses no time and moves nothing by
   * itself, and has no buttons of its own.
   */
  onChange?: (slot: ChosenSlot | null) => void
}

/** What an embedded site's pages hand on in their addresses: that they are embedded, and in which look. */
const EMBED_PARAMS = ['embed', 'primary', 'text', 'h', 'b', 'link', 'hfont', 'bfont', 'cardbg']

export function SlotPickerPanel({ onSlotSelect, onChange, ...given }: SlotPickerProps) {
  const { companySlug: slug, artistId, serviceId, departmentId } = given
  const isAlone = !onChange
  const { search, state } = useLocation()
  // A time kept in the history entry wins over the one from the props, and that one over
  // `chosenBefore()`. This way a visitor who comes back finds their last choice, even if the
  // caller still passes an older one.
  const picker = useSlotPicker({
    ...{ slug, artistId, serviceId, departmentId },
    earlier: state?.chosenSlot ?? given.earlier ?? chosenBefore(),
    startsWithFirst: isAlone,
  })
  const { date, slots, chosen, zone } = picker

  const navigate = useNavigate()
  const isSmall = useMediaQuery((theme: Theme) => theme.breakpoints.down('sm'))
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const isReady = slots.length > 0
  // The day is passed on only once its times are there, so that the view does not move to an empty
  // list. On a small screen the sheet brings the times up, and inside a form nothing may take the
  // focus, so both pass false.
  const view = useGuidedView(isReady && isAlone && !isSmall && date)

  // Builds the full slot from a start time of the day that is shown. It takes the time as an
  // argument because a click handler still sees the `chosen` of the render before the click.
  function slotAt(start_time: string): ChosenSlot {
    const slot = slots.find((one) => one.start_time === start_time)
    return { date, start_time, timezone: slot?.timezone || zone }
  }

  // Runs only from the Continue button, which is disabled while `chosen` is empty, so there is a
  // real time to hand over. The current history entry must be replaced before the booking page is
  // opened, or the choice would not be stored on the page that the visitor returns to.
  function proceed() {
    const slot = slotAt(chosen)
    // Whoever comes back to this page finds the time that was chosen last.
    navigate({ search }, { state: { ...state, chosenSlot: slot }, replace: true })
    // A caller that takes the slot decides itself what comes next; the booking page is then not
    // opened.
    if (onSlotSelect) return onSlotSelect(slot)
    const present = new URLSearchParams(search)
    // Reads each name from the present address, with null for those that are not in it, so that an
    // embedded page keeps its look on the next one.
    const look = Object.fromEntries(EMBED_PARAMS.map((name) => [name, present.get(name)]))
    // The slot is spread last and adds `date`, `start_time` and `timezone` to the address of the
    // booking page.
    const choice = { ...look, employee_id: artistId, service_id: serviceId, ...slot }
    navigate(appendQueryParams(`${siteAddress(slug).basePath}/book`, choice))
  }

  const dateLabel = formatPickerDate(date)
  const dayName = date === picker.today ? 'today' : `on ${dateLabel}`
  const count = `${slots.length} ${slots.length === 1 ? 'slot' : 'slots'}`
  const summary = isReady ? `${count} available on ${dateLabel}` : 'No slots for this day'
  // Without this check, "No slots" would be shown and read out while the day is still loading or
  // after it has failed.
  const isKnown = !picker.isLoading && !picker.error
  // A function, since a small screen renders the times twice: in the column and, one a row, in the
  // sheet. Both copies share the same choice and the same handler.
  const chips = (isList: boolean) => (
    <SlotPickerChips
      slots={slots}
      chosen={chosen}
      isOwn={picker.isOwn}
      isList={isList}
      onChoose={(time) => {
        picker.choose(time)
        // Gets the clicked `time`, not `chosen`, which changes only with the next render.
        onChange?.(slotAt(time))
        setIsSheetOpen(false)
      }}
    />
  )

  return (
    <Box {...view.watched} sx={{ display: 'grid', gap: 2 }}>
      <PickerHeading slug={slug} serviceId={serviceId} price={given.price} zone={zone}>
        {isKnown && (isReady ? `${slots.length} slot(s) ${dayName}` : 'No slots for selected day')}
      </PickerHeading>
      <Box
        sx={{ display: 'grid', gridTemplateColumns: { md: 'minmax(0, 340px) minmax(0, 1fr)' }, gap: { xs: 2, md: 4 } }}
      >
        <div>
          <SlotPickerCalendar
            date={date}
            today={picker.today}
            freeDates={picker.freeDates}
            onSelect={(day) => {
              // Marks the click as a wish to be led on. The press that began it has already
              // counted as a touch: with a press at 1000 ms and the click at 1080 ms, the request
              // is the later one and the view moves; a key pressed at 1200 ms would stop it.
              view.ask()
              picker.openDay(day)
              // A time of the day before does not hold for the new day, so the form must drop it.
              onChange?.(null)
              // Set before the new day's times are known. The sheet also waits for `canOpen`, so
              // it opens when they arrive and stays shut on a day without any.
              setIsSheetOpen(true)
            }}
          />
        </div>
        <Box ref={view.times} sx={{ display: 'grid', gap: 2, alignContent: 'start' }}>
          <Typography component="h4" sx={{ fontWeight: 600, textAlign: 'center' }}>
            Available times for {dateLabel}
          </Typography>
          <FailureAlert of={picker} fallback="Unable to load availability." onRetry={picker.retry} />
          {picker.isLoading && <LoadingRows label="Loading available times" rows={3} />}
          {isKnown && !isReady && <Alert severity="info">No free slots for this day.</Alert>}
          {isReady && picker.lost && <TakenTime time={picker.lost} />}
          {chips(false)}
        </Box>
      </Box>
      <SlotPickerNotice>{isKnown && summary}</SlotPickerNotice>
      {isSmall && (
        <SlotPickerSheet
          title="Select a time"
          zone={zone}
          isOpen={isSheetOpen}
          canOpen={isReady}
          onOpen={() => setIsSheetOpen(true)}
          onClose={() => setIsSheetOpen(false)}
        >
          {chips(true)}
        </SlotPickerSheet>
      )}
      {isAlone && (
        <Box sx={{ display: 'flex', flexDirection: { xs: 'column', sm: 'row-reverse' }, gap: 1.5 }}>
          <Button variant="contained" size="large" disabled={!chosen} onClick={proceed}>
            Continue
          </Button>
          <Button size="large" onClick={() => navigate(-1)}>
            Back
          </Button>
        </Box>
      )}
    </Box>
  )
}

interface HeadingProps extends Pick<SlotPickerProps, 'serviceId' | 'price'> {
  slug: string
  zone: string
  /** What there is on the chosen day, once that is known. */
  children: string | false
}

function PickerHeading({ slug, serviceId, price, zone, children }: HeadingProps) {
  const currency = useTenantCurrency(slug)
  // The id is made a string in the key, so that 5 and "5" share one cached answer.
  const { data: service } = useQuery({
    queryKey: ['public-service', slug, String(serviceId)],
    queryFn: () => publicSiteApi.getService<PublicService | null>(slug, serviceId),
  })
  // `??` and not `||`, so that a provider's price of 0 is shown as 0 and not replaced by the
  // service's price.
  const cost = price ?? service?.base_price
  return (
    <>
      <Typography variant="h6" component="h3">
        Choose a time — {service?.name || 'Selected Service'}
      </Typography>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
        <Chip size="small" color="primary" label={`TZ: ${zone}`} />
        {currency && typeof cost === 'number' && <Chip size="small" label={`Base ${formatDollars(cost, currency)}`} />}
        {children && <Chip size="small" label={<bdi>{children}</bdi>} />}
      </Box>
    </>
  )
}
