import { notify } from '@/core/ui/notify'
import { addProductToCart } from '../basket/cartStore'
import { MixedCartError } from '../basket/oneKind'
import type { PublicProduct } from '../shared/publicProduct'

const MIXED = 'Please finish booking your service or clear the basket before adding retail products.'
const FAILED = 'Unable to add this product to your basket right now.'

/** Puts a product into the basket and says what came of it; `describe` gets the quantity that the basket then holds. */
export function useAddToBasket(slug: string) {
  return (product: PublicProduct, quantity: unknown, describe: (inBasket: number) => string) => {
    const tell = (text: string, variant: 'success' | 'warning') => notify(text, { variant, autoHideDuration: 3000 })
    try {
      const lines = addProductToCart(slug, product, quantity)
      const line = lines.find((one) => one.type === 'product' && one.product_id === product.id)
      tell(describe(line?.quantity ?? 1), 'success')
    } catch (failure) {
      tell(failure instanceof MixedCartError ? MIXED : FAILED, 'warning')
    }
  }
}
