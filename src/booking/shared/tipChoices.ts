/** Per cent of the price, or an amount of one's own. */
const TIP_CHOICES = ['0', '10', '15', '20', 'custom'] as const
export type TipChoice = (typeof TIP_CHOICES)[number]
export const TIP_OPTIONS = TIP_CHOICES.map((value) => ({ value, label: value === 'custom' ? 'Custom' : `${value}%` }))
