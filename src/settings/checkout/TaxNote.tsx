const NOTES = {
  offline: [
    'Offline booking (manual payment)',
    'Payments are collected later, outside of Stripe. If you charge tax, include it in the amount you collect.',
  ],
  card_on_file: [
    'Tax on Card-on-file charges',
    'Tax is not calculated automatically when charging a saved card. If you charge tax (GST/HST/Sales tax), add it to the amount manually. For automatic tax calculation, use Payment link / Invoice or Pay during checkout.',
    'Example: Service $50 + 13% tax ($6.50) → Charge $56.50.',
  ],
  pay_now: [
    'Pay during checkout (Stripe)',
    'Stripe can calculate tax automatically during checkout when Automatic Tax is enabled in your Stripe dashboard.',
  ],
  pricesIncludeTax: [
    'Prices include tax',
    'If enabled, displayed prices already include tax. Stripe will back the tax out during checkout when Automatic Tax is on. Saved-card charges are still amount-only, so include tax in the amount you charge.',
  ],
}

/** What a choice means for tax, as a tooltip's content. */
export function TaxNote({ topic }: { topic: keyof typeof NOTES }) {
  const [title, ...paragraphs] = NOTES[topic]
  return (
    <>
      <strong>{title}</strong>
      {paragraphs.map((paragraph) => (
        <div key={paragraph}>{paragraph}</div>
      ))}
    </>
  )
}
