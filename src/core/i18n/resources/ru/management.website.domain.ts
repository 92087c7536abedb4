/*
 * Russian texts for the state of a custom domain and the next thing its owner should do, from
 * adding DNS records to waiting for the certificate.
 */
import type { Translation } from '../../section'
import type { domainReportTexts } from '../en/management.website.domain'

/**
 * The steps quote button labels such as «Проверить DNS» and «Повторить выпуск SSL»; these have to
 * match the buttons exactly or the advice points nowhere. The `states` are lower case.
 */
export default {
  failed: 'Что-то пошло не так',
  states: { active: 'активен', pending: 'ожидание', error: 'ошибка', probe: 'пробный запрос' },
  steps: {
    done: 'Больше ничего делать не нужно.',
    addRecords: 'Добавьте записи TXT и CNAME и нажмите «Проверить DNS».',
    recordsFound: 'Ваши DNS-записи на месте.',
    verify: 'Нажмите «Проверить DNS» или дождитесь следующей автоматической проверки.',
    allowCertificates: 'Разрешите выпуск сертификатов в настройках DNS и нажмите «Повторить выпуск SSL».',
    awaitCertificate: 'Дождитесь SSL-сертификата.',
    refresh: 'Через несколько секунд нажмите «Обновить».',
  },
} satisfies Translation<typeof domainReportTexts>
