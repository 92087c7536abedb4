/*
 * Holds the English copy of the website builder's guide and passes it to section under the key
 * help.websiteBuilder, exporting what comes back. The text follows a reader's work: a heading and
 * quick links, ten numbered steps from picking a page to the live preview, then tips,
 * troubleshooting and a note on uploads. Each step pairs a title with a list of bullets, and two
 * steps add a footnote. Nothing is computed or interpolated here, so size limits, shortcuts and
 * button names are plain words that follow a change in the builder only when somebody edits them.
 */
import { section } from '../../section'

/**
 * The numbers stand inside the titles, from "1)" to "10)", and match the order of the keys under
 * steps, so moving or dropping a step means renumbering the ones after it. Bullet lists run from
 * two entries (revisions) to five (images, pageStyle), and only images and navStyle have a
 * footnote, so code that reads this object cannot count on a fixed length or on a footnote. Some
 * strings carry strong and code tags, which would appear literally if shown as plain text. Storing
 * and resizing of uploads is told under optimization and again in uploadsDescription, so both need
 * the same edit.
 */
export const builderGuideTexts = section('help.websiteBuilder', {
  title: 'Website Builder Guide',
  description: 'A quick, practical walkthrough to customize your site - content, images, styles, and publishing.',
  quickActions: 'Quick actions',
  goToPageStyle: 'Go to Page Style',
  goToNav: 'Go to Navigation',
  steps: {
    pickPage: {
      title: '1) Pick a page (or template)',
      bullets: [
        'Open <strong>Pages</strong> and click the page that you want to change, or start over with <strong>Choose another template</strong>.',
        'A page is made of sections, such as a hero, a gallery or a contact form.',
        'Click a section on the canvas, or in <strong>Sections</strong>, to select it.',
        'Tick several pages to save or duplicate them together.',
      ],
    },
    editText: {
      title: '2) Edit text & layout',
      bullets: [
        'Type into the selected section’s editor. The canvas follows.',
        'Drag a section’s upper, lower or right edge to change the room around it.',
        'With <strong>Simple mode</strong> off, the inspector’s <strong>Advanced</strong> tab shows all of a section’s props.',
        'Blog posts are written in a blog list section, one entry a post.',
      ],
    },
    images: {
      title: '3) Add or replace images (everywhere)',
      bullets: [
        'Every image field takes an upload, a dropped file or an address.',
        'Galleries hold a list of images that you can add to and reorder.',
        'Cards and logo clouds have an image field in each entry.',
        'A hero can play a short video behind its text.',
        'To use an image again, copy its address into another image field.',
      ],
      footnote: 'Use JPG or WebP for photos and PNG or SVG for logos: about 1920 px wide for heroes, 800 px for cards.',
    },
    pageStyle: {
      title: "4) Global 'Page Style' controls",
      bullets: [
        'Give the page a background color or image.',
        'Choose the colors of headings, text and links.',
        'Choose one font for headings and one for text.',
        'Set the color, corners and shadow of all cards at once.',
        'Add a shadow to hero headings so that they stand out from the image.',
      ],
    },
    savePublish: {
      title: '5) Save, Preview, Publish',
      bullets: [
        '<strong>Save</strong> (Ctrl+S) keeps the page as a draft. Visitors do not see it yet.',
        '<strong>Full-page preview</strong> shows the page as visitors will get it.',
        '<strong>Publish</strong> (Ctrl+P) saves your edits and puts the site live.',
        'Switch on <strong>Autosave</strong> in Page Settings to save a page whenever you pause.',
      ],
    },
    navigation: {
      title: '6) Navigation menu',
      bullets: [
        'The menu lists your pages, or your own items from <strong>Header & Footer</strong>.',
        'An item leads to a page (<code>?page=about</code>) or to any web address.',
        'Links to your privacy policy and terms stand in the footer.',
      ],
    },
    revisions: {
      title: '7) Revisions & undo',
      bullets: [
        '<strong>Undo</strong> (Ctrl+Z) takes back up to 100 changes of the open page.',
        '<strong>Website checkpoints</strong> keep the whole site, so that you can restore an earlier version.',
      ],
    },
    optimization: {
      title: '8) Image sizing & optimization',
      bullets: [
        'Uploaded images are resized for smaller screens automatically.',
        'An image may be up to 5 MB, a video up to 12 MB.',
        'Prefer WebP or JPG, and describe each image in its alt text.',
        'Uploads are stored with your site, so they do not depend on another website.',
      ],
    },
    navStyle: {
      title: '9) Website Navigation & Menu',
      bullets: [
        'Style the menu bar in <strong>Navigation & Menu</strong>.',
        'Choose a variant for its buttons, such as pills or underlined links.',
        'Adjust their spacing and font.',
        'A quick preset sets all of this in one click.',
      ],
      footnote: 'Which pages the menu shows, and in what order, is set in Page Settings.',
    },
    livePreview: {
      title: '10) Live preview & sticky controls',
      bullets: [
        'The side panel stays beside the canvas while you scroll.',
        'The toolbar holds Save, Publish, Undo and the editing mode.',
        'Click the canvas to select a section.',
      ],
    },
  },
  tipsTitle: 'Tips',
  tipsList: [
    'On a busy background, raise the overlay until the text is easy to read.',
    'Use the same two fonts on every page.',
    'Keep the entries of a service grid about equally long.',
    'A logo cloud looks best with logos of one style and height.',
  ],
  troubleshootingTitle: 'Troubleshooting',
  troubleshootingList: [
    'An image is missing: upload it again, or check its address.',
    'A font does not change: check its spelling, and add a fallback such as <code>serif</code>.',
    'The live site differs from the canvas: your latest edits are not published yet.',
    'An image from another website does not show: that site may block it. Upload a copy that you may use.',
  ],
  uploadsTitle: 'About uploads',
  uploadsDescription:
    'Uploads are stored on the server with your site. Smaller variants are made of each image, so that pages load quickly on phones.',
  close: 'Close Guide',
})
