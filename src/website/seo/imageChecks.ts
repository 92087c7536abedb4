import { useQuery } from '@tanstack/react-query'
import { useDebouncedValue } from '@/core/useDebouncedValue'
import { imageAddress, isHttpsUrl } from './webAddresses'

interface ImageCheck {
  fits: (width: number, height: number) => boolean
  misfitText: string
  failureText: string
}

export const SHARING_IMAGE: ImageCheck = {
  fits: (width, height) => width >= 1000 && height >= 500 && Math.abs(width / height - 1.91) <= 0.2,
  misfitText: 'Recommended size is 1200×630 (1.91:1). Current image may crop poorly.',
  failureText: 'Could not load the Open Graph image to verify dimensions.',
}

export const FAVICON: ImageCheck = {
  fits: (width, height) => Math.max(width, height) <= 64,
  misfitText: 'Recommended favicon size is 32×32 or 48×48 (max 64×64).',
  failureText: 'Could not load the favicon to verify dimensions.',
}

/** Empty for a size that fits, and for one that is unknown. */
export const sizeWarning = ({ fits, misfitText }: ImageCheck, width: number, height: number) =>
  width && height && !fits(width, height) ? misfitText : ''

const warningFor = (address: string, check: ImageCheck) =>
  new Promise<string>((resolve) => {
    const image = new Image()
    image.onload = () => resolve(sizeWarning(check, image.naturalWidth, image.naturalHeight))
    image.onerror = () => resolve(check.failureText)
    image.src = address
  })

/** Loads a picture to judge its size, and gives the warning about it; empty when there is none. */
export function useImageWarning(text: string, check: ImageCheck): string {
  const address = isHttpsUrl(text) ? imageAddress(text) : ''
  const hasRested = useDebouncedValue(address) === address
  const warning = useQuery({
    queryKey: ['website', 'image-size', address, check.misfitText],
    queryFn: () => warningFor(address, check),
    enabled: address !== '' && hasRested,
  })
  return warning.data ?? ''
}
