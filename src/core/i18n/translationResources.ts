/** A loader for each section of each language but English, which the screens import themselves. */
export const translationResources = import.meta.glob(['./resources/*/*.ts', '!./resources/en/*'], { import: 'default' })
