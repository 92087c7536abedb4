/*
 * Supplies sample content for the large opening blocks, with one function per library key that
 * returns a new object on each call. Links and media come from the shared samples, so a changed
 * page path or picture is not edited here. The section types name their props differently, which
 * matters when content is copied from one sample to another.
 */
import { type BlockFactory, pageLinks, samplePicture, sampleVideo } from './samples'

// A banner's text is white or the theme's dark color, so its pictures are calm and of a middle tone.
export const heroBlocks = {
  // The picture belongs in `backgroundUrl` here, whereas heroSplit uses `image`. The overlay is a
  // fraction, 0.28, not a percentage.
  hero: () => ({
    type: 'hero',
    props: {
      heading: 'Relax. Recharge. Renew.',
      subheading: 'Personalized spa treatments for body and mind.',
      ctaText: 'Book now',
      ctaLink: pageLinks.services,
      backgroundUrl: samplePicture('spa'),
      backgroundPosition: 'center',
      overlay: 0.28,
    },
  }),

  // Words, links and picture belong to a slide, while height, overlay and timing belong to the
  // block. The interval is in milliseconds, so 6000 is six seconds; with a single slide there is
  // no other to move to until one is added.
  heroCarousel: () => ({
    type: 'heroCarousel',
    props: {
      align: 'left',
      heroHeight: 72,
      overlay: 0.35,
      overlayColor: '#0f172a',
      autoplay: true,
      intervalMs: 6000,
      slides: [
        {
          image: samplePicture('studio'),
          backgroundPosition: 'center',
          eyebrow: 'Your studio',
          heading: 'Tell your story with motion',
          subheading: 'Rotate hero slides to highlight workshops, services, and products.',
          ctaText: 'Book now',
          ctaLink: pageLinks.services,
          secondaryCtaText: 'Shop products',
          secondaryCtaLink: pageLinks.products,
        },
      ],
    },
  }),

  heroSplit: () => ({
    type: 'heroSplit',
    props: {
      heading: 'Real-time availability, without the back-and-forth',
      subheading: 'Showcase a focused message with a clear CTA and a supporting image.',
      ctaText: 'Get started',
      ctaLink: pageLinks.services,
      image: samplePicture('reception'),
      titleAlign: 'left',
      maxWidth: 'lg',
    },
  }),

  // The body is joined from two strings, and the space that ends the first keeps the sentences
  // apart. The aspect ratio is text, whereas the padding is a bare number.
  videoStorySplit: () => ({
    type: 'videoStorySplit',
    props: {
      followSiteTheme: true,
      eyebrow: 'Watch the platform story',
      title: 'See how Korvanta runs in real life',
      body:
        'Use this section for a founder story, a studio introduction, or a product walkthrough. ' +
        'Pair your video with a few supporting lines and one clear call to action.',
      ctaText: 'Learn more',
      ctaLink: pageLinks.about,
      videoUrl: sampleVideo,
      videoPosition: 'left',
      mediaAspectRatio: '16 / 9',
      contentPadding: 48,
      maxWidth: 'full',
      bleedLeft: true,
      bleedRight: true,
    },
  }),
} satisfies Record<string, BlockFactory>
