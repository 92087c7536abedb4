import { notify } from '@/core/ui/notify'

export type BannerType = 'success' | 'info' | 'warning' | 'error'

/** The one message that a sales page shows at a time; for `useAction` its `notice`. */
export const banner = { alone: true, autoHideDuration: 4000 }

export const showBanner = (variant: BannerType, text: string) => notify(text, { ...banner, variant })
