/*
 * Russian texts for downloading the client list as a file, with filters by recent visit, visit
 * count and email.
 */
import type { Translation } from '../../section'
import type { clientExportTexts } from '../en/campaigns.export'

/**
 * An empty `sinceDays` field means no time limit, as its hint says. `requireEmail` holds the full
 * label for each state, so the current choice is readable from the text alone.
 */
export default {
  title: 'Экспорт клиентов',
  description: 'Список клиентов вашей компании в файле',
  format: 'Формат',
  formats: { csv: 'CSV (откроется в Excel)', xlsx: 'Excel (.xlsx)' },
  sinceDays: 'Визит за последние N дней',
  sinceDaysHint: 'Оставьте пустым, чтобы взять всех',
  minVisits: 'Не меньше визитов',
  requireEmail: { on: 'Только с эл. почтой: да', off: 'Только с эл. почтой: нет' },
  download: 'Скачать',
  failed: 'Не удалось скачать список. Попробуйте ещё раз.',
  servicesFailed: 'Не удалось загрузить услуги.',
} satisfies Translation<typeof clientExportTexts>
