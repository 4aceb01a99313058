// Installs the loader of split bundles. In a file of its own: beside an import by name from the
// same module, inline requires would put it off until that name is used.
import 'expo';
