// A browser starts no page for a message.
export {};
