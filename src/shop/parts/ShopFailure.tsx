import type { ComponentProps } from 'react'
import { errorMessage, UserError } from '@/core/http/errorMessage'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { Load } from '@/core/ui/Loaded'

/** Where the shop looks for a failure's words. */
export const ERROR_FIRST = ['error', 'transport'] as const
/** For requests whose `error` is a code and whose `message` is for people. */
export const MESSAGE_FIRST = ['message', 'error', 'transport'] as const

export const ShopFailure = (alert: ComponentProps<typeof FailureAlert>) => (
  <FailureAlert sources={ERROR_FIRST} {...alert} />
)

/** A query for a `DataTable`, with its failure in the shop's words. */
export const tableLoad = ({ isLoading, error, refetch }: Omit<Load, 'data'>, fallback: string) => ({
  isLoading,
  refetch,
  error: error ? new UserError(errorMessage(error, fallback, ERROR_FIRST)) : null,
})
