/*
 * Runs the live connection on one shared Socket.IO server. The handshake finds a world by cookie
 * and a session by token, and both stay on the socket for its later events. Room names carry the
 * world's name, so an event of one world doesn't reach sockets of another. Until startSocket has
 * run, emit sends nothing.
 */
import { Server } from 'socket.io'
import type { HttpServer } from 'vite'
import { toJson } from './data/catalogue.ts'
import { sessionOfToken } from './features/auth.ts'
import { findWorld, type World } from './world.ts'

const version = {
  package: 'com.zuvi.customer',
  current_version: '1.0.0',
  min_version: '1.0.0',
  download_url: 'https://play.google.com/store/apps/details?id=com.zuvi.customer',
}

let server: Server | undefined

/** Opens the live connection on the server that serves the app, beside that server's own web socket. */
export function startSocket(http: HttpServer) {
  // With destroyUpgrade off, upgrade requests for other paths are left open, which the other web
  // socket on this server needs.
  server = new Server(http, {
    path: '/customer/socket/v2/socket.io',
    destroyUpgrade: false,
    serveClient: false,
    cors: { origin: true },
  })

  server.use((socket, next) => {
    const world = findWorld(socket.handshake.headers.cookie)
    const session = sessionOfToken(world, String(socket.handshake.query['auth_token'] ?? ''))
    if (!session) return next(new Error('Token expired'))
    socket.data = { world, session }
    next()
  })

  server.on('connection', (socket) => {
    const { world, session } = socket.data as { world: World; session: { customer?: { _id: string } } }
    void socket.join(roomOf(world))
    socket.on('joinRoom', (room: string) => {
      // Customers get into their own room alone; a request for another is ignored without an
      // answer.
      if (room === `customers/${session.customer?._id}`) void socket.join(roomOf(world, room))
    })
    socket.on('leaveRoom', (room: string) => void socket.leave(roomOf(world, room)))
    socket.on('get:app-version', (_: unknown, acknowledge: (status: string, version: unknown) => void) =>
      acknowledge('ok', { platforms: { android: version } }),
    )
    socket.emit('connection')
  })
}

/** Sends an event to everyone in the world, or to those in a room such as "customers/<id>". */
export function emit(world: World, event: string, payload: unknown, room?: string) {
  // Goes socket by socket, because toJson takes the host that each one connected to.
  for (const id of server?.of('/').adapter.rooms.get(roomOf(world, room)) ?? []) {
    const socket = server?.sockets.sockets.get(id)
    socket?.emit(event, JSON.parse(toJson(payload, socket.handshake.headers.host)))
  }
}

/**
 * World "orders" and room "customers/7" give "orders/customers/7"; without a room it is "orders/",
 * which everyone joins on connecting.
 */
const roomOf = (world: World, room = '') => `${world.name}/${room}`
