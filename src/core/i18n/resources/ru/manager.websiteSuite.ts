/*
 * Provides the Russian text for a page that gathers the website tools.
 */
import type { Translation } from '../../section'
import type { websiteSuiteTexts } from '../en/manager.websiteSuite'

/**
 * The four tabs repeat their label as dialogTitle, so the opened window carries the name that was
 * clicked; change both together. The hint relies on tools opening over the panel.
 */
export default {
  title: 'Сайт и страницы',
  subtitle: 'Создайте сайт, управляйте страницами и темами, подключите свой домен и выберите шаблон.',
  hint: 'Выберите инструмент выше. Он откроется поверх панели; закройте его, чтобы вернуться сюда.',
  tabs: {
    manager: { label: 'Управление сайтом', dialogTitle: 'Управление сайтом' },
    editor: { label: 'Редактор', dialogTitle: 'Редактор' },
    templates: { label: 'Шаблоны сайта', dialogTitle: 'Шаблоны сайта' },
    builder: { label: 'Конструктор сайта', dialogTitle: 'Конструктор сайта' },
  },
} satisfies Translation<typeof websiteSuiteTexts>
