import { readyTexts } from './readyTexts'
import { kitTexts } from './resources/en/kit'

/** "Ida, Jun, Theo", with the commas of the language shown. */
export const listed = (names: readonly string[]) => names.join(readyTexts(kitTexts).comma)
