/*
 * Edits one service in a dialog, or creates one if the service has no id. formOf turns the service
 * into complete form values, the fields work on one shared form, and `save` sends the whole form
 * on with the seats and the category put in order. BookingSettings gets that same form, so its
 * choices belong to the same save. Prices and lengths that employees have of their own appear as
 * hints under the matching fields.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import type { UseFormReturn } from 'react-hook-form'
import { listed } from '@/core/i18n/listed'
import { serviceTexts } from '@/core/i18n/resources/en/manager.service'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { currencySign } from '@/core/money/formatMoney'
import { FormNumber, FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { optionsOf } from '@/core/ui/form/SelectField'
import { HelpLabel, WithHelp } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { type ServiceAssignment, serviceAssignmentsQuery } from '../common/serviceAssignment'
import { CategoryCombobox } from '../shared/CategoryCombobox'
import { newService, type Service } from '../shared/catalog'
import { catalogApi } from '../shared/catalogApi'
import type { CategoryEntry } from '../shared/categories'
import { serviceWrites } from './catalogWrites'
import { useEndedPackages, usePackageNames } from './packages'
import { Editor } from './parts'

interface Props {
  service: Service
  categories: CategoryEntry[]
  /**
   * Asks the parent to show the packages. The editor does not close itself for this, so unsaved
   * input stays.
   */
  onPackages: () => void
  onClose: () => void
}

/**
 * The spread of the service also copies fields that are present but null or undefined over the
 * defaults, which is why the last three are settled again. An empty mode becomes one_to_one, a
 * capacity of null or 0 becomes 1, and a missing package flag becomes false.
 */
const formOf = (service: Service): Service => ({
  ...newService,
  ...service,
  booking_mode: service.booking_mode || 'one_to_one',
  default_capacity: Number(service.default_capacity) || 1,
  allow_packages: Boolean(service.allow_packages),
})

/** Names the employees who have a price or a length of their own, which that of the service does not change. */
function useOwnTerms(serviceId: number | undefined) {
  const { dialog } = useTexts(serviceTexts)
  const { data = [] } = useQuery(serviceAssignmentsQuery)
  // Returns a function so that one read of the assignments serves both the price and the duration
  // hint.
  return (term: keyof Pick<ServiceAssignment, 'price_override' | 'duration_override'>) => {
    // A new service has no id and matches nothing; without that check, its undefined id would
    // equal that of an assignment without a service. The loose comparison with null drops null and
    // undefined but keeps 0, so an employee who works at a price of 0 is named.
    const own = data.filter((one) => serviceId && one.service?.id === serviceId && one[term] != null)
    // Puts the value behind the name, as in "Ann (45)" for a length of 45.
    const names = listed(own.map((one) => `${one.recruiter?.full_name} (${one[term]})`))
    // An empty list of names is returned as it is, so no sentence without names appears under the
    // field.
    return names && fill(dialog.ownTerms, { names })
  }
}

/**
 * Services read again pass through formOf just like the initial one. Otherwise the defaults it
 * fills in would look like differences between the two.
 */
export function ServiceEditor({ service, categories, onPackages, onClose }: Props) {
  const { buttons, columns, dialog, messages } = useTexts(serviceTexts)
  const ownTerms = useOwnTerms(service.id)

  /** Fields that the editor does not show go back as they came. */
  async function save(form: Service) {
    // Only now, so that a look at the other mode does not cost a class its seats.
    const default_capacity = form.booking_mode === 'group' ? Math.max(1, form.default_capacity) : 1
    // The two named fields must come after the spread to win over the form's values. A group
    // service with capacity 0 is sent with 1, and a one-to-one service that still holds 8 is sent
    // with 1 as well. " Hair " goes out as "Hair", and a missing category as an empty text.
    await serviceWrites.save(form.id, { ...form, default_capacity, category: form.category?.trim() ?? '' })
    return form.id ? messages.updated : messages.added
  }

  return (
    <Editor
      title={service.id ? dialog.editTitle : buttons.add}
      initial={formOf(service)}
      readLatest={async () => (await catalogApi.services()).map(formOf)}
      save={save}
      onClose={onClose}
    >
      {(form) => (
        <>
          <FormText control={form.control} name="name" label={columns.name} required />
          <CategoryCombobox
            categories={categories}
            value={form.watch('category')}
            onChange={(name) => form.setValue('category', name)}
          />
          <AutoGrid min={180}>
            <FormNumber
              control={form.control}
              name="duration"
              label={dialog.duration}
              helperText={ownTerms('duration_override')}
              required
              min={1}
            />
            <FormNumber
              control={form.control}
              name="base_price"
              label={fill(dialog.price, { sign: currencySign() })}
              helperText={ownTerms('price_override')}
              required
              min={0}
            />
          </AutoGrid>
          <FormText control={form.control} name="description" label={dialog.description} multiline rows={3} />
          <BookingSettings form={form} service={service} onPackages={onPackages} />
        </>
      )}
    </Editor>
  )
}

/**
 * Writes into the editor's form, while `service` stays the one that was opened. The warnings
 * therefore combine the unsaved switch with package data looked up for the opened service.
 */
function BookingSettings({
  form,
  service,
  onPackages,
}: {
  form: UseFormReturn<Service>
  service: Service
  onPackages: () => void
}) {
  const { columns, booking, packages } = useTexts(serviceTexts)
  // Watching makes the capacity field and the warnings follow the choices at once, before anything
  // is saved.
  const [mode, allowsPackages] = form.watch(['booking_mode', 'allow_packages'])
  // The warning below asks for exactly an empty text, so an undefined result does not claim that
  // packages are missing.
  const sold = usePackageNames(service.id)
  // Shown while the switch is off, and only if there is a text to show.
  const ended = useEndedPackages(service)

  return (
    <Section title={<HelpLabel label={booking.title} help={booking.titleHelp} />}>
      <Row sx={{ typography: 'body2' }}>
        <HelpLabel label={columns.mode} help={booking.modeHelp} />
        <SegmentedControl
          label={columns.mode}
          options={optionsOf(booking.modes)}
          value={mode}
          onChange={(next) => form.setValue('booking_mode', next)}
        />
      </Row>
      {mode === 'group' && (
        <WithHelp about={booking.capacity} help={booking.capacityHelp}>
          <FormNumber control={form.control} name="default_capacity" label={booking.capacity} integer />
        </WithHelp>
      )}
      <Row justify="between" sx={{ alignItems: 'start' }}>
        <WithHelp about={packages.allow} help={packages.allowHelp}>
          <FormSwitch
            checkbox
            control={form.control}
            name="allow_packages"
            label={packages.allow}
            helperText={allowsPackages ? packages.on : packages.off}
          />
        </WithHelp>
        <Button onClick={onPackages}>{packages.manage}</Button>
      </Row>
      {allowsPackages && sold === '' && <Alert severity="warning">{packages.missing}</Alert>}
      {!allowsPackages && ended && <Alert severity="warning">{ended}</Alert>}
    </Section>
  )
}
