const guid = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i;

export const isGuid = (id: string) => id.length === 36 && guid.test(id);

/** One service writes a Guid in capitals, the next in small letters: here it has small ones. */
export const plainId = (id: string) => (isGuid(id) ? id.toLowerCase() : id);
