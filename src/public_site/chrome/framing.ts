import { cssValue } from '../../core/safety/css'

const isFramed = () => window.self !== window.top

/** Whether the page stands in a frame of another page. The query may deny it; it cannot claim it. */
export function isInsideFrame(search: string): boolean {
  const embed = new URLSearchParams(search).get('embed')?.toLowerCase() ?? ''
  return isFramed() && !['0', 'false'].includes(embed)
}

const QUERY_COLOURS = {
  h: '--page-heading-color',
  b: '--page-body-color',
  link: '--page-link-color',
  hfont: '--page-heading-font',
  bfont: '--page-body-font',
  cardbg: '--page-card-bg',
}

/** The page style that whoever embeds the page asks for in its address. */
export function embedPageVars(search: string): Record<string, string> {
  const query = new URLSearchParams(search)
  const vars = Object.entries(QUERY_COLOURS).map(([name, property]) => [property, cssValue(query.get(name))])
  return Object.fromEntries(vars.filter(([, value]) => value))
}
