/*
 * Holds help texts about the SEO settings as plain data: a list of short notes on social previews
 * and a guide divided into titled sections. The platform's host is written into them once, when
 * the module loads, so the strings are complete and have no placeholders left to fill.
 */
import { primaryHost } from '@/core/hosts/hosts'
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'

/**
 * These sentences describe behaviour that is decided elsewhere, so they have to change along with
 * it. The one on canonical links, for example, matches `canonicalOf`, which ignores a custom
 * choice as long as no domain is verified.
 */
export const socialPreviewNotes = [
  'WhatsApp and similar crawlers do not run a page’s scripts, so Korvanta serves server-side OG tags for bots.',
  'Use the Open Graph fields to control how your links appear in chat and social feeds.',
  'If Open Graph image is empty, the homepage hero image is used automatically.',
  'Canonical links switch to your custom domain only after it’s verified.',
  'Your root domain should redirect to the www host for consistent previews.',
]

/**
 * Sections and points are listed in reading order. Several figures repeat rules in the code: a
 * favicon of at most 64 × 64 is the limit in `imageChecks`, and 1200 × 630 has a ratio of about
 * 1.905, well within the 0.2 allowed around 1.91. The sitemap and robots paths are the ones
 * `seoLinks` builds. Changing a rule there without its sentence here would give people wrong
 * advice.
 */
export const seoGuide: GuideSection[] = [
  {
    title: 'Drafts and publishing',
    points: [
      'Saving SEO creates a draft. Your public site will not change until you click Publish in Website & Pages.',
      'If you are testing and still see old text, publish first and then refresh your preview.',
    ],
  },
  {
    title: 'Search result listing',
    points: [
      'Meta title and description are what Google shows most often.',
      'Keep the title under about 60 characters and the description under about 155 characters.',
      'Use plain language that matches what people search for.',
    ],
  },
  {
    title: 'Meta keywords',
    points: [
      'Keywords are optional. Use 4 to 6 short phrases that describe your services.',
      'Separate phrases with commas.',
    ],
  },
  {
    title: 'Social sharing (Open Graph)',
    points: [
      'Open Graph controls how links look in WhatsApp, Facebook, Slack, and SMS previews.',
      'Set a clear title and a short description. These can be different from your meta title.',
      'Use a 1200x630 image (PNG or JPG). If empty, your homepage hero image is used.',
    ],
  },
  {
    title: 'Preview domain and canonical',
    points: [
      'Previews use your custom domain only after it is verified.',
      `Until then, previews use your ${primaryHost} slug URL.`,
    ],
  },
  {
    title: 'Favicon',
    points: [
      'Your favicon is the small icon shown in the browser tab.',
      'If you do not upload one, we use your header logo as a fallback.',
      'Best size is 32x32 or 48x48 PNG (max 64x64).',
    ],
  },
  {
    title: 'Test preview buttons',
    points: [
      'Use the Test buttons to open the live Open Graph preview HTML.',
      'If bots are still showing old data, publish and try again later. Some platforms cache previews.',
    ],
  },
  {
    title: 'Sitemap and robots',
    points: [
      'Your sitemap lives at /sitemap.xml and robots rules at /robots.txt.',
      `After your custom domain is verified, those files use your custom domain instead of ${primaryHost}.`,
      'You can open the links from the SEO & Metadata card to verify what search engines will see.',
    ],
  },
  {
    title: 'Google Search Console',
    points: [
      'Open Google Search Console and add your domain or URL property.',
      'Choose the HTML tag method, then copy only the token value (not the full tag).',
      'Paste the token here, click Save, publish the site, then click Verify in Google.',
      'If you prefer DNS, paste the DNS token and add it as a TXT record at your registrar.',
      'After verification, submit your sitemap to speed up indexing.',
    ],
  },
]
