/*
 * Holds one Chinese hint about setting the right company after switching accounts.
 */
import type { Translation } from '../../section'
import type { builderAuthTexts } from '../en/manager.visualBuilder.auth'

export default { tip: '提示：如果刚切换了账号，请设置正确的公司：' } satisfies Translation<typeof builderAuthTexts>
