#include <dlfcn.h>

// Graphics and sound drivers keep memory until the process ends. Once they are unloaded nothing points to it
// any more, and the leak check would blame us with addresses that no longer have a name. So they stay loaded.
extern "C" int dlclose(void* /*library*/) noexcept { return 0; }
