#include "engine/host/Memory.hpp"

#include <malloc.h>

namespace engine {

void ReturnFreedMemory() {
    // One heap for each thread that reads a picture would be too many.
    mallopt(M_ARENA_MAX, 2);
    // What is larger goes back at once. By itself the limit rises to 32 MB.
    mallopt(M_MMAP_THRESHOLD, 128 * 1024);
}

}
