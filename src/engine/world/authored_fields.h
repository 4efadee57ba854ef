#pragma once
// Base class of components whose settings are the fields of a plain struct. Scene files can set all these fields.
//
//   class CameraEditor : public WithFields<CameraEditorSettings> { ... };
//   static const world::AuthoredFields<CameraEditor> authored;
//
// If authored::read() doesn't support a field's type, define a function readAuthored(text, value) next to that type.
#include "engine/fields.h"
#include "engine/type_name.h"
#include "engine/world/authored.h"

template <class Settings>
class WithFields : public Behaviour, public Settings {
public:
  using Fields = Settings;

protected:
  void copyFrom(const Component& other) override { static_cast<Settings&>(*this) = static_cast<const WithFields&>(other); }
};

namespace world {

template <class T>
struct AuthoredFields {
  AuthoredFields() {
    authored::Kind kind{.add = [](Node& node) -> Component& { return node.add<T>(); }};
    typename T::Fields sample;
    fields::eachNamed(sample, [&](std::string_view name, auto&) {
      kind.fields.emplace(name,
                          [name](Component& component, std::string_view text) { write(static_cast<T&>(component), name, text); });
    });
    authored::registerKind(std::string(typeName<T>()), std::move(kind));
  }

private:
  static void write(typename T::Fields& all, std::string_view name, std::string_view text) {
    fields::eachNamed(all, [&](std::string_view field, auto& value) {
      if (field != name) return;
      if constexpr (requires { readAuthored(text, value); }) readAuthored(text, value);
      else authored::read(text, value);
    });
  }
};

}  // namespace world
