#include "engine/heap.h"

#include <malloc.h>
#include <sys/mman.h>
#include <unistd.h>

#include <array>
#include <chrono>
#include <cstddef>
#include <future>
#include <memory>

namespace {

constexpr int megabyte = 1 << 20;
bool grows = false;  // as keepHeapWarm wants it; in tests it doesn't

// Uses fresh memory for the first time, and gives it back to the heap.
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
  constexpr int room = 256 * megabyte;       // addresses only, until they are used
  mallopt(M_ARENA_MAX, 1);                   // each thread's own would keep what it has freed
  mallopt(M_MMAP_THRESHOLD, 32 * megabyte);  // textures take the place of those before them
  mallopt(M_TRIM_THRESHOLD, 2 * room);
  mallopt(M_TOP_PAD, room);

  auto* const before = static_cast<char*>(sbrk(0));
  void* volatile grown = malloc(16 * megabyte);
  free(grown);
  madvise(before, std::size_t(static_cast<char*>(sbrk(0)) - before), MADV_HUGEPAGE);  // where it can't be, nothing is lost
  grows = true;
  use();
}

void warmHeap() {
  static std::future<void> warming;
  if (!grows || (warming.valid() && warming.wait_for(std::chrono::seconds(0)) != std::future_status::ready)) return;
  warming = std::async(std::launch::async, use);
}

void trimHeap() { malloc_trim(0); }
