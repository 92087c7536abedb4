/*
 * Provides the Chinese wording for an employee profile editor: filters, paging, personal and pay
 * fields, and a warning before unsaved input is dropped.
 */
import type { Translation } from '../../section'
import type { employeeProfileTexts } from '../en/manager.employeeProfiles'

/**
 * Page 2 of 5 reads 第 2 页，共 5 页. The sign slot takes the currency sign, so "$" gives 时薪（$）. The
 * rateMissing text treats a blank rate and 0 differently: 0 is a valid entry for no hourly pay. In
 * countries only the values are translated; the keys stay in English.
 */
export default {
  title: '员工档案',
  subtitle: '管理员工的个人资料、薪资和联系方式。',
  filters: { department: '按部门筛选', allDepartments: '全部部门', employee: '选择员工' },
  pagination: { page: '第 {{page}} 页，共 {{total}} 页' },
  form: {
    firstName: '名',
    lastName: '姓',
    role: '对外职位',
    roleHint: '显示在服务、会议链接等公开页面上。',
    email: '邮箱',
    phone: '电话',
    department: '部门',
    hourlyRate: '时薪（{{sign}}）',
    rateMissing: '请输入时薪；没有则输入 0。',
    insuranceNumber: '保险号',
    sin: 'SIN（社会保险号）',
    hireDate: '入职日期',
    street: '街道地址',
    country: '国家',
    countries: { Canada: '加拿大', USA: '美国' },
    province: '省 / 州',
    city: '城市',
    postalCode: { label: '邮政编码（A1A 1A1）', help: '格式：A1A 1A1', hint: '格式：A1A 1A1（大写，含空格）' },
    zipCode: { label: '邮政编码（ZIP）', hint: '格式：12345 或 12345-6789' },
  },
  actions: { save: '保存档案' },
  unsaved: { title: '放弃已输入的内容？', text: '此档案有尚未保存的更改。', confirmLabel: '放弃更改' },
  messages: {
    listFailed: '员工列表加载失败',
    loadFailed: '员工档案加载失败',
    saved: '员工档案已保存',
    saveFailed: '员工档案保存失败',
  },
} satisfies Translation<typeof employeeProfileTexts>
