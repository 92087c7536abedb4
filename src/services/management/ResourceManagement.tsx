import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { FormNumber, FormText } from '@/core/ui/form/FormFields'
import { Section } from '@/core/ui/layout/SectionCard'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { type BookableResource, newResource } from '../shared/catalog'
import { catalogApi } from '../shared/catalogApi'
import { resourceWrites } from './catalogWrites'
import { actionsColumn, DeleteQuestion, Editor, type Opened } from './parts'

async function save(resource: BookableResource) {
  await resourceWrites.save(resource.id, resource)
  return resource.id ? 'Resource updated' : 'Resource added'
}

export function ResourceManagement() {
  const resources = useQuery({ queryKey: ['catalog', 'resources'], queryFn: catalogApi.resources })
  const [opened, open] = useState<Opened<BookableResource>>()
  const onClose = () => open(undefined)
  const columns: Column<BookableResource>[] = [
    { label: 'Name', cell: ({ name }) => name, sortBy: ({ name }) => name },
    { label: 'Capacity', numeric: true, cell: ({ capacity }) => capacity, sortBy: ({ capacity }) => capacity },
    { label: 'Description', cell: ({ description }) => description },
    actionsColumn(({ name }) => name, open),
  ]
  return (
    <Section
      title="Resource Management"
      actions={
        <Button variant="contained" onClick={() => open({ step: 'edit', row: newResource })}>
          Add Resource
        </Button>
      }
    >
      <DataTable
        label="Resources"
        columns={columns}
        rows={resources.data}
        query={resources}
        failureText="Error loading resources"
        emptyText="No resources yet."
        pageSize={10}
      />
      {opened?.step === 'edit' && (
        <Editor
          title={opened.row.id ? 'Edit Resource' : 'Add Resource'}
          initial={opened.row}
          readLatest={catalogApi.resources}
          save={save}
          onClose={onClose}
        >
          {({ control }) => (
            <>
              <FormText control={control} name="name" label="Name" required />
              <FormText control={control} name="description" label="Description" />
              <FormNumber control={control} name="capacity" label="Capacity" required integer />
            </>
          )}
        </Editor>
      )}
      {opened?.step === 'delete' && (
        <DeleteQuestion
          question="Delete this resource?"
          name={opened.row.name}
          remove={() => resourceWrites.remove(opened.row.id)}
          onClose={onClose}
        />
      )}
    </Section>
  )
}
