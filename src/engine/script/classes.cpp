/*
 * Keeps a registry of C++ classes, their fields, namespace variables and enumerations, and uses it
 * to convert values between C++ and Lua. push() and read() choose the conversion by the form of a
 * type; for a class they go through pushRecord() and readRecord(), which call push() and read()
 * again for each field. Copyable structs usually become Lua tables with a metatable that reports
 * unknown fields, while other objects are passed as references. A class must be registered before
 * its values are converted, because unknown classes are pushed as nil and can't be read.
 */
#include "engine/script/classes.h"

#include <cxxabi.h>
#include <fmt/format.h>

#include <algorithm>
#include <cstring>
#include <glm/gtc/quaternion.hpp>
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <map>
#include <span>
#include <typeindex>
#include <unordered_map>

#include "engine/color.h"
#include "engine/component.h"
#include "engine/node.h"
#include "engine/script/mistakes.h"
#include "engine/script/synced.h"
#include "engine/script/variables.h"
#include "engine/type_name.h"

#ifdef _LIBCPP_VERSION
// These structs describe the base classes of a class. libc++ uses them, but its headers don't declare them.
namespace __cxxabiv1 {
struct __class_type_info : std::type_info {
  ~__class_type_info() override;
};
struct __si_class_type_info : __class_type_info {  // for a class with one base class
  ~__si_class_type_info() override;
  const __class_type_info* __base_type;
};
struct __base_class_type_info {
  const __class_type_info* __base_type;
  long __offset_flags;
  // The low 8 bits are flags and the rest is the offset in bytes: 4098 is 16 * 256 + 2, so the
  // base class starts at byte 16.
  long __offset() const { return __offset_flags >> 8; }
};
struct __vmi_class_type_info : __class_type_info {  // for a class with several base classes
  ~__vmi_class_type_info() override;
  unsigned __flags, __base_count;
  __base_class_type_info __base_info[1];  // has __base_count elements
};
}  // namespace __cxxabiv1
#endif

