import type { Plugin } from 'vite'

/** Names everything that the built page may load and reach: its own files, and the hosts that the settings name. */
export const contentSecurityPolicy: Plugin = {
  name: 'content-security-policy',
  apply: 'build',
  configResolved({ env }) {
    const addresses = Object.values(env).filter((value) => /^https?:/.test(String(value)))
    hosts = Array.from(new Set(addresses.map((address) => new URL(String(address).replaceAll(/[{}]/g, '')).origin)))
  },
  // Browsers look for the encoding at the very beginning.
  transformIndexHtml: (html) =>
    html.replace(/<meta charset.*?>/, `$&\n    <meta http-equiv="Content-Security-Policy" content="${policy()}" />`),
}

let hosts: readonly string[] = []

const policy = () =>
  [
    "default-src 'none'",
    "script-src 'self' 'wasm-unsafe-eval'",
    "worker-src 'self'",
    "style-src 'self' 'unsafe-inline'",
    "font-src 'self' data:",
    "img-src 'self' https: data: blob:",
    `connect-src 'self' data: blob: ${hosts.flatMap((host) => [host, host.replace('http', 'ws')]).join(' ')}`.trimEnd(),
    "frame-src 'self' https:",
    "base-uri 'none'",
    "form-action 'none'",
    "object-src 'none'",
  ].join('; ')
