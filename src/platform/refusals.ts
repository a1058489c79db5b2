const refusals = ['not-allowed', 'service-not-allowed', 'language-not-supported'];

/** Whether speech can't be recognised at all: it is forbidden, or the phone lacks English. */
export const isRefusal = (code: string) => refusals.includes(code);
