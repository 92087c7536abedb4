import { formatDateTime } from '../dates/formatDate'
import { currentLanguage } from './currentLanguage'

/** A timestamp or calendar date for a translated screen, in the language that it is shown in. */
export const localizedTime = (value: unknown) => formatDateTime(value, null, currentLanguage())
