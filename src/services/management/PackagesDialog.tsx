/*
 * Lets a manager create, change and delete service packages in one dialog, with a form above a
 * table of the packages. The two share the `edited` state: the table's edit action puts a row
 * there and the form takes its values, and a finished update clears it, which leaves a blank form
 * for a new package. The delete action fills `deleted` instead, which opens a question whose
 * answer runs `remove`.
 */
import Button from '@mui/material/Button'
import DialogContentText from '@mui/material/DialogContentText'
import { useQuery } from '@tanstack/react-query'
import { Suspense, useState } from 'react'
import type { Control } from 'react-hook-form'
import { moneyInLanguage } from '@/core/i18n/localizedMoney'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { catalogTexts } from '@/core/i18n/resources/en/manager.catalog'
import { packageTexts } from '@/core/i18n/resources/en/manager.packages'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { FormNumber, FormSelect, FormText } from '@/core/ui/form/FormFields'
import { SettingsForm } from '@/core/ui/form/SettingsCard'
import { WithHelp } from '@/core/ui/HelpLabel'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Muted } from '@/core/ui/Muted'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { newPackage, type Service, type ServicePackage } from '../shared/catalog'
import { catalogApi } from '../shared/catalogApi'
import { packageWrites } from './catalogWrites'
import { type PackageForm, packageBody, packageFormOf, packagesQuery, windowText } from './packages'
import { actionsColumn, DeleteQuestion } from './parts'

/**
 * A datetime-local input draws its own date pattern even when it is empty, so the label has to
 * stay shrunk above it or the two would overlap.
 */
const MOMENT = { type: 'datetime-local', slotProps: { inputLabel: { shrink: true } } }

/**
 * Number() also takes a price that arrives as text, on which toFixed would throw: 12.5 and "12.5"
 * both give "12.50".
 */
const packagePrice = moneyInLanguage((price: number) => Number(price).toFixed(2))

/**
 * Reads the packages again and picks the one with the same id. If it is no longer among them, the
 * values already shown are used, so the form still gets a full set.
 */
async function latestPackage(shown: ServicePackage) {
  return packageFormOf((await catalogApi.packages()).find(({ id }) => id === shown.id) ?? shown)
}

interface Props {
  /**
   * The full list, with services that the filter hides, so that names and the saved body do not
   * depend on the filter.
   */
  services: Service[]
  /** Those that the page lists under its filter. */
  listed: Service[]
  onClose: () => void
}

