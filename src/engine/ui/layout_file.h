#pragma once
#include <filesystem>
#include <memory>
#include <pugixml.hpp>

namespace ui {

// None if there is no such file, or it is malformed: that is logged once, by name and line.
std::shared_ptr<const pugi::xml_document> readLayoutFile(const std::filesystem::path& file);
int lineOf(const std::filesystem::path& file, std::ptrdiff_t offset);

}  // namespace ui
