#pragma once
#include <string>
#include <string_view>

std::string textsOf(std::string_view keys);  // "a|b": their texts beside each other; what is no key is left out
