export * from '../business/calendar'
