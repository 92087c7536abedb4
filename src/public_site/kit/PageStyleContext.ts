import { createContext } from 'react'
import type { PageStyle } from '../shared/pageStyle'

/** The look of the page around, for sections whose own ground asks for other colors. */
export const PageStyleContext = createContext<PageStyle>({})
