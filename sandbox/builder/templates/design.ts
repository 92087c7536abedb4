/*
 * Turns a `TemplateDesign` into what a site stores: `pagesOf` yields its pages and `settingsOf`
 * its theme, menu, header and footer. Both read the same `look`, which keeps the pages and their
 * frame in matching colors. A design's own `pages` function returns bare sketches, often made with
 * the section helpers here, and `pagesOf` then adds the style section and the order. The link
 * constants and the slugs in `catalog` and `contact` belong together and must change together.
 */
import type { SiteSection } from '@/public_site/shared/siteRecords'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { type DemoPage, type Picture, page, section } from '../../public_site/demo/pageParts'

/**
 * `ink` colors headings, the menu and the header, `body` the running text. In a light look `ink`
 * is also the footer's ground, with `ground` as its text.
 */
export interface Look {
  accent: string
  second: string
  ink: string
  body: string
  ground: string
  /** The ground of bands that stand out. */
  band: string
  headingFont: string
  /**
   * Corner size of cards and of the theme's shapes; from 20 upwards buttons become fully round.
   */
  radius: number
  menu: 'text' | 'underline' | 'pill'
  /**
   * Leave it out for a light look. When true, `ground` and `band` should be dark and `ink` light,
   * because cards, button text and the footer swap their colors on that basis.
   */
  isDark?: boolean
}

/** A page of a template, before it has its look and its place in the menu. */
export type Sketch = [slug: string, title: string, sections: SiteSection[]]

export interface TemplateDesign {
  key: string
  name: string
  /** The newest first. */
  versions: string[]
  theme_key: 'starter' | 'modern' | 'minimal'
  /** The closest of the site themes. */
  theme_id: number
  is_default?: boolean
  /** The name of its thumbnail's picture. */
  thumbnail: string
  tagline: string
  look: Look
  /** The home page first. They go online as they are, so they promise nothing that the business may not keep. */
  pages: (picture: Picture, version: string) => Sketch[]
}

export const SERIF = 'Georgia, "Times New Roman", serif'
export const SANS = 'Inter, system-ui, sans-serif'
export const ROUNDED = 'Nunito, "Trebuchet MS", system-ui, sans-serif'

export const SERVICES = '?page=services-classic'
export const CONTACT = '?page=contact'

/** The built-in catalog draws it; its record gives it a place in the menu. */
export const catalog = (title = 'Services'): Sketch => ['services-classic', title, []]

export const contact = (title: string, intro: string): Sketch => [
  'contact',
  'Contact',
  [section('contactForm', { title, intro, maxWidth: 'md' })],
]

export const closing = (title: string, subtitle: string, buttonText: string, buttonLink = SERVICES) =>
  section('cta', { title, subtitle, buttonText, buttonLink, maxWidth: 'md' })

/**
 * The questions are the keys, so each can occur once, and they appear in the order written. A key
 * that is a bare whole number would move to the front.
 */
export const questions = (title: string, answers: Record<string, string>) =>
  section('faq', {
    title,
    items: Object.entries(answers).map(([question, answer]) => ({ question, answer })),
    maxWidth: 'md',
  })

/**
 * There are as many columns as steps, so four steps stand in one row of four.
 */
export const steps = (title: string, descriptions: Record<string, string>) =>
  section('processSteps', {
    title,
    columnsMd: Object.keys(descriptions).length,
    steps: Object.entries(descriptions).map(([name, description]) => ({ title: name, description })),
  })

function pageStyle({ accent, ink, body, ground, band, headingFont, radius, isDark }: Look) {
  const style = {
    backgroundColor: ground,
    secondaryBackground: band,
    headingColor: ink,
    bodyColor: body,
    linkColor: accent,
    headingFont,
    cardBg: isDark ? band : '#ffffff',
    cardRadius: radius,
    btnRadius: radius >= 20 ? 999 : radius,
    btnColor: isDark ? ground : '#ffffff',
    heroHeadingShadow: 'none',
    pageBottomSpacing: 64,
  }
  return section('pageStyle', style, { py: 0 })
}

/**
 * Position decides everything: the first sketch becomes the home page with `sort_order` 0, the
 * next gets 1, and so on.
 */
export const pagesOf = (design: TemplateDesign, picture: Picture, version: string): DemoPage[] =>
  design
    .pages(picture, version)
    .map(([slug, title, sections], index) =>
      page(slug, title, [pageStyle(design.look), ...sections], { sort_order: index, is_homepage: index === 0 }),
    )

/** The theme, menu, header and footer that come with a template. */
export function settingsOf({ look, theme_id, tagline }: TemplateDesign): SiteSettings {
  const { accent, second, ink, ground, band, headingFont, radius, menu, isDark } = look
  // A dark look has a light `ink`, which can't serve as the footer's ground, so the band takes
  // that part.
  const footer = isDark ? { background: band, text: ink } : { background: ink, text: ground }
  // The heading weight depends on an exact match with `SERIF`: that stack gets 600, and any other
  // string, even another serif stack, gets 800.
  const theme_overrides = {
    palette: {
      mode: isDark ? 'dark' : 'light',
      primary: { main: accent },
      secondary: { main: second },
      background: { default: ground },
    },
    shape: { borderRadius: radius },
    typography: { fontFamily: SANS, h1: { fontWeight: headingFont === SERIF ? 600 : 800 } },
    header: { background: ground, text: ink },
    footer,
  }
  // A CSS variable instead of `accent` itself, so the menu follows the primary color in force on
  // the page. In the pill variant the text turns to `ground`, since it then lies on that color.
  const primary = 'var(--korv-primary)'
  return {
    theme_id,
    theme_overrides,
    nav_style: {
      variant: menu,
      font_weight: 600,
      item_spacing: 4,
      padding_x: 12,
      padding_y: 6,
      bg: 'transparent',
      shadow: 'none',
      text: ink,
      bg_hover: primary,
      text_hover: menu === 'pill' ? ground : primary,
      active_bg: primary,
      active_text: menu === 'pill' ? ground : primary,
      brand_font_family: headingFont,
    },
    header: { bg: ground, text_color: ink, scrolled_bg: ground, scrolled_text_color: ink },
    footer: { bg: footer.background, text_color: footer.text, text: tagline },
  }
}
