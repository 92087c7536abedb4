export { landing } from './landing'
export { language } from './language'
