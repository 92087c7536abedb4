import { errorMessage } from '@/core/http/errorMessage'
import { notify } from '@/core/ui/notify'

export type BannerType = 'success' | 'info' | 'warning' | 'error'

/** The one message that a sales page shows at a time. */
export const showBanner = (variant: BannerType, text: string) =>
  notify(text, { variant, alone: true, autoHideDuration: 4000 })

export const showFailure = (error: unknown, fallback: string) => showBanner('error', errorMessage(error, fallback))

/** For `useAction`: says its outcome in the banner. */
export const announced = (successText: string, failureText: string) => ({
  onSuccess: () => showBanner('success', successText),
  onError: (error: unknown) => showFailure(error, failureText),
})
