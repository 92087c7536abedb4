export { noLogo, type SiteBranding } from '../chrome/siteBranding'
export { validateHeaderFooter } from '../chrome/validateHeaderFooter'
