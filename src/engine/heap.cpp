#include "engine/heap.h"

#include <malloc.h>
#include <sys/mman.h>
#include <unistd.h>

#include <cstddef>

void keepHeapWarm() {
  constexpr int megabyte = 1 << 20, room = 256 * megabyte;  // addresses only, until they are used
  mallopt(M_ARENA_MAX, 1);                                  // each thread's own would keep what it has freed
  mallopt(M_MMAP_THRESHOLD, 2 * megabyte);  // pixels of textures come and go: they return to the system at once
  mallopt(M_TRIM_THRESHOLD, 2 * room);
  mallopt(M_TOP_PAD, room);

  auto* const before = static_cast<char*>(sbrk(0));
  void* volatile grown = malloc(16 * megabyte);
  free(grown);
  madvise(before, std::size_t(static_cast<char*>(sbrk(0)) - before), MADV_HUGEPAGE);  // where it can't be, nothing is lost
}

void trimHeap() { malloc_trim(0); }
