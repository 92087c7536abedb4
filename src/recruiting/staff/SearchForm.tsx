/*
 * Wraps filter fields in a form with one submit button, so that a click and Enter take the same
 * path to `onSearch`.
 */
import Button from '@mui/material/Button'
import type { FormEvent, ReactNode } from 'react'
import { FilterBar } from '@/core/ui/layout/FilterBar'

interface Props {
  label: string
  isBusy: boolean
  busyLabel?: string
  onSearch: () => void
  children: ReactNode
}

/** Filters that are sent by their button or by Enter, never while typing. */
export function SearchForm({ label, isBusy, busyLabel = 'Search', onSearch, children }: Props) {
  function submit(event: FormEvent) {
    // Without this the browser would send the form itself and reload the page.
    event.preventDefault()
    onSearch()
  }

  // A disabled submit button also stops Enter while busy.
  return (
    <form aria-label={label} onSubmit={submit}>
      <FilterBar>
        {children}
        <Button type="submit" variant="outlined" disabled={isBusy} sx={{ minHeight: 40 }}>
          {isBusy ? busyLabel : 'Search'}
        </Button>
      </FilterBar>
    </form>
  )
}
