import { currentLanguage } from '../i18n/currentLanguage'

const FORMATS: Record<string, string> = { ru: 'dd.MM.yyyy', fa: 'yyyy/MM/dd', zh: 'yyyy/MM/dd' }

/** How people write a day in digits: in another order, 2 January is read as 1 February. */
export const dateFormat = () => FORMATS[currentLanguage()] ?? 'MM/dd/yyyy'
