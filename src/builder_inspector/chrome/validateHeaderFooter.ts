/*
 * Checks header and footer branding before it is saved and returns the problems as ready texts.
 * Each check yields either a message or `false`, and the final filter leaves just the messages, so
 * an empty list means there is nothing to correct.
 */
import { builderMessages } from '@/core/i18n/resources/en/manager.visualBuilder.messages'
import { fill } from '@/core/i18n/useTexts'
import { withScheme } from '@/core/safety/links'
import { MAX_HEADER_ITEMS, type NavItem } from '@/public_site/shared/siteChrome'
import { MAX_LABEL_LENGTH, MAX_LINKS } from './chromeChoices'
import { menuSource, type SiteBranding } from './siteBranding'

const MAX_TAGLINE_LENGTH = 140

export function isValidLinkHref(href: string): boolean {
  // The tests run on the trimmed link after `withScheme`, not on the raw input. Besides web
  // addresses they accept mail and phone links, paths that start with a slash, and `?page=` links.
  const link = withScheme(href.trim())
  return /^https?:\/\//i.test(link) || /^(mailto:|tel:|\/|\?page=)/.test(link)
}

/**
 * Messages count from 1: a bad link at index 0 is reported as number 1.
 */
const badLinks = (text: string, links: NavItem[]) =>
  links.map(({ href }, index) => !isValidLinkHref(href) && fill(text, { number: index + 1 }))

/** Every reason why header and footer cannot be saved; none when they can. */
export function validateHeaderFooter(
  { header, footer, nav_overrides }: Omit<SiteBranding, 'theme_overrides'>,
  texts = builderMessages.english.problems,
): string[] {
  // Menu items count only while the menu is manual; otherwise leftover entries in `nav_items`
  // cannot block saving.
  const menu = menuSource(nav_overrides) === 'manual' ? header.nav_items : []
  const badMenuItem = ({ label, href }: NavItem, index: number) => [
    !isValidLinkHref(href) && fill(texts.menuLink, { number: index + 1 }),
    label.length > MAX_LABEL_LENGTH && fill(texts.menuLabel, { number: index + 1, max: MAX_LABEL_LENGTH }),
  ]
  return [
    header.text.length > MAX_TAGLINE_LENGTH && fill(texts.tagline, { max: MAX_TAGLINE_LENGTH }),
    menu.length > MAX_HEADER_ITEMS && fill(texts.menuItems, { max: MAX_HEADER_ITEMS }),
    footer.legal_links.length > MAX_LINKS && fill(texts.legalLinks, { max: MAX_LINKS }),
    ...menu.flatMap(badMenuItem),
    ...badLinks(texts.legalLink, footer.legal_links),
    ...badLinks(texts.footerSocialLink, footer.social_links),
    ...badLinks(texts.headerSocialLink, header.social_links),
  ].filter((message) => message !== false)
}
