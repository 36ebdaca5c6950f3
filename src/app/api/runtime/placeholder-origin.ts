/**
 * Where the core package says that the backend is, until the interceptor puts the real host in its place. Nobody
 * listens there, so a request that the interceptor leaves alone fails instead of passing unnoticed.
 */
export const placeholderOrigin = 'http://127.0.0.1';
