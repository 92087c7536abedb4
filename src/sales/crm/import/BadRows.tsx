/*
 * Reads a chosen file in the browser and warns about what an import would leave out. It shows
 * nothing while reading, nor when there is nothing to report.
 */
import Alert from '@mui/material/Alert'
import { useQuery } from '@tanstack/react-query'
import { useId } from 'react'
import { countOf, humanizeCode } from '@/core/format'
import { TextList } from '@/core/ui/dialogs/HelpDrawer'
import { LEAD_COLUMNS } from './leadImport'

/**
 * With 13 bad rows, ten are listed and "and 3 more." follows.
 */
const NAMED = 10

/** Names what of a chosen file will not be imported: columns of other names, and rows that cannot become leads. */
export function BadRows({ file }: { file: File }) {
  // The key names this mounted instance and not the file, so another file must come with a fresh
  // mount; the caller's changing key sees to that.
  const id = useId()
  const { data } = useQuery({
    queryKey: ['lead-file', id],
    // The parser is loaded only when a file is there to read. Column names are taken from the
    // first row, with aliases already resolved, so a "Company" column is not reported.
    async queryFn() {
      const { readLeadRows } = await import('./readLeadRows')
      const rows = readLeadRows(await file.text())
      return {
        columns: Object.keys(rows[0]?.values ?? {}).filter((name) => name && !LEAD_COLUMNS.includes(name)),
        problems: rows.flatMap(({ row, problem }) => (problem ? `Row ${row}: ${problem}` : [])),
      }
    },
  })
  const { columns = [], problems = [] } = data ?? {}
  return (
    <>
      {columns.length > 0 && (
        <Alert severity="warning">
          These columns of {file.name} will be left out, as their names are not among those below:{' '}
          {columns.map((name) => humanizeCode(name)).join(', ')}.
        </Alert>
      )}
      {problems.length > 0 && (
        <Alert severity="warning">
          {countOf(problems.length, 'row')} of {file.name} cannot be imported:
          <TextList items={problems.slice(0, NAMED)} />
          {problems.length > NAMED && `and ${problems.length - NAMED} more.`}
        </Alert>
      )}
    </>
  )
}
