import { fileURLToPath } from 'node:url'

const folder = (name: string) => fileURLToPath(new URL(`../${name}`, import.meta.url))

/** The bundler's copy of `paths` in tsconfig.json. */
export const alias = { '@': folder('src'), '@sandbox': folder('sandbox') }
