import type { ComponentProps, ReactNode } from 'react'
import { FailureAlert } from './FailureAlert'
import { LoadingRows } from './LoadingRows'

/** What the kit reads of a query. */
export interface Load<Data = unknown> {
  data: Data | undefined
  isLoading: boolean
  error: unknown
  refetch: () => unknown
}

interface Props<Data> extends Pick<ComponentProps<typeof FailureAlert>, 'words' | 'retryLabel'> {
  query: Load<Data>
  /** What is being loaded, such as "coupons". */
  what: string
  /** Said when the back end gave no words of its own; "Failed to load <what>." by default. */
  failureText?: string
  rows?: number
  children: (data: Data) => ReactNode
}

/** Draws its content once there is data; until then that it is loading, or why it failed, with a retry. */
export function Loaded<Data>({
  query,
  what,
  failureText = `Failed to load ${what}.`,
  rows,
  children,
  ...failure
}: Props<Data>) {
  return (
    <>
      {query.isLoading && <LoadingRows label={`Loading ${what}`} rows={rows} />}
      <FailureAlert {...failure} of={query} fallback={failureText} onRetry={query.refetch} />
      {query.data !== undefined && children(query.data)}
    </>
  )
}
