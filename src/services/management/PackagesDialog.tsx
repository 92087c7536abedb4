import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { HelpButton } from '@/core/ui/dialogs/HelpDrawer'
import { FormNumber, FormSelect, FormText } from '@/core/ui/form/FormFields'
import { SettingsForm } from '@/core/ui/form/SettingsCard'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Muted } from '@/core/ui/Muted'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { newPackage, type Service, type ServicePackage } from '../shared/catalog'
import { packageWrites } from './catalogWrites'
import { type PackageForm, packageBody, packageFormOf, packageGuide, packagesQuery, windowText } from './packages'
import { actionsColumn, DeleteQuestion, type Opened } from './parts'

const MOMENT = { type: 'datetime-local', slotProps: { inputLabel: { shrink: true } } }

export function PackagesDialog({ services, onClose }: { services: Service[]; onClose: () => void }) {
  const packages = useQuery(packagesQuery)
  const [opened, open] = useState<Opened<ServicePackage>>()
  const edited = opened?.step === 'edit' ? opened.row : undefined
  const columns: Column<ServicePackage>[] = [
    { label: 'Package', cell: ({ name }) => name },
    {
      label: 'Service',
      cell: ({ service, service_id }) => (service ?? services.find(({ id }) => id === service_id))?.name ?? service_id,
    },
    { label: 'Sessions', numeric: true, cell: ({ session_qty }) => session_qty },
    { label: 'Price', numeric: true, cell: ({ price }) => Number(price).toFixed(2) },
    { label: 'Expires', cell: ({ expires_in }) => (expires_in ? `${expires_in} days` : 'No expiry') },
    { label: 'Booking window', cell: windowText },
    actionsColumn(({ name }) => name, open),
  ]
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
          onSuccess: () => open(undefined),
        }}
        storedValues={() => packageFormOf(newPackage())}
        saveLabel={edited ? 'Update package' : 'Create package'}
        saveFailureText="Package save failed."
      >
        {({ control }) => (
          <AutoGrid min={260}>
            <FormText control={control} name="name" label="Package name" />
            <FormSelect
              control={control}
              name="service_id"
              label="Service"
              options={services.map(({ id = 0, name }) => ({ value: id, label: name }))}
            />
            <FormNumber
              control={control}
              name="session_qty"
              label="Sessions in package"
              integer
              helperText="Number of credits in the package. Each booking uses 1 credit."
            />
            <FormNumber
              control={control}
              name="price"
              label="Package price"
              helperText="Total amount the client pays for the full package."
            />
            <FormNumber
              control={control}
              name="expires_in"
              label="Expires in (days)"
              title="Credits expire this many days after purchase. Leave blank for no expiry."
              helperText="Leave blank for no expiration."
            />
            <FormText control={control} name="start" label="Booking window starts" {...MOMENT} />
            <FormText control={control} name="end" label="Booking window ends" {...MOMENT} />
            <Muted data-wide variant="caption">
              Optional. Clients can buy the package anytime, but credits can only be redeemed for bookings inside this
              window. Times use your current timezone when editing.
            </Muted>
          </AutoGrid>
        )}
      </SettingsForm>
      <DataTable
        label="Packages"
        columns={columns}
        rows={packages.data}
        query={packages}
        failureText="Unable to load packages."
        emptyText="No packages yet."
      />
      {opened?.step === 'delete' && (
        <DeleteQuestion
          question="Delete this package?"
          name={opened.row.name}
          remove={() => packageWrites.remove(opened.row.id)}
          successText="Package deleted."
          failureText="Package delete failed."
          onClose={() => open(undefined)}
        />
      )}
    </DetailDialog>
  )
}
