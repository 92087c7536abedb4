/*
 * Judges whether a picture suits its use by loading it in the browser and measuring it. The hook
 * waits until the address rests, then keeps the verdict in the query cache by address and kind.
 */
import { useQuery } from '@tanstack/react-query'
import { seoCardTexts } from '@/core/i18n/resources/en/management.website.seo'
import { useTexts } from '@/core/i18n/useTexts'
import { useDebouncedValue } from '@/core/useDebouncedValue'
import { imageAddress, isHttpsUrl } from './webAddresses'

/**
 * 1000 × 500 has a ratio of 2.0, which is 0.09 off and fits; 2000 × 2000 is 0.91 off and does not.
 */
const FITS = {
  sharing: (width: number, height: number) => width >= 1000 && height >= 500 && Math.abs(width / height - 1.91) <= 0.2,
  favicon: (width: number, height: number) => Math.max(width, height) <= 64,
}
export type ImageKind = keyof typeof FITS

/** False for an unknown size, too. */
export const isMisfit = (kind: ImageKind, width: number, height: number) =>
  Boolean(width && height) && !FITS[kind](width, height)

/**
 * Never rejects: a picture that fails to load is an answer, 'broken', so the query does not retry
 * it as an error.
 */
const problemOf = (address: string, kind: ImageKind) =>
  new Promise<'misfit' | 'broken' | null>((resolve) => {
    const image = new Image()
    image.onload = () => resolve(isMisfit(kind, image.naturalWidth, image.naturalHeight) ? 'misfit' : null)
    image.onerror = () => resolve('broken')
    image.src = address
  })

/** Loads a picture to judge its size, and gives the warning about it; empty when there is none. */
export function useImageWarning(text: string, kind: ImageKind): string {
  const warnings = useTexts(seoCardTexts).images[kind]
  // Anything but an https address becomes empty, which keeps the query switched off.
  const address = isHttpsUrl(text) ? imageAddress(text) : ''
  const hasRested = useDebouncedValue(address) === address
  const problem = useQuery({
    queryKey: ['website', 'image-size', address, kind],
    queryFn: () => problemOf(address, kind),
    enabled: address !== '' && hasRested,
  })
  return problem.data ? warnings[problem.data] : ''
}
