#pragma once
// Settings of the C library's heap. They exist only in glibc: with another C library, such as a phone's, these functions do
// nothing.
#include <cstddef>

// Makes the heap grow in large pages and keep freed memory. Otherwise a scene's first frames are slow, because the system
// provides their memory in many small pages.
void keepHeapWarm();

// Requests memory from the system on another thread, so that no frame has to wait for it. Call this function before many objects
// are created.
void warmHeap();

// Returns freed memory to the system. This takes some milliseconds, so call it rarely.
void trimHeap();

struct HeapSize {  // in bytes
  std::size_t used = 0, free = 0, total = 0;
};
HeapSize heapSize();
