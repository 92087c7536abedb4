import type { UseQueryResult } from '@tanstack/react-query'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { DataTable, type DataTableProps } from '@/core/ui/table/DataTable'
import { LongTable } from './LongTable'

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
      {records && hasGround ? <LongTable>{records}</LongTable> : records}
    </>
  )
}
