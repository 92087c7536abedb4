import { lazy } from 'react'

export type { ClientDialogName } from '../account/ClientDialogs'

/** Signing in, signing up and asking for a new password, above any page of a tenant's site. */
export const ClientDialogs = lazy(async () => ({ default: (await import('../account/ClientDialogs')).ClientDialogs }))
