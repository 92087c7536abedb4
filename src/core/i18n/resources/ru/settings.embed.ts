/*
 * Provides the Russian text for putting the booking page on a client's own website. It covers the
 * choice between a popup button and an inline widget, the code to copy and a preview. The help
 * part then explains both ways and gives steps for particular site builders.
 */
import type { Translation } from '../../section'
import type { embedTexts } from '../en/settings.embed'

/**
 * The words Script and Iframe in the help tie each method to its code box, so they stay in Latin
 * letters. Menu names such as Add → Embed are left in English to match what the user looks for,
 * while the WordPress block is given by its Russian name. The steps for WordPress and Squarespace
 * fall back to Iframe, since that way works where scripts are blocked. ways and siteBuilders are
 * arrays, so their order carries meaning.
 */
export default {
  title: 'Запись на вашем сайте',
  description: 'Скопируйте код и вставьте его на свой сайт',
  mode: 'Как запись появится на сайте:',
  modes: { popup: 'Кнопка со всплывающим окном', inline: 'Прямо на странице' },
  color: 'Основной цвет',
  theme: 'Тема',
  themes: { light: 'Светлая', dark: 'Тёмная' },
  forceDialog: 'Всегда открывать в окне',
  script: 'Код кнопки (вставьте на страницу)',
  iframe: 'Код виджета (вставьте на страницу)',
  copied: 'Код скопирован',
  copyFailed: 'Не удалось скопировать. Скопируйте код вручную.',
  preview: 'Предпросмотр',
  previewTitle: 'Предпросмотр записи',
  blocked: 'Если виджет не открывается, откройте страницу записи напрямую.',
  snippets: 'код для вставки',
  help: {
    title: 'Как добавить запись на сайт?',
    description: 'Обычно подходит один из двух способов:',
    ways: [
      '<strong>Кнопка (Script)</strong>: на сайте появляется кнопка <em>«Book Now»</em>, и по нажатию запись открывается во всплывающем окне. <em>Подходит, если на сайт можно добавлять скрипты</em>.',
      '<strong>Виджет на странице (Iframe)</strong>: вся страница записи видна прямо на вашем сайте. <em>Работает везде (Wix, WordPress, Squarespace, Webflow)</em>.',
    ],
    siteBuilders: [
      {
        title: 'Wix',
        text: 'Выберите <strong>Add → Embed → Embed a Site</strong> и вставьте код <strong>Iframe</strong>. Если нужна кнопка, добавьте скрипт в настройках сайта, в разделе <strong>Custom Code</strong>.',
      },
      {
        title: 'WordPress',
        text: 'В редакторе страницы добавьте блок <strong>Произвольный HTML</strong> и вставьте код. Если хостинг блокирует скрипты, выберите вариант <strong>Iframe</strong>.',
      },
      {
        title: 'Squarespace / Webflow',
        text: 'Добавьте блок <strong>Code</strong> или <strong>Embed</strong>. Если скрипт пропадает, выберите вариант <strong>Iframe</strong>.',
      },
    ],
  },
} satisfies Translation<typeof embedTexts>
