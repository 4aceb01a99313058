/**
 * A handle to a service that the app configures later. The first read of a member looks the
 * service up; while the lookup gives nothing, the next read asks again. The UI runtime asks any
 * object whether it is a screen element, so that one question is answered without a lookup.
 */
export function lazyService<Service extends object>(
  lookup: () => Service | undefined,
  elementMarker: unknown,
): Service {
  let service: Service | undefined;
  return new Proxy({} as Service, {
    get(_target, member) {
      if (member === '$$typeof') return elementMarker;
      service ??= lookup();
      if (!service) return undefined;
      const value = Reflect.get(service, member, service);
      return typeof value === 'function' ? value.bind(service) : value;
    },
  });
}
