import { configure } from 'mobx';

// Store operations are asynchronous methods that assign as they go; wrapping every assignment after an
// `await` in an action of its own would hide what they do.
configure({ enforceActions: 'never' });
