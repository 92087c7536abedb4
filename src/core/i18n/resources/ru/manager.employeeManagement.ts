/*
 * Provides the Russian text for a staff management page that covers candidates awaiting a decision
 * and the list of current employees.
 */
import type { Translation } from '../../section'
import type { employeeManagementTexts } from '../en/manager.employeeManagement'

/**
 * addMemberDesc sends the reader to a section by its name, «Новый сотрудник», so renaming that
 * section means editing this sentence. rejectPrompt promises that the reason is optional, which
 * holds as long as an empty answer is accepted.
 */
export default {
  title: 'Управление сотрудниками',
  addMemberTitle: 'Нужно добавить сотрудника?',
  addMemberDesc: 'Полная форма оформления (адрес, отдел, зарплата, согласия) находится в разделе «Новый сотрудник».',
  addMemberCta: 'Добавить сотрудника',
  pendingTitle: 'Кандидаты к приёму на работу',
  pendingLoading: 'Загрузка…',
  pendingEmpty: 'Таких кандидатов нет.',
  table: { candidate: 'Кандидат', email: 'Эл. почта', requested: 'Дата заявки', actions: 'Действия' },
  approve: 'Принять',
  reject: 'Отклонить',
  rejectPrompt: 'Причина отказа (необязательно):',
  activeEmployees: 'Действующие сотрудники',
  department: 'Отдел',
  allDepartments: 'Все отделы',
  clearFilter: 'Сбросить фильтр',
  showArchived: 'Показать архивных сотрудников',
} satisfies Translation<typeof employeeManagementTexts>
