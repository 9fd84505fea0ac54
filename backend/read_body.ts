/*
 * Gathers the whole body in memory and lets the platform's Response parse it by content type; form
 * fields then go through nest.
 */
import type { IncomingMessage } from 'node:http'

/** Reads JSON and multipart forms, whose names with brackets ("settings[platform]") become nested records. */
export async function readBody(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = []
  for await (const chunk of request) chunks.push(chunk as Buffer)
  const type = request.headers['content-type'] ?? ''
  // Parsing an empty body as JSON would throw.
  if (!chunks.length) return undefined
  const answer = new Response(Buffer.concat(chunks), { headers: { 'Content-Type': type } })
  return type.startsWith('multipart/form-data') ? nest(await answer.formData()) : answer.json()
}

function nest(form: FormData) {
  const root: Record<string, unknown> = {}
  for (const [name, value] of form) {
    // "settings[platform]" splits into "settings", "platform" and an empty piece, which the filter
    // drops.
    const keys = name.split(/\]?\[|\]$/).filter(Boolean)
    const last = keys.pop() ?? name
    let record = root
    for (const key of keys) record = (record[key] ??= {}) as Record<string, unknown>
    // When a name repeats, its last value stays.
    record[last] = value
  }
  return root
}
