/** Whether the server has not done what it was asked: it answers a negative number, or something on the way a page. */
export const isRefusal = (reply: string): boolean => Number(reply) < 0 || /^\s*</.test(reply);
