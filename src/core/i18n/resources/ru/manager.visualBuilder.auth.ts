/*
 * Holds one Russian tip, ending in a colon because the company to specify comes after it.
 */
import type { Translation } from '../../section'
import type { builderAuthTexts } from '../en/manager.visualBuilder.auth'

export default {
  tip: 'Совет: если вы только что сменили аккаунт, укажите нужную компанию:',
} satisfies Translation<typeof builderAuthTexts>
