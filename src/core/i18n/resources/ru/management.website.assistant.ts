/*
 * Russian texts for setting up the chatbot that answers visitors of a site. The form covers its
 * name and greeting, two buttons with a label and a link each, background knowledge about the
 * company, and ready-made questions. Placeholders show a filled-in example and are not saved
 * values.
 */
import type { Translation } from '../../section'
import type { chatbotTexts } from '../en/management.website.assistant'

/**
 * The link placeholders are site paths and stay untranslated, unlike the labels beside them.
 * Ready-made questions are entered one per line, and `{{max}}` there is a number of questions,
 * whereas in `length` it is a number of characters. `sampleReplies` are phrased as the visitor
 * would ask them.
 */
export default {
  title: 'Чат-бот',
  description: 'Помощник, который отвечает посетителям вашего сайта.',
  loadFailed: 'Не удалось загрузить настройки чат-бота.',
  save: 'Сохранить настройки чат-бота',
  saving: 'Сохранение…',
  saved: 'Настройки чат-бота сохранены.',
  saveFailed: 'Не удалось сохранить настройки чат-бота.',
  enabled: 'Показывать чат-бота на сайте',
  fields: {
    name: { label: 'Имя помощника', placeholder: 'Помощник студии «Акме»' },
    greeting: { label: 'Приветствие', placeholder: 'Помогу записаться, расскажу об услугах и правилах.' },
    primaryLabel: { label: 'Текст главной кнопки', placeholder: 'Записаться' },
    primaryLink: { label: 'Ссылка главной кнопки', placeholder: '/book' },
    secondaryLabel: { label: 'Текст второй кнопки', placeholder: 'Посмотреть услуги' },
    secondaryLink: { label: 'Ссылка второй кнопки', placeholder: '/services' },
    knowledge: {
      label: 'Сведения о компании',
      placeholder: 'Расскажите о компании, услугах, часах работы, правилах и частых вопросах.',
    },
  },
  quickReplies: 'Готовые вопросы (по строкам, до {{max}})',
  sampleReplies: ['Расскажите о вашей компании', 'Какие у вас услуги?', 'Как записаться?'],
  length: 'Знаков: {{length}} из {{max}}',
  updated: 'Последнее изменение: {{time}}',
} satisfies Translation<typeof chatbotTexts>
