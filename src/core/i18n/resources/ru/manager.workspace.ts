/*
 * Provides the Russian text for the manager workspace: its menu, access messages and home page.
 * Loading and failure texts for the access check are separate from the refusal, so a failed check
 * doesn't read as a lack of rights. The home page adds greetings and shortcuts to common tasks.
 */
import type { Translation } from '../../section'
import type { workspaceTexts } from '../en/manager.workspace'

/**
 * askManager begins with «Если она нужна», where the pronoun refers to «страница» in none, so it
 * makes sense just after that sentence. In home.shortcuts, value holds a verb such as «Открыть»
 * and not a figure. The word nameless stands in where there is no name to show, and has to read
 * naturally after a greeting.
 */
export default {
  menu: 'Меню',
  menuLabel: 'Меню панели',
  navigation: 'Разделы панели менеджера',
  collapse: 'Свернуть меню',
  expand: 'Развернуть меню',
  tooltips: {
    employeeManagement: 'Сотрудники: список, профили, роли и доступ.',
    advancedPayroll: 'Зарплата: расчёты, налоги, ROE, T4 и W2, счета.',
    websitePages: 'Сайт: конструктор, страницы, SEO и публикация.',
  },
  loading: 'Загрузка панели',
  dashboard: 'Панель менеджера',
  gettingStarted: 'Первые шаги',
  access: {
    loading: 'Проверка прав доступа',
    loadFailed: 'Не удалось проверить права доступа.',
    none: 'У вашего аккаунта нет доступа к этой странице.',
    askManager: 'Если она нужна вам для работы, попросите менеджера открыть доступ.',
    ownPages: 'Перейти к своим страницам',
  },
  home: {
    greetings: { morning: 'Доброе утро', afternoon: 'Добрый день', evening: 'Добрый вечер' },
    nameless: 'Менеджер',
    title: 'Главная',
    employeeView: 'Панель сотрудника',
    shortcuts: {
      shifts: { label: 'Смены сегодня', value: 'Открыть' },
      checkedIn: { label: 'Кто на работе', value: 'Смотреть' },
      leaves: { label: 'Заявки на отпуск', value: 'Проверить' },
      swaps: { label: 'Обмен сменами', value: 'Смотреть' },
    },
    quickActions: 'Быстрые действия',
    more: 'Ещё',
    employees: 'Сотрудники',
  },
} satisfies Translation<typeof workspaceTexts>
