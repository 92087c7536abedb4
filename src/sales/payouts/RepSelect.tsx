/*
 * Offers the sales reps in a searchable field, with the chosen one's email below it.
 */
import { useMemo } from 'react'
import { SearchSelect, type SearchSelectProps } from '@/core/ui/form/SearchSelect'
import { isActiveRep, repLabel, type SalesRep } from '../reps/salesRep'

export interface RepChoice {
  reps: readonly SalesRep[]
  activeOnly: boolean
}

/** The chosen rep is always among the options, also an inactive one. */
export function RepSelect({ reps, activeOnly, ...field }: RepChoice & Omit<SearchSelectProps<number>, 'options'>) {
  // The chosen rep passes the filter by its id, so the value belongs to the dependencies; without
  // it, an inactive rep chosen later would be missing from the options.
  const options = useMemo(
    () =>
      reps
        .filter((rep) => !activeOnly || isActiveRep(rep) || rep.id === field.value)
        .map((rep) => ({ value: rep.id, label: repLabel(rep) })),
    [reps, activeOnly, field.value],
  )
  return (
    <SearchSelect
      {...field}
      label="Sales Rep"
      options={options}
      helperText={reps.find(({ id }) => id === field.value)?.email}
    />
  )
}
