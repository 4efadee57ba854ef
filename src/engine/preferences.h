#pragma once
// Settings that are kept between runs of the game. If a key is missing or has a value of another type, the get functions return 0
// or "". Store passwords and tokens with protected_store.h instead. If two instances of the game run at the same time, each has
// its own settings.
#include <functional>
#include <map>
#include <span>
#include <string>
#include <string_view>
#include <variant>

#include "engine/scope.h"

class Preferences {
public:
  Preferences();
  ~Preferences() { save(); }

  bool has(std::string_view key) const { return values_.contains(key); }
  int getInt(std::string_view key) const { return get<int>(key); }
  float getFloat(std::string_view key) const { return get<float>(key); }
  std::string getText(std::string_view key) const { return get<std::string>(key); }

  void setInt(std::string_view key, int value) { set(key, value); }
  void setFloat(std::string_view key, float value) { set(key, value); }
  void setText(std::string_view key, std::string value) { set(key, std::move(value)); }
  void remove(std::string_view key);
  void clear(std::span<const std::string_view> exceptions = {});

  void save();  // saves now; settings are also saved soon after a change, when the game is paused, and when it ends

private:
  using Value = std::variant<int, float, std::string>;
  std::map<std::string, Value, std::less<>> values_;
  bool changed_ = false;
  Scope scope_;

  template <class T>
  T get(std::string_view key) const {
    const auto at = values_.find(key);
    const T* value = at == values_.end() ? nullptr : std::get_if<T>(&at->second);
    return value ? *value : T{};
  }
  void set(std::string_view key, Value value);
  void load();
  void saveSoon();
};

Preferences& preferences();
