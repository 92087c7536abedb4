import { section } from '../../section'

/** What the ready-made looks are like, by their keys. Their names are the same in every language. */
export const presetTexts = section('manager.visualBuilder.presets', {
  packs: {
    'medspa-beauty': 'Blush palette, transparent hero header, and soft rounded CTA.',
    'luxury-boutique': 'Champagne tones with a premium rectangular button treatment.',
    'wellness-spa': 'Sage and moss with a soft, elevated header treatment.',
    'medical-aesthetic': 'Clean blues with a solid, polished clinical header.',
    'premium-noir': 'Dark luxury palette with a compact sticky CTA header.',
    'minimal-corporate': 'Light neutral palette with a simple solid header and sharp CTAs.',
    'editorial-beauty': 'Berry palette with a softer premium button treatment.',
    'lifestyle-service': 'Warm sunset palette with a friendly modern hero header.',
  },
  themes: {
    'blush-spa': 'Ivory, blush, and rose for medspa, salon, and beauty brands.',
    'champagne-luxe': 'Warm ivory and champagne with a premium neutral accent.',
    'forest-calm': 'Sage and moss for wellness, massage, and holistic brands.',
    'ocean-clean': 'Soft white, mist blue, and teal for clean medical aesthetics.',
    'modern-noir': 'Charcoal and warm gold for luxury and premium brands.',
    'soft-minimal': 'Neutral whites and stone for clean corporate presentation.',
    'berry-editorial': 'Berry, blush, and plum for boutique beauty and lifestyle.',
    'sunset-glow': 'Peach, sand, and coral for lifestyle and service brands.',
  },
  buttons: {
    'soft-rounded': 'Friendly rounded buttons for beauty, wellness, and lifestyle sites.',
    'luxury-rectangle': 'Sharper premium button treatment with restrained corners.',
    pill: 'Full pill buttons for softer consumer-facing brands.',
    'sharp-minimal': 'Low-radius buttons for corporate, legal, and product-led sites.',
  },
  headers: {
    'classic-solid': 'Traditional solid header with no hero overlap.',
    'transparent-hero': 'Header overlays the hero and becomes solid on scroll.',
    'compact-cta': 'Hero overlay that collapses to a compact CTA header on scroll.',
    'minimal-solid': 'Always-solid sticky header with restrained scrolled shadow.',
  },
  footers: {
    'soft-medspa': 'Airy blush footer with soft typography.',
    'minimal-light': 'Clean light footer for modern brands.',
    'editorial-dark': 'High-contrast footer for premium/editorial sites.',
    'corporate-dense': 'Structured dark footer with restrained contrast.',
  },
  header: 'Header: {{name}}',
  button: 'Buttons: {{name}}',
})
