/** The page's look is taken from the section's settings; in the page itself it has nothing to show. */
export const PageStyleSection = () => null