export function PackagesDialog({ services, listed, onClose }: Props) {
  const texts = useTexts(packageTexts)
  const { columns: heads, deletion, help } = texts
  const catalog = useTexts(catalogTexts)
  const { close } = useReadyTexts(kitTexts)
  const packages = useQuery(packagesQuery)
  // Undefined means that the form creates a package. The id of this row is the key of the form, so
  // picking another row mounts a fresh form with that row's values and drops what was typed
  // before.
  const [edited, setEdited] = useState<ServicePackage>()
  const [deleted, setDeleted] = useState<ServicePackage>()
  // The service of the edited package is offered even when the filter hides it, or the select
  // would have no option for its own value. With 3 and 5 listed and a package of service 8 being
  // edited, the choice is 3, 5 and 8.
  const offered = services.filter(({ id }) => id === edited?.service_id || listed.some((one) => one.id === id))
  const columns: Column<ServicePackage>[] = [
    { label: heads.package, cell: ({ name }) => name },
    {
      label: heads.service,
      // The name comes from the package's own service, then from the full list, and at last the
      // bare id stands in. The note that packages are not sold needs the entry from the full list,
      // so a service not found there gets none.
      cell({ service, service_id }) {
        const own = services.find(({ id }) => id === service_id)
        return (
          <>
            {(service ?? own)?.name ?? service_id}
            {own && !own.allow_packages && <Muted>{texts.notSold}</Muted>}
          </>
        )
      },
    },
    { label: heads.sessions, numeric: true, cell: ({ session_qty }) => session_qty },
    { label: heads.price, numeric: true, cell: ({ price }) => packagePrice(price) },
    {
      label: heads.expires,
      // Zero and an empty value both read as no expiry; 30 gives the text for 30 days.
      cell: ({ expires_in }) => (expires_in ? fill(texts.days, { count: expires_in }) : texts.noExpiry),
    },
    { label: heads.window, cell: (row) => windowText(row, texts) },
    actionsColumn(
      catalog,
      ({ name }) => name,
      ({ step, row }) => (step === 'edit' ? setEdited(row) : setDeleted(row)),
    ),
  ]

  // The write comes first, so a failed removal leaves the form alone. If the removed package is
  // the one being edited, the form is emptied, since a later save would go to an id that is gone.
  async function remove({ id }: ServicePackage) {
    await packageWrites.remove(id)
    if (id === edited?.id) setEdited(undefined)
  }

  return (
    <DetailDialog
      maxWidth="md"
      title={texts.title}
      subtitle={texts.subtitle}
      headerActions={<HelpButton label={help.label} title={help.title} closeText={close} sections={help.sections} />}
      actions={<Button onClick={onClose}>{close}</Button>}
      onClose={onClose}
    >
      <SettingsForm
        key={edited?.id}
        initial={packageFormOf(edited ?? newPackage())}
        save={{
          // Being async, this turns anything packageBody throws into a rejected promise, so it
          // counts as a failed save like a failed request.
          mutationFn: async (form: PackageForm) => packageWrites.save(form.id, packageBody(form, services, texts)),
          invalidates: [packagesQuery],
          successText: texts.saved,
          // After an update this changes the form's key and mounts a blank form. After a creation
          // `edited` is already undefined, so the key stays and there is no new mount.
          onSuccess: () => setEdited(undefined),
        }}
        storedValues={() => packageFormOf(newPackage())}
        saveLabel={edited ? texts.update : texts.create}
        saveFailureText={texts.saveFailed}
        readLatest={edited && (() => latestPackage(edited))}
      >
        {({ control }) => <PackageFields control={control} services={offered} />}
      </SettingsForm>
      <DataTable
        label={texts.label}
        columns={columns}
        rows={packages.data}
        query={packages}
        failureText={texts.loadFailed}
        emptyText={texts.empty}
      />
      <Suspense>
        {deleted && (
          <DeleteQuestion
            question={deletion.question}
            name={deleted.name}
            remove={() => remove(deleted)}
            successText={deletion.done}
            failureText={deletion.failed}
            onClose={() => setDeleted(undefined)}
          >
            <DialogContentText>{deletion.text}</DialogContentText>
          </DeleteQuestion>
        )}
      </Suspense>
    </DetailDialog>
  )
}

/**
 * Keeps no state of its own: the fields read and write the form through `control` under their
 * names. Sessions are asked for as a whole number from 1 and the price from 0, while expiry, start
 * and end are not marked as required.
 */
function PackageFields({ control, services }: { control: Control<PackageForm>; services: Service[] }) {
  const { fields: texts } = useTexts(packageTexts)
  return (
    <>
      <AutoGrid min={260}>
        <FormText control={control} name="name" label={texts.name} />
        <FormSelect
          control={control}
          name="service_id"
          label={texts.service}
          options={services.map(({ id = 0, name }) => ({ value: id, label: name }))}
        />
      </AutoGrid>
      <AutoGrid min={200}>
        <WithHelp about={texts.sessions} help={texts.sessionsHelp}>
          <FormNumber control={control} name="session_qty" label={texts.sessions} required integer min={1} />
        </WithHelp>
        <WithHelp about={texts.price} help={texts.priceHelp}>
          <FormNumber control={control} name="price" label={texts.price} required min={0} />
        </WithHelp>
        <WithHelp about={texts.expires} help={texts.expiresHelp}>
          <FormNumber control={control} name="expires_in" label={texts.expires} helperText={texts.expiresHint} />
        </WithHelp>
      </AutoGrid>
      <AutoGrid min={260}>
        <FormText control={control} name="start" label={texts.start} {...MOMENT} />
        <FormText control={control} name="end" label={texts.end} {...MOMENT} />
      </AutoGrid>
      <Muted variant="caption">{texts.windowHint}</Muted>
    </>
  )
}
