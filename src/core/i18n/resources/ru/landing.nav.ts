/*
 * Russian texts for the menu of the public site: top-level headings, links to the dashboards,
 * sign-in actions and the pages inside the menus. Each page has a label, and many also have a
 * one-line description.
 */
import type { Translation } from '../../section'
import type { landingNavTexts } from '../en/landing.nav'

/**
 * Several pages, such as `industries` and `status`, have no `desc`, so a menu that reads it must
 * cope with a label alone. If a description were added to the English texts only, it would show
 * here in English, since missing texts fall back to that language. The first three headings match
 * those in `landing.ts`, so keep the two in step.
 */
export default {
  product: 'Продукт',
  resources: 'Ресурсы',
  pricing: 'Цены',
  platform: 'Платформа',
  integrations: 'Интеграции',
  employeeDashboard: 'Панель сотрудника',
  managerDashboard: 'Панель менеджера',
  login: 'Войти',
  logout: 'Выйти',
  startTrial: 'Попробовать бесплатно',
  pages: {
    features: { label: 'Возможности', desc: 'Всё, что входит в продукт' },
    workforce: { label: 'Персонал', desc: 'Сотрудники, смены, доступность' },
    booking: { label: 'Запись', desc: 'Онлайн-запись и календари' },
    marketing: { label: 'Маркетинг', desc: 'Рассылки, аналитика, клиенты' },
    payroll: { label: 'Зарплата', desc: 'Выгрузки и расчёт зарплаты' },
    websiteBuilder: { label: 'Конструктор сайта', desc: 'Свой сайт и домен' },
    industries: { label: 'Отрасли' },
    status: { label: 'Состояние сервиса' },
    roadmap: { label: 'Планы развития' },
    blog: { label: 'Блог', desc: 'Новости и руководства' },
    demo: { label: 'Демо', desc: 'Быстро попробовать продукт' },
    faq: { label: 'Вопросы и ответы', desc: 'Частые вопросы' },
    helpCenter: { label: 'Центр помощи', desc: 'Помощь клиентам и командам' },
    documentation: { label: 'Документация', desc: 'Для разработчиков и пользователей' },
    zapier: { label: 'Автоматизация Zapier' },
    quickbooks: { label: 'Подключение QuickBooks' },
    xero: { label: 'Подключение Xero' },
  },
} satisfies Translation<typeof landingNavTexts>
