/*
 * Provides the Chinese wording for the manager workspace: menu, navigation hints, access checks
 * and the home page with its greetings and shortcuts.
 */
import type { Translation } from '../../section'
import type { workspaceTexts } from '../en/manager.workspace'

/**
 * Under access, loadFailed means the permissions could not be checked, while none means the check
 * finished and refused the page; only the latter fits the advice in askManager. The nameless text
 * stands in for a missing name.
 */
export default {
  menu: '菜单',
  menuLabel: '工作区菜单',
  navigation: '经理导航',
  collapse: '收起菜单',
  expand: '展开菜单',
  tooltips: {
    employeeManagement: '员工：名单、档案、角色和权限。',
    advancedPayroll: '薪资：计薪、税务、ROE、T4/W2 和账单。',
    websitePages: '网站：建站工具、页面、SEO 和发布。',
  },
  loading: '正在加载工作区',
  dashboard: '经理工作台',
  gettingStarted: '开始使用',
  access: {
    loading: '正在检查您的权限',
    loadFailed: '无法检查您的权限。',
    none: '您的账号无权访问此页面。',
    askManager: '如果工作需要，请让经理为您开通权限。',
    ownPages: '前往您的页面',
  },
  home: {
    greetings: { morning: '早上好', afternoon: '下午好', evening: '晚上好' },
    nameless: '经理',
    title: '经理主页',
    employeeView: '员工视图',
    shortcuts: {
      shifts: { label: '今日班次', value: '打开' },
      checkedIn: { label: '已上班打卡', value: '查看' },
      leaves: { label: '待批休假', value: '审批' },
      swaps: { label: '待审换班', value: '查看' },
    },
    quickActions: '快捷操作',
    more: '更多',
    employees: '员工',
  },
} satisfies Translation<typeof workspaceTexts>
