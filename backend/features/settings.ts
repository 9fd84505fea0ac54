/*
 * Serves the texts, limits and switches that the customer app is configured with. Each handler
 * ignores its request and answers with fixed data, so nothing here depends on a world or a
 * session. Small helpers build the repeated shapes, and placeholders in braces leave here
 * unfilled. Some values must agree with others in this file or with the card refusals in the
 * wallet.
 */
import { dialogs } from '../data/dialogs.ts'
import type { Routes } from '../routes.ts'

/**
 * The method is part of the prefix, so each key built from it is a complete route. A route with
 * another method needs its own prefix.
 */
const base = 'GET /configurations/v2/api'
const documents = `${base}/settings/configurations/customer`

/**
 * Makes a new object at each call, shown by default; a caller hides it by spreading it and setting
 * show afterwards.
 */
const generalWarning = (position: string) => ({
  show: true,
  message: 'El total puede variar si el comercio ajusta tu orden o si hay cargos adicionales.',
  position,
})

/**
 * The hidden entries still carry their message and position. show must follow the spread, or the
 * true inside it would win.
 */
const marketplaceWarning = {
  total_variable_message: {
    show: true,
    market: generalWarning('top'),
    restaurant: { ...generalWarning('top'), show: false },
    services_pay: { ...generalWarning('top'), show: false },
    shopping: generalWarning('down'),
  },
}

/**
 * Courier orders have the single entry general, where the marketplace has one for each kind of
 * business.
 */
const courierWarning = { total_variable_message: { show: true, general: generalWarning('icon') } }

/**
 * The key travels as a field in a list, so the compiler does not notice a key used twice, as it
 * would in an object literal.
 */
const message = (key: string, text: string) => ({ lang: 'es', key, text })

