type TextKey<Form> = { [Key in keyof Form]: Form[Key] extends string ? Key : never }[keyof Form]

/** Ties a text, date or time field to one text of a form that is held as state. */
export const textField = <Form>(form: Form, change: (fields: Partial<Form>) => void, name: TextKey<Form>) => ({
  value: form[name] as string,
  onChange: ({ target }: { target: { value: string } }) => change({ [name]: target.value } as Partial<Form>),
})
