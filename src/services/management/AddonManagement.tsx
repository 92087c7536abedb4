/*
 * Lists the add-ons of the catalog and opens the dialogs to edit one, manage its images or delete
 * it. The add-ons and the services are loaded by separate queries, so a failure of the services
 * has its own alert with a retry and leaves the table usable. The services supply names for the
 * table and choices for the editor. One state value holds the chosen step and row, and each dialog
 * is mounted only for its own step.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { Suspense, useState } from 'react'
import { localizedDollars } from '@/core/i18n/localizedMoney'
import { addonTexts } from '@/core/i18n/resources/en/manager.addons'
import { catalogTexts } from '@/core/i18n/resources/en/manager.catalog'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { currencySign } from '@/core/money/formatMoney'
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

export function AddonManagement() {
  const texts = useTexts(addonTexts)
  const { columns: heads, fields } = texts
  // The key begins with 'catalog' like that of the coupons, so invalidating that prefix alone
  // reaches both lists.
  const addons = useQuery({ queryKey: ['catalog', 'addons'], queryFn: catalogApi.addons })
  const services = useQuery(servicesQuery)
  // The open row also influences which services the editor offers, so this state matters beyond
  // the choice of dialog.
  const [opened, open] = useState<Opened<BookingAddon>>()
  // Clearing the state unmounts the dialog along with whatever was typed in it. The next one
  // starts from its own row.
  const onClose = () => open(undefined)
  // A link to an inactive service stays until somebody changes it.
  const linkable = (services.data ?? []).filter(({ id, is_active }) => is_active || id === opened?.row.service_id)
  // The name that came with the add-on wins. Otherwise it is looked up by id, which gives
  // undefined while the services are loading, or when the add-on has no link or its service is
  // gone. The same function sorts the column, so order and text agree.
  const serviceOf = ({ service_name, service_id }: BookingAddon) =>
    service_name ?? services.data?.find(({ id }) => id === service_id)?.name
  // The last column offers three steps, whose names must match the ones compared in the dialogs
  // below. It passes them to the state setter directly, as no add-on needs a check before it
  // opens.
  const columns: Column<BookingAddon>[] = [
    { label: heads.name, cell: ({ name }) => name, sortBy: ({ name }) => name },
    { label: heads.service, cell: serviceOf, sortBy: serviceOf },
    {
      label: heads.price,
      numeric: true,
      // Shown as money but sorted by the number beneath: as text, 100 would come before 20.
      cell: ({ base_price }) => localizedDollars(base_price),
      sortBy: ({ base_price }) => base_price,
    },
    { label: heads.duration, numeric: true, cell: ({ duration }) => duration, sortBy: ({ duration }) => duration },
    actionsColumn(useTexts(catalogTexts), ({ name }) => name, open, ['images', 'edit', 'delete']),
  ]

  // Picks out the fields to send, so anything else the row carries stays out of the request. An
  // emptied duration is sent as 0. The id alone decides between the two messages: the template for
  // a new add-on has none, so saving it reports a creation. The message is returned rather than
  // shown here, and a failed write rejects before any is chosen.
  async function save({ id, name, description, base_price, duration, service_id }: BookingAddon) {
    await addonWrites.save(id, { name, description, base_price, duration: duration ?? 0, service_id })
    return id ? texts.updated : texts.created
  }

  return (
    <Section
      title={texts.title}
      actions={
        <Button variant="contained" onClick={() => open({ step: 'edit', row: newAddon })}>
          {texts.add}
        </Button>
      }
    >
      <FailureAlert of={services} fallback={texts.loadFailed} onRetry={services.refetch} />
      <DataTable
        label={texts.title}
        columns={columns}
        rows={addons.data}
        query={addons}
        failureText={texts.loadFailed}
        emptyText={texts.empty}
        pageSize={10}
        pager={{ pageSizes: [10, 25] }}
      />
      <Suspense>
        {opened?.step === 'edit' && (
          <Editor
            title={opened.row.id ? texts.edit : texts.add}
            initial={opened.row}
            readLatest={catalogApi.addons}
            save={save}
            onClose={onClose}
          >
            {({ control }) => (
              <>
                <FormText control={control} name="name" label={fields.name} required={fields.noName} />
                <FormText control={control} name="description" label={fields.description} multiline rows={3} />
                <FormNumber
                  control={control}
                  name="base_price"
                  label={fill(fields.price, { sign: currencySign() })}
                  required
                  min={0}
                />
                <FormNumber control={control} name="duration" label={fields.duration} />
                <FormSearchSelect
                  control={control}
                  name="service_id"
                  label={fields.service}
                  loading={services.isLoading}
                  options={linkable.map(serviceOption)}
                />
              </>
            )}
          </Editor>
        )}
        {opened?.step === 'images' && (
          <ImagesDialog
            texts={texts.images}
            queryKey={['addon-images', opened.row.id]}
            load={() => catalogApi.addon(Number(opened.row.id))}
            {...imageWrites(addonWrites.one(opened.row.id), '/manager/addon-images')}
            onClose={onClose}
          />
        )}
        {opened?.step === 'delete' && (
          <DeleteQuestion
            question={texts.question}
            name={opened.row.name}
            remove={() => addonWrites.remove(opened.row.id)}
            onClose={onClose}
          />
        )}
      </Suspense>
    </Section>
  )
}
