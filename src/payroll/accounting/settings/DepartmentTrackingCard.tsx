import { useQuery } from '@tanstack/react-query'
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
import type { AccountingCatalog, TrackingFields, TrackingMapping } from '../accountingRecords'
import { type AccountingService, entryOptions, idText } from './accountingService'
import { SavingMark } from './SavingMark'
import { useSettingStep } from './useSettingStep'

interface Props {
  service: AccountingService
  catalog: AccountingCatalog
  readOnly: boolean
}

const nameOf = ({ name, title }: Department & { title?: string }) => name || title

export function DepartmentTrackingCard({ service, catalog, readOnly }: Props) {
  const texts = service.texts.departments
  const departments = useQuery(departmentsQuery)
  const mappings = useQuery(trackingMapQuery(service.provider))
  const lacksCategories = texts.noCategories && !catalog.tracking_categories.length && departments.data?.length

  return (
    <SectionCard title={texts.title} description={texts.subtitle}>
      {lacksCategories ? (
        <Muted>{texts.noCategories}</Muted>
      ) : (
        <Loaded query={departments} what="departments">
          {(rows) => (
            <Loaded query={mappings} what="department mappings">
              {(stored) => <TrackingTable {...{ service, catalog, readOnly }} departments={rows} mappings={stored} />}
            </Loaded>
          )}
        </Loaded>
      )}
    </SectionCard>
  )
}

interface Change {
  department: Department
  fields: TrackingFields | null
}

function TrackingTable(props: Props & { departments: Department[]; mappings: TrackingMapping[] }) {
  const { service, catalog, readOnly, departments, mappings } = props
  const { provider, texts } = service
  const { notMapped } = useTexts(settingsCommonTexts)
  const mappingOf = ({ id }: Department) =>
    mappings.findLast(({ local_type, local_id }) => local_type === 'department' && idText(local_id) === idText(id))

  async function save({ department, fields }: Change) {
    const api = accountingApi[provider]
    if (fields) {
      await api.saveTrackingMapping({ local_type: 'department', local_id: department.id, ...fields })
      return 'Mapping saved'
    }
    const id = mappingOf(department)?.id
    return id ? api.deleteTrackingMapping(id).then(() => 'Mapping removed') : undefined
  }
  const saving = useSettingStep(save, 'Failed to save mapping', [trackingMapQuery(provider)])

  function choiceCell(department: Department, index: number) {
    const choice = service.trackingChoicesOf(catalog, mappingOf(department))[index]
    return (
      choice && (
        <Row sx={{ flexWrap: 'nowrap' }}>
          <SelectField
            fullWidth
            options={entryOptions(choice.entries, notMapped)}
            disabled={readOnly || choice.disabled || saving.isPending}
            value={idText(choice.value)}
            onChange={(id) => saving.run({ department, fields: choice.fieldsFor(id) })}
            slotProps={{ select: { SelectDisplayProps: { 'aria-label': `${choice.label}: ${nameOf(department)}` } } }}
          />
          <SavingMark isSaving={saving.isPending && saving.variables?.department.id === department.id} />
        </Row>
      )
    )
  }

  const columns: Column<Department>[] = [
    { label: texts.departments.name, width: '30%', cell: nameOf },
    ...service.trackingChoicesOf(catalog).map(({ label }, index) => ({
      label,
      width: '35%',
      cell: (department: Department) => choiceCell(department, index),
    })),
  ]
  return <DataTable label="Departments" columns={columns} rows={departments} emptyText={texts.departments.empty} />
}
