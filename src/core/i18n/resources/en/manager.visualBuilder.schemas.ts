/*
 * Supplies the English labels for the builder's section forms. Texts are grouped by kind of
 * section, with `shared` for layout settings that are not tied to one kind and `array` for the
 * buttons that extend a list. Within a group, `fields` labels single inputs, while names such as
 * `plans` and `items` label lists.
 */
import { section } from '../../section'

/**
 * Labels state the format to enter, such as px or CSS, so keep that hint when rewording: "Card
 * radius (px)" asks for a number like 12, "Card shadow (CSS)" for a whole CSS value. Keys under
 * `fields` name settings and are not for translation.
 */
export const schemaTexts = section('manager.visualBuilder.schemas', {
  pageStyle: {
    note: 'Tip: keep this as the first section. It sets a page-wide background color or image with an optional overlay.',
    fields: {
      backgroundImage: 'Background image',
      overlayColor: 'Overlay color',
      backgroundColor: 'Background color',
      backgroundRepeat: 'Repeat',
      backgroundSize: 'Size',
      backgroundPosition: 'Position',
      backgroundAttachment: 'Attachment',
      headingColor: 'Heading color',
      bodyColor: 'Body text color',
      linkColor: 'Link color (also social icons)',
      headingFont: 'Heading font family (optional)',
      bodyFont: 'Body font family (optional)',
      heroHeadingShadow: 'Hero heading text-shadow (CSS)',
      cardBg: 'Card background (CSS color or rgba())',
      cardRadius: 'Card radius (px)',
      cardBlur: 'Card blur (px)',
      cardShadow: 'Card shadow (CSS)',
      btnBg: 'Button background (CSS)',
      btnColor: 'Button text color (CSS)',
      btnRadius: 'Button radius (px)',
    },
  },
  shared: {
    contentAlignment: 'Content alignment',
    innerContentMaxWidth: 'Inner content max width',
    innerGutter: 'Inner gutter (px)',
    maxWidth: 'Max width',
  },
  bookingCtaBar: { fields: { buttonText: 'Button text', buttonLink: 'Button link (URL)', text: 'Text' } },
  pricingTable: { fields: { ctaText: 'CTA text', ctaLink: 'CTA link (URL)' }, plans: 'Plans' },
  testimonials: { fields: { title: 'Title' }, items: 'Testimonials' },
  array: { addValue: 'Add', addItem: 'Add item' },
})
