import { preferences } from '@/app/core/preferences/preferences'

// How chats with the support begin, so that customers only have to send them. Who has a name is introduced by it.

function introduce(nameless: string, named: (name: string) => string): string {
  const { userName } = preferences
  return userName === 'anonymousUser' ? nameless : named(userName)
}

interface OrderInQuestion {
  orderId?: string
  /** The chat is with the courier of that order. */
  fromOrder?: boolean
}

export function getStringForMessageWithUserName({ orderId, fromOrder = false }: OrderInQuestion = {}): string {
  const matter = orderId === undefined ? '' : ` para solicitar asistencia de la orden ${orderId}`
  return introduce(`¡Hola! quisiera comunicarme con ZUVI${matter}.`, (name) =>
    matter && fromOrder
      ? `¡Hola! Soy ${name} solicitando apoyo con la orden ${orderId}.`
      : `¡Hola! Soy ${name} y quisiera comunicarme con ZUVI${matter}.`,
  )
}

export function getStringForMessageWithUserNameAndErrorCode(errorCode: string): string {
  const matter = `quisiera comunicarme con ZUVI para que me ayuden con el error *${errorCode}*.`
  return introduce(`¡Hola! ${matter}`, (name) => `Hola, soy ${name} y ${matter}`)
}

export function getStringForMessageWithUserNameToPayZuviDebt(corporateId: string): string {
  const payment = `un pago pendiente asociado a la cuenta corporativa con el ${corporateId}`
  const matter = `quisiera comunicarme con ZUVI para que me ayuden con ${payment}.`
  return introduce(`Hola, ${matter}`, (name) => `Hola, soy ${name} y ${matter}`)
}

export function getStringForMessageWithUserNameCorporate(): string {
  const matter = 'al parecer tengo un problema con mi cuenta corporativa.'
  return introduce(`¡Hola!, ${matter}`, (name) => `¡Hola! Soy ${name}, ${matter}`)
}

export function getStringForMessageWithUserNameForYappyOrder(): string {
  const matter = 'quisiera comunicarme con ZUVI para solicitar asistencia de una orden de pago de Yappy.'
  return introduce(`¡Hola! ${matter}`, (name) => `¡Hola! Soy ${name} y ${matter}`)
}

export function getMessageYappyOrder(orderId: string): string {
  const refund = `el reembolso de la orden ${orderId} pagada con Yappy`
  const matter = `quisiera comunicarme con ZUVI para solicitar asistencia con ${refund}.`
  return introduce(`¡Hola! ${matter}`, (name) => `¡Hola! Soy ${name} y ${matter}`)
}

/** The action is what the customer wants to do with a membership, such as "renovar". */
export function getMessageHelpPriceSmart(action: string): string {
  const matter = `olicito apoyo para ${action} una membresía`
  return introduce(`S${matter}`, (name) => `Soy ${name} y s${matter}.`)
}

export function getStringForMessageToDeleteUser(): string {
  const matter = 'quisiera comunicarme con ZUVI para solicitar asistencia con el proceso de eliminación de mi cuenta.'
  return introduce(`¡Hola! ${matter}`, (name) => `¡Hola! mi nombre es ${name} y ${matter}`)
}
