/*
 * Supplies the explanations around the SEO form: hints per field, previews, image checks, Search
 * Console steps and a longer help text. Saving and publishing are separate throughout, since a
 * save makes only a draft. That fixes the order for the meta token: save, publish, then verify at
 * Google, which otherwise would not find the tag on the live site. Advice on image sizes is
 * repeated in the hints, the `misfit` messages and the help, so a changed size has to be changed
 * in each. The `host` slot also occurs inside the help lists, so list items need their values
 * filled in too.
 */
import { section } from '../../section'

/** What the SEO card explains, beside the names of its fields in `management.domainSettings.seo`. */
export const seoCardTexts = section('management.website.seo', {
  settings: 'SEO settings',
  draft: 'SEO settings saved as draft. Click Publish in Website & Pages to make changes live.',
  toPublish: 'Go to Publish',
  homePage: {
    note: 'Your home page has its own {{fields}}, shown there in place of what you set here. To change that, edit it under Pages.',
    fields: { title: 'title', description: 'description', keywords: 'keywords', image: 'image' },
  },
  search: {
    hint: 'These fields control how your site appears in Google search results.',
    example: 'Example: “Award-winning tattoo artists in Toronto | Book in minutes.”',
    title: 'Appears as the main title in search results.',
    description: 'Short summary shown under the title in search results.',
    keywords: 'Optional keywords that describe your services.',
    tip: 'Tip: Stick to 4–6 phrases such as “fine line tattoo, cosmetic tattoo, Toronto studio”.',
  },
  social: {
    hint: 'Controls how links look when shared in WhatsApp, Facebook, Slack, and SMS.',
    example: 'Use a 1200×630 hero image and a title like “Korvanta — Enterprise Tattoo Studio”.',
    title: 'Headline shown in social previews.',
    description: 'Short summary shown in social previews.',
    image: 'Main image for social previews (1200×630 recommended).',
    business: 'Your business',
    domain: 'Preview domain: {{domain}}',
    canonical: 'Canonical: {{address}}',
    ownDomain: 'custom domain',
    slug: '{{host}} slug',
    notes: [
      'WhatsApp and similar crawlers do not run a page’s scripts, so Korvanta serves server-side OG tags for bots.',
      'Use the Open Graph fields to control how your links appear in chat and social feeds.',
      'If Open Graph image is empty, the homepage hero image is used automatically.',
      'Canonical links switch to your custom domain only after it’s verified.',
      'Your root domain should redirect to the www host for consistent previews.',
    ],
  },
  favicon: {
    useLogo: 'If enabled, we use your header logo as the browser tab icon.',
    hint: 'Small icon shown in browser tabs (32×32 or 48×48).',
    usesLogo: 'Using logo fallback',
  },
  images: {
    sharing: {
      alt: 'OG preview',
      empty: 'Using hero fallback',
      misfit: 'Recommended size is 1200×630 (1.91:1). Current image may crop poorly.',
      broken: 'Could not load the Open Graph image to verify dimensions.',
    },
    favicon: {
      alt: 'Favicon preview',
      empty: '—',
      misfit: 'Recommended favicon size is 32×32 or 48×48 (max 64×64).',
      broken: 'Could not load the favicon to verify dimensions.',
    },
    noAddress: 'Upload returned no URL',
  },
  advanced: {
    hint: 'Control canonical URLs and structured data for search engines.',
    badge: 'Search visibility',
    example: 'Point crawlers at your custom domain and optionally embed JSON-LD Organization data.',
    canonical: 'Canonical tells search engines the preferred version of your pages.',
    slug: 'Use your {{host}}/slug URL as canonical.',
    custom: 'Use your verified custom domain as canonical.',
    customHost: 'Use your verified domain as the preferred URL.',
    url: 'This is the URL search engines will treat as canonical.',
  },
  crawlers: {
    title: 'Sitemap & robots',
    hint: 'These files help search engines discover your published pages.',
    note: 'Search engines use these files to discover your published pages.',
  },
  searchConsole: {
    hint: 'Verify your domain in Google Search Console so Google trusts your sitemap and canonical URLs.',
    meta: {
      label: 'Meta verification token',
      hint: 'Google Search Console → Verification → HTML tag. Copy the token only.',
      helperText: 'Paste the token, click Save, publish the site, then return to Google and press Verify.',
    },
    metaPreview: { label: 'Meta tag preview', empty: 'Paste a token to generate the meta tag.' },
    dns: {
      label: 'DNS TXT token (optional)',
      hint: 'Google Search Console → DNS method. Copy the TXT token only.',
      helperText: 'Add a TXT record at your domain registrar, then click Verify in Google.',
    },
    dnsPreview: { label: 'DNS TXT record preview', empty: 'Paste a DNS token to generate the TXT record.' },
  },
  structuredData: {
    include: 'Include structured data (schema.org)',
    includeHint: 'Adds business info for richer Google results.',
    raw: 'Advanced (edit raw JSON)',
    rawHint: 'Use this only if you already have a JSON-LD snippet.',
    holdsMore: 'The raw JSON holds more than these fields. Saving now keeps only the fields.',
    paste: 'Paste a full JSON-LD snippet if you need advanced control.',
    helperText: 'Paste valid JSON-LD if you need full control.',
  },
  business: {
    fields: {
      name: { label: 'Business name', hint: 'Your public-facing business name.' },
      url: { label: 'Website URL', hint: 'Your main website address.', helperText: 'Use your public homepage URL.' },
      logo: {
        label: 'Logo URL',
        hint: 'Square logo works best for search cards.',
        helperText: 'Optional. Use a square logo if possible.',
      },
      phone: { label: 'Phone', hint: 'Customer-facing phone number.' },
      email: { label: 'Email', hint: 'Public contact email.' },
      type: {
        label: 'Business type',
        hint: 'Use a schema.org type (LocalBusiness, BeautySalon, Spa).',
        helperText: 'Example: LocalBusiness, BeautySalon, Spa, MedicalBusiness.',
      },
      priceRange: { label: 'Price range', hint: 'Optional range like $$ or $$$.', helperText: 'Example: $$ or $$$.' },
      sameAs: {
        label: 'Social links',
        hint: 'Comma-separated public profiles.',
        helperText: 'Comma-separated links (Instagram, Facebook, LinkedIn).',
      },
      streetAddress: { label: 'Street address', hint: 'Street and number.' },
      city: { label: 'City', hint: 'City or locality.' },
      region: { label: 'State/Province', hint: 'State, province, or region.' },
      postalCode: { label: 'Postal code', hint: 'ZIP or postal code.' },
      country: { label: 'Country', hint: 'Country name (e.g., Canada).' },
    },
    uploadLogo: 'Upload logo',
    logoUploaded: 'Logo uploaded',
    logoFailed: 'Failed to upload logo.',
    address: 'Include business address',
    addressHint: 'Adds your physical address to search results.',
    note: 'We generate the JSON-LD schema for you using these fields.',
  },
  help: {
    title: 'SEO & Metadata help',
    subtitle: 'Simple explanations for each field and how previews work.',
    sections: [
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
          'Until then, previews use your {{host}} slug URL.',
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
          'After your custom domain is verified, those files use your custom domain instead of {{host}}.',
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
    ],
  },
})

/**
 * Follows the English object, including its uneven parts. Only five of the thirteen entries in
 * `business.fields` have a `helperText` (`url`, `logo`, `type`, `priceRange`, `sameAs`), so a loop
 * over them must cope with its absence. Both entries in `images` share the keys `alt`, `empty`,
 * `misfit` and `broken`, which lets one image check serve either. `homePage.fields` holds the
 * words for the `fields` slot of its note: with title and image, it begins "Your home page has its
 * own title, image" if they are joined by commas. `holdsMore` warns of a loss: saving from the
 * fields drops whatever else the raw JSON held.
 */
export type SeoCardTexts = typeof seoCardTexts.english
