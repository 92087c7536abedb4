import { PublicProductsCatalog } from './PublicProductsCatalog'

/** The shop at an address of its own. */
export const ProductsRoute = ({ slugOverride }: { slugOverride?: string }) => (
  <PublicProductsCatalog slugOverride={slugOverride} />
)
