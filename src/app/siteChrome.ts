/*
 * Imports the marketing header and footer on demand, each as an optional part.
 */
import { optionalPart } from '@/core/ui/optionalPart'

export const SiteHeader = optionalPart(async () => (await import('@/marketing/shared/SiteHeader')).SiteHeader)
export const SiteFooter = optionalPart(async () => (await import('@/marketing/shared/SiteFooter')).SiteFooter)
