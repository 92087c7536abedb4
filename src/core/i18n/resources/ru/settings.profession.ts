/*
 * Russian wording for the company industry setting: its label, the manager-only notice and the
 * load and save messages, checked against the English texts at compile time.
 */
import type { Translation } from '../../section'
import type { professionSettingTexts } from '../en/settings.profession'

/**
 * managersOnly and refused hold the same sentence under separate keys, so a rewording has to touch
 * both. The markup and {{profession}} in current must survive translation unchanged.
 */
export default {
  title: 'Отрасль компании',
  description: 'Подставляется в приглашения и анкеты кандидатов и в фильтры по отрасли.',
  managersOnly: 'Изменить отрасль компании может только менеджер.',
  refused: 'Изменить отрасль компании может только менеджер.',
  label: 'Отрасль по умолчанию',
  current: 'Отрасль компании: <strong>{{profession}}</strong>',
  save: 'Сохранить отрасль',
  saved: 'Отрасль компании сохранена.',
  saveFailed: 'Не удалось сохранить отрасль компании.',
  loadFailed: 'Не удалось загрузить отрасль компании.',
} satisfies Translation<typeof professionSettingTexts>
