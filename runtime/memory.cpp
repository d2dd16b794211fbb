#include "runtime/memory.h"

#include <cstdlib>  // says which library it is
#ifdef __GLIBC__
#include <malloc.h>
#endif

// Software renderers take and free megabytes in every frame. By default these go back to the system each
// time, and fetching them again takes longer than all the drawing. Large pictures are larger than each of
// these pieces, and do go back.
void keep_freed_memory() {
#ifdef __GLIBC__
    mallopt(M_MMAP_THRESHOLD, 1 << 20);
    mallopt(M_TRIM_THRESHOLD, 64 << 20);
    mallopt(M_ARENA_MAX, 1);  // of others, most can't be given back
#endif
}

void give_back_freed_memory() {
#ifdef __GLIBC__
    malloc_trim(0);
#endif
}
