#pragma once
// Writing files while the game goes on: until they are on the disk, frames can pass.
#include <string>
#include <string_view>

#include "engine/files.h"

namespace files {

// As write(), on another thread and in the order of the calls. What goes wrong is logged.
void writeBehind(std::string_view name, std::string content, Readers readers = Readers::Everyone);
void finishWriting();  // comes back when all of it is on the disk; at the program's end that happens by itself

}  // namespace files
