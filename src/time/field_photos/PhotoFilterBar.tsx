/*
 * Draws the filters of the photo page and reports each choice through the browser's change
 * function, holding no state itself. The search text is the exception: it is kept apart as typed,
 * and Enter applies it by loading the first page. Departments and employees to choose from come
 * with the list's own answer.
 */
import { DateRangeField } from '@/core/dates/DateRangeField'
import { SearchField } from '@/core/ui/form/SearchField'
import { SearchSelect } from '@/core/ui/form/SearchSelect'
import { SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { pressedKey } from '@/core/ui/pressedKey'
import { PageSizeSelect } from '@/core/ui/table/PagedListFooter'
import { RefreshButton } from '../filters/RefreshButton'
import { belongsTo } from '../filters/timeFilters'
import { archiveOptions, locationOptions, periodOptions, readinessOptions } from './photoFilters'
import type { PhotoBrowser } from './usePhotoBrowser'

/**
 * The id is the value and the name is for show, so two employees of the same name remain separate
 * choices.
 */
const optionOf = ({ id, name }: { id: number; name: string }) => ({ value: id, label: name })

export function PhotoFilterBar({ browser }: { browser: PhotoBrowser }) {
  const { list, filters, change } = browser
  // Before the first answer there is no context; the empty object keeps the destructuring from
  // throwing, and the menus offer no departments or employees yet.
  const { departments, employees } = list.answer?.context ?? {}
  // The department filter uses '' for all departments, while belongsTo is given null for that
  // case. Choosing a department also clears the employee in the same change, since the one chosen
  // before may not be among those offered now.
  const offered = employees?.filter((employee) => belongsTo(employee, filters.departmentId || null))
  // Serves the filters whose field name is also their key: select('period') reads filters.period
  // and reports { period: value }. Department and archive are wired by hand, the first because it
  // must reset the employee too.
  const select = (name: 'period' | 'readiness' | 'location') => ({
    value: filters[name],
    onChange: (value: string) => change({ [name]: value }),
  })
  // RefreshButton expects something shaped like a query, so loading state and reload are passed
  // under the names isFetching and refetch. The date range appears just for the custom period.
  return (
    <FilterBar actions={<RefreshButton query={{ isFetching: list.isLoading, refetch: browser.reload }} />}>
      <SearchField
        value={browser.typedSearch}
        onChange={browser.typeSearch}
        onKeyDown={(event) => pressedKey(event) === 'Enter' && browser.loadFirstPage()}
      />
      <SelectField<number | ''>
        label="Department"
        options={[{ value: '', label: 'All departments' }, ...(departments ?? []).map(optionOf)]}
        value={filters.departmentId}
        onChange={(departmentId) => change({ departmentId, employeeId: null })}
      />
      <SearchSelect
        label="Employee"
        placeholder="All employees"
        options={(offered ?? []).map(optionOf)}
        value={filters.employeeId}
        onChange={(employeeId) => change({ employeeId })}
      />
      <SelectField label="Period" options={periodOptions} {...select('period')} />
      {filters.period === 'custom' && (
        <DateRangeField
          fromLabel="Start"
          toLabel="End"
          value={filters.customRange}
          onChange={(customRange) => change({ customRange })}
        />
      )}
      <SelectField label="Readiness" options={readinessOptions} {...select('readiness')} />
      <SelectField label="Location" options={locationOptions} {...select('location')} />
      <SelectField
        label="Status"
        options={archiveOptions}
        value={filters.archive}
        onChange={(archive) => change({ archive })}
      />
      <PageSizeSelect value={filters.pageSize} onChange={(pageSize) => change({ pageSize })} />
    </FilterBar>
  )
}
