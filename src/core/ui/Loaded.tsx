import { type ComponentProps, type ReactNode, Suspense } from 'react'
import { useReadyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { fill } from '../i18n/section'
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
  /** What is being loaded, such as "coupons"; the settings by default. */
  what?: string
  /** Said when the back end gave no words of its own; "Failed to load <what>." by default. */
  failureText?: string
  rows?: number
  children: (data: Data) => ReactNode
}

/** Draws its content once there is data; until then that it is loading, or why it failed, with a retry. */
export function Loaded<Data>({ query, what, failureText, rows, children, ...failure }: Props<Data>) {
  const { loadingOf, notLoaded, settings } = useReadyTexts(kitTexts)
  const named = { what: what ?? settings }
  const loading = <LoadingRows label={fill(loadingOf, named)} rows={rows} />
  return (
    <>
      {query.isLoading && loading}
      <FailureAlert {...failure} of={query} fallback={failureText ?? fill(notLoaded, named)} onRetry={query.refetch} />
      {/* What is drawn with the data may still load its own texts: the screen around it stays. */}
      {query.data !== undefined && <Suspense fallback={loading}>{children(query.data)}</Suspense>}
    </>
  )
}
