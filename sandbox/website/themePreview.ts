/*
 * Draws one page of a site as a self-contained HTML document in the colors, corners and fonts of a
 * theme. The page's sections become a banner or a heading with a few cards, and the theme becomes
 * a stylesheet. Section props are loose records, so texts, picture addresses and theme values each
 * pass through a small helper that copes with missing or wrongly typed values.
 */
import { listIn } from '@/core/http/listIn'
import { isRecord } from '@/core/isRecord'
import { htmlToPlainText } from '@/public_site/shared/richText'
import { labPageSections } from '@/public_site/shared/sitePages'
import type { SitePage, SiteSection } from '@/public_site/shared/siteRecords'
import type { DesignedOverrides } from '@/website/theme/themeDesign'
import { escapeHtml } from '../core/html'

type Props = Record<string, unknown>

/**
 * Takes the first candidate that is a non-empty string, so a number such as 20 is passed over.
 * Escaping comes last, after the markup has been reduced to plain text.
 */
const words = (...values: unknown[]) =>
  escapeHtml(htmlToPlainText(values.find((value) => typeof value === 'string' && value)))

/** A value that cannot end its declaration, else the fallback. */
const css = (value: unknown, fallback: string | number) =>
  /^[\w\s#%.,()'"-]+$/.test(String(value ?? '')) ? String(value) : fallback

const picture = (address: unknown) => (typeof address === 'string' ? `<img alt="" src="${escapeHtml(address)}">` : '')

/**
 * Each theme value has a fallback, so an empty theme still gives a complete stylesheet.
 */
function styles({ palette, shape, typography, footer }: DesignedOverrides) {
  const isDark = (palette as Props | undefined)?.mode === 'dark'
  return `:root{--primary:${css(palette?.primary?.main, '#1976d2')};--secondary:${css(palette?.secondary?.main, '#9c27b0')};--radius:${css(shape?.borderRadius, 10)}px}
body{margin:0;line-height:1.5;font-family:${css(typography?.fontFamily, 'system-ui')};color:${isDark ? '#f1ece4' : '#1f2430'};background:${css(palette?.background?.default, '#fff')}}
header,footer{display:flex;flex-wrap:wrap;gap:8px 16px;padding:16px 28px}
header{border-bottom:3px solid var(--primary)}header b{margin-right:auto}
footer{margin-top:28px;color:${css(footer?.text, '#fff')};background:${css(footer?.background, '#1f2430')}}
section{padding:28px 28px 0}
.columns{display:grid;gap:20px;grid-template-columns:repeat(auto-fit,minmax(170px,1fr))}
h1{margin:0;font-size:38px;line-height:1.1;font-weight:${css(typography?.h1?.fontWeight, 800)}}
h2{margin:0 0 12px;color:var(--secondary)}h3,article p{margin:4px 0}
img{width:100%;aspect-ratio:3/2;object-fit:cover;border-radius:var(--radius)}
article{padding:14px;border:1px solid #8884;border-radius:var(--radius)}
.button{display:inline-block;padding:10px 20px;font-weight:600;color:${isDark ? '#111' : '#fff'};background:var(--primary);border-radius:var(--radius)}`
}

/**
 * The label must be escaped already. An empty one is returned as it is, so no button is drawn.
 */
const button = (label: string) => label && `<span class="button">${label}</span>`

function banner(props: Props) {
  // The first slide stands for a whole slide show, and its props override the section's own.
  // Without slides, spreading undefined adds nothing.
  const { heading, subheading, ctaText, backgroundUrl, image } = { ...props, ...listIn<Props>(props.slides)[0] }
  const texts = `<h1>${words(heading)}</h1><p>${words(subheading)}</p>${button(words(ctaText))}`
  return `<section class="columns" style="align-items:center"><div>${texts}</div>${picture(backgroundUrl ?? image)}</section>`
}

/**
 * Candidates stand in order of preference, so different kinds of item share one layout: { author:
 * 'Ann', quote: 'Great' } shows Ann above Great, and a label hides a price.
 */
function card(item: Props) {
  const title = words(item.name, item.title, item.heading, item.question, item.value, item.author)
  const text = words(
    item.description,
    item.text,
    item.summary,
    item.answer,
    item.quote,
    item.body,
    item.label,
    item.price,
  )
  return `<article>${picture(item.image ?? item.imageUrl)}<h3>${title}</h3><p>${text}</p></article>`
}

function block({ type, props }: SiteSection) {
  if (type === 'pageStyle' || !props) return ''
  if (type.startsWith('hero')) return banner(props)
  // Entries that are not records are dropped before the cut, so they do not use up one of the
  // three places.
  const cards = listIn(props, 'items', 'steps', 'plans', 'pillars', 'reviews', 'posts').filter(isRecord).slice(0, 3)
  const [title, text] = [words(props.title), words(props.subtitle, props.intro, props.body)]
  const head = `${title && `<h2>${title}</h2>`}${text && `<p>${text}</p>`}${button(words(props.buttonText))}`
  return `<section>${head}<div class="columns">${cards.map(card).join('')}</div></section>`
}

const WELCOME = { heading: 'Your site', subheading: 'Its pages will take these colors.', ctaText: 'Book now' }

/** A page's texts and pictures in a plain layout: enough to judge colors, corners and type. */
export function themePreview(name: string, pages: SitePage[], slug: string, theme: DesignedOverrides): string {
  // An unknown slug falls back to the home page, then to the first page; without pages this is
  // undefined.
  const page = pages.find((entry) => entry.slug === slug) ?? pages.find(({ is_homepage }) => is_homepage) ?? pages[0]
  // Only an explicit false hides a page from the menu; a missing flag shows it.
  const menu = pages
    .filter(({ show_in_menu }) => show_in_menu !== false)
    .map((entry) => `<span>${words(entry.menu_title, entry.title)}</span>`)
  // When no section draws anything, the joined text is empty and the welcome banner takes its
  // place.
  const content = labPageSections(page).map(block).join('') || banner(WELCOME)
  return `<!doctype html><html lang="en"><head><meta charset="utf-8"><title>${escapeHtml(name)}</title><style>${styles(theme)}</style></head>
<body><header><b>${escapeHtml(name)}</b>${menu.join('')}</header><main>${content}</main><footer>${escapeHtml(name)}</footer></body></html>`
}
