import type { Translation } from '../../section'
import type { landingNavTexts } from '../en/landing.nav'

export default { product: 'محصول', resources: 'منابع', pricing: 'قیمت‌ها' } satisfies Translation<typeof landingNavTexts>
