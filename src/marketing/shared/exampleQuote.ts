/** Stands by every quote that is made up, so that nobody takes it for a customer's word. */
export const EXAMPLE_QUOTE = 'Example quote, not a real customer'
