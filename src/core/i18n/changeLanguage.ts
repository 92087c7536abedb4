import { localStore } from '../storage'
import { setCurrentLanguage } from './currentLanguage'
import { LANGUAGE_KEY } from './languages'
import { loadKitTexts } from './readyTexts'

let wanted = ''

/** Changes the language of the whole application, now and for later visits. */
export async function changeLanguage(code: string) {
  wanted = code
  localStore.set(LANGUAGE_KEY, code)
  await loadKitTexts(code)
  // Another may have been chosen meanwhile.
  if (wanted === code) setCurrentLanguage(code)
}
