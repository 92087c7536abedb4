/*
 * Chinese texts for form fields: validation, option lists, staff pickers and edit conflicts.
 */
import type { Translation } from '../../section'
import type { fieldTexts } from '../en/kit.fields'

/**
 * Both bounds are inclusive: with min 1, tooSmall asks for a number not below 1. In clash, theirs
 * pairs with keepTheirs and ours with saveOurs.
 */
export default {
  required: '必填',
  notNumber: '请输入数字。',
  notWhole: '请输入整数。',
  tooSmall: '请输入不小于 {{min}} 的数字。',
  tooLarge: '请输入不大于 {{max}} 的数字。',
  search: '搜索',
  choices: {
    none: '没有匹配的选项',
    loading: '正在加载…',
    open: '展开',
    close: '收起',
    clear: '清空',
  },
  staff: {
    archived: '已归档',
    employeesFailed: '员工加载失败。',
    departmentsFailed: '部门加载失败。',
  },
  clash: {
    title: '其他人也更改了此内容',
    theirs: '对方的：{{value}}',
    ours: '您的：{{value}}',
    saveOurs: '保存我的',
    keepTheirs: '保留对方的',
    yes: '是',
    no: '否',
  },
} satisfies Translation<typeof fieldTexts>
