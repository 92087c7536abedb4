/*
 * Provides the Chinese wording for a staff overview with pending onboarding requests, a department
 * filter and a switch for archived employees.
 */
import type { Translation } from '../../section'
import type { employeeManagementTexts } from '../en/manager.employeeManagement'

/**
 * The rejectPrompt text calls the reason optional, so leaving it empty must remain an acceptable
 * answer.
 */
export default {
  title: '员工管理',
  addMemberTitle: '需要添加员工？',
  addMemberDesc: '请在“添加员工”中填写完整的入职表（地址、部门、薪资、合规同意书）。',
  addMemberCta: '添加员工',
  pendingTitle: '待审批的入职申请',
  pendingLoading: '正在加载…',
  pendingEmpty: '没有待审批的申请。',
  table: { candidate: '候选人', email: '邮箱', requested: '申请时间', actions: '操作' },
  approve: '批准',
  reject: '拒绝',
  rejectPrompt: '拒绝原因（可选）：',
  activeEmployees: '在职员工',
  department: '部门',
  allDepartments: '全部部门',
  clearFilter: '清除筛选',
  showArchived: '显示已归档员工',
} satisfies Translation<typeof employeeManagementTexts>
