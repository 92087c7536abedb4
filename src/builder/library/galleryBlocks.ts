/*
 * Supplies the samples of picture blocks. Two of them share one builder and differ only in their
 * pictures, so a setting changed there affects both, while the carousel has props of its own.
 */
import { type Block, type BlockFactory, samplePicture } from './samples'

/**
 * Alt texts count from 1, so the picture at index 0 becomes 'Gallery item 1'.
 */
const gallery = (pictures: string[]): Block => ({
  type: 'gallery',
  props: {
    title: 'Photo Gallery',
    titleAlign: 'center',
    layout: 'grid',
    columnsXs: 2,
    columnsSm: 2,
    columnsMd: 3,
    gap: 18,
    tileAspectRatio: '4/5',
    // With its unit: the renderer multiplies a bare number by the theme's radius.
    tileBorderRadius: '0px',
    tileBorder: '1px solid rgba(255,255,255,0.35)',
    tileHoverLift: true,
    lightboxEnabled: true,
    lightboxLoop: true,
    lightboxShowArrows: true,
    lightboxCloseOnBackdrop: true,
    images: pictures.map((url, index) => ({ url, alt: `Gallery item ${index + 1}` })),
  },
})

export const galleryBlocks = {
  gallery: () => gallery((['serum', 'jar', 'candle'] as const).map(samplePicture)),

  // A variant key: the block's type is 'gallery'. Six pictures fill whole rows with both the two
  // and the three columns set above.
  photoGallery: () =>
    gallery((['salon', 'candle', 'reception', 'jewelry', 'oil', 'hills'] as const).map(samplePicture)),

  galleryCarousel: () => ({
    type: 'galleryCarousel',
    props: {
      title: 'Highlights',
      autoplay: true,
      intervalMs: 3500,
      images: [samplePicture('salon'), samplePicture('treatment-room')],
    },
  }),
} satisfies Record<string, BlockFactory>
