/*
 * Draws the admin tab where Library assets are shared as learning resources: a filter bar, the
 * paged cards, a details drawer and an editor. Filters and list come from the `admin` prop, and a
 * new filter choice goes back through `filter.apply`. Two pieces of local state decide what lies
 * over the list: `detailed` opens the drawer and `edited` the editor. Cards can set either one,
 * and the drawer can hand its resource on to the editor.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { AddButton, ListSearch, RefreshListButton } from '../admin/listControls'
import { PagedRecords } from '../admin/PagedRecords'
import { pickerQuery } from '../admin/trainingApi'
import type { TabProps } from '../admin/useTrainingAdmin'
import { LearningResourceCard } from './LearningResourceCard'
import { LearningResourceDetailsDrawer } from './LearningResourceDetailsDrawer'
import { ResourceEditor } from './ResourceEditor'
import type { LearningResource } from './resource'

const STATUS_OPTIONS = optionsOf<string>({ '': 'Active', published: 'Published', draft: 'Draft', archived: 'Archived' })
const AUDIENCE_OPTIONS = optionsOf<string>({
  '': 'All audience types',
  department: 'Department shares',
  employee: 'Employee shares',
  mixed: 'Mixed shares',
})

export function ResourcesTab({ admin }: TabProps) {
  const { resourceFilters: filter, categories } = admin
  const list = admin.lists.resources
  // The second choice for the editor's assets: `context.assets` from the list's answer goes first,
  // and the alert about a failed picker is shown only while the list has brought none.
  const picker = useQuery(pickerQuery('assets', { status: 'active' }))
  // Null keeps the editor closed. The add button sets an empty object, which is truthy and has no
  // id, and a missing id is how `resourceFormOf` tells a new share.
  const [edited, setEdited] = useState<Partial<LearningResource> | null>(null)
  const [detailed, setDetailed] = useState<LearningResource | null>(null)
  const context = list.query.data?.context
  const { status, audience_type } = filter.sent

  return (
    <>
      <FilterBar actions={<RefreshListButton list={list} filter={filter} />}>
        <AddButton hint="Share an existing Library asset as optional reference material." onClick={() => setEdited({})}>
          Share resource
        </AddButton>
        <ListSearch list={list} filter={filter} />
        <SelectField
          label="Status"
          options={STATUS_OPTIONS}
          value={status}
          onChange={(status) => filter.apply({ status })}
        />
        <SelectField
          label="Audience type"
          options={AUDIENCE_OPTIONS}
          value={audience_type}
          onChange={(audience_type) => filter.apply({ audience_type })}
        />
      </FilterBar>
      {!context?.assets && (
        <FailureAlert of={picker} fallback="Unable to load the library’s assets." onRetry={picker.refetch} />
      )}
      <PagedRecords<'resources'>
        list={list}
        what="learning resources"
        emptyText={
          status === 'archived'
            ? 'No archived learning resources match this view.'
            : 'No learning resources shared yet.'
        }
      >
        {(resources) => (
          <AutoGrid min={330} keepEmpty>
            {resources.map((resource) => (
              <LearningResourceCard key={resource.id} resource={resource} onEdit={setEdited} onDetails={setDetailed} />
            ))}
          </AutoGrid>
        )}
      </PagedRecords>
      {detailed && (
        <LearningResourceDetailsDrawer
          resource={detailed}
          onClose={() => setDetailed(null)}
          onEdit={() => {
            // `detailed` is the value of this render, so the editor gets the resource although the
            // next call clears the state. React batches the two calls, and the drawer gives way to
            // the editor in one redraw.
            setEdited(detailed)
            setDetailed(null)
          }}
        />
      )}
      {edited && (
        <ResourceEditor
          resource={edited}
          assets={context?.assets ?? picker.data?.items}
          list={list.query}
          categories={categories}
          onClose={() => setEdited(null)}
        />
      )}
    </>
  )
}
