import { BasketPage } from './BasketPage'

/** The basket at an address of its own. */
export const BasketRoute = ({ slugOverride }: { slugOverride?: string }) => <BasketPage slugOverride={slugOverride} />
