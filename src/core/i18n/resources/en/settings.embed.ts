/*
 * Gives the English wording for picking, copying and previewing a booking snippet, with help for
 * pasting it into common site builders. The texts form one object under 'settings.embed'. The
 * choice between popup and inline runs through the whole of it: popup goes with the script
 * snippet, inline with the iframe one.
 */
import { section } from '../../section'

/**
 * The texts in help.ways and help.siteBuilders carry strong and em tags, so they must be rendered
 * as markup or the tags show up as plain characters. Both are arrays, so their order here is the
 * order a reader of the list gets. The snippets entry is a lower-case phrase, fit for the middle
 * of a sentence.
 */
export const embedTexts = section('settings.embed', {
  title: 'Add booking to your website',
  description: 'Copy one snippet below and paste it into your site',
  mode: 'Choose how it appears on your site:',
  modes: { popup: 'Popup button', inline: 'Inline embed' },
  color: 'Primary color',
  theme: 'Theme',
  themes: { light: 'Light', dark: 'Dark' },
  forceDialog: 'Force open in modal/dialog',
  script: 'Script snippet (paste into your page)',
  iframe: 'Iframe snippet (paste into your page)',
  copied: 'Embed snippet copied',
  copyFailed: 'Copy failed. Please copy manually.',
  preview: 'Preview',
  previewTitle: 'Booking preview',
  blocked: 'If the embed is blocked, open the booking page directly.',
  snippets: 'the snippets',
  help: {
    title: 'How to add this to my website?',
    description: 'Most managers should choose one of these:',
    ways: [
      '<strong>Popup button (Script)</strong> - shows a <em>"Book Now"</em> button. When clicked, your calendar opens as a popup. <em>Use if your builder allows adding scripts</em>.',
      '<strong>Inline embed (Iframe)</strong> - shows your whole booking page directly on your site. <em>Works everywhere (Wix, WordPress, Squarespace, Webflow)</em>.',
    ],
    siteBuilders: [
      {
        title: 'Wix',
        text: 'Use <strong>"Add -> Embed -> Embed a Site"</strong> and paste the <strong>Iframe</strong> snippet. If you want the popup button instead, use Wix <strong>"Custom Code"</strong> (site settings) to add the script.',
      },
      {
        title: 'WordPress',
        text: 'In the page editor, add a <strong>Custom HTML</strong> block and paste the snippet. If your host blocks scripts, use the <strong>Iframe</strong> option.',
      },
      {
        title: 'Squarespace / Webflow',
        text: 'Use a <strong>Code/Embed</strong> block. If the script is removed, use the <strong>Iframe</strong>.',
      },
    ],
  },
})
