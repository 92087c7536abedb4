import { type Notice, notify } from '@/core/ui/notify'

/** At the top, since the reminder of unsaved changes stands in the corner where messages usually come. */
export const SETTINGS_NOTICE: Omit<Notice, 'text' | 'variant'> = {
  alone: true,
  closable: true,
  autoHideDuration: 7000,
  anchorOrigin: { vertical: 'top', horizontal: 'center' },
}

export const announce = (text: string, variant: Notice['variant']) => notify(text, { ...SETTINGS_NOTICE, variant })
