#pragma once
// Returns the name of a class without namespaces, such as "Page_Mail".
#include <string>
#include <string_view>
#include <typeinfo>

std::string typeName(const std::type_info& type);

template <class T>
consteval std::string_view typeName() {
  std::string_view text = __PRETTY_FUNCTION__;  // such as "std::string_view typeName() [T = ui::Text]"
  text.remove_prefix(text.find("T = ") + 4);
  text.remove_suffix(1);
  return text.substr(text.rfind(':') + 1);
}
