/** The room in px beside a section's content that nobody has set. */
export const USUAL_GUTTER = 24

/** That room on both sides; phones have less to give. */
export const gutterSides = (gutter: number) => ({ xs: `${Math.min(gutter, 16)}px`, sm: `${gutter}px` })
