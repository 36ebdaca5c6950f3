// Test files share a window: what one of them left there must not decide how the app of the next one runs.
afterEach(() => sessionStorage.clear());
