#include "engine/heap.h"

#include <array>
#include <chrono>
#include <future>
#include <memory>

#ifdef __GLIBC__
#include <malloc.h>
#include <sys/mman.h>
#include <unistd.h>

namespace {

constexpr int megabyte = 1 << 20;
bool grows = false;  // true after keepHeapWarm(); while it is false, warmHeap() does nothing

// Allocates memory, writes to each page so that the system really provides it, and frees it. The heap keeps these pages, so the
// next objects are created faster.
void use() {
  constexpr std::size_t size = 24 * megabyte, page = 4096;
  std::array<std::unique_ptr<char[]>, 2> blocks;
  for (auto& block : blocks) {
    block = std::make_unique_for_overwrite<char[]>(size);
    for (std::size_t at = 0; at < size; at += page) static_cast<volatile char*>(block.get())[at] = 0;
  }
}

}  // namespace

void keepHeapWarm() {
  constexpr int room = 256 * megabyte;  // only addresses are reserved; the system provides memory at the first write
  mallopt(M_ARENA_MAX, 1);              // one heap for all threads, so that each thread can reuse memory that another has freed
  mallopt(M_MMAP_THRESHOLD, 32 * megabyte);  // keeps textures on the heap, where new textures reuse freed memory
  mallopt(M_TRIM_THRESHOLD, 2 * room);
  mallopt(M_TOP_PAD, room);

  auto* const before = static_cast<char*>(sbrk(0));
  void* volatile grown = malloc(16 * megabyte);
  free(grown);
  madvise(before, std::size_t(static_cast<char*>(sbrk(0)) - before), MADV_HUGEPAGE);  // may fail without harm
  grows = true;
  use();
}

void warmHeap() {
  static std::future<void> warming;
  if (!grows || (warming.valid() && warming.wait_for(std::chrono::seconds(0)) != std::future_status::ready)) return;
  warming = std::async(std::launch::async, use);
}

void trimHeap() { malloc_trim(0); }

HeapSize heapSize() {
  const auto heap = mallinfo2();
  return {.used = heap.uordblks + heap.hblkhd, .free = heap.fordblks, .total = heap.arena + heap.hblkhd};
}

#else

void keepHeapWarm() {}
void warmHeap() {}
void trimHeap() {}
HeapSize heapSize() { return {}; }

#endif
