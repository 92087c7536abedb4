import Alert from '@mui/material/Alert'
import type { QueryKey } from '@tanstack/react-query'
import { useAction } from '@/core/http/useAction'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { calendarConnectionTexts } from '@/core/i18n/resources/en/settings.calendarConnection'
import { browser } from '@/core/platform/browser'
import { isSafeLink } from '@/core/safety/links'
import { FailureAlert } from '@/core/ui/FailureAlert'

interface CalendarStep {
  /** Resolves to the words for its success, if it has any. */
  send: () => Promise<string | undefined>
  failureText: string
}

/** The notice stands at the top of the page, and the switch that failed may be far below it. */
const bringIntoView = (notice: HTMLElement | null) => void notice?.scrollIntoView({ block: 'center' })

/** Runs a calendar page's steps one at a time and reloads what the page shows; `notice` tells how the last one ended. */
export function useCalendarStep(queryKey: QueryKey) {
  const { close } = useReadyTexts(kitTexts)
  const step = useAction({ mutationFn: ({ send }: CalendarStep) => send(), invalidates: [{ queryKey }] })
  return {
    run: step.run,
    isBusy: step.isPending,
    notice: step.isError ? (
      <div ref={bringIntoView}>
        <FailureAlert of={step} fallback={step.variables.failureText} onClose={step.reset} />
      </div>
    ) : (
      step.data && (
        <Alert severity="success" closeText={close} onClose={step.reset}>
          {step.data}
        </Alert>
      )
    ),
  }
}

/** Leaves for the consent page whose address `ask` brings. */
export const connectStep = (
  ask: () => Promise<{ url?: string }>,
  texts = calendarConnectionTexts.english,
): CalendarStep => ({
  failureText: texts.connectFailed,
  async send() {
    const { url } = await ask()
    if (isSafeLink(url)) browser.open(url)
    return undefined
  },
})

export const disconnectStep = (
  disconnect: () => Promise<unknown>,
  texts = calendarConnectionTexts.english,
): CalendarStep => ({
  failureText: texts.disconnectFailed,
  send: () => disconnect().then(() => texts.disconnected),
})
