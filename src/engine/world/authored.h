#pragma once
// Registers components that scene files can add to their objects, and the fields that scene files can set. Example:
//
//   static const Authored<UCamera> authored{"UCamera", {{"Distance", &UCamera::Distance}, {"Tilt", &UCamera::Tilt}}};
//
// A scene adds such a component to an object by <UCamera Distance="60" Tilt="40"/> inside the object's element.
#include <functional>
#include <glm/vec3.hpp>
#include <initializer_list>
#include <map>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

#include "engine/markup.h"
#include "engine/node.h"

namespace world {

namespace authored {

// These functions read a field's value from a scene file. They throw markup::Unusable if the text isn't valid.
void read(std::string_view text, bool& value);
void read(std::string_view text, int& value);
void read(std::string_view text, float& value);
void read(std::string_view text, glm::vec3& value);  // one number for all three values, or three numbers
void read(std::string_view text, std::string& value);
void read(std::string_view text, std::vector<glm::vec3>& value);  // three numbers per vector
template <class Choice>
  requires std::is_enum_v<Choice>
void read(std::string_view text, Choice& value) {  // `text` is the enumerator's number
  int number = 0;
  read(text, number);
  value = Choice(number);
}

struct Kind {
  Component& (*add)(Node&);
  std::map<std::string, std::function<void(Component&, std::string_view)>, std::less<>> fields;
};

const Kind* find(std::string_view name);
void registerKind(std::string name, Kind kind);

}  // namespace authored

template <class T>
class Authored {
  struct Field {
    std::string name;
    std::function<void(Component&, std::string_view)> write;
    template <class Value>
    // for enumerations: `choices` maps the words in scene files to values
    Field(std::string name, Value T::* member, std::map<std::string, Value> choices)
        : name(std::move(name)), write([member, choices = std::move(choices)](Component& component, std::string_view text) {
            static_cast<T&>(component).*member = markup::choice<Value>(text, choices);
          }) {}
    template <class Value>
    Field(std::string name, Value T::* member)
        : name(std::move(name)), write([member](Component& component, std::string_view text) {
            authored::read(text, static_cast<T&>(component).*member);
          }) {}
  };

public:
  Authored(std::string name, std::initializer_list<Field> fields) {
    authored::Kind kind{.add = [](Node& node) -> Component& { return node.add<T>(); }, .fields = {}};
    for (const auto& field : fields) kind.fields.emplace(field.name, field.write);
    authored::registerKind(std::move(name), std::move(kind));
  }
};

}  // namespace world
