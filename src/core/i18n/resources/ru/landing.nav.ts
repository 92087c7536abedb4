import type { Translation } from '../../section'
import type { landingNavTexts } from '../en/landing.nav'

export default { product: 'Продукт', resources: 'Ресурсы', pricing: 'Цены' } satisfies Translation<
  typeof landingNavTexts
>
