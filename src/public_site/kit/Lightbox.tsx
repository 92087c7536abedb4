import { lazy, Suspense } from 'react'
import type { LightboxProps } from './LightboxDialog'

const LightboxDialog = lazy(async () => ({ default: (await import('./LightboxDialog')).LightboxDialog }))

/** Shows one picture or video of a section large; the code for it loads with the first one that is opened. */
export const Lightbox = (props: LightboxProps) => (
  <Suspense>{props.index !== null && <LightboxDialog {...props} />}</Suspense>
)
