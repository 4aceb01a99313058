export default {
  'CRASH.BODY': 'No se ha podido mostrar esta pantalla. Tu cuenta no se ve afectada.',
  'CRASH.RETRY': 'Reintentar',
  'CRASH.TITLE': 'Algo ha ido mal',
  'DEVICE_OUTDATED_ANDROID.BODY':
    'Esta versión de Android es demasiado antigua para que la app funcione bien. Actualiza tu dispositivo para que todo siga funcionando.',
  'DEVICE_OUTDATED_ANDROID.CONTINUE': 'Continuar',
  'MAINTENANCE.BODY':
    'Vorlan está en mantenimiento. La app volverá a abrirse automáticamente en cuanto terminemos.',
  'MAINTENANCE.CHECK': 'Volver a comprobar',
  'MAINTENANCE.TITLE': 'Volvemos enseguida',
  'NEW_RELEASE.BODY':
    'Esta página es de una versión anterior, a la que le falta lo que has pedido. Lo que has introducido aquí no se conservará.',
  'NEW_RELEASE.LOAD': 'Cargar la nueva versión',
  'NEW_RELEASE.TITLE': 'Hay una nueva versión',
};
