/*
 * Russian texts for editing the colours, corners and fonts of a site theme, with a preview.
 */
import type { Translation } from '../../section'
import type { themeDesignerTexts } from '../en/management.themeDesigner'

/**
 * The weight hint allows 300, 400 and so on up to 900, so 650 does not fit. `unknownReason` starts
 * in lower case and brings its own full stop because it completes `saveFailed`, which ends at
 * `{{reason}}`.
 */
export default {
  title: 'Настройка темы',
  primary: 'Основной цвет',
  secondary: 'Второй цвет',
  borderRadius: 'Скругление углов',
  borderRadiusHint: 'От 0 до 24',
  fontFamily: 'Шрифт',
  headingWeight: 'Жирность главного заголовка',
  headingWeightHint: 'От 300 до 900 с шагом 100',
  save: 'Сохранить тему',
  saved: 'Изменения темы сохранены.',
  saveFailed: 'Не удалось сохранить: {{reason}}',
  unknownReason: 'неизвестная ошибка.',
  json: 'Изменения темы (JSON)',
  preview: 'Предпросмотр',
  previewFailed: 'Не удалось загрузить предпросмотр.',
} satisfies Translation<typeof themeDesignerTexts>
