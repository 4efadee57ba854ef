#pragma once

// A scene's first frames touch many megabytes for the first time, and the system hands those out a small page at a time.
// From this call on the heap grows in large pages, and keeps what the last scene gave back.
void keepHeapWarm();

// Before much is made at once: gets fresh memory ready on another thread, so that no frame waits for the system.
void warmHeap();

// Gives back what has been freed since. Takes some milliseconds: for now and then.
void trimHeap();
