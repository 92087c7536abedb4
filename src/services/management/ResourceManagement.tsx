/*
 * Lists the bookable resources and lets a manager add, edit and delete them. The add button and
 * the row actions set `opened`, which holds both the step and the row, so the editor and the
 * delete question cannot be open together. Closing either one clears it. Writes go through
 * resourceWrites, and the table reads from the query.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { Suspense, useState } from 'react'
import { addonTexts } from '@/core/i18n/resources/en/manager.addons'
import { catalogTexts } from '@/core/i18n/resources/en/manager.catalog'
import { useTexts } from '@/core/i18n/useTexts'
import { FormNumber, FormText } from '@/core/ui/form/FormFields'
import { Section } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { type BookableResource, newResource } from '../shared/catalog'
import { catalogApi } from '../shared/catalogApi'
import { resourceWrites } from './catalogWrites'
import { actionsColumn, DeleteQuestion, Editor, type Opened } from './parts'

export function ResourceManagement() {
  const { resources: texts } = useTexts(addonTexts)
  // React Query matches keys by their beginning, so invalidating ['catalog'] reaches this list
  // too.
  const resources = useQuery({ queryKey: ['catalog', 'resources'], queryFn: catalogApi.resources })
  const [opened, open] = useState<Opened<BookableResource>>()
  const onClose = () => open(undefined)
  // useTexts is called inside this array, which works because the array is built on every render.
  // Behind a condition or in a callback it would break the order of hooks.
  const columns: Column<BookableResource>[] = [
    { label: texts.name, cell: ({ name }) => name, sortBy: ({ name }) => name },
    { label: texts.capacity, numeric: true, cell: ({ capacity }) => capacity, sortBy: ({ capacity }) => capacity },
    { label: texts.description, cell: ({ description }) => description },
    actionsColumn(useTexts(catalogTexts), ({ name }) => name, open),
  ]

  // A row without an id is a new one, and the same test picks the text to return. If the write
  // fails, the promise rejects and no text comes back.
  async function save(resource: BookableResource) {
    await resourceWrites.save(resource.id, resource)
    return resource.id ? texts.updated : texts.added
  }

  return (
    <Section
      title={texts.title}
      actions={
        <Button variant="contained" onClick={() => open({ step: 'edit', row: newResource })}>
          {texts.add}
        </Button>
      }
    >
      <DataTable
        label={texts.label}
        columns={columns}
        rows={resources.data}
        query={resources}
        failureText={texts.loadFailed}
        emptyText={texts.empty}
        pageSize={10}
      />
      <Suspense>
        {opened?.step === 'edit' && (
          <Editor
            title={opened.row.id ? texts.edit : texts.add}
            initial={opened.row}
            readLatest={catalogApi.resources}
            save={save}
            onClose={onClose}
          >
            {({ control }) => (
              <>
                <FormText control={control} name="name" label={texts.name} required />
                <FormText control={control} name="description" label={texts.description} />
                <FormNumber control={control} name="capacity" label={texts.capacity} required integer />
              </>
            )}
          </Editor>
        )}
        {opened?.step === 'delete' && (
          <DeleteQuestion
            question={texts.question}
            name={opened.row.name}
            remove={() => resourceWrites.remove(opened.row.id)}
            onClose={onClose}
          />
        )}
      </Suspense>
    </Section>
  )
}
