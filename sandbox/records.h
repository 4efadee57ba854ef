#pragma once
// Stores the servers' data as JSON. Each module has its own plain structs, which are stored under their type names:
//
//   struct Signs { std::int32_t Days{}; DateTime Last; };
//   auto& signs = player.of<Signs>();
//
// A field that is missing in the file keeps its default value. If a value in the file has the wrong type, the whole struct gets
// default values. The log then names the wrong value, and a copy of the old file is kept.
#include <fmt/format.h>

#include <concepts>
#include <filesystem>
#include <functional>
#include <map>
#include <memory>
#include <nlohmann/json.hpp>
#include <stdexcept>
#include <string>
#include <typeindex>

#include "engine/date_time.h"
#include "engine/fields.h"
#include "engine/ordered_map.h"
#include "engine/type_name.h"

namespace json {

using Value = nlohmann::ordered_json;

template <class T>
inline constexpr bool isList = false;
template <class T>
inline constexpr bool isList<std::vector<T>> = true;
template <class T>
inline constexpr bool isMap = false;
template <class K, class V>
inline constexpr bool isMap<OrderedMap<K, V>> = true;

template <class T>
Value write(const T& value) {
  if constexpr (std::is_arithmetic_v<T> || std::same_as<T, std::string>) return value;
  else if constexpr (std::is_enum_v<T>) return std::int64_t(value);
  else if constexpr (std::same_as<T, DateTime>) return value.Ticks;
  else if constexpr (isList<T>) {
    Value list = Value::array();
    for (const typename T::value_type& element : value) list.push_back(write(element));
    return list;
  } else if constexpr (isMap<T>) {
    Value pairs = Value::array();
    for (const auto& [key, mapped] : value) pairs.push_back({write(key), write(mapped)});
    return pairs;
  } else {
    Value record = Value::object();
    fields::eachNamed(value, [&](std::string_view name, const auto& field) { record[std::string(name)] = write(field); });
    return record;
  }
}

inline void expect(bool fits, const Value& stored, std::string_view wanted) {
  if (!fits) throw std::runtime_error(fmt::format("type must be {}, but is {}", wanted, stored.type_name()));
}

// Reads a value from JSON. Throws if the JSON has the wrong type. The error contains the path to the field.
template <class T>
void read(const Value& stored, T& value) {
  if constexpr (std::is_arithmetic_v<T> || std::same_as<T, std::string>) stored.get_to(value);
  else if constexpr (std::is_enum_v<T>) value = T(stored.get<std::int64_t>());
  else if constexpr (std::same_as<T, DateTime>) stored.get_to(value.Ticks);
  else if constexpr (isList<T>) {
    expect(stored.is_array(), stored, "array");
    value.clear();
    for (const auto& element : stored) {
      typename T::value_type one{};
      read(element, one);
      value.push_back(std::move(one));
    }
  } else if constexpr (isMap<T>) {
    expect(stored.is_array(), stored, "array");
    value.clear();
    for (const auto& pair : stored) {
      typename T::key_type key{};
      read(pair.at(0), key);
      read(pair.at(1), value[key]);
    }
  } else {
    expect(stored.is_object(), stored, "object");
    fields::eachNamed(value, [&](std::string_view name, auto& field) {
      const auto at = stored.find(name);
      if (at != stored.end()) try {
          read(*at, field);
        } catch (const std::exception& error) {
          throw std::runtime_error(fmt::format("{} > {}", name, error.what()));
        }
    });
  }
}

}  // namespace json

class Records {
public:
  explicit Records(std::filesystem::path file);  // contains no data if the file is missing or damaged
  Records(const Records&) = delete;
  Records& operator=(const Records&) = delete;

  template <class T>
  T& of() {
    const std::string name(typeName<T>());
    auto& record = records_[name];
    if (!record.value) {
      const auto value = std::make_shared<T>();
      if (const auto at = stored_.find(name); at != stored_.end()) try {
          json::read(*at, *value);
        } catch (const std::exception& error) {
          *value = {};
          resetRecord(name, error.what());
        }
      record = {value, typeid(T), [](const void* value) { return json::write(*static_cast<const T*>(value)); },
                [](void* value) -> std::function<void()> {
                  return [kept = *static_cast<T*>(value), value] { *static_cast<T*>(value) = kept; };
                }};
    }
    if (record.type != typeid(T)) throw std::logic_error("two modules store a record named " + name);
    return *static_cast<T*>(record.value.get());
  }

  // Returns a function that undoes all changes made after this call.
  std::function<void()> undo() {
    std::map<std::string, std::function<void()>> undoings;
    for (const auto& [name, record] : records_) undoings[name] = record.undo(record.value.get());
    return [this, undoings = std::move(undoings)] {
      std::erase_if(records_, [&](const auto& record) { return !undoings.contains(record.first); });
      for (const auto& [name, undo] : undoings) undo();
    };
  }

  void save();  // writes the file; does nothing if no data has changed since the last save()

private:
  json::Value write() const {
    auto all = stored_;  // includes data that no module has read yet
    for (const auto& [name, record] : records_) all[name] = record.write(record.value.get());
    return all;
  }

  struct Record {
    std::shared_ptr<void> value;
    std::type_index type = typeid(void);
    json::Value (*write)(const void* value) = nullptr;
    std::function<void()> (*undo)(void* value) = nullptr;
  };
  std::filesystem::path file_;
  json::Value stored_;
  std::string saved_;
  std::map<std::string, Record> records_;
  bool keptOld_ = false;
  void resetRecord(const std::string& record, std::string_view problem);
};
