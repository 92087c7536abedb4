/*
 * Provides the Chinese wording for managing employee accounts: roles, permission switches,
 * password resets, archiving and restoring, approval of onboarding requests, and a permissions
 * guide. A switch bundles its label, help and outcome texts under the name of the permission, so
 * one key leads to everything that switch displays. The guide then explains the same permissions
 * in prose and suggests combinations. Because what a permission covers is described both in
 * switches and in guide.sections, a change in its scope must be made in both places or the two
 * explanations will disagree.
 */
import type { Translation } from '../../section'
import type { employeeAccessTexts } from '../en/manager.employeeAccess'

/**
 * The role key recruiter is displayed as 员工, an ordinary employee, so the key must not be taken as
 * the label. Leave duties are split between switches: supervisor rights cover approving leave, HR
 * rights cover leave settings, and carry-over is granted only in the payroll text. Keep these
 * boundaries when rewording. The conversions question has two bodies: textWithJob needs both name
 * and job, while text suits a request without a job title; an empty job in the former would leave
 * bare quotation marks. The strong tags in archiving.text surround the inserted name.
 */
export default {
  list: {
    what: '员工',
    loading: '正在加载员工',
    loadFailed: '员工列表加载失败。',
    departmentsFailed: '部门加载失败。',
    empty: '没有可显示的员工。',
  },
  archived: '已归档',
  roles: { recruiter: '员工', manager: '经理' },
  roleLine: '角色：{{role}}',
  role: {
    label: '角色',
    helpLabel: '角色说明',
    help: '员工：普通账号（日历、班次、工时）。经理：可管理薪资、排班和所有设置。',
    failed: '角色更改失败。',
  },
  ownAccount: '这是您自己的账号。更改后您会立即失去经理工作区，只有其他经理才能为您恢复。',
  leaving: {
    title: '放弃您的经理权限？',
    text: '如果只是想自己接待客户和上班，无需更改：经理也可以接受预约和排班。',
    confirmLabel: '改为员工',
  },
  switches: {
    can_manage_onboarding: {
      label: '人事权限',
      helpLabel: '人事权限说明',
      help: '完整人事权限：员工档案、入职文件、编辑候选人档案、休假设置、调整假期余额、休假报表，以及预览和记入应计假期。不含计薪、服务设置和假期结转。',
      successText: '人事权限已更新。',
      failureText: '人事权限更新失败。',
    },
    can_manage_onboarding_limited: {
      label: '有限人事权限',
      helpLabel: '有限人事权限说明',
      help: '仅限人事标签页和查看候选人档案。不能编辑员工档案，不含休假设置、休假报表、调整余额、记入应计假期和假期结转。',
      successText: '有限人事权限已更新。',
      failureText: '有限人事权限更新失败。',
    },
    can_manage_shifts: {
      label: '主管权限',
      helpLabel: '主管权限说明',
      help: '主管权限：日常排班、工时记录、打卡异常、换班审批、总日历，以及批准、拒绝或取消休假。不含休假设置、休假报表、调整余额、记入应计假期和假期结转。',
      successText: '主管权限已更新。',
      failureText: '主管权限更新失败。',
    },
    can_collect_payments_self: {
      label: '收款（仅限本人的预约）',
      helpLabel: '收款权限说明',
      help: '员工只能为自己的预约收款，不能查看薪资、休假设置和报表，也不能为全公司结账。',
      successText: '收款权限已更新。',
      failureText: '收款权限更新失败。',
    },
    can_manage_payroll: {
      label: '薪资权限',
      helpLabel: '薪资权限说明',
      help: '薪资权限：计薪、已保存的薪资、税务表格、ROE、T4/W-2、账单、休假报表、更正假期余额、记入应计假期和假期结转。不含休假设置和休假审批。',
      successText: '薪资权限已更新。',
      failureText: '薪资权限更新失败。',
    },
  },
  included: '已包含在人事权限中。',
  password: { button: '重置密码', successText: '临时密码已发送。', failureText: '密码重置失败。' },
  stats: '查看统计',
  restoring: {
    button: '恢复',
    successText: '员工已恢复。如果设有可预约时间，客户又可以预约了。',
    failureText: '员工恢复失败。',
  },
  archiving: {
    button: '归档',
    title: '归档此员工？',
    text: '归档后，<strong>{{name}}</strong> 无法再登录，也不能查看工资单。',
    done: '员工已归档。',
    failed: '员工归档失败。',
  },
  conversions: {
    loadFailed: '入职申请加载失败。',
    approved: '已批准。{{name}} 还没有部门：请在档案中选择，否则收不到培训。',
    openProfile: '打开档案',
    approveFailed: '批准失败。',
    rejected: '申请已拒绝。',
    rejectFailed: '拒绝失败。',
    question: {
      title: '让 {{name}} 成为员工？',
      text: '{{name}} 之前已被拒绝。批准后，系统会为其开通账号，并把密码发送到其邮箱。',
      textWithJob: '{{name}} 应聘“{{job}}”时已被拒绝。批准后，系统会为其开通账号，并把密码发送到其邮箱。',
      confirmLabel: '仍然批准',
    },
  },
  guide: {
    title: '员工权限指南',
    subtitle: '帮您决定为每位员工开启哪些权限。',
    closeText: '关闭指南',
    sections: [
      {
        title: '概要',
        points: [
          '经理可以管理薪资、排班、设置和服务。',
          '员工只能使用您在下方开启的功能。',
          '人事、主管和薪资权限特意分开，方便由不同的人负责人事、日常审批和财务。',
        ],
      },
      {
        title: '角色',
        points: ['员工：日常工具（排班、预约、打卡）。', '经理：可管理所有设置、薪资和服务。'],
      },
      {
        title: '权限开关',
        points: [
          '人事权限：全部人事工具、编辑员工档案、休假设置、调整假期余额、休假报表，以及预览和记入应计假期。不含计薪和假期结转。',
          '有限人事权限：仅限人事标签页和查看候选人档案。不能编辑员工档案，不含休假管理、报表、余额、应计假期和结转。',
          '主管权限：日常班次和工时工具，以及批准、拒绝或取消休假。不含休假设置、休假报表、调整余额、记入应计假期和假期结转。',
          '收款（仅限本人的预约）：可以为自己的客户结账。',
          '薪资权限：计薪、税务表格、ROE、T4/W-2、账单、休假报表、更正假期余额、记入应计假期和假期结转。不含休假设置和休假审批。',
        ],
      },
      {
        title: '可预约时间与时段',
        points: [
          '员工有人事权限，并且工作区设置允许时，才能编辑自己的可预约时间。',
          '查看全体员工的可预约时间，以及为其他员工分配时段，需要经理权限。',
        ],
      },
      {
        title: '常见组合',
        points: [
          '人事专员：员工 + 人事权限。',
          '组长：员工 + 主管权限。',
          '薪资专员：员工 + 薪资权限。',
          '兼管人事和薪资：员工 + 人事权限 + 薪资权限。',
        ],
      },
    ],
  },
} satisfies Translation<typeof employeeAccessTexts>
