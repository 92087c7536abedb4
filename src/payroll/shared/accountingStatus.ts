export { connectionStatusQuery } from '../accounting/accountingApi'
