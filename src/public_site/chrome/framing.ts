import { cssValue } from '@/core/safety/css'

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
