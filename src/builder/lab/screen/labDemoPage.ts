/*
 * Builds a page of three sections out of the record alone, so the preview can react to the knobs
 * before a real page is there. Knobs that belong to a section go into its props, while layout and
 * density go into the page's meta at the end. The result has no id, and `saveLabPage` refuses a
 * page without one.
 */
import type { LayoutLabPreset } from '../labSettings'
import { applyToPageMeta, type LabPage, sectionKnobPatch } from './labPages'

/**
 * These pairs are joined into the HTML of the last section as they stand, so `<` or `&` in a
 * sentence would be read as markup.
 */
const KNOBS = [
  ['Gutters', 'add inner horizontal padding to keep text comfy while images can still bleed.'],
  ['Section spacing', 'is the vertical rhythm between blocks.'],
  ['Selective bleed', 'lets media touch the page edges.'],
  ['Hero height', 'uses viewport units; safe-top respects device notches.'],
  ['Density presets', 'bundle spacing + gutter values.'],
  ['Breakpoint width map', 'flips boxed ↔ full at chosen breakpoints.'],
]

const picture = (name: string) => `/images/blocks/${name}.svg`

/** What the lab shows until a page of the site is loaded. It follows every knob. */
export function labDemoPage(record: LayoutLabPreset): LabPage {
  // A full layout turns any width into `false`: `boxed('lg')` is 'lg' for a boxed record and
  // `false` for a full one.
  const boxed = (width: string) => record.layout !== 'full' && width
  const knobs = sectionKnobPatch(record, 'galleryCarousel')
  // The knobs are spread last and win over a prop of the same name above them.
  const hero = {
    eyebrow: 'Enterprise Ready',
    heading: 'Dial in your layout',
    subheading: 'Gutters, spacing, selective bleed, responsive max widths, and hero safe-area — try them live.',
    ctaText: 'Primary action',
    secondaryCtaText: 'Secondary',
    overlay: 0.35,
    overlayGradient: 'linear-gradient(180deg, rgba(0,0,0,.10) 0%, rgba(0,0,0,.55) 100%)',
    backgroundUrl: picture('hills'),
    backgroundPosition: '50% 35%',
    align: 'left',
    maxWidth: boxed('lg'),
    ...sectionKnobPatch(record, 'hero'),
  }
  // Gets either a width for each breakpoint or a single one. While the map is on, the record's
  // layout has no say in this section's width.
  const carousel = {
    title: 'Image carousel (responsive width demo)',
    images: ['studio', 'salon', 'spa'].map(picture),
    autoplay: true,
    ...knobs,
    ...(record.maxWidthMapEnabled ? { maxWidthMap: { xs: 'md', md: 'lg', xl: false } } : { maxWidth: boxed('lg') }),
  }
  const explanation = {
    title: 'What these knobs do',
    gutterX: knobs.gutterX,
    maxWidth: boxed('md'),
    body: `<ul>${KNOBS.map(([term, sentence]) => `<li><b>${term}</b> ${sentence}</li>`).join('')}</ul>`,
  }
  const sections = [
    { type: 'hero', props: hero },
    { type: 'galleryCarousel', props: carousel },
    { type: 'richText', props: explanation },
  ]
  return applyToPageMeta({ content: { sections } }, record)
}
