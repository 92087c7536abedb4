/*
 * Lists exports to accounting systems in a table under a bar of filters. One filter object in
 * state drives the list: a change replaces it with a new copy, which is part of the query key, so
 * the rows are asked for again with the new values. The column definitions then turn codes into
 * words and blanks into a placeholder. The refresh button repeats the request with the filter as
 * it stands.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { DateField } from '@/core/dates/DateField'
import { humanizeCode, NO_VALUE } from '@/core/format'
import { localizedTime } from '@/core/i18n/localizedTime'
import { settingsCommonTexts } from '@/core/i18n/resources/en/settings.common'
import { settingsHubTexts } from '@/core/i18n/resources/en/settings.hub'
import { integrationActivityTexts } from '@/core/i18n/resources/en/settings.integrationActivity'
import { useTexts } from '@/core/i18n/useTexts'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { type Column, DataTable } from '@/core/ui/table/DataTable'
import {
  type ActivityFilter,
  type IntegrationActivityEntry,
  listIntegrationActivity,
  unfilteredActivity,
} from './integrationActivity'

/**
 * A status outside this map yields undefined, so the chip gets no color from here.
 */
const TONES: Record<string, StatusColor> = { success: 'success', error: 'error' }
/**
 * Serves both as the filter's options and as the labels in the table, so an entry added here
 * reaches both.
 */
const PROVIDERS = { quickbooks: 'QuickBooks', xero: 'Xero' }

/**
 * A code without a label is still shown: 'xero' finds its name in `PROVIDERS`, while an unknown
 * one goes through `humanizeCode`.
 */
const labelOf = (labels: Record<string, string>, code: string) => labels[code] ?? humanizeCode(code)

export function IntegrationActivityLog() {
  const texts = useTexts(integrationActivityTexts)
  const { label: title } = useTexts(settingsHubTexts).integrationTabs.activity
  const { refresh } = useTexts(settingsCommonTexts)
  // Widened to a plain record, since the back end's status is any string and may have no text.
  const results: Record<string, string> = texts.results
  const [filter, setFilter] = useState(unfilteredActivity)
  const activity = useQuery({
    queryKey: ['integration-activity', filter],
    queryFn: () => listIntegrationActivity({ ...filter, limit: 50 }),
  })
  // Copies the filter of the current render, so call it once per event: a second call would start
  // from the same copy and drop the first change.
  const change = (name: keyof ActivityFilter, value: string) => setFilter({ ...filter, [name]: value })

  // Called as a plain function. As a component defined in here it would be a new type on each
  // render, and React would mount the field anew each time.
  const select = (name: keyof ActivityFilter, label: string, labels: Record<string, string>) => (
    <SelectField<string>
      label={label}
      options={[{ value: '', label: <em>{texts.all}</em> }, ...optionsOf(labels)]}
      value={filter[name]}
      onChange={(value) => change(name, value)}
    />
  )
  const columns: Column<IntegrationActivityEntry>[] = [
    { label: texts.columns.date, noWrap: true, cell: (entry) => localizedTime(entry.created_at) },
    { label: texts.columns.provider, cell: (entry) => labelOf(PROVIDERS, entry.provider) },
    { label: texts.columns.type, cell: (entry) => labelOf(texts.types, entry.object_type) },
    {
      label: texts.columns.status,
      // An unknown status is shown as it came, not humanized as the other codes are.
      cell: ({ status }) => <StatusChip color={TONES[status]} label={results[status] ?? status} />,
    },
    { label: texts.columns.externalId, cell: (entry) => entry.external_id || NO_VALUE },
    { label: texts.columns.triggeredBy, cell: (entry) => entry.triggered_by?.name || NO_VALUE },
    { label: texts.columns.message, cell: (entry) => entry.error_message || NO_VALUE },
  ]

  // After a failed refetch the query still holds its earlier data, so the rows are withheld on an
  // error; otherwise old entries would stand under the new failure.
  return (
    <SectionCard title={title}>
      <FilterBar
        actions={
          <Button variant="outlined" disabled={activity.isFetching} onClick={() => activity.refetch()}>
            {refresh}
          </Button>
        }
      >
        {select('provider', texts.columns.provider, PROVIDERS)}
        {select('object_type', texts.columns.type, texts.types)}
        {select('status', texts.columns.status, texts.statuses)}
        <DateField
          label={texts.startDate}
          value={filter.start_date}
          onChange={({ target }) => change('start_date', target.value)}
        />
        <DateField
          label={texts.endDate}
          value={filter.end_date}
          onChange={({ target }) => change('end_date', target.value)}
        />
      </FilterBar>
      <DataTable
        label={title}
        columns={columns}
        rows={activity.isError ? undefined : activity.data}
        query={activity}
        failureText={texts.loadFailed}
        emptyText={texts.empty}
      />
    </SectionCard>
  )
}
