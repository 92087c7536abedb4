/*
 * Provides the Russian text for adding Jitsi video links to client bookings.
 */
import type { Translation } from '../../section'
import type { clientVideoTexts } from '../en/settings.clientVideo'

/**
 * The domain slot receives the sample host name, which keeps it out of the translation. stableRoom
 * concerns one room per booking, whereas sharedLink concerns one link for a whole group, so the
 * two labels shouldn't be merged.
 */
export default {
  title: 'Видеовстречи с клиентами (Jitsi)',
  description: 'К записям клиентов автоматически добавляется ссылка на видеовстречу Jitsi',
  beta: 'Бета',
  enabled: 'Добавлять ссылку Jitsi к записям клиентов',
  domain: { label: 'Домен Jitsi', helperText: 'Например, {{domain}}' },
  prefix: { label: 'Начало имени комнаты', helperText: 'С него начинается имя каждой комнаты' },
  stableRoom: 'Постоянная комната для каждой записи',
  sharedLink: 'Одна ссылка на всю группу (рекомендуется)',
  inEmails: 'Добавлять ссылку на видеовстречу в письма клиентам',
  loadFailed: 'Не удалось загрузить настройки видеовстреч.',
} satisfies Translation<typeof clientVideoTexts>
