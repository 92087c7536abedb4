import createCache from '@emotion/cache'
import rtlPlugin from '@mui/stylis-plugin-rtl'
import { prefixer } from 'stylis'

export const createMirroredCache = () =>
  createCache({ key: 'cssrtl', prepend: true, stylisPlugins: [prefixer, rtlPlugin] })
