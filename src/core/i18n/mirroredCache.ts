import createCache from '@emotion/cache'
import rtlPlugin from '@mui/stylis-plugin-rtl'
import { DECLARATION, type Middleware, prefixer } from 'stylis'

const SIDES: Record<string, string> = {
  'text-align:start;': 'text-align:right;',
  'text-align:end;': 'text-align:left;',
}

/** Each text keeps its own direction, so its "start" would put an English cell opposite its Farsi heading. */
const alignWithPage: Middleware = (element) => {
  const side = element.type === DECLARATION && SIDES[element.value]
  if (side) element.return = side
}

export const createMirroredCache = () =>
  createCache({ key: 'cssrtl', prepend: true, stylisPlugins: [prefixer, rtlPlugin, alignWithPage] })
