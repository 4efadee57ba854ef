#pragma once
// Writes files in the background while the game continues.
#include <string>
#include <string_view>

#include "engine/files.h"

namespace files {

// Like write(), but on another thread. Files are written in the order of the calls. If writing fails, for example because the
// storage is full, the error is logged, and the next call of either function tries again.
void writeInBackground(std::string_view name, std::string content, Readers readers = Readers::Everyone);
void finishWriting();  // waits until all files have been written; called automatically when the program ends

}  // namespace files
