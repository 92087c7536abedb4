import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { currencySign, formatDollars } from '@/core/money/formatMoney'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormNumber, FormText } from '@/core/ui/form/FormFields'
import { FormSearchSelect } from '@/core/ui/form/FormSearchSelect'
import { Section } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { type BookingAddon, newAddon, serviceOption } from '../shared/catalog'
import { catalogApi, servicesQuery } from '../shared/catalogApi'
import { ImagesDialog } from '../shared/ImagesDialog'
import { addonWrites, imageWrites } from './catalogWrites'
import { actionsColumn, DeleteQuestion, Editor, type Opened } from './parts'

const IMAGE_TEXTS = {
  title: 'Addon images',
  upload: 'Upload image',
  uploading: 'Uploading…',
  empty: 'No images yet',
  close: 'Close',
  loadFailed: 'Failed to load images',
  uploaded: 'Image uploaded',
  uploadFailed: 'Upload failed',
  removed: 'Image removed',
  removeFailed: 'Delete failed',
}

async function save({ id, name, description, base_price, duration, service_id }: BookingAddon) {
  await addonWrites.save(id, { name, description, base_price, duration: duration ?? 0, service_id })
  return id ? 'Updated' : 'Created'
}

export function AddonManagement() {
  const addons = useQuery({ queryKey: ['catalog', 'addons'], queryFn: catalogApi.addons })
  const services = useQuery(servicesQuery)
  const [opened, open] = useState<Opened<BookingAddon>>()
  const onClose = () => open(undefined)
  // A link to an inactive service stays until somebody changes it.
  const linkable = (services.data ?? []).filter(({ id, is_active }) => is_active || id === opened?.row.service_id)
  const serviceOf = ({ service_name, service_id }: BookingAddon) =>
    service_name ?? services.data?.find(({ id }) => id === service_id)?.name
  const columns: Column<BookingAddon>[] = [
    { label: 'Name', cell: ({ name }) => name, sortBy: ({ name }) => name },
    { label: 'Linked Service', cell: serviceOf, sortBy: serviceOf },
    {
      label: 'Price',
      numeric: true,
      cell: ({ base_price }) => formatDollars(base_price),
      sortBy: ({ base_price }) => base_price,
    },
    { label: 'Min', numeric: true, cell: ({ duration }) => duration, sortBy: ({ duration }) => duration },
    actionsColumn(({ name }) => name, open, ['images', 'edit', 'delete']),
  ]
  return (
    <Section
      title="Add-ons"
      actions={
        <Button variant="contained" onClick={() => open({ step: 'edit', row: newAddon })}>
          Add Add-on
        </Button>
      }
    >
      <FailureAlert of={services} fallback="Load failed" onRetry={services.refetch} />
      <DataTable
        label="Add-ons"
        columns={columns}
        rows={addons.data}
        query={addons}
        failureText="Load failed"
        emptyText="No add-ons yet."
        pageSize={10}
        pager={{ pageSizes: [10, 25] }}
      />
      {opened?.step === 'edit' && (
        <Editor
          title={opened.row.id ? 'Edit Add-on' : 'Add Add-on'}
          initial={opened.row}
          readLatest={catalogApi.addons}
          save={save}
          onClose={onClose}
        >
          {({ control }) => (
            <>
              <FormText control={control} name="name" label="Name" required="Name required" />
              <FormText control={control} name="description" label="Description" multiline rows={3} />
              <FormNumber
                control={control}
                name="base_price"
                label={`Base Price (${currencySign()})`}
                required
                min={0}
              />
              <FormNumber control={control} name="duration" label="Duration (min)" />
              <FormSearchSelect
                control={control}
                name="service_id"
                label="Link to Service"
                loading={services.isLoading}
                options={linkable.map(serviceOption)}
              />
            </>
          )}
        </Editor>
      )}
      {opened?.step === 'images' && (
        <ImagesDialog
          texts={IMAGE_TEXTS}
          queryKey={['addon-images', opened.row.id]}
          load={() => catalogApi.addon(Number(opened.row.id))}
          {...imageWrites(addonWrites.one(opened.row.id), '/manager/addon-images')}
          onClose={onClose}
        />
      )}
      {opened?.step === 'delete' && (
        <DeleteQuestion
          question="Delete this add-on?"
          name={opened.row.name}
          remove={() => addonWrites.remove(opened.row.id)}
          onClose={onClose}
        />
      )}
    </Section>
  )
}
