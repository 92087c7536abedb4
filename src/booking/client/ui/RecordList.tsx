import Box from '@mui/material/Box'
import type { UseQueryResult } from '@tanstack/react-query'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { DataTable, type DataTableProps } from '@/core/ui/table/DataTable'

interface Props<Row> extends Omit<DataTableProps<Row>, 'rows'> {
  slug: string
  load: UseQueryResult<Row[]>
  loadingText: string
  failureText: string
  /** Gives the table a ground of its own, where it stands in no card. */
  hasGround?: boolean
}

/** A table of records that are loaded, and what there is to say while they are not there. */
export function RecordList<Row>({ slug, load, loadingText, failureText, hasGround, ...table }: Props<Row>) {
  const records = load.data && <DataTable {...table} rows={load.data} />
  return (
    <>
      <FailureAlert site={slug} of={load} fallback={failureText} onRetry={load.refetch} />
      {load.isLoading && <LoadingRows label={loadingText} />}
      {records && hasGround ? <Box sx={groundSx}>{records}</Box> : records}
    </>
  )
}

/** Not a card's: its gradient and shadow would be painted anew at every step of scrolling, and grow with the table. */
const groundSx = {
  px: { xs: 1, sm: 2 },
  borderRadius: 2,
  border: 1,
  borderColor: 'divider',
  bgcolor: 'background.paper',
}
