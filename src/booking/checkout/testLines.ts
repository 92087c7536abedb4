import { productCartLine, type ServiceLine, serviceCartLine } from '../basket/cartLine'

/** A service line for tests: 100 for Ada's massage, with whatever the case needs. */
export const serviceLine = (fields: Partial<ServiceLine> = {}): ServiceLine => ({
  ...serviceCartLine(
    { id: 12, name: 'Massage', base_price: 100, allow_packages: true },
    { id: 7, full_name: 'Ada' },
    { date: '2026-03-04', start_time: '09:30', timezone: 'America/Toronto' },
  ),
  ...fields,
})

export const productLine = (quantity = 1) => productCartLine({ id: 42, name: 'Shampoo', price: 12.5 }, quantity)
