export * from '../business/companies'
