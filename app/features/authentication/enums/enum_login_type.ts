/** How a code reaches the customer; "phone" is a text message. */
export enum EnumLoginType {
  whatsapp = 'whatsapp',
  phone = 'phone',
  call = 'call',
}

/** A code that is sent again goes the same ways. */
export { EnumLoginType as EnumOtpNotificationType }
