/*
 * Holds the content of the FAQ page as data, grouped by topic. The entry helper shapes a question
 * and its paragraphs into the form that both the visible list and the structured data take, and
 * faqTopics gives the topics in the order in which the page shows them. Everything is evaluated
 * once, at load. Nearly all of it is literal text; only the supported U.S. states and the contact
 * address are filled in from values kept elsewhere, so those two follow their source without an
 * edit here.
 */
import { noIncomeTaxStates } from '@/payroll/shared/payrollRegions'
import type { FaqEntry } from '../shared/blocks/structuredData'
import { contactEmailAddress } from '../shared/companyDetails'

/**
 * One section of the page. The page reads the fields separately: the key picks the icon, the title
 * and description form the heading, the items become a collapsible list, and the cta closes the
 * section as a text button with an arrow.
 */
export interface FaqTopic {
  /**
   * Serves as the React key and as the index into the page's icon map, so it must be unique among
   * the topics. It is not shown to visitors. Adding a member here also calls for an icon in
   * FaqPage.tsx, or the build's type check fails.
   */
  key: 'website' | 'marketing' | 'domains' | 'tax' | 'integrations' | 'payroll'
  /**
   * Rendered as an h2, one level below the page's single h1.
   */
  title: string
  /**
   * Shown under the title only. It is left out of the structured data, which is built from the
   * items alone.
   */
  description: string
  /**
   * The target is a path that starts with a slash, and it may carry a fragment, as
   * "/docs#integrations" does. Moving one of those pages means changing its path here as well,
   * since a plain string is not checked against the routes.
   */
  cta: { label: string; to: string }
  /**
   * The structured data receives these joined to the items of the other topics, so there a
   * question appears without the title that stands above it on the page.
   */
  items: FaqEntry[]
}

/**
 * Each further argument becomes a paragraph: entry('Q', 'A', 'B') gives the answer "A", a blank
 * line, then "B". A single paragraph is kept as it is, and none at all would give an empty answer.
 * The blank lines show only because the page's section keeps line breaks, so a numbered list or a
 * set of commands is written as one argument for each line.
 */
const entry = (question: string, ...paragraphs: string[]) => ({ question, answer: paragraphs.join('\n\n') })

/**
 * The order here is the order on the page and in the structured data. In the payroll topic the
 * states are spread into an array before they are joined, which works for a Set as well as for an
 * array; a state added to noIncomeTaxStates then appears in the answer by itself. The rest does
 * not follow the code: waiting times, event names such as booking.created, button labels and the
 * taxes that are listed as automated must be edited by hand when the behavior they describe
 * changes.
 */
