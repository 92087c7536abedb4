/*
 * Provides the Russian text for showing a company's Google review link to visitors.
 */
import type { Translation } from '../../section'
import type { googleReviewTexts } from '../en/settings.googleReviews'

/**
 * The keys under cards are setting names in snake_case, so renaming one breaks the match with its
 * setting. Both card hints say the card needs a link, because switching it on isn't enough by
 * itself. The two about values are lower-case phrases for use inside a sentence.
 */
export default {
  title: 'Отзывы в Google',
  configured: 'Настроено',
  notConfigured: 'Не настроено',
  open: 'Открыть ссылку',
  openHelp: 'Подключать Google API не нужно: откроется ваша страница отзывов в Google.',
  link: {
    label: 'Ссылка на отзывы в Google',
    about: 'ссылка на отзывы',
    help: 'Вставьте ссылку на отзывы из своего профиля компании в Google. По ней посетители и клиенты смогут оставить отзыв.',
  },
  cards: {
    google_review_cta_enabled: {
      label: 'Карточка Google на страницах сайта',
      help: 'Если ссылка указана, на страницах сайта появляется небольшая карточка отзывов Google. Посетитель может её закрыть.',
    },
    google_review_page_cta_enabled: {
      label: 'Карточка Google на странице отзывов',
      help: 'Если ссылка указана, карточка Google стоит над отзывами, которые собрала Korvanta.',
    },
  },
  button: { label: 'Текст кнопки отзыва в Google', about: 'текст кнопки', help: 'По умолчанию: {{text}}' },
} satisfies Translation<typeof googleReviewTexts>
