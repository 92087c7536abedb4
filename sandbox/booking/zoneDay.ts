export * from '../core/zoneDay'
