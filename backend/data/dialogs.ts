/** The dialogs that the service configures for error codes, with a button of every type. */
export const dialogs = {
  minimum_order_amount_not_reached: {
    code_name: 'minOrderAmountNotReached',
    title: 'Te falta un poco',
    content: 'La orden mínima es de ${minAmount} y tu carrito suma ${totalAmount}.',
    buttons: [
      { text: 'Agregar productos', type: 'redirectToMerchant' },
      { text: 'Volver al carrito', type: 'returnToCart' },
    ],
    modal_type: 'modal_b',
  },
  merchant_temporarily_closed: {
    code_name: 'merchantClosed',
    title: 'El comercio acaba de cerrar',
    content: 'Guardamos tu carrito para cuando vuelva a abrir.',
    buttons: [
      { text: 'Ver otros comercios', type: 'redirectToBusinessType' },
      { text: 'Contactar a Zuvi', type: 'contactZuvi' },
    ],
    modal_type: 'modal_a',
  },
  prices_changed: {
    code_name: 'pricesChanged',
    title: 'Cambiaron algunos precios',
    content: 'Actualiza tu orden para ver el nuevo total.',
    buttons: [{ text: 'Actualizar', type: 'refreshCheckout' }],
    modal_type: 'modal_b',
  },
  orderDuplicated: {
    code_name: 'orderDuplicated',
    title: 'Ya hiciste esta orden',
    content: 'La orden {orderId} es igual y está en curso. ¿Quieres pedirla otra vez?',
    buttons: [
      { text: 'Pedir otra vez', type: 'createOrderForceUpdate' },
      { text: 'No, gracias', type: 'close' },
    ],
    modal_type: 'modal_b',
  },
  customer_owes: {
    code_name: 'customerDebt',
    title: 'Tienes un saldo pendiente',
    content: 'Paga ${amount} de órdenes anteriores y seguimos con esta.',
    buttons: [
      { text: 'Pagar ahora', type: 'payDebt' },
      { text: 'Más tarde', type: 'close' },
    ],
    modal_type: 'modal_b',
  },
  payment_not_confirmed: {
    code_name: 'paymentNotConfirmed',
    title: 'El banco no contestó',
    content: 'No te cobramos nada. Puedes intentarlo otra vez.',
    buttons: [
      { text: 'Intentar otra vez', type: 'createOrder' },
      { text: 'Revisar el carrito', type: 'redirectToCart' },
    ],
    modal_type: 'modal_a',
  },
  shop_left: {
    code_name: 'shopLeft',
    title: 'El comercio ya no está en Zuvi',
    content: 'Busca otro que te guste: hay muchos cerca de ti.',
    buttons: [{ text: 'Ir al inicio', type: 'redirectToHome' }],
    modal_type: 'modal_a',
  },
  rain: {
    code_name: 'rain',
    title: 'Llueve muy fuerte',
    content: 'Los repartidores esperan a que pase. Inténtalo en unos minutos.',
    buttons: [{ text: 'Entendido', type: 'generic' }],
    modal_type: 'modal_b',
  },
}
