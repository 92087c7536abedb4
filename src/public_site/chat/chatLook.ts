/**
 * Describes the chat's colors as CSS values, filled in twice: with fixed colors for the platform's
 * pages and, for a tenant's site, mostly with custom properties of that site. The chat's
 * components receive one of the two sets as a prop and draw with it without knowing which. Some
 * values are gradients, which work as a background but not as a background color, so a field that
 * is drawn through bgcolor has to stay a plain color.
 */
export interface ChatLook {
  launcherBg: string
  launcherShadow: string
  panelBg: string
  panelBorder: string
  headerBg: string
  bodyBg: string
  footerBg: string
  botBubble: string
  botBubbleBorder: string
  userBubble: string
  mutedText: string
  headingText: string
  chipBg: string
  chipBorder: string
  chipText: string
  composerBg: string
  composerInputBg: string
  composerInputBorder: string
  sendBg: string
  sendText: string
  /** On the launcher, the visitor's bubbles and the assistant's letter. */
  userText: string
  sendHover: string
}

/** The assistant's look on the platform's own pages, whatever their palette. */
export const platformChatPalette: ChatLook = {
  launcherBg: 'linear-gradient(135deg, #123f6b, #2563eb)',
  launcherShadow: '0 14px 34px rgba(18,63,107,0.42)',
  panelBg: '#10233a',
  panelBorder: '#27415f',
  headerBg: '#15597c',
  bodyBg: '#132841',
  footerBg: '#10233a',
  botBubble: '#1e3550',
  botBubbleBorder: '#35506f',
  userBubble: '#2563eb',
  mutedText: '#e2e8f0',
  headingText: '#f8fafc',
  chipBg: '#1e3550',
  chipBorder: '#4b6584',
  chipText: '#e2e8f0',
  composerBg: '#10233a',
  composerInputBg: '#1e3550',
  composerInputBorder: '#7089a8',
  sendBg: 'linear-gradient(135deg, #bef264, #a3e635)',
  sendText: '#082f17',
  userText: '#fff',
  sendHover: '#bef264',
}

/**
 * The browser resolves this where it is used: the page's button color if set, else the site's
 * primary color, else #4f46e5.
 */
export const BUTTON = 'var(--page-btn-bg, var(--korv-primary, #4f46e5))'
/**
 * Falls back on the whole BUTTON chain, so a page that sets no hover color keeps its button color
 * on hover.
 */
export const BUTTON_HOVER = `var(--page-btn-bg-hover, ${BUTTON})`
export const BUTTON_TEXT = 'var(--page-btn-color, #fff)'

const PAPER = 'var(--korv-paper, #fff)'
const GROUND = 'var(--korv-bg, #f8fafc)'
/**
 * Where the site sets no text color, the text takes that of the element around it.
 */
const TEXT = 'var(--korv-text, inherit)'
const LINE = '#d8dee8'

/** On a tenant's site the assistant wears the site's colors. */
export const tenantChatLook: ChatLook = {
  launcherBg: BUTTON,
  launcherShadow: '0 12px 30px rgba(15,23,42,0.28)',
  panelBg: PAPER,
  panelBorder: LINE,
  headerBg: PAPER,
  bodyBg: GROUND,
  footerBg: GROUND,
  botBubble: PAPER,
  botBubbleBorder: LINE,
  userBubble: BUTTON,
  mutedText: TEXT,
  headingText: TEXT,
  chipBg: 'transparent',
  chipBorder: LINE,
  chipText: TEXT,
  composerBg: GROUND,
  composerInputBg: PAPER,
  composerInputBorder: '#8792a4',
  sendBg: BUTTON,
  sendText: BUTTON_TEXT,
  userText: BUTTON_TEXT,
  sendHover: BUTTON_HOVER,
}
