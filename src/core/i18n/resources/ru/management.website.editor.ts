/*
 * Russian texts for the screen where a company edits its site: theme and publication, restore
 * points, a custom domain, the menu and the pages. Most parts bring their own success and failure
 * messages, so a failed step can be reported without casting doubt on the others. Links lead on to
 * the templates, the builder and site management for larger changes.
 */
import type { Translation } from '../../section'
import type { websiteEditorTexts } from '../en/management.website.editor'

/**
 * The restore point text makes two promises that must stay true: points are not created
 * automatically, and only the last 20 are kept. `restored` puts `{{pages}}` in brackets without a
 * noun, so it needs a phrase such as "страниц: 5" and not a bare number. In `domain`, the `saved`
 * message quotes the `verify` label, so rename both together; the order it gives matters too,
 * since checking before the DNS records are changed cannot confirm the new domain. `contentJson`
 * warns that the text must remain valid JSON.
 */
export default {
  title: 'Редактор сайта',
  loadFailed: 'Не удалось загрузить данные сайта.',
  loaded: 'Данные сайта загружены.',
  company: { label: 'Номер компании', helperText: 'Определяется при входе. При необходимости укажите другой' },
  address: 'Адрес вашего сайта заканчивается именем в ссылке. Оно указано в профиле компании.',
  more: {
    title: 'Нужны шаблоны или больше возможностей?',
    templates: 'Выбрать шаблон',
    builder: 'Открыть конструктор',
    manager: 'Управление сайтом',
  },
  theme: {
    title: 'Тема и публикация',
    saved: 'Тема сохранена.',
    saveFailed: 'Не удалось сохранить тему.',
    unpublish: 'Снять с публикации',
    unpublished: 'Сайт снят с публикации.',
    publishFailed: 'Не удалось изменить публикацию сайта.',
  },
  checkpoints: {
    title: 'Точки восстановления',
    description: 'Сохраните точку перед большими изменениями: сама она не создаётся. Хранятся последние 20.',
    saved: 'Точка восстановления сохранена.',
    saveFailed: 'Не удалось сохранить точку восстановления.',
    restoreQuestion: 'Вернуть сайт к точке «{{name}}»?',
    replacesDraft: 'Страницы черновика будут заменены.',
    restored: 'Сайт восстановлен ({{pages}}).',
    restoreFailed: 'Не удалось восстановить сайт.',
    deleteQuestion: 'Удалить точку «{{name}}»?',
    deleted: 'Точка восстановления удалена.',
    deleteFailed: 'Не удалось удалить точку восстановления.',
  },
  domain: {
    label: 'Домен (например, www.example.com)',
    verify: 'Проверить',
    saved: 'Домен сохранён. Измените DNS-записи и нажмите «Проверить».',
    saveFailed: 'Не удалось сохранить домен.',
    verifyFailed: 'Не удалось проверить домен.',
    connected: 'Домен подключён ✅',
    notConnected: 'Домен пока не подключён.',
    result: 'Результат проверки',
  },
  navigation: {
    title: 'Меню сайта (услуги и отзывы)',
    saved: 'Настройки меню сохранены',
    saveFailed: 'Не удалось сохранить настройки меню',
  },
  pages: {
    save: 'Сохранить страницу',
    createFailed: 'Не удалось создать страницу.',
    loading: 'Загрузка страниц',
    helpers: {
      seoKeywords: 'Ключевые слова этой страницы через запятую.',
      canonicalPath: 'Начните с /contact или ?page=slug',
      contentJson: 'Следите, чтобы JSON оставался без ошибок. Блоки удобнее менять в конструкторе.',
    },
  },
} satisfies Translation<typeof websiteEditorTexts>