export const settings: Routes = {
  [`${base}/app/status`]: () => ({ status: 'enabled', enabled: false, errorCode: '' }),

  // Each warning object stands under two keys, the plain one and its detail. They are the same
  // object, so a change meant for one of them needs a copy first.
  [`${documents}/settings`]: () => ({
    contact_information: { whatsapp_support: '+50760000000' },
    dynamic_texts: [
      message('confirming_title', 'Confirmando tu orden'),
      message('preparing_title', 'Preparando tu orden'),
      message('pickup_title', 'Recogiendo tu orden'),
      message('ontheway_title', 'Tu orden va en camino'),
      message('completed_title', 'Orden entregada'),
      message('cancelled_title', 'Orden cancelada'),
      message('promo_empty_title', 'Hoy no hay promociones cerca'),
      message('promo_empty_content', 'Vuelve mañana: los comercios las cambian cada día.'),
    ],
    warning_messages: {
      marketplace: marketplaceWarning,
      marketplace_detail: marketplaceWarning,
      courier: courierWarning,
      courier_detail: courierWarning,
    },
  }),

  // The times are strings, not numbers. {auto_time}, {{jump_line}} and {{replace_here}} stand in
  // ordinary quotes, so they are sent as written. The text beside the video spells out 5 minutes,
  // so it has to change together with cancellation_auto_time.
  [`${documents}/yappy_settings`]: () => ({
    messages: [
      message(
        'pending_payment_warning_message',
        'Confirma el pago en Yappy. Si no lo haces en {auto_time} minutos, cancelaremos la orden.',
      ),
    ],
    time_config: {
      cancellation_auto_time: '5',
      yappy_merchant_close_time: '10',
      working_hours: '24',
      yappy_back_button: 'Volver a mi orden',
    },
    error_codes: [
      {
        lang: 'es',
        code: 'err-mc-01',
        title: 'El comercio está cerrado',
        body: 'Guardamos tu carrito para cuando vuelva a abrir.',
        description: 'Merchant closed',
      },
      {
        lang: 'es',
        code: 'err-mc-02',
        title: 'El comercio tiene muchas órdenes',
        body: 'Vuelve a recibir órdenes en unos minutos.',
        description: 'Merchant paused',
      },
      {
        lang: 'es',
        code: 'err-yappy-disabled',
        title: 'Yappy no está disponible',
        body: 'Elige otro método de pago o inténtalo más tarde.',
        description: 'Yappy disabled',
      },
    ],
    yappy_video_settings: {
      warning_text:
        'Al pagar te llevamos a Yappy. Confirma ahí la solicitud antes de 5 minutos.{{jump_line}}{{replace_here}}',
      video_text: 'Mira cómo se hace',
      video_url: 'https://films.zuvi.example/watch?v=ZuviYappy01',
    },
  }),

  // Texts come in pairs: a title with its _text, or a plain key with the same key and _subtitle.
  // Add or rename both halves together. {orderId} is sent as written.
  [`${documents}/error_codes_messages`]: () => [
    message('order_duplicated_title', 'Ya hiciste esta orden'),
    message('order_duplicated_text', 'La orden {orderId} es igual y está en curso. ¿Quieres pedirla otra vez?'),
    message('debt_credit_card_expired', 'Tu tarjeta venció'),
    message('debt_credit_card_expired_subtitle', 'Agrega otra tarjeta o elige otro método de pago.'),
    message('debt_insufficient_funds', 'No hay fondos suficientes'),
    message('debt_insufficient_funds_subtitle', 'Revisa el saldo de tu tarjeta o usa otra.'),
    message('debt_payment_not_processed', 'No pudimos procesar el pago'),
    message('debt_payment_not_processed_subtitle', 'Tu banco no lo aprobó. Inténtalo con otra tarjeta.'),
  ],

  // Sorts each provider's codes into three reasons. The refusals in the wallet use codes from
  // banco_uno: '51' falls under insufficient_funds, '54' under expired_card and '05' under
  // not_processed. A code added there needs a place here to have a reason. Codes are strings
  // because a number would lose the leading zero of '05'.
  [`${documents}/payment_error_codes`]: () => ({
    banco_uno: { expired_card: ['33', '54'], insufficient_funds: ['51', '61'], not_processed: ['05', '57'] },
    pasarela: { expired_card: ['EXPIRED'], insufficient_funds: ['NO_FUNDS'], not_processed: ['DECLINED'] },
  }),

  [`${documents}/modal_error_codes_mobile`]: () => dialogs,

  [`${documents}/payment_methods`]: () => [
    { name: 'credit', enabled: true },
    { name: 'CLAVE', enabled: true },
    { name: 'YAPPY', enabled: true },
  ],

  // Patterns are strings because JSON has no regular expressions. The first group matches only a
  // complete number: 16 digits for mastercard, 13 or 16 for visa. The icon group also matches a
  // number that is still being typed: a single 4 is enough for visa, while mastercard needs two
  // digits from 51 to 55, or four from 2221 to 2720. So 2221 matches and 2220 does not. A change
  // to the ranges belongs in both groups.
  [`${documents}/credit_card_validation_rules`]: () => ({
    credit_card_validators: {
      mastercard: '^(5[1-5][0-9]{14}|2(22[1-9][0-9]{12}|2[3-9][0-9]{13}|[3-6][0-9]{14}|7[0-1][0-9]{13}|720[0-9]{12}))$',
      visa: '^4[0-9]{12}(?:[0-9]{3})?$',
    },
    credit_card_icon_validators: {
      mastercard:
        '^(5[1-5][0-9]*|222[1-9][0-9]*|22[3-9][0-9][0-9]*|2720[0-9]*|2[3-6][0-9][0-9][0-9]*|27[0-1][0-9][0-9]*)$',
      visa: '^4',
    },
  }),

  // Equal min and max demand an exact length: 6 digits for the code and 11 for the membership
  // number. The 11 is repeated in text_error1 and in the length of the placeholder, so all of them
  // change together. The conditions are joined by blank lines into one string of five paragraphs.
  // Only messages that read differently after another failure have title_retry and
  // description_retry. {phone} is sent unfilled, with the number in a field of its own.
  [`${documents}/pricesmart_settings`]: () => ({
    landing: {
      annual_price: 35,
      offer: { active: true, quantity: '10%' },
      text_1: '¿Aún no eres socio?',
      text_2: 'Compra tu membresía y ahorra todo el año',
      text_3: '<p>Precios de socio en <b>miles de productos</b>, también en tus órdenes.</p>',
      text_4: '¿Tu membresía venció? Renuévala en minutos.',
      text_membership_required: 'Necesitas una membresía para comprar en este club',
      conditions: {
        membership_type: 'Membresía Diamond',
        description: [
          'El descuento vale para la primera compra de una membresía anual y no se combina con otras ofertas.',
          'Pagas en la página de PriceSmart, con tarjeta. Al terminar vuelves a la app y vinculas tu membresía.',
          'Tu membresía dura doce meses desde el día de la compra. Vale en todos los clubes del país y en la app.',
          'Incluye una tarjeta para ti y otra para alguien de tu casa. Retíralas en el club cuando quieras, con tu cédula o pasaporte.',
          'Antes de que venza, PriceSmart te avisa por correo. No se renueva sola: tú decides si sigues.',
        ].join('\n\n'),
        offer_conditions: 'Condiciones de la oferta',
      },
      text_buy_membership: 'Comprar membresía',
      url_buy_membership: '/stand-in/pages/club/comprar',
      url_renew_membership: '/stand-in/pages/club/renovar',
      url_contact_pricesmart: '/stand-in/pages/club/ayuda',
      url_success_diamond: '/stand-in/pages/club/gracias',
      url_error_diamond: '/stand-in/pages/club/cancelada',
      inputs: { verification_code: { min: 6, max: 6, is_numeric: true } },
    },
    messages: [
      {
        key: 'membership_validation_expired_membership_error',
        title: 'Tu membresía venció',
        description: 'Renuévala para seguir comprando con precios de socio.',
      },
      {
        key: 'membership_validation_inactive_membership_error',
        title: 'Tu membresía no está activa',
        description: 'Comunícate con tu club para activarla.',
      },
      {
        key: 'try_again_pricesmart',
        title: 'El código no es correcto',
        description: 'Revísalo e inténtalo otra vez.',
        title_retry: 'El código sigue sin coincidir',
        description_retry: 'Pide otro, o escríbenos y te ayudamos.',
      },
      {
        key: 'membership_cannot_be_linked_pricesmart',
        title: 'No pudimos vincularla',
        description: 'Revisa el número y que siga vigente.',
        title_retry: 'Seguimos sin poder vincularla',
        description_retry: 'Puedes continuar y vincularla después.',
      },
      {
        key: 'membership_already_used_zuvi',
        title: 'Esa membresía ya está vinculada',
        description: 'Pertenece a otra cuenta. Si es tuya, comunícate con tu club.',
      },
      {
        key: 'membership_cannot_be_consulted_pricesmart',
        title: 'Falta un dato en tu membresía',
        description: 'Tu club no tiene a dónde enviarte el código. Pídeles que actualicen tus datos.',
      },
      {
        key: 'empty_state_success_membership',
        title: '¡Membresía vinculada!',
        description: 'Ya puedes comprar con precios de socio.',
      },
      {
        key: 'empty_state_success_buy_pricesmart',
        title: '¡Gracias por tu compra!',
        description: 'Vincula tu membresía para empezar a usarla.',
      },
    ],
    retry: { total_retry: 2, timeout_retry: 30 },
    link_membership: {
      text_title: 'Vincula tu membresía',
      text_body: 'Escribe el número que está en tu tarjeta de socio.',
      inputs: {
        membership_number: {
          text_input: 'Número de membresía',
          text_placeholder: 'Ej. 70123456789',
          text_error1: 'El número debe tener 11 dígitos',
          min: 11,
          max: 11,
          is_numeric: true,
        },
      },
    },
    common: {
      contact_pricesmart_message: '¿Necesitas ayuda? Escribe al {phone}',
      contact_pricesmart_phone: '+5072060000',
      contact_pricesmart_action: 'whatsapp',
    },
  }),
}
