/**
 * Holds the Spanish wording under the same keys as the German and French tables, so a key added to
 * one belongs in all three. Word order is free around the placeholders, but not their spelling:
 * `APP_TITLE` comes last in “Soporte de …”, while in German it comes first. `status` lands between
 * a comma and a full stop, so it has to read as a fragment, and “5 minutos” for `time` gives “La
 * espera es de 5 minutos, más o menos”. The customer is “tú” throughout. LOCKED.CONTACT labels the
 * main button of both restricted notices, so its wording has to fit the general one and the one on
 * crypto.
 */
export default {
  'INAPP_SUPPORT_CENTER.CALL_SAFETY.BODY':
    'Nuestros agentes nunca te piden tu contraseña, un código ni acceso remoto a tu teléfono. Tampoco te piden que muevas dinero. Si alguien lo hace, cuelga.',
  'INAPP_SUPPORT_CENTER.CALL_SAFETY.TITLE': 'Llamadas seguras',
  'INAPP_SUPPORT_CENTER.CALL_TIPS.CODE': 'Lee tu código de soporte al agente cuando te lo pida.',
  'INAPP_SUPPORT_CENTER.CALL_TIPS.DETAILS':
    'Ten los datos a mano: la fecha, el importe o la dirección.',
  'INAPP_SUPPORT_CENTER.CALL_TIPS.PLACE': 'Busca un lugar tranquilo con buena conexión.',
  'INAPP_SUPPORT_CENTER.CALL_TIPS.TITLE': 'Antes de llamar',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.AGENT': 'Soporte de {{APP_TITLE}}',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.BODY':
    'Llama a nuestro equipo por internet. Es gratis y ya sabemos quién eres.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CALL': 'Llamar ahora',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CALL_AGAIN': 'Llamar de nuevo',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CLOSED_BODY':
    'Ahora nadie puede atender tu llamada. Escríbenos y te responderemos en cuanto podamos.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.CLOSED_TITLE': 'Ahora no atendemos llamadas',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DONE': 'Listo',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DROPPED_BODY':
    'Se ha perdido la conexión. Revisa la tuya y llámanos de nuevo.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.DROPPED_TITLE': 'Tu llamada se ha cortado',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.ENDED_BODY': 'Esperamos haberte ayudado.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.FAILED_BODY':
    'No se ha establecido la llamada. Inténtalo de nuevo en un momento o escríbenos.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.FAILED_TITLE': 'No hemos podido conectar tu llamada',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.HANG_UP': 'Colgar',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MICROPHONE_BODY':
    'Permite el micrófono en los ajustes para que nuestro agente pueda oírte.',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MICROPHONE_SETTINGS': 'Abrir ajustes',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MICROPHONE_TITLE': 'No podemos usar tu micrófono',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.MUTE': 'Silenciar',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.SPEAKER': 'Altavoz',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.SPEAKER_OFF': 'Quitar altavoz',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.TITLE': 'Habla con una persona',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.UNMUTE': 'Activar micro',
  'INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.WRITE': 'Escribirnos',
  'INAPP_SUPPORT_CENTER.VOIP_WIDGET.DISMISS': 'Cerrar',
  'INAPP_SUPPORT_CENTER.VOIP_WIDGET.OPEN': 'Soporte, {{status}}. Volver a tu llamada',
  'INAPP_SUPPORT_CENTER.VOIP_WIDGET.TITLE': 'Soporte',
  'INAPP_SUPPORT_CENTER.CONTACT.CALL': 'Llámanos',
  'INAPP_SUPPORT_CENTER.CONTACT.CALL_DESCRIPTION': 'Desde la app, para que sepamos que eres tú',
  'INAPP_SUPPORT_CENTER.CONTACT.CONVERSATIONS': 'Tus conversaciones',
  'INAPP_SUPPORT_CENTER.CONTACT.FORM': 'Escribir un correo',
  'INAPP_SUPPORT_CENTER.CONTACT.FORM_DESCRIPTION': 'Respondemos por correo',
  'INAPP_SUPPORT_CENTER.CONTACT.WAIT_chat': 'Respondemos los mensajes en {{time}}, más o menos',
  'INAPP_SUPPORT_CENTER.CONTACT.WAIT_voice': 'La espera es de {{time}}, más o menos',
  'INAPP_SUPPORT_CENTER.MANAGER.BOOK': 'Reservar una reunión',
  'INAPP_SUPPORT_CENTER.MANAGER.BOOKED': 'Tu reunión está reservada',
  'INAPP_SUPPORT_CENTER.MANAGER.ROLE': 'Tu gestor de cuenta',
  'INAPP_SUPPORT_CENTER.MANAGER.WRITE': 'Escribir un correo',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BODY':
    'Hemos visto señales de que alguien puede estar intentando estafarte y hemos limitado tu cuenta para proteger tu dinero. Deja de hablar con cualquiera que te diga que lo muevas. Nunca te pediremos tu contraseña ni un código.',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.CONTACT': 'Contactar con soporte',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.CRYPTO': '¿Y mis criptomonedas?',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED_CRYPTO.BODY':
    'Están todas ahí y son tuyas. No puedes enviarlas a otra dirección hasta que hayamos hablado, porque nadie puede deshacer una transferencia en una blockchain.',
  'INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED_CRYPTO.TITLE':
    'Tus criptomonedas están seguras con nosotros',
};
