/*
 * Maps departments to the tracking choices of an accounting service, where each choice is saved as
 * soon as it is picked. Departments and stored mappings are queried side by side, and the table is
 * rendered inside the loaded state of both. A cell shows the mapping it was given, but reads the
 * mappings again when it saves, because one request carries both choices of a department. The
 * saves of one department share a mutation key, which is how its two cells know of each other.
 */
import { useIsMutating, useQuery } from '@tanstack/react-query'
import { accountingTexts } from '@/core/i18n/resources/en/settings.accounting'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { useTexts } from '@/core/i18n/useTexts'
import { SelectField } from '@/core/ui/form/SelectField'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import { type Department, departmentsQuery } from '@/manager/shared/departmentsQuery'
import { accountingApi, trackingMapQuery } from '../accountingApi'
import type { AccountingCatalog, TrackingMapping } from '../accountingRecords'
import { type AccountingService, entryOf, entryOptions, idText } from './accountingService'
import { SavingMark } from './SavingMark'
import { useSettingStep } from './useSettingStep'

interface Props {
  service: AccountingService
  catalog: AccountingCatalog
  readOnly: boolean
}

/**
 * If a department has several mappings, the last in the list counts. Ids are compared as texts, so
 * 7 and '7' are the same department.
 */
const mappingOf = (mappings: readonly TrackingMapping[], { id }: Department) =>
  mappings.findLast(({ local_type, local_id }) => local_type === 'department' && idText(local_id) === idText(id))

/**
 * An empty name also gives way to the title, not just a missing one.
 */
const nameOf = ({ name, title }: Department & { title?: string }) => name || title

export function DepartmentTrackingCard({ service, catalog, readOnly }: Props) {
  const texts = service.texts.departments
  const parts = useTexts(accountingTexts).loaded
  const departments = useQuery(departmentsQuery)
  const mappings = useQuery(trackingMapQuery(service.provider))
  // Ends in the number of departments: with none of them the value is 0, and the table is shown
  // with its own empty text instead of the hint about categories.
  const lacksCategories = texts.noCategories && !catalog.tracking_categories.length && departments.data?.length

  return (
    <SectionCard title={texts.title} description={texts.subtitle}>
      {lacksCategories ? (
        <Muted>{texts.noCategories}</Muted>
      ) : (
        <Loaded query={departments} what={parts.departments}>
          {(rows) => (
            <Loaded query={mappings} what={parts.departmentMappings}>
              {(stored) => <TrackingTable {...{ service, catalog, readOnly }} departments={rows} mappings={stored} />}
            </Loaded>
          )}
        </Loaded>
      )}
    </SectionCard>
  )
}

function TrackingTable(props: Props & { departments: Department[]; mappings: TrackingMapping[] }) {
  const { departments, mappings, ...shared } = props
  const { service, catalog } = shared
  const texts = service.texts.departments
  const { departments: label } = useTexts(accountingTexts)
  // The headings come from the choices as they are without a mapping, and each cell works out its
  // choices again with its department's mapping. Only the index ties the two together, so a
  // service must return its choices in the same order with and without a mapping.
  const columns: Column<Department>[] = [
    { label: texts.name, width: '30%', cell: nameOf },
    ...service.trackingChoicesOf(catalog).map(({ label }, index) => ({
      label,
      width: '35%',
      cell: (department: Department) => (
        <TrackingCell {...shared} department={department} mapping={mappingOf(mappings, department)} index={index} />
      ),
    })),
  ]
  return <DataTable label={label} columns={columns} rows={departments} emptyText={texts.empty} />
}

interface CellProps extends Props {
  department: Department
  mapping?: TrackingMapping
  /** Which of the department's two choices it is. */
  index: number
}

function TrackingCell({ service, catalog, readOnly, department, mapping, index }: CellProps) {
  const { provider } = service
  const { notMapped } = useTexts(settingsCommonTexts)
  const texts = useTexts(accountingTexts).mapping
  const choice = service.trackingChoicesOf(catalog, mapping)[index]

  async function save(id: string) {
    const api = accountingApi[provider]
    // Read anew, since the mapping in the props may be older than the last save of this
    // department.
    const stored = mappingOf(await api.trackingMap(), department)
    // The other choice is sent as it is stored by now, unless that no longer offers this one.
    const latest = service.trackingChoicesOf(catalog, stored)[index]
    // An empty id always goes to the latest choice. Example with Xero: option 5 was picked under
    // category A, but B is stored by now and has no option 5. The lookup fails, so the cell's own
    // choice is used and sends A with 5.
    const fields = (!id || entryOf(latest?.entries ?? [], id) ? latest : choice)?.fieldsFor(id)
    if (fields) {
      await api.saveTrackingMapping({ local_type: 'department', local_id: department.id, ...fields })
      return texts.saved
    }
    // Without fields there is nothing left to store, as in QuickBooks when neither class nor
    // location remains. A department that has no stored mapping then needs no request, and the
    // step ends without a message.
    if (!stored?.id) return undefined
    await api.deleteTrackingMapping(stored.id)
    return texts.removed
  }

  // Each choice is sent with the other one's value, so both wait for a save of either. Other departments do not.
  const mutationKey = ['tracking-mapping', provider, department.id]
  const saving = useSettingStep(save, texts.saveFailed, [trackingMapQuery(provider)], mutationKey)
  // Counts the running saves under the key, so it is also true in the cell beside the one that was
  // changed. `saving.isPending` is true only in the cell that saves, which is why the mark appears
  // there alone.
  const isRowSaving = useIsMutating({ mutationKey }) > 0
  // Must stay below the hooks, which have to run in the same order in every render.
  if (!choice) return null

  return (
    <Row data-wide sx={{ flexWrap: 'nowrap' }}>
      <SelectField
        fullWidth
        options={entryOptions(choice.entries, notMapped)}
        disabled={readOnly || choice.disabled || isRowSaving}
        value={idText(choice.value)}
        onChange={(id) => saving.run(id)}
        slotProps={{ select: { SelectDisplayProps: { 'aria-label': `${choice.label}: ${nameOf(department)}` } } }}
      />
      <SavingMark isSaving={saving.isPending} label={texts.saving} />
    </Row>
  )
}
