import i18next from 'i18next'
import { initReactI18next } from 'react-i18next'
import { localStore } from '../storage'
import { currentLanguage, setCurrentLanguage } from './currentLanguage'
import { LANGUAGE_KEY, type LanguageCode } from './languages'
import { translationResources } from './resources'

// Screens with translated texts import from here, so that the translation layer loads with the first of them: a tenant's
// visitors never need it.
export { Trans, useTranslation } from 'react-i18next'

void i18next.use(initReactI18next).init({
  resources: translationResources,
  lng: currentLanguage(),
  fallbackLng: 'en',
  load: 'currentOnly',
  defaultNS: 'translation',
  interpolation: { escapeValue: false },
  missingInterpolationHandler: (_text, [placeholder]) => placeholder,
  initAsync: false,
})

i18next.on('languageChanged', (code) => {
  localStore.set(LANGUAGE_KEY, code)
  setCurrentLanguage(code)
})

/** Changes the language of the whole application, now and for later visits. */
export const changeLanguage = (code: string) => i18next.changeLanguage(code)

/** Adds the texts of one screen's section, loaded with that screen. */
export function addTexts(language: LanguageCode, section: string, texts: Record<string, unknown>) {
  i18next.addResourceBundle(language, 'translation', { [section]: texts }, true, true)
}
