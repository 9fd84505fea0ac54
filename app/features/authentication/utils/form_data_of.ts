/** A multipart form whose fields are named by their way through the record: `settings[log][0][id]`. */
export function formDataOf(record: object): FormData {
  const form = new FormData()
  const add = (name: string, value: unknown) => {
    if (value instanceof Object) for (const [key, item] of Object.entries(value)) add(`${name}[${key}]`, item)
    else if (value != null) form.append(name, String(value))
  }
  for (const [name, value] of Object.entries(record)) add(name, value)
  return form
}
