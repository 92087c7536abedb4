import type { Translation } from '../../section'
import type { landingNavTexts } from '../en/landing.nav'

export default { product: '产品', resources: '资源', pricing: '价格' } satisfies Translation<typeof landingNavTexts>
