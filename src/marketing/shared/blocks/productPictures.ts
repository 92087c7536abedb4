/** The drawings in `public/images/product/`, all of one size. */
type ProductPictureName =
  | 'features-hero'
  | 'hero-dashboard'
  | 'platform-automation'
  | 'automation-journey'
  | 'team-collage'
  | 'booking-slots'
  | 'meeting-link'
  | 'team-calendar'
  | 'packages'
  | 'group-class'
  | 'manager-controls'
  | 'intake-form'
  | 'checkout'
  | 'site-builder'
  | 'site-templates'

export const PICTURE_SIZE = { width: 720, height: 480 }

export interface Picture {
  src: string
  alt: string
}

/**
 * The name goes into the path unchanged, so 'checkout' gives /images/product/checkout.svg. A new
 * drawing needs its file name, without the ending, in the union above.
 */
export const productPicture = (name: ProductPictureName, alt: string): Picture => ({
  src: `/images/product/${name}.svg`,
  alt,
})
