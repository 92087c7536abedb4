/*
 * Holds one Persian hint about choosing the right company after switching accounts.
 */
import type { Translation } from '../../section'
import type { builderAuthTexts } from '../en/manager.visualBuilder.auth'

/**
 * The text ends in a colon because it introduces something placed after it.
 */
export default {
  tip: 'نکته: اگر تازه حساب عوض کرده‌اید، شرکت درست را انتخاب کنید:',
} satisfies Translation<typeof builderAuthTexts>
