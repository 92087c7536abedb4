/*
 * Expands a short table of trades into complete site templates. Each row holds only what differs
 * between trades, namely words, two picture names and three colors, and one shared layout supplies
 * the rest. `siteTemplates` walks the table, derives the theme overrides and the preview from a
 * row, and hands the whole row to `pagesOf` for its four pages. The result is built anew at each
 * call, but its `versions` arrays are the table's own, so a caller must not change them.
 */
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { type DemoPage, page, paragraphs, section } from '../public_site/demo/pageParts'

export interface StoredTemplate {
  key: string
  name: string
  /** The newest first. */
  versions: string[]
  preview: string
  theme_key: 'starter' | 'modern' | 'minimal'
  is_default?: boolean
  settings: SiteSettings
  pages: DemoPage[]
}

interface Trade extends Pick<StoredTemplate, 'key' | 'name' | 'versions' | 'theme_key' | 'is_default'> {
  heading: string
  subheading: string
  story: string
  /** Of the application's own sample pictures: the banner's and the story's. */
  pictures: [string, string]
  /**
   * `ink` is the text on `ground` in the pages, and `ground` is the text on `ink` in the footer,
   * so the two must contrast well.
   */
  colors: { accent: string; ink: string; ground: string }
}

const trades: Trade[] = [
  {
    key: 'wellness-studio',
    name: 'Wellness Studio',
    versions: ['1.1.0', '1.0.0'],
    theme_key: 'starter',
    is_default: true,
    heading: 'Time for yourself',
    subheading: 'Unhurried treatments, booked in a minute.',
    story: 'We opened with one room and one promise: nobody leaves in a hurry.',
    pictures: ['spa', 'treatment-room'],
    colors: { accent: '#2f6b5a', ink: '#1d2f2a', ground: '#f7faf8' },
  },
  {
    key: 'hair-salon',
    name: 'Hair Salon',
    versions: ['1.0.0'],
    theme_key: 'modern',
    heading: 'A cut that grows out well',
    subheading: 'Color, cuts and honest advice from stylists who listen.',
    story: 'Every visit begins with a conversation, and ends with a look that you can keep at home.',
    pictures: ['studio', 'salon'],
    colors: { accent: '#8a3b5f', ink: '#2e1c26', ground: '#fdf8fa' },
  },
  {
    key: 'craft-workshop',
    name: 'Craft Workshop',
    versions: ['1.0.0'],
    theme_key: 'minimal',
    heading: 'Made by hand, taught by heart',
    subheading: 'Small classes and commissions from our bench.',
    story: 'We make things that last, and show you how to make your own.',
    pictures: ['hills', 'workbench'],
    colors: { accent: '#8f4a1f', ink: '#2b2119', ground: '#fcf9f4' },
  },
]

const picture = (name: string) => `/images/blocks/${name}.svg`
/**
 * Must name the slug of the services page in `pagesOf`, or the booking button leads nowhere.
 */
const SERVICES = '?page=services-classic'

function pagesOf({ heading, subheading, story, pictures, colors }: Trade): DemoPage[] {
  const { accent, ink, ground } = colors
  const look = { backgroundColor: ground, headingColor: ink, bodyColor: ink, linkColor: accent, btnBg: accent }
  // A function, so that each page's style section gets its own copy of the colors.
  const style = () => section('pageStyle', { ...look }, { py: 0 })
  const booking = { ctaText: 'Book now', ctaLink: SERVICES }
  // The first picture lies behind the banner; the second illustrates the story and also serves as
  // the preview.
  const banner = section('hero', { heading, subheading, ...booking, backgroundUrl: picture(pictures[0]), overlay: 0.4 })
  const welcome = { heading: 'Our story', subheading: story, image: picture(pictures[1]) }
  const about = { title: 'About us', body: paragraphs(story, 'Tell your visitors who you are and what to expect.') }
  return [
    page('home', 'Home', [style(), banner, section('heroSplit', welcome)], { is_homepage: true, sort_order: 0 }),
    page('services-classic', 'Services', [style()], { sort_order: 1 }),
    page('about', 'About', [style(), section('richText', about)], { sort_order: 2 }),
    page('contact', 'Contact', [style(), section('contactForm', { title: 'Write to us' })], { sort_order: 3 }),
  ]
}

export const siteTemplates = (): StoredTemplate[] =>
  trades.map((trade) => {
    const { key, name, versions, theme_key, is_default, pictures, colors } = trade
    const theme_overrides = {
      palette: { primary: { main: colors.accent } },
      brandColor: colors.accent,
      header: { background: '#ffffff', text: colors.ink },
      footer: { background: colors.ink, text: colors.ground },
    }
    // For the wellness studio the preview becomes `/images/blocks/treatment-room.svg`.
    // `is_default` stays undefined for rows that don't set it.
    const listed = { key, name, versions, theme_key, is_default, preview: picture(pictures[1]) }
    return { ...listed, settings: { theme_overrides }, pages: pagesOf(trade) }
  })
