import type { Translation } from '../../section'
import type { footerTexts } from '../en/landing.footer'

export default {
  showLinks: 'Показать ссылки внизу страницы',
  hideLinks: 'Скрыть ссылки внизу страницы',
  changeTheme: 'Сменить тему',
  copyright: '© {{year}} {{company}} Все права защищены.',
  company: 'Компания',
  compare: 'Сравнение',
  legal: 'Документы',
  versus: 'Korvanta или {{vendor}}',
  pages: {
    about: 'О компании',
    careers: 'Вакансии (скоро)',
    press: 'Для прессы',
    compareHub: 'Все сравнения',
    alternatives: 'Все альтернативы',
    terms: 'Условия использования',
    userAgreement: 'Пользовательское соглашение',
    privacy: 'Политика конфиденциальности',
    accountDeletion: 'Удаление аккаунта',
    cookies: 'Политика использования файлов cookie',
    acceptableUse: 'Правила допустимого использования',
    dataProcessing: 'Соглашение об обработке персональных данных',
    security: 'Безопасность',
  },
} satisfies Translation<typeof footerTexts>
