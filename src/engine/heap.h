#pragma once

// Makes the heap grow in large pages and keep freed memory. Otherwise a scene's first frames are slow, because they need many
// megabytes, which the system provides in small pages.
void keepHeapWarm();

// Prepares new memory on another thread, so that no frame waits for the system. Call it before many objects are created.
void warmHeap();

// Returns freed memory to the system. This takes some milliseconds, so call it rarely.
void trimHeap();
