/*
 * Collects small endpoint tables for platform concerns: status, translations, the logged-in user,
 * a Lokalise webhook and message dispatch.
 */
import type { ApiLoggedInUser } from '../general/models/authentication';
import { answers, get, optional, post, required } from '../runtime/endpoint';

export const systemStatus = {
  systemStatusGetSubsystemsStatus: get('/system/status'),
};

/**
 * A locale must be given with each request, while hash may be left out.
 */
export const translations = {
  lokaliseTranslationsGetNewTranslationInfo: get('/translations/{projectid}', {
    query: { locale: required<string>(), hash: optional<string>() },
  }),
};

export const authentication = {
  authenticationGetLoggedInUser: get('/auth', { answer: answers<ApiLoggedInUser>() }),
};

export const lokaliseWebhook = {
  lokaliseWebhookSetUpdateAvailable: post('/integrations/lokalise/webhook'),
};

/**
 * Commands and events have their own subpaths; a plain message posts to the base path.
 */
export const systemMessages = {
  messagesDispatchCommand: post('/system/messages/commands', { body: { dispatchCommandRequest: optional() } }),
  messagesPublishEvent: post('/system/messages/events', { body: { publishEventRequest: optional() } }),
  messagesSendMessage: post('/system/messages', { body: { sendMessageRequest: optional() } }),
};
