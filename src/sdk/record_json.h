#pragma once
// Converts plain structs to JSON objects and back, with the names of their fields as keys. Fields of a nested struct are added to
// the same object.
#include <nlohmann/json.hpp>
#include <string>

#include "engine/fields.h"

namespace recordJson {

using Json = nlohmann::ordered_json;

template <class Record>
void add(Json& object, const Record& record) {
  fields::eachNamed(record, [&]<class T>(std::string_view name, const T& field) {
    if constexpr (std::is_aggregate_v<T>) add(object, field);
    else object[std::string(name)] = field;
  });
}

inline std::string text(const Json& json) { return json.dump(-1, ' ', false, Json::error_handler_t::replace); }

template <class Record>
std::string write(const Record& record) {
  auto object = Json::object();
  add(object, record);
  return text(object);
}

// Reads a struct from JSON. Fields that are missing or have another type keep their default.
template <class Record>
Record read(const Json& object) {
  Record record{};
  if (!object.is_object()) return record;
  fields::eachNamed(record, [&]<class T>(std::string_view name, T& field) {
    if constexpr (std::is_aggregate_v<T>) field = read<T>(object);
    else if (const auto at = object.find(std::string(name)); at != object.end()) {
      const bool fits = std::same_as<T, std::string> ? at->is_string()
                        : std::same_as<T, bool>      ? at->is_boolean()
                        : std::integral<T>           ? at->is_number_integer()
                                                     : at->is_number();
      if (fits) at->get_to(field);
    }
  });
  return record;
}

template <class Record>
Record parse(const std::string& text) {
  return read<Record>(Json::parse(text, nullptr, false));
}

}  // namespace recordJson