namespace script {

// constinit guarantees that the value exists before any static initializer runs, so registrations
// in other files can use it at startup regardless of the order of initialization.
template <class T>
  requires(std::is_arithmetic_v<T> || isText<T>)
constinit const Type TypeOf<T>::value = describe<T>();

// The definition above is visible only in this file, so each type that other files use needs an
// instantiation here.
template struct TypeOf<bool>;
template struct TypeOf<char>;
template struct TypeOf<signed char>;
template struct TypeOf<unsigned char>;
template struct TypeOf<short>;
template struct TypeOf<unsigned short>;
template struct TypeOf<int>;
template struct TypeOf<unsigned>;
template struct TypeOf<long>;
template struct TypeOf<unsigned long>;
template struct TypeOf<long long>;
template struct TypeOf<unsigned long long>;
template struct TypeOf<float>;
template struct TypeOf<double>;
template struct TypeOf<std::string>;
template struct TypeOf<std::string_view>;
template struct TypeOf<const char*>;

// --- the registry -------------------------------------------------------------------------------------------------------

namespace {

// Compares types like ==, but distinguishes types that have the same name in the unnamed namespaces of different files.
struct SameType {
  // Equal addresses of the names prove that the types are the same. Equal text isn't enough for
  // unnamed namespaces: if two files each define a struct Entry there, both names have the same
  // text, but the types differ.
  bool operator()(const std::type_index& one, const std::type_index& other) const {
    return one.name() == other.name() || (one == other && !std::strstr(one.name(), "_GLOBAL__N_"));
  }
};
template <class T>
using ByType = std::unordered_map<std::type_index, T, std::hash<std::type_index>, SameType>;

struct Registry {
  // Owns the Class structs; byType and byName point into it. This works because an unordered_map
  // doesn't move its elements when it grows. The addresses also serve as keys in Lua's registry,
  // see watchFields().
  ByType<Class> byKey;
  ByType<const Class*> byType;
  std::map<std::string, const Class*, std::less<>> byName;
  std::map<std::string, Field, std::less<>> variables;  // variables of namespaces, such as "UIDataManager.NobilityLv"
  // Only the pointers to the enumerators' names are stored, so the texts must outlive the
  // registry.
  std::map<std::string, std::vector<std::pair<const char*, std::int64_t>>, std::less<>> enumerations;
};
Registry& registry() {  // never destroyed, because the script environment may still use it after static objects are destroyed
  static auto& all = *new Registry;
  return all;
}

const Class* find(const auto& map, const auto& key) {
  const auto at = map.find(key);
  return at == map.end() ? nullptr : at->second;
}

// Registers a vector type or glm::quat. In scripts, its values are tables such as {x = 1, y = 2}.
template <class Place>
const bool isVectorRegistered =
    registerClass({&typeid(Place*),
                   &typeid(Place),
                   {},
                   [](const void* like) -> void* { return like ? new Place(*static_cast<const Place*>(like)) : new Place(); },
                   [](void* value) { delete static_cast<Place*>(value); },
                   nullptr,
                   nullptr,
                   nullptr,
                   [](lua_State* state, const void* value) {
                     lua_createtable(state, 0, 4);
                     for (int i = 0; i < Place::length(); ++i) {
                       script::push(state, (*static_cast<const Place*>(value))[i]);
                       // The literal holds four texts of one letter, each ended by a null
                       // character. For i = 2 this is the address of index 4, which reads as "z".
                       lua_setfield(state, -2, &"x\0y\0z\0w"[i * 2]);
                     }
                   },
                   [](lua_State* state, int index, void* value) {
                     // Anything but a table leaves the C++ value as it was.
                     if (!lua_istable(state, index)) return;
                     for (int i = 0; i < Place::length(); ++i) {
                       lua_getfield(state, index, &"x\0y\0z\0w"[i * 2]);
                       script::read(state, -1, (*static_cast<Place*>(value))[i]);
                       lua_pop(state, 1);
                     }
                   }});
// Nothing reads these variables. The explicit instantiations make the program initialize them, and
// this registers the types at startup.
template const bool isVectorRegistered<glm::vec2>;
template const bool isVectorRegistered<glm::ivec2>;
template const bool isVectorRegistered<glm::vec3>;
template const bool isVectorRegistered<glm::quat>;

}  // namespace

// Registering the same class again overwrites the struct in place, so pointers to it stay valid.
// If two classes have the same short name, classNamed() finds the one registered last.
bool registerClass(Class known) {
  const auto at = registry().byKey.insert_or_assign(*known.key, std::move(known)).first;
  registry().byType[*at->second.type] = &at->second;
  registry().byName[typeName(*at->second.type)] = &at->second;
  return true;
}

// Expects the type of a pointer to the class, typeid(T*), whereas classOfType() expects typeid(T).
// Mixing them up finds nothing.
const Class* classOf(const std::type_info& key) {
  const auto at = registry().byKey.find(key);
  return at == registry().byKey.end() ? nullptr : &at->second;
}
const Class* classOfType(const std::type_info& type) { return find(registry().byType, std::type_index(type)); }
const Class* classNamed(std::string_view name) { return find(registry().byName, name); }

namespace {
std::string inSpace(std::string_view space, std::string_view name) { return std::string(space) + "." + std::string(name); }
}  // namespace

void registerVariables(std::string_view space, std::vector<Field> variables) {
  for (auto& variable : variables) {
    auto name = inSpace(space, variable.name);
    registry().variables.insert_or_assign(std::move(name), std::move(variable));
  }
}

const Field* variableOf(std::string_view space, std::string_view name) {
  const auto at = registry().variables.find(inSpace(space, name));
  return at == registry().variables.end() ? nullptr : &at->second;
}

bool registerEnumeration(std::string_view name, std::vector<std::pair<const char*, std::int64_t>> values) {
  registry().enumerations.insert_or_assign(std::string(name), std::move(values));
  return true;
}

namespace {

// Reports that a script has used an enumerator that doesn't exist.
int reportUnknownValue(lua_State* state) {
  // Lua calls this as __index, with the table as argument 1 and the missing key as argument 2. The
  // upvalue is the name of the enumeration, set by pushEnumeration(). Returning no results gives
  // the script nil.
  reportMistake(state,
                fmt::format("{} has no value {}", lua_tostring(state, lua_upvalueindex(1)), luaL_tolstring(state, 2, nullptr)));
  return 0;
}

}  // namespace

bool pushEnumeration(lua_State* state, std::string_view name) {
  const auto at = registry().enumerations.find(name);
  // Nothing has been pushed in this case, so the caller finds the stack unchanged.
  if (at == registry().enumerations.end()) return false;
  lua_createtable(state, 0, int(at->second.size()));
  for (const auto& [value, number] : at->second) {
    push(state, number);
    lua_setfield(state, -2, value);
  }
  // Lua asks the metatable only for keys that the table lacks, so reading existing enumerators
  // doesn't call reportUnknownValue().
  lua_createtable(state, 0, 1);
  push(state, name);
  lua_pushcclosure(state, reportUnknownValue, 1);
  lua_setfield(state, -2, "__index");
  lua_setmetatable(state, -2);
  return true;
}

namespace {
// Follows only a base class that starts at the same address as the object, so a pointer to the
// object can be used for the base's fields without adjustment. For struct C : A, B with A at
// offset 0, the result is A, and B is ignored. findField() handles the other bases.
const std::type_info* baseOf(const std::type_info& type) {
  if (const auto* single = dynamic_cast<const abi::__si_class_type_info*>(&type)) return single->__base_type;
  const auto* several = dynamic_cast<const abi::__vmi_class_type_info*>(&type);
  return several && several->__base_count && several->__base_info[0].__offset() == 0 ? several->__base_info[0].__base_type
                                                                                     : nullptr;
}
}  // namespace

// Skips classes that aren't registered: if C derives from B, B from A, and only A is registered,
// the result for C is A.
const Class* nearestClass(const std::type_info& type) {
  for (const auto* each = &type; each; each = baseOf(*each))
    if (const auto* known = classOfType(*each)) return known;
  return nullptr;
}

const Class* baseOf(const Class& known) {
  const auto* base = baseOf(*known.type);
  return base ? nearestClass(*base) : nullptr;
}

// Returns the field of the most derived class if a base class has one of the same name. In
// contrast to baseOf(), it visits all direct bases in turn and moves the pointer by their offsets,
// because Field::at expects the address of the part that declares the field. For a base at offset
// 16, it continues with object + 16.
FoundField findField(const std::type_info& type, void* object, std::string_view name) {
  if (const auto* known = classOfType(type))
    if (const auto field = std::ranges::find(known->fields, name, &Field::name); field != known->fields.end())
      return {&*field, field->at(object)};
  if (const auto* single = dynamic_cast<const abi::__si_class_type_info*>(&type))
    return findField(*single->__base_type, object, name);
  if (const auto* several = dynamic_cast<const abi::__vmi_class_type_info*>(&type))
    for (const auto& base : std::span(several->__base_info, several->__base_count))
      if (const auto found = findField(*base.__base_type, static_cast<char*>(object) + base.__offset(), name); found.field)
        return found;
  return {};
}

// --- records ------------------------------------------------------------------------------------------------------------

namespace {

bool hasField(const Class& known, std::string_view name) {
  for (const auto* each = &known; each; each = baseOf(*each))
    if (std::ranges::find(each->fields, name, &Field::name) != each->fields.end()) return true;
  // A long record can be split into several structs, such as ConfigWarrior and ConfigWarriorCombat. So fields of structs
  // whose names begin with the name of this record are accepted, too.
  const auto own = typeName(*known.type);
  // The map is sorted, so all names that begin with `own` follow it directly, and the search can
  // stop at the first name that doesn't.
  for (auto more = registry().byName.upper_bound(own); more != registry().byName.end() && more->first.starts_with(own); ++more)
    if (std::ranges::find(more->second->fields, name, &Field::name) != more->second->fields.end()) return true;
  return false;
}

// Reports a field name that the class doesn't have, which is usually a typing error. Returns false if the field exists.
bool reportUnknownField(lua_State* state, int key, const Class& known) {
  // The type is checked first because lua_tostring() would turn a number key into a text in place,
  // which confuses lua_next() in reportUnknownFields(). luaL_tolstring() below converts a copy
  // instead, which is then popped.
  if (lua_type(state, key) == LUA_TSTRING && hasField(known, lua_tostring(state, key))) return false;
  reportMistake(state, fmt::format("{} has no field {}", typeName(*known.type), luaL_tolstring(state, key, nullptr)));
  lua_pop(state, 1);
  return true;
}

// Works only inside indexRecord() and assignRecord(), whose first upvalue watchFields() sets to
// the class.
const Class& classOfRecord(lua_State* state) { return *static_cast<const Class*>(lua_touserdata(state, lua_upvalueindex(1))); }

// Called when a script reads a field that a record's Lua table doesn't contain. Reports a mistake only if the record's C++ struct
// has no such field, because fields that are nil are missing from the table, too.
int indexRecord(lua_State* state) { return reportUnknownField(state, 2, classOfRecord(state)), 0; }

// Lua calls this as __newindex, with table, key and value, when a script assigns to a key that the
// table lacks. The value is stored even if the field is unknown. The assignment must be raw, or it
// would call this function again.
int assignRecord(lua_State* state) {
  reportUnknownField(state, 2, classOfRecord(state));
  lua_rawset(state, 1);
  return 0;
}

// Makes the table on top of the stack report unknown fields when a script uses them.
void watchFields(lua_State* state, const Class& known) {
  // All tables of a class share one metatable, which is created on first use and kept in Lua's
  // registry under the address of the Class.
  if (lua_rawgetp(state, LUA_REGISTRYINDEX, &known) != LUA_TTABLE) {
    lua_pop(state, 1);
    lua_createtable(state, 0, 2);
    for (const auto& [key, function] : {std::pair{"__index", &indexRecord}, {"__newindex", &assignRecord}}) {
      lua_pushlightuserdata(state, const_cast<Class*>(&known));
      lua_pushcclosure(state, function, 1);
      lua_setfield(state, -2, key);
    }
    // lua_rawsetp() pops the metatable, so a copy must remain for lua_setmetatable() below.
    lua_pushvalue(state, -1);
    lua_rawsetp(state, LUA_REGISTRYINDEX, &known);
  }
  lua_setmetatable(state, -2);
}

// Returns the class of a record's Lua table that C++ code has made. Returns null for other values.
const Class* classOfTable(lua_State* state, int index) {
  if (luaL_getmetafield(state, index, "__index") == LUA_TNIL) return nullptr;
  // Comparing the function avoids mistaking a metatable written by a script for one of ours.
  // lua_getupvalue() pushes the class, so two values must be popped in this case, otherwise one.
  const bool isRecord = lua_tocfunction(state, -1) == &indexRecord && lua_getupvalue(state, -1, 1);
  const auto* known = isRecord ? static_cast<const Class*>(lua_touserdata(state, -1)) : nullptr;
  lua_pop(state, isRecord ? 2 : 1);
  return known;
}

}  // namespace

void pushRecord(lua_State* state, const void* value, const std::type_info& key) {
  const auto* known = classOf(key);
  if (!known) return lua_pushnil(state);
  // The order of these checks matters: a class's own conversion has priority, and a class that
  // can't be copied is passed as a reference instead of a table.
  if (known->push) return known->push(state, value);
  if (!known->make) return pushPointer(state, value, key);
  // Each level of nesting keeps its table and a key on the stack while the inner record is built,
  // so every level must reserve its own space.
  luaL_checkstack(state, 4, "records within records");
  lua_createtable(state, 0, int(known->fields.size()));
  for (const auto* each = known; each; each = baseOf(*each))
    for (const auto& field : each->fields) {
      if (field.isStatic) continue;
      lua_pushlstring(state, field.name.data(), field.name.size());
      // The same address is right for fields of base classes, too, because baseOf() only follows
      // bases at offset 0.
      push(state, *field.type, field.at(const_cast<void*>(value)));
      lua_rawset(state, -3);
    }
  watchFields(state, *known);
}

namespace {

// Checks the value on top of the stack. nil is accepted, because a field that is nil can't be told
// from one that is missing.
void reportFieldMistake(lua_State* state, const Class& known, const Field& field) {
  const auto wrong = lua_isnil(state, -1) ? "" : mistake(state, -1, *field.type);
  if (!wrong.empty()) reportMistake(state, fmt::format("{}.{} {}", typeName(*known.type), field.name, wrong));
}

// Reads without metamethods, so a missing field gives nil and doesn't run indexRecord(). `table`
// must not be relative to the top of the stack, because the name is pushed before it is used.
void pushField(lua_State* state, int table, std::string_view name) {
  lua_pushlstring(state, name.data(), name.size());
  lua_rawget(state, table);
}

void reportUnknownFields(lua_State* state, int index, const Class& known) {
  // lua_next() needs the previous key, so each round pops only the value. During a round, the key
  // is just below the top.
  for (lua_pushnil(state); lua_next(state, index); lua_pop(state, 1)) reportUnknownField(state, lua_gettop(state) - 1, known);
}

}  // namespace

void reportUnknownFields(lua_State* state, int index, const std::type_info& key) {
  const auto* known = classOf(key);
  if (known && lua_istable(state, index)) reportUnknownFields(state, lua_absindex(state, index), *known);
}

// Returns false only if the class can't be read at all. A value that is neither a table nor a
// fitting object leaves `value` unchanged, but still returns true. `then` is the stack index of a
// table with earlier values, or 0; read() skips fields for which synced::same() finds no
// difference.
bool readRecord(lua_State* state, int index, void* value, const std::type_info& key, int then) {
  const auto* known = classOf(key);
  if (!known || !known->make || (known->push && !known->read)) return false;
  index = lua_absindex(state, index);
  if (known->read) return known->read(state, index, value), true;
  void* const existing = readPointer(state, index, key);  // set if the script passes an object instead of a table
  if (!existing && !lua_istable(state, index)) return true;
  luaL_checkstack(state, 8, "records within records");
  const int top = lua_gettop(state);
  for (const auto* each = known; each; each = baseOf(*each))
    for (const auto& field : each->fields) {
      // Static fields belong to the class rather than to this record, and const fields must not be
      // written.
      if (field.isStatic || field.isConst) continue;
      if (existing) {
        push(state, *field.type, field.at(existing));
      } else {
        pushField(state, index, field.name);
        reportFieldMistake(state, *known, field);
      }
      if (then) pushField(state, then, field.name);
      // The new value is at top + 1 and the earlier one, if any, at top + 2. Resetting the top
      // afterwards removes either one or two values.
      read(state, top + 1, *field.type, field.at(value), then ? top + 2 : 0);
      lua_settop(state, top);
    }
  if (!existing) reportUnknownFields(state, index, *known);
  return true;
}

// `pointer` must have exactly the type that `key` describes, because toObject casts it without a
// check.
void pushPointer(lua_State* state, const void* pointer, const std::type_info& key) {
  const auto* known = classOf(key);
  if (!pointer || !known) return lua_pushnil(state);
  if (known->toObject) return pushObject(state, known->toObject(const_cast<void*>(pointer)));
  pushInstance(state, const_cast<void*>(pointer), *known);
}

// Other classes give nil, because pushPointer() would push a plain reference without an owner, and
// the object would have to outlive its use by scripts.
void pushOwned(lua_State* state, const void* pointer, const std::type_info& key) {
  const auto* known = classOf(key);
  if (known && known->toObject) pushPointer(state, pointer, key);
  else lua_pushnil(state);
}

// Converts the object to the class `known`, or returns null. Accepts a node instead of its component, and a component instead of
// its node, so that scripts needn't know which of them a function expects.
static void* objectFor(Object* object, const Class& known) {
  if (!object) return nullptr;
  // The class itself is tried first. A component otherwise stands only for its node, not for other
  // components of that node; a node stands for its first component that fits.
  if (void* same = known.fromObject(object)) return same;
  if (const auto* component = dynamic_cast<Component*>(object)) return known.fromObject(&component->node());
  if (const auto* node = dynamic_cast<Node*>(object))
    for (const auto& component : node->components())
      if (void* part = known.fromObject(component.get())) return part;
  return nullptr;
}

void* readPointer(lua_State* state, int index, const std::type_info& key) {
  const auto* known = classOf(key);
  if (!known) return nullptr;
  return known->fromObject ? objectFor(readObject(state, index), *known) : readInstance(state, index, *known);
}

AnyRef readHandle(lua_State* state, int index, const std::type_info& key) {
  const auto* known = classOf(key);
  void* const object = readPointer(state, index, key);
  // If the class is unknown, readPointer() has returned null, so `known` isn't dereferenced.
  return AnyRef(object && known->toObject ? known->toObject(object) : nullptr);
}

// Pushes a reference that shares ownership, so the object lives at least as long as the reference
// keeps `value`. Returns false without pushing anything for classes that can't be copied or have
// their own conversion.
bool pushShared(lua_State* state, const std::shared_ptr<void>& value, const std::type_info& key) {
  const auto* known = classOf(key);
  if (!known || !known->make || known->push) return false;
  return pushInstance(state, value.get(), *known, value), true;
}

// --- values of any type -------------------------------------------------------------------------------------------------

void push(lua_State* state, const Type& type, const void* value) {
  switch (type.form) {
    case Type::Form::Value: return type.push ? type.push(state, value) : lua_pushnil(state);
    case Type::Form::Class: return pushRecord(state, value, *type.key);
    // `value` is the address of the pointer, not the pointer itself, so it is dereferenced once.
    case Type::Form::Pointer: return pushPointer(state, *static_cast<const void* const*>(value), *type.key);
    case Type::Form::Handle: return pushObject(state, static_cast<const AnyRef*>(value)->object());
  }
}

bool read(lua_State* state, int index, const Type& type, void* value, int then) {
  // Leaves the C++ value alone if the script's value is the same as the earlier one.
  if (then && synced::same(state, index, then)) return true;
  switch (type.form) {
    case Type::Form::Value: return type.read && (type.read(state, index, value), true);
    // Fields can only be looked up in a table, so any other earlier value counts as none.
    case Type::Form::Class: return readRecord(state, index, value, *type.key, then && lua_istable(state, then) ? then : 0);
    case Type::Form::Pointer:
      // An unregistered class leaves the pointer untouched and returns false. An object of the
      // wrong class sets it to null and returns true.
      if (!classOf(*type.key)) return false;
      *static_cast<void**>(value) = readPointer(state, index, *type.key);
      return true;
    case Type::Form::Handle:
      if (!classOf(*type.key)) return false;
      *static_cast<AnyRef*>(value) = readHandle(state, index, *type.key);
      return true;
  }
  return false;
}

// A reference is judged by whether it converts to the expected class, a table by the class that
// C++ code made it for. Tables written in a script belong to no class and are accepted. A record's
// table passed for a list is refused, since `expected` is null then.
bool isOfOtherClass(lua_State* state, int index, const Type& type) {
  const auto* known = classOfTable(state, index);
  const auto* expected = type.form == Type::Form::Class ? classOf(*type.key) : nullptr;  // null for a list, which isn't a struct
  return expected && lua_isuserdata(state, index) ? !readPointer(state, index, *type.key) : known && known != expected;
}

// Returns what is wrong with a position or colour from a script. Neither may be nil. Returns "" for other structs, because
// older updates may pass any value, such as 0, instead of an empty struct.
static std::string_view positionOrColorMistake(lua_State* state, int index, const Type& type) {
  const auto* known = classOf(*type.key);
  // Vectors are recognized by having their own read function but no registered fields, as
  // isVectorRegistered sets them up.
  const bool isColor = known && *known->type == typeid(Color), isVector = known && known->read && known->fields.empty();
  if (!isColor && !isVector) return "";
  bool isRight = lua_isuserdata(state, index);
  if (lua_istable(state, index)) {
    const int table = lua_absindex(state, index), top = lua_gettop(state);
    if (isColor) {
      pushField(state, table, "a");
      isRight = !lua_isnil(state, -1);
    } else {
      lua_pushnil(state);
      // For {x = 1}, lua_next() finds an entry, so the result is false until the loop finds x. For
      // {r = 1} it stays false.
      isRight = !lua_next(state, table);  // {} is the origin
      for (const char* field : {"x", "y", "z", "w"}) isRight = lua_getfield(state, table, field) != LUA_TNIL || isRight;
    }
    // The number of pushed values varies, and `index` may be relative to the top, so the stack
    // must be restored before it is used again.
    lua_settop(state, top);
  }
  if (isRight && !isOfOtherClass(state, index, type)) return "";
  return isColor ? "must be a table, such as {r = 255, g = 0, b = 0, a = 255}" : "must be a table, such as {x = 1, y = 2}";
}

std::string_view mistake(lua_State* state, int index, const Type& type) {
  const bool mayBeNull = &type == typeOf<const char*> && lua_isnil(state, index);
  // lua_isstring() also accepts numbers, and lua_isnumber() accepts texts such as "12", so both of
  // these pass.
  if (type.given == LUA_TSTRING && !lua_isstring(state, index) && !mayBeNull) return "must be a text";
  if (type.given == LUA_TNUMBER && !lua_isnumber(state, index)) return "must be a number";
  return type.form == Type::Form::Class && !lua_isnoneornil(state, index) ? positionOrColorMistake(state, index, type) : "";
}

void expect(lua_State* state, int index, const Type& type, int number) {
  std::string_view wrong;
  // Calls the check directly, because mistake() lets nil pass. A position or colour that is nil or
  // left out is therefore an error, while other arguments may be left out.
  if (type.form == Type::Form::Class) wrong = positionOrColorMistake(state, index, type);
  else if (index <= lua_gettop(state)) wrong = mistake(state, index, type);
  if (!wrong.empty()) throw ScriptError("argument " + std::to_string(number) + " " + std::string(wrong));
}

Value readArgument(lua_State* state, int index, const Type& type, const void* like) {
  switch (type.form) {
    case Type::Form::Value: {
      if (!type.make) return {};
      Value value{type.make(), &type, type.release};
      type.read(state, index, value.at());
      return value;
    }
    case Type::Form::Class: {
      // Refers to the script's own object without a release function, so changes that C++ makes
      // reach the script and the object isn't deleted here.
      if (void* existing = readPointer(state, index, *type.key)) return {existing, &type};
      const auto* known = classOf(*type.key);
      if (!known || !known->make) return {};
      // Starts as a copy of `like`, which remains the result if the script passes something that
      // isn't a table.
      Value value{known->make(like), &type, known->release};
      return readRecord(state, index, value.at(), *type.key) ? std::move(value) : Value();
    }
    case Type::Form::Pointer: {
      // Starts as null. The deleter frees only the memory that holds the pointer, not the object
      // it points to.
      Value value{new void*(), &type, [](void* at) { delete static_cast<void**>(at); }};
      return read(state, index, type, value.at()) ? std::move(value) : Value();
    }
    case Type::Form::Handle: {
      Value value{new AnyRef(), &type, [](void* at) { delete static_cast<AnyRef*>(at); }};
      return read(state, index, type, value.at()) ? std::move(value) : Value();
    }
  }
  return {};
}

}  // namespace script
