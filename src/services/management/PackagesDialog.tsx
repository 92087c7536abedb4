import Button from '@mui/material/Button'
import DialogContentText from '@mui/material/DialogContentText'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import type { Control } from 'react-hook-form'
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
import { type PackageForm, packageBody, packageFormOf, packageGuide, packagesQuery, windowText } from './packages'
import { actionsColumn, DeleteQuestion } from './parts'

const MOMENT = { type: 'datetime-local', slotProps: { inputLabel: { shrink: true } } }

async function latestPackage(shown: ServicePackage) {
  return packageFormOf((await catalogApi.packages()).find(({ id }) => id === shown.id) ?? shown)
}

interface Props {
  services: Service[]
  /** Those that the page lists under its filter. */
  listed: Service[]
  onClose: () => void
}

export function PackagesDialog({ services, listed, onClose }: Props) {
  const packages = useQuery(packagesQuery)
  const [edited, setEdited] = useState<ServicePackage>()
  const [deleted, setDeleted] = useState<ServicePackage>()
  const offered = services.filter(({ id }) => id === edited?.service_id || listed.some((one) => one.id === id))
  const columns: Column<ServicePackage>[] = [
    { label: 'Package', cell: ({ name }) => name },
    {
      label: 'Service',
      cell({ service, service_id }) {
        const own = services.find(({ id }) => id === service_id)
        return (
          <>
            {(service ?? own)?.name ?? service_id}
            {own && !own.allow_packages && <Muted>Not sold: allow package redemption in this service first.</Muted>}
          </>
        )
      },
    },
    { label: 'Sessions', numeric: true, cell: ({ session_qty }) => session_qty },
    { label: 'Price', numeric: true, cell: ({ price }) => Number(price).toFixed(2) },
    { label: 'Expires', cell: ({ expires_in }) => (expires_in ? `${expires_in} days` : 'No expiry') },
    { label: 'Booking window', cell: windowText },
    actionsColumn(
      ({ name }) => name,
      ({ step, row }) => (step === 'edit' ? setEdited(row) : setDeleted(row)),
    ),
  ]

  async function remove({ id }: ServicePackage) {
    await packageWrites.remove(id)
    if (id === edited?.id) setEdited(undefined)
  }

  return (
    <DetailDialog
      maxWidth="md"
      title="Package templates"
      subtitle="Create prepaid packages tied to a specific service. One package per service."
      headerActions={
        <HelpButton label="How this works" title="Package help" closeText="Close" sections={packageGuide} />
      }
      actions={<Button onClick={onClose}>Close</Button>}
      onClose={onClose}
    >
      <SettingsForm
        key={edited?.id}
        initial={packageFormOf(edited ?? newPackage())}
        save={{
          mutationFn: async (form: PackageForm) => packageWrites.save(form.id, packageBody(form, services)),
          invalidates: [packagesQuery],
          successText: 'Package saved.',
          onSuccess: () => setEdited(undefined),
        }}
        storedValues={() => packageFormOf(newPackage())}
        saveLabel={edited ? 'Update package' : 'Create package'}
        saveFailureText="Package save failed."
        readLatest={edited && (() => latestPackage(edited))}
      >
        {({ control }) => <PackageFields control={control} services={offered} />}
      </SettingsForm>
      <DataTable
        label="Packages"
        columns={columns}
        rows={packages.data}
        query={packages}
        failureText="Unable to load packages."
        emptyText="No packages yet."
      />
      {deleted && (
        <DeleteQuestion
          question="Delete this package?"
          name={deleted.name}
          remove={() => remove(deleted)}
          successText="Package deleted."
          failureText="Package delete failed."
          onClose={() => setDeleted(undefined)}
        >
          <DialogContentText>
            It is then no longer sold. Clients who have bought it keep their credits.
          </DialogContentText>
        </DeleteQuestion>
      )}
    </DetailDialog>
  )
}

const PackageFields = ({ control, services }: { control: Control<PackageForm>; services: Service[] }) => (
  <>
    <AutoGrid min={260}>
      <FormText control={control} name="name" label="Package name" />
      <FormSelect
        control={control}
        name="service_id"
        label="Service"
        options={services.map(({ id = 0, name }) => ({ value: id, label: name }))}
      />
    </AutoGrid>
    <AutoGrid min={200}>
      <WithHelp about="Sessions in package" help="Number of credits in the package. Each booking uses 1 credit.">
        <FormNumber control={control} name="session_qty" label="Sessions in package" required integer min={1} />
      </WithHelp>
      <WithHelp about="Package price" help="Total amount the client pays for the full package.">
        <FormNumber control={control} name="price" label="Package price" required min={0} />
      </WithHelp>
      <WithHelp
        about="Expires in (days)"
        help="Credits expire this many days after purchase. Leave blank for no expiry."
      >
        <FormNumber
          control={control}
          name="expires_in"
          label="Expires in (days)"
          helperText="Leave blank for no expiration."
        />
      </WithHelp>
    </AutoGrid>
    <AutoGrid min={260}>
      <FormText control={control} name="start" label="Booking window starts" {...MOMENT} />
      <FormText control={control} name="end" label="Booking window ends" {...MOMENT} />
    </AutoGrid>
    <Muted variant="caption">
      Optional. Clients can buy the package anytime, but credits can only be redeemed for bookings inside this window.
      Times use your current timezone when editing.
    </Muted>
  </>
)
