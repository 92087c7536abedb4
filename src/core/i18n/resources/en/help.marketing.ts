/*
 * Holds the English text of the managers' guide to marketing campaigns, from a quick start through
 * the campaigns themselves to questions and tips. It is data alone: nested records and lists give
 * the guide its structure, and section ties them to the key under which they are known. Emphasis
 * is written into the texts as strong, em and code tags, which TaggedText turns into elements
 * without being told of further ones. Another tag would show as written unless its element is
 * passed along, and so would one that is never closed.
 */
import { section } from '../../section'

/**
 * Order matters in these lists, because mergeLocalizedContent pairs a translation with the English
 * by position. A campaign put in between Broadcast and Win-Back would take on the translated
 * Win-Back, and each later one would shift too, until the translations get the same entry; one
 * added at the end just stays English. Only members that the English has survive the merge, so a
 * note translated for a campaign without one is dropped. Not each entry has the same members:
 * audience, note, and a topic item's title, text or points may be absent, and whoever reads them
 * has to allow for that.
 */
export const campaignGuideTexts = section('help.marketing', {
  title: 'Marketing Campaigns - Manager Guide',
  closeGuide: 'Close Guide',
  intro:
    'Each card finds one group of clients and writes their e-mails. Nothing goes out until you have seen a preview and pressed a send button.',
  quickStartTitle: 'Quick start (under a minute)',
  quickStartSteps: [
    'Pick the card that fits your goal.',
    'Adjust its fields, or keep the defaults.',
    'Press Preview to see who would get it.',
    'Tick the rows that you want.',
    'Switch Dry-run on and send once, to check the count.',
    'Switch Dry-run off and press Send Selected or Send All.',
  ],
  quickStartTip: 'Changing any field clears the preview, so what you send always matches the fields.',
  customize: {
    title: 'Customize email text',
    text: [
      'Every campaign but Broadcast, which has these fields itself, has a folded panel for your own words. A field that you leave blank keeps the default text.',
    ],
    points: ['Subject', 'Heading', 'Intro', 'Subtext'],
  },
  labels: { goal: 'Goal:', audience: 'Audience options:', highlights: 'Key fields', bestUse: 'Best use:' },
  primaryTitle: 'Campaigns (who they target)',
  primary: [
    {
      title: 'Broadcast',
      goal: 'Tell many clients one thing.',
      audience: [
        '<strong>All clients</strong>, or only those with <strong>no future booking</strong>.',
        'Optionally only those seen in the last so many days.',
      ],
      highlights: [
        '<strong>Subject</strong>, <strong>Heading</strong> and <strong>Intro</strong>: your message.',
        '<strong>Button text</strong> and <strong>Button link</strong>: where it leads.',
        '<strong>Coupon override</strong>: a code to mention.',
        '<strong>Limit</strong>: the most recipients.',
      ],
      bestUse: 'Closures, holiday hours and changes of policy.',
    },
    {
      title: 'Win-Back',
      goal: 'Reach clients who are overdue by their <em>own</em> rhythm.',
      highlights: [
        '<strong>Overdue x gap</strong>: 1.5 means half as long again as usual.',
        '<strong>Discount %</strong>: the offer in the text.',
        '<strong>Valid days</strong>: used when no date is set.',
        '<strong>Expires on</strong>: the last day of the offer.',
        '<strong>Limit</strong>: the most recipients.',
        '<strong>Coupon prefix</strong> or <strong>override</strong>: the code.',
        '<strong>Rebook URL</strong>: where the button leads.',
      ],
      bestUse: 'Once a month, with a short deadline.',
    },
    {
      title: 'Skipped Rebook',
      goal: 'Remind clients who came and left without their next booking.',
      highlights: [
        '<strong>Lookback</strong>: how recent the visit was.',
        '<strong>Discount %</strong>: 0 sends no coupon.',
        '<strong>Expires on</strong>: optional.',
        '<strong>Deep link</strong>: where the button leads.',
      ],
      bestUse: 'Two or three days after the visit.',
    },
    {
      title: 'VIP',
      goal: 'Thank the clients who have spent the most.',
      highlights: [
        '<strong>Top %</strong>: by lifetime value.',
        '<strong>Limit</strong>: the most recipients.',
        '<strong>Discount %</strong>: the offer in the text.',
        '<strong>VIP link</strong>: where the button leads.',
        '<strong>Expires on</strong>: the last day of the offer.',
      ],
      bestUse: 'Early access before a busy season.',
    },
    {
      title: 'Anniversary',
      goal: 'Mark the month of a client’s first visit.',
      highlights: [
        '<strong>Month</strong>: the one to celebrate.',
        '<strong>Limit</strong>: the most recipients.',
        '<strong>Coupon prefix</strong> or <strong>override</strong>: the code.',
        '<strong>Anniversary link</strong>: where the button leads.',
        '<strong>Expires on</strong>: the end of the month by default.',
        '<strong>Require email</strong>: No also lists clients without an address.',
      ],
      bestUse: 'In the first days of each month.',
    },
  ],
  optionalTitle: 'Light campaign templates (optional)',
  optional: [
    {
      title: 'New Service Launch',
      goal: 'Tell recent visitors of a service that they have not tried.',
      highlights: [
        '<strong>Service</strong>: the new one.',
        '<strong>Lookback</strong>: how recent their last visit was.',
      ],
      note: 'Type a part of the service’s name to find it.',
    },
    {
      title: 'No-Show Recovery',
      goal: 'Help clients who missed an appointment to book again.',
      highlights: [
        '<strong>Lookback</strong>: how recent the missed visit was.',
        '<strong>Require no future booking</strong> and <strong>Require fee charged</strong> narrow the list.',
      ],
    },
    {
      title: 'Add-on Upsell',
      goal: 'Offer an add-on to clients of a related service.',
      highlights: [
        '<strong>Base service</strong>: what they booked.',
        '<strong>Add-on name</strong>: as it stands in the text.',
      ],
      note: 'Type a part of the base service’s name to find it.',
    },
  ],
  topics: [
    {
      title: 'What each control means',
      items: [
        { title: 'Discount %', text: 'Stands in the e-mail’s text. Set 0 to offer none.' },
        {
          title: 'Coupon',
          text: 'The <strong>override</strong> gives everybody the same code. Without it, a code is made from the <strong>prefix</strong>.',
        },
        { title: 'Expires', text: 'The last day of the offer, as the e-mail names it.' },
        {
          title: 'Links',
          text: 'The button’s link gets <code>coupon</code>, <code>expires</code> and <code>utm_source</code> appended.',
        },
      ],
    },
    {
      title: 'Preview & Sending',
      items: [
        { title: 'Preview', text: 'Writes the final e-mail for every row, and sends nothing.' },
        { title: 'Dry-run', text: 'While it is on, a send only counts the e-mails.' },
        {
          title: 'Send',
          text: '<strong>Send Selected</strong> takes the ticked rows of the latest preview, <strong>Send All</strong> every one of them.',
        },
      ],
    },
    {
      title: 'Export clients (company-scoped)',
      items: [
        {
          text: 'Downloads your clients with their contact details and visits, as <strong>CSV</strong> or as an <strong>Excel</strong> file.',
        },
      ],
    },
    {
      title: 'Troubleshooting & FAQs',
      items: [
        {
          title: 'The preview is empty',
          text: 'Widen the search:',
          points: [
            '<strong>Broadcast</strong>: choose all clients and clear the days.',
            '<strong>Win-Back</strong>: lower the multiplier.',
            '<strong>Skipped Rebook</strong>: look further back.',
            '<strong>VIP</strong>: raise the percentage.',
            '<strong>Anniversary</strong>: try another month.',
            '<strong>New Service</strong> and <strong>Add-on</strong>: choose a service, and look further back.',
          ],
        },
        {
          title: 'It says “Sent: 0”',
          text: 'Check these:',
          points: [
            'The chosen rows need a valid e-mail address.',
            'With <code>dry_run=on</code> nothing has gone out, whatever the count.',
          ],
        },
        {
          title: 'Can somebody get it twice?',
          text: 'Within one send, the same e-mail to the same address goes once. Until you close this page, a further send leaves out whoever already got that very e-mail.',
        },
        {
          title: 'The coupon is refused at the checkout',
          text: 'E-mails do not create coupons. Create it under <strong>Promotions</strong>, and enter its code as the override.',
        },
        {
          title: 'Where does the button lead?',
          text: 'To the card’s link on your public site, or to the full address that you entered.',
        },
      ],
    },
    {
      title: 'Copy tips (salon-friendly)',
      items: [
        {
          points: [
            '<strong>VIP</strong>: thank first, offer second.',
            '<strong>Win-Back</strong>: welcome them back without reproach.',
            '<strong>Skipped Rebook</strong>: name the usual time until the next visit.',
            '<strong>Anniversary</strong>: keep it personal and short.',
            '<strong>Broadcast</strong>: one piece of news, one button.',
          ],
        },
        { text: 'Keep subject lines to <strong>45 characters</strong>, so that a phone shows them whole.' },
      ],
    },
    {
      title: 'Data & compliance notes',
      items: [
        {
          points: [
            'Only clients with a valid e-mail address get e-mails.',
            'Consent and unsubscribe wording belongs in your base template.',
            'The <code>utm_source</code> of a link is the campaign’s key.',
            'Exports hold only clients who have booked with you.',
          ],
        },
      ],
    },
  ],
  editorTip: 'Unsure how it will look? Add yourself as a client and send to that row alone.',
})
