/*
 * Shows the outcome of a useLeftOut check: a failure that can be retried and, independently of it,
 * a warning that names the people whose hours are missing.
 */
import Alert from '@mui/material/Alert'
import { shortList } from '@/core/format'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { useLeftOut } from './leftOut'

export const LeftOutAlert = ({ query, names }: ReturnType<typeof useLeftOut>) => (
  <>
    <FailureAlert of={query} fallback="Failed to check whose payroll is not finalized yet." onRetry={query.refetch} />
    {names.length > 0 && (
      <Alert severity="warning">
        Left out, since they are not finalized yet: hours in these days of {shortList(names, 20)}.
      </Alert>
    )}
  </>
)
