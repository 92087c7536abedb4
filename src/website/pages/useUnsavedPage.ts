import type { UseFormReturn } from 'react-hook-form'
import type { WebsiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import type { PageFormValues } from './pageForm'

/** Asks before what was typed into a page's form is left behind. Gives the question, for the steps within the screen. */
export function useUnsavedPage(
  { formState: { isDirty } }: UseFormReturn<PageFormValues>,
  { alerts, buttons }: WebsiteManagerTexts,
) {
  return useUnsavedGuard(() => isDirty, {
    title: alerts.unsaved,
    text: alerts.unsavedDetail,
    confirmLabel: buttons.discard,
    cancelLabel: buttons.keepEditing,
    isDangerous: true,
  })
}
