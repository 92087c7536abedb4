/*
 * Holds one tip, whose closing colon leads on to whatever is shown after it.
 */
import { section } from '../../section'

export const builderAuthTexts = section('manager.visualBuilder.auth', {
  tip: 'Tip: if you just switched accounts, set the correct company context:',
})