export const faqTopics: FaqTopic[] = [
  {
    key: 'website',
    title: 'Website & branding',
    description: 'Edit, preview and publish the site on which your clients book.',
    cta: { label: 'Learn more about Website Builder', to: '/website-builder' },
    items: [
      entry(
        'How do I edit a page or a section?',
        'Open the website builder, choose a page and select a section. Its texts, pictures and styles appear in the inspector, and the canvas shows each change as you make it.',
      ),
      entry(
        'Can I preview a draft before I publish it?',
        'Yes. Every edit goes into a draft, which the builder shows you. Visitors keep seeing the published site until you publish again.',
      ),
      entry(
        'Why does a font or an image not appear?',
        'First check that you published after the change, and reload the page. If an image is linked from another site, that site may have moved or blocked it: upload it instead.',
      ),
      entry(
        'Where are my uploads kept, and can I reuse them?',
        'They are kept with your site’s assets. Once a picture is there, you can choose it for any section without uploading it again.',
      ),
    ],
  },
  {
    key: 'marketing',
    title: 'Marketing automation',
    description: 'Send e-mail campaigns to the clients that they suit.',
    cta: { label: 'See marketing tools', to: '/marketing/email-campaigns' },
    items: [
      entry(
        'What is the quickest way to send a campaign?',
        'Pick a campaign and choose Preview to see who would receive it. Try it with the dry run on, which sends nothing. Then switch the dry run off, and send to the selected rows or to all.',
      ),
      entry(
        'Why does the preview clear when I change a field?',
        'The preview holds the exact e-mails that would be sent. After a change they no longer match the fields, so you are asked to preview again.',
      ),
      entry(
        'Can I write my own subject line and copy?',
        'Yes. You can replace the subject, heading, introduction and subtext. Whatever you leave blank keeps the campaign’s own wording.',
      ),
      entry(
        'Who receives the e-mails, and how do I track the clicks?',
        'Only the clients in the preview, up to the limit that you set. To follow the clicks in your analytics, add your tracking parameters to the campaign’s link.',
      ),
    ],
  },
  {
    key: 'domains',
    title: 'Domains & DNS',
    description: 'Put your site on your own domain, with a certificate.',
    cta: { label: 'View domain setup guide', to: '/help/domains' },
    items: [
      entry(
        'How do I connect my own domain?',
        'Enter the domain in the website manager’s domain settings, and generate the DNS instructions.',
        'Add the TXT and the CNAME record at your registrar, exactly as they are shown.',
        'Come back and choose “Verify DNS”. The certificate is requested for you.',
      ),
      entry(
        'What does “DNS instructions generated” mean?',
        'Your two records are ready to be added. Nothing has changed for your visitors yet.',
        'The TXT record proves that the domain is yours. The CNAME record for www leads visitors to your site.',
      ),
      entry(
        'How long does verification take?',
        'DNS changes usually show within 5 to 15 minutes. At some registrars they take up to an hour.',
      ),
      entry(
        'Do I need to buy a certificate?',
        'No. One is issued after verification, usually within 5 to 30 minutes. A browser warning during that time is normal.',
      ),
      entry(
        'Can the records be set automatically?',
        'Yes, for a domain at GoDaddy. Choose the automatic connection and approve GoDaddy’s prompt, and both records are created for you.',
      ),
      entry(
        'Where do I add the records by hand?',
        'GoDaddy: open the domain’s DNS page and add each record.',
        'Namecheap: open Advanced DNS and add them as host records.',
        'Cloudflare: open DNS, then Records, and add them there.',
      ),
      entry(
        'Should Cloudflare’s proxy be on?',
        'Set the CNAME record to “DNS only” until verification has finished, unless the instructions on your screen say to keep it proxied.',
      ),
      entry(
        'Verification fails. What should I check?',
        'Most registrars add your domain to the host by themselves, so enter only the part in front of it.',
        'Remove older A or CNAME records for www, compare the TXT value letter by letter, wait a few minutes and verify again.',
      ),
      entry(
        'Do I still own my domain?',
        'Yes. It stays with your registrar, you renew it there, and you can disconnect it at any time.',
      ),
      entry(
        'Can I check the records myself?',
        'Yes. Run these in a terminal, with your own domain and the TXT host that your screen shows:',
        'nslookup -type=txt _korvanta.www.example.com',
        'nslookup -type=cname www.example.com',
      ),
    ],
  },
  {
    key: 'tax',
    title: 'Checkout & tax',
    description: 'Let Stripe work out the tax on card payments.',
    cta: { label: 'Review checkout settings', to: '/marketing/analytics-dashboard' },
    items: [
      entry(
        'How do I turn on automatic tax?',
        '1. On the checkout tab of your settings, set your tax country and region.',
        '2. In the Stripe Hub, choose “Connect with Stripe”.',
        '3. In Stripe’s dashboard, open Tax and turn on automatic tax.',
        '4. Under Registrations, add the regions where you are registered.',
      ),
      entry(
        'What does “Prices include tax” change?',
        'When it is on, clients pay the listed price and the tax is part of it. When it is off, tax is added at checkout.',
      ),
      entry(
        'Where should I register for tax?',
        'Usually in your home region first. Whether you must register elsewhere depends on what you sell and to whom, so ask your accountant. Korvanta does not register for you.',
      ),
      entry(
        'What about receipts and orders from abroad?',
        'The tax that was charged is part of the payment and its receipt. Stripe collects tax only in the regions that you have added under Registrations.',
      ),
    ],
  },
  {
    key: 'integrations',
    title: 'Integrations & Zapier',
    description: 'Connect your ledger and your other tools.',
    cta: { label: 'See integrations & Zapier', to: '/docs#integrations' },
    items: [
      entry(
        'Do I need Zapier?',
        'No. Booking, scheduling, payroll and the accounting exports work without it. Zapier is for reaching your other tools.',
      ),
      entry(
        'How does Zapier relate to the QuickBooks and Xero exports?',
        'The built-in exports post balanced journals to your ledger. Zapier carries events to everything else, such as spreadsheets and chat. You can use both.',
      ),
      entry(
        'What does a typical Zap look like?',
        'It starts with an event such as booking.created, shift.published or payroll.details, and does something in another tool. It can also act in Korvanta, with create_booking or attach_document.',
      ),
      entry(
        'Do I need a paid Zapier plan?',
        'That depends on Zapier’s current plans. Korvanta sends its events to webhooks, so check that your plan includes them and allows enough tasks.',
      ),
    ],
  },
  {
    key: 'payroll',
    title: 'Payroll coverage',
    description: 'What Korvanta calculates, where, and what it leaves to you.',
    cta: { label: 'Check payroll coverage', to: '/payroll' },
    items: [
      entry(
        'Which regions are fully supported?',
        `Canada outside Québec, and these U.S. states: ${[...noIncomeTaxStates].join(', ')}. Other states have a raw preview that cannot be finalized. Québec payroll is not supported.`,
      ),
      entry(
        'What is automated?',
        'In Canada: federal and provincial income tax, CPP, EI, vacation pay and statutory holiday pay. In the United States: federal income tax, Social Security, Medicare, and the employer’s FUTA and SUTA. T4 and W-2 forms are prepared from finalized payrolls.',
      ),
      entry('Are local and city taxes calculated?', 'No. Where they apply, you handle them outside Korvanta.'),
      entry(
        'What about wage garnishments and Records of Employment?',
        'A garnishment is a flat deduction that you enter. There is no workflow for orders or remittances. Records of Employment can be created, and exported as PDF or XML.',
      ),
      entry(
        'What if my region is missing?',
        `Write to ${contactEmailAddress} and tell us where you employ people. Meanwhile you can export approved hours for another payroll provider.`,
      ),
    ],
  },
]
