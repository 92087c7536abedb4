/*
 * Renders the form with which the desk books a service for a client. State and rules come from
 * `useBookForClient`; this component lays them out and sends edits back through `change`. The
 * choices build on each other: a service opens the employee field, and an employee opens the slot
 * picker, provided the slug is loaded and no step is missing. Sending runs `creation`, whose
 * result feeds both BookingResult and, if a link was made, BookingLinkBox.
 */
import Alert from '@mui/material/Alert'
import CircularProgress from '@mui/material/CircularProgress'
import MuiLink from '@mui/material/Link'
import TextField from '@mui/material/TextField'
import { Link } from 'react-router'
import { AvailabilitySlotPicker, type ChosenSlot } from '@/booking/shared/slot_picker/AvailabilitySlotPicker'
import { SendButton } from '@/core/money/SendButton'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SearchSelect } from '@/core/ui/form/SearchSelect'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { hubPanelPath } from '@/manager/shared/managerViews'
import { BookingLinkBox, BookingResult, REQUIRE_PAYMENT } from './BookingResult'
import { useBookForClient } from './useBookForClient'

/**
 * A new service clears employee and slot, and a new employee clears the slot, so a time is not
 * kept for somebody it was not offered for. The link checkbox is hidden while payment is required,
 * but its value stays in the form.
 */
export function BookForClient() {
  const state = useBookForClient()
  const { form, change, creation, slug, price, currency } = state
  // With nothing missing all three are undefined, so the notice is left out and the picker may
  // show. Otherwise `missing` names the panel to link to, and for "services" or "assignServices"
  // it also disables the field that would have no options.
  const [missing, missingText, mendLabel] = state.missing ?? []
  const { serviceId, employeeId, slot } = form
  // Gives a text field its value and handler by form key. Autocomplete is off because the details
  // belong to the caller and not to the person at the desk.
  const text = (name: 'name' | 'email' | 'phone') => ({
    autoComplete: 'off',
    value: form[name],
    onChange: ({ target }: { target: { value: string } }) => change({ [name]: target.value }),
  })

  // Picking a time starts a new booking, so the last outcome is dropped and does not stand beside
  // the next caller's time. An unknown outcome is kept: that booking may exist, and its warning
  // must stay until this is settled.
  function chooseSlot(chosen: ChosenSlot | null) {
    change({ slot: chosen })
    if (!creation.isUnknown) creation.reset()
  }

  // The picker's key joins slug, service, employee and attempt, so a change in one of them mounts
  // a new picker with fresh times. After a refusal attempt goes from 0 to 1 while the rest stays
  // equal, and `earlier` opens it on the lost day. Links to missing steps open a new tab, which
  // keeps what was typed here.
  return (
    <Section title="Book a Service for Client">
      <FailureAlert
        error={state.listsError}
        fallback="Unable to load reference data"
        words="fixed"
        onRetry={state.reloadLists}
      />
      <FailureAlert
        of={slug}
        fallback="Unable to load company slug for booking availability."
        words="fixed"
        onRetry={slug.refetch}
      />
      <AutoGrid>
        <SearchSelect
          label="Service"
          options={state.serviceOptions}
          loading={state.areListsLoading}
          disabled={missing === 'services'}
          value={serviceId}
          onChange={(id) => change({ serviceId: id, employeeId: null, slot: null })}
        />
        <SearchSelect
          label="Employee"
          options={state.employeeOptions}
          loading={state.areListsLoading}
          disabled={!serviceId || missing === 'assignServices'}
          value={employeeId}
          onChange={(id) => change({ employeeId: id, slot: null })}
        />
        <SwitchField
          checkbox
          label="Show archived employees"
          value={state.includeArchived}
          onChange={state.setIncludeArchived}
        />
      </AutoGrid>
      {employeeId && slug.isPending && <Alert severity="info">Loading booking availability…</Alert>}
      {missing && (
        <Alert severity="info">
          {missingText}{' '}
          <MuiLink component={Link} to={hubPanelPath(missing)} target="_blank">
            {mendLabel}
          </MuiLink>
        </Alert>
      )}
      {serviceId && employeeId && slug.data && !missing && (
        <AvailabilitySlotPicker
          key={[slug.data, serviceId, employeeId, state.picker.attempt].join(':')}
          companySlug={slug.data}
          artistId={employeeId}
          serviceId={serviceId}
          price={price}
          earlier={{ date: state.picker.date, start_time: '' }}
          onChange={chooseSlot}
        />
      )}
      <AutoGrid>
        <TextField label="Client Name" {...text('name')} />
        <TextField label="Client Email" type="email" {...text('email')} />
        <TextField label="Phone (optional)" type="tel" {...text('phone')} />
      </AutoGrid>
      <div>
        <SwitchField
          checkbox
          label={REQUIRE_PAYMENT}
          value={form.requirePayment}
          onChange={(requirePayment) => change({ requirePayment })}
        />
        {!form.requirePayment && (
          <SwitchField
            checkbox
            label={`Create hosted payment link after booking${price > 0 ? ` (${price.toFixed(2)} ${currency})` : ''}`}
            value={form.createLink}
            onChange={(createLink) => change({ createLink })}
          />
        )}
      </div>
      {slot && (
        <Alert severity="info" role="status">
          Selected {slot.date} {slot.start_time}
        </Alert>
      )}
      <BookingResult creation={creation} />
      <Row>
        <SendButton
          action={creation}
          busyLabel="Booking…"
          startIcon={creation.isPending && <CircularProgress size={16} color="inherit" aria-hidden />}
          onSend={() => creation.run()}
        >
          Create Booking
        </SendButton>
      </Row>
      {creation.data?.link && <BookingLinkBox appointmentId={creation.data.appointmentId} link={creation.data.link} />}
    </Section>
  )
}
