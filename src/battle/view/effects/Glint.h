#pragma once
// The base of the small behaviours that effects carry. What a model's file may say of one is a plain struct:
//
//   <box size="1"> <GlintRotate rotateSpeed="0 90 0"/> </box>
//
// A curve is written as its keys, each a time and a value: "0 0  0.2 1  1 0".
#include "battle/view/Curve.h"
#include "engine/engine.h"
#include "engine/fields.h"
#include "engine/type_name.h"
#include "engine/world/authored.h"

template <class Settings>
class Glint : public Behaviour, public Settings {
public:
  using Fields = Settings;

protected:
  static float clock() { return float(engine().time()); }
  static float frameTime() { return float(engine().deltaTime()); }
  void copyFrom(const Component& other) override { static_cast<Settings&>(*this) = static_cast<const Glint&>(other); }
};

// `static const AuthoredGlint<GlintRotate> rotate;` lets files use one.
template <class T>
class AuthoredGlint {
public:
  AuthoredGlint() {
    world::authored::Kind kind{.add = [](Node& node) -> Component& { return node.add<T>(); }};
    typename T::Fields sample;
    fields::eachNamed(sample, [&](std::string_view name, auto&) {
      kind.fields.emplace(name, [name](Component& component, std::string_view text) {
        fields::eachNamed(static_cast<typename T::Fields&>(static_cast<T&>(component)), [&](std::string_view field, auto& value) {
          if (field == name) read(text, value);
        });
      });
    });
    world::authored::tell(std::string(typeName<T>()), std::move(kind));
  }

private:
  static void read(std::string_view text, auto& value) { world::authored::read(text, value); }
  static void read(std::string_view text, Curve& curve) {
    const auto numbers = markup::numbers(text);
    if (numbers.size() % 2) throw markup::Unusable("a time and a value are needed for each key");
    curve = {};
    for (std::size_t i = 0; i < numbers.size(); i += 2) curve.keys.push_back({numbers[i], numbers[i + 1]});
  }
};
