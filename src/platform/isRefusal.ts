/** Whether it wasn't the server that answered, but something on the way, such as a network's own login page. */
export const isPage = (reply: string): boolean => /^\s*</.test(reply);

/** Whether the server has not done what it was asked. */
export const isRefusal = (reply: string): boolean => Number(reply) < 0 || isPage(reply);
