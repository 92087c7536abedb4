import { formatMoney } from '@/core/money/formatMoney'
import { ask } from '@/core/ui/ask'

/** A tip above the price itself is more often a slip of the finger than a present. */
export async function isTipMeant(tip: number, price: number, currency: string): Promise<boolean> {
  if (!price || tip <= price) return true
  const [given, due] = [formatMoney(tip, currency), formatMoney(price, currency)]
  return ask({
    title: `A tip of ${given}?`,
    text: `That is more than the price itself, which is ${due}.`,
    confirmLabel: `Tip ${given}`,
    cancelLabel: 'Change the tip',
  })
}
