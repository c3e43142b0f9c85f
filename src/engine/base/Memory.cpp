#include "engine/base/Memory.hpp"

#include <malloc.h>

namespace engine {

void KeepMemorySmall() {
    // One heap for each thread that reads a picture would be too many.
    mallopt(M_ARENA_MAX, 2);
    // By itself the limit for large pieces rises to 32 MB.
    mallopt(M_MMAP_THRESHOLD, 128 * 1024);
}

void ReturnFreedMemory() { malloc_trim(0); }

}
