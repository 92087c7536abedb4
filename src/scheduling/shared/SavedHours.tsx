import Alert from '@mui/material/Alert'
import { useStateUnder } from '@/core/useStateUnder'

interface Props {
  /** Its result is the words of its success; empty ones mean that nothing was opened. */
  of: { isSuccess: boolean; data: string | undefined; reset: () => void }
  /** The success goes with its first change. */
  form: object
}

export function SavedHours({ of: { isSuccess, data, reset }, form }: Props) {
  const entered = JSON.stringify(form)
  const [saved] = useStateUnder(isSuccess, entered)
  if (data === undefined || saved !== entered) return null
  return (
    <Alert severity={data ? 'success' : 'warning'} onClose={reset}>
      {data || 'Nothing was changed: this time is open already, or no further slot of this length fits into it.'}
    </Alert>
  )
}
