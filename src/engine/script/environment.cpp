#include "engine/script/environment.h"

#include <cstdint>
#include <map>
#include <unordered_map>

#include "engine/log.h"
#include "engine/script/class.h"
#include "engine/script/hook.h"

namespace script {

namespace {

struct Exposed {
  std::string className;
  std::type_index type;
  bool (*matches)(Object*);
  Member member;
};

struct Instance {
  void* at;
  std::type_index type;
};

// Filled by static objects all over the game, before anything runs.
std::multimap<std::string, Exposed, std::less<>>& exposedByName() {
  static std::multimap<std::string, Exposed, std::less<>> all;
  return all;
}

std::unordered_map<std::type_index, Conversion>& conversions() {
  static std::unordered_map<std::type_index, Conversion> all;
  return all;
}

struct Value {
  std::string table, name;
  std::function<void(lua_State*)> push;
};
std::vector<Value>& exposedValues() {
  static std::vector<Value> all;
  return all;
}

lua_State* current = nullptr;  // the one environment's
std::map<std::string, int, std::less<>> replacements;

constexpr char objectClass[] = "object", instanceClass[] = "instance", functionClass[] = "function";

// Errors of C++ become errors of the script that called, with their message.
template <int (*Body)(lua_State*)>
int safely(lua_State* state) {
  try {
    return Body(state);
  } catch (const std::exception& error) {
    lua_pushstring(state, error.what());
  }
  return lua_error(state);
}

int callExposed(lua_State* state) {
  return static_cast<const Exposed*>(lua_touserdata(state, lua_upvalueindex(1)))->member.call(state);
}

void pushExposed(lua_State* state, const Exposed& exposed) {
  lua_pushlightuserdata(state, const_cast<Exposed*>(&exposed));
  lua_pushcclosure(state, safely<callExposed>, 1);
}

const Exposed* memberOf(Object* object, const std::string& name) {
  for (auto [at, end] = exposedByName().equal_range(name); at != end; ++at)
    if (object && at->second.matches && at->second.matches(object)) return &at->second;
  return nullptr;
}

// object.name: a field or an operation of its class or a base class, else what the object itself has under the name.
int indexObject(lua_State* state) {
  auto* object = readObject(state, 1);
  if (!object) throw ScriptError("the object was destroyed");
  const auto name = read<std::string>(state, 2);
  if (const auto* exposed = memberOf(object, name)) {
    if (exposed->member.set) return exposed->member.call(state);
    return pushExposed(state, *exposed), 1;
  }
  pushObject(state, object->scriptMember(name));
  return 1;
}

int assignObject(lua_State* state) {
  const auto name = read<std::string>(state, 2);
  const auto* exposed = memberOf(readObject(state, 1), name);
  if (!exposed || !exposed->member.set) throw ScriptError("there is no field " + name + " to be set");
  return exposed->member.set(state);
}

int indexInstance(lua_State* state) {
  const auto& instance = *static_cast<Instance*>(luaL_checkudata(state, 1, instanceClass));
  const auto name = read<std::string>(state, 2);
  for (auto [at, end] = exposedByName().equal_range(name); at != end; ++at)
    if (at->second.type == instance.type) return pushExposed(state, at->second), 1;
  return 0;
}

int equalObjects(lua_State* state) {
  lua_pushboolean(state, readObject(state, 1) == readObject(state, 2));
  return 1;
}

template <class T>
int release(lua_State* state) {
  std::destroy_at(static_cast<T*>(lua_touserdata(state, 1)));
  return 0;
}

using Callback = std::function<int(lua_State*)>;

int callFunction(lua_State* state) { return (*static_cast<Callback*>(lua_touserdata(state, lua_upvalueindex(1))))(state); }

// hotfix("Class.Operation", function) puts the function in the operation's place; without one the built-in is back.
int hotfix(lua_State* state) {
  const auto operation = read<std::string>(state, 1);
  if (const auto old = replacements.find(operation); old != replacements.end()) {
    luaL_unref(state, LUA_REGISTRYINDEX, old->second);
    replacements.erase(old);
  }
  if (lua_isfunction(state, 2)) {
    lua_pushvalue(state, 2);
    replacements[operation] = luaL_ref(state, LUA_REGISTRYINDEX);
  }
  ++Hook::generation;
  return 0;
}

int addTraceback(lua_State* state) {
  luaL_traceback(state, state, lua_tostring(state, 1), 1);
  return 1;
}

int findModule(lua_State* state) {
  const auto& loader = *static_cast<Environment::Loader*>(lua_touserdata(state, lua_upvalueindex(1)));
  const auto name = read<std::string>(state, 1);
  const auto text = loader(name);
  if (!text) return push(state, "no script '" + name + "'"), 1;
  if (luaL_loadbufferx(state, text->data(), text->size(), ("=" + name).c_str(), nullptr) != LUA_OK) return lua_error(state);
  return 1;
}

void defineClass(lua_State* state, const char* name, std::initializer_list<luaL_Reg> functions) {
  luaL_newmetatable(state, name);
  for (const auto& [key, function] : functions) {
    lua_pushcfunction(state, function);
    lua_setfield(state, -2, key);
  }
  lua_pop(state, 1);
}

// "static int Page_Bag::price(int) const" names the operation Page_Bag.price.
std::string nameOf(std::string_view function) {
  if (function.find('(') == function.npos) return std::string(function);
  function = function.substr(0, function.find(" ["));
  std::size_t at = function.rfind(')');
  for (int depth = 1; depth > 0;) {
    --at;
    depth += function[at] == ')' ? 1 : function[at] == '(' ? -1 : 0;
  }
  function = function.substr(0, at);
  const auto operation = function.rfind("::");
  const auto start = function.find_last_of(" :*&", operation - 1) + 1;
  return std::string(function.substr(start, operation - start)) + "." + std::string(function.substr(operation + 2));
}

void pushGlobalTable(lua_State* state, const std::string& name) {
  if (lua_getglobal(state, name.c_str()) == LUA_TTABLE) return;
  lua_pop(state, 1);
  lua_newtable(state);
  lua_pushvalue(state, -1);
  lua_setglobal(state, name.c_str());
}

template <class... T>
void knowAll() {
  (know<T>(), ...);
}

template <class... T>
void knowPushed() {
  (know(typeid(T), {[](lua_State* state, const void* value) { push(state, *static_cast<const T*>(value)); }, nullptr}), ...);
}

}  // namespace

void expose(std::string className, std::type_index type, bool (*matches)(Object*), Member member) {
  const auto name = member.name;
  exposedByName().emplace(name, Exposed{std::move(className), type, matches, std::move(member)});
}

void expose(std::string table, std::string name, std::function<void(lua_State*)> push) {
  exposedValues().push_back({std::move(table), std::move(name), std::move(push)});
}

bool know(std::type_index type, Conversion conversion) { return conversions().emplace(type, conversion).second; }

void readKnown(lua_State* state, int index, void* value, const std::type_info& type) {
  const auto at = conversions().find(type);
  if (at == conversions().end() || !at->second.read)
    return logs::once(logs::Kind::Warning, std::string("scripts can't give type ") + type.name());
  lua_pushvalue(state, index);
  at->second.read(state, value);
  lua_pop(state, 1);
}

void pushKnown(lua_State* state, const void* value, const std::type_info& type) {
  if (const auto at = conversions().find(type); at != conversions().end()) return at->second.push(state, value);
  lua_pushnil(state);
  logs::once(logs::Kind::Warning, std::string("scripts can't see values of type ") + type.name());
}

// --- the environment ----------------------------------------------------------------------------------------------------

Environment::Environment(Loader loader) : state_(luaL_newstate(), lua_close), loader_(std::move(loader)) {
  knowAll<bool, char, std::int8_t, std::uint8_t, std::int16_t, std::uint16_t, std::int32_t, std::uint32_t, std::int64_t,
          std::uint64_t, float, double, std::string, std::vector<std::int32_t>, std::vector<std::string>,
          std::function<void()>>();
  knowPushed<std::string_view, const char*>();
  lua_State* state = state_.get();
  current = state;
  luaL_openlibs(state);
  defineClass(state, objectClass,
              {{"__index", safely<indexObject>},
               {"__newindex", safely<assignObject>},
               {"__eq", equalObjects},
               {"__gc", release<Ref<Object>>}});
  defineClass(state, instanceClass, {{"__index", safely<indexInstance>}});
  defineClass(state, functionClass, {{"__gc", release<Callback>}});
  lua_register(state, "hotfix", safely<hotfix>);

  for (const auto& [name, exposed] : exposedByName()) {
    if (!exposed.member.isStatic) continue;
    pushGlobalTable(state, exposed.className);
    pushExposed(state, exposed);
    lua_setfield(state, -2, name.c_str());
    lua_pop(state, 1);
  }
  for (const auto& [table, name, push] : exposedValues()) {
    pushGlobalTable(state, table);
    push(state);
    lua_setfield(state, -2, name.c_str());
    lua_pop(state, 1);
  }

  lua_getglobal(state, "package");
  lua_getfield(state, -1, "searchers");
  lua_pushlightuserdata(state, &loader_);
  lua_pushcclosure(state, safely<findModule>, 1);
  lua_rawseti(state, -2, 2);  // after the preloaded modules, in place of the file system
  for (int i = int(lua_rawlen(state, -1)); i > 2; --i) {
    lua_pushnil(state);
    lua_rawseti(state, -2, i);
  }
  lua_pop(state, 2);
}

Environment::~Environment() {
  forget();
  current = nullptr;
}

void Environment::forget() {
  scope().end();
  for (const auto& [operation, function] : replacements) luaL_unref(state(), LUA_REGISTRYINDEX, function);
  replacements.clear();
  ++Hook::generation;
}

Scope& Environment::scope() {
  static Scope begun;
  return begun;
}

void Environment::run(std::string_view text) {
  lua_State* state = state_.get();
  if (luaL_loadbufferx(state, text.data(), text.size(), "=chunk", "t") != LUA_OK) {
    const auto message = read<std::string>(state, -1);
    lua_pop(state, 1);
    throw ScriptError(message);
  }
  call(state, 0, 0);
}

void call(lua_State* state, int arguments, int results) {
  const int base = lua_gettop(state) - arguments;
  lua_pushcfunction(state, addTraceback);
  lua_insert(state, base);
  const int status = lua_pcall(state, arguments, results, base);
  lua_remove(state, base);
  if (status == LUA_OK) return;
  const auto message = read<std::string>(state, -1);
  lua_pop(state, 1);
  throw ScriptError(message);
}

// --- replaced operations ------------------------------------------------------------------------------------------------

bool Hook::refresh() {
  const auto at = replacements.find(nameOf(operation_));
  function_ = at == replacements.end() ? 0 : at->second;
  generation_ = generation;
  return function_ != 0;
}

void call(int function, const Argument* arguments, int count, bool wantsResult) {
  lua_rawgeti(current, LUA_REGISTRYINDEX, function);
  for (const auto* argument = arguments; argument != arguments + count; ++argument) {
    if (argument->object) pushObject(current, argument->object);
    else pushKnown(current, argument->value, *argument->type);
  }
  call(current, count, wantsResult ? 1 : 0);
}

void Result::take(void* into, const std::type_info& type) {
  readKnown(current, -1, into, type);
  lua_pop(current, 1);
}

// --- values -------------------------------------------------------------------------------------------------------------

Function::Function(lua_State* state, int index) : state_(state) {
  lua_pushvalue(state, index);
  const int reference = luaL_ref(state, LUA_REGISTRYINDEX);
  reference_ = std::shared_ptr<int>(new int(reference), [state](int* held) {
    if (current == state) luaL_unref(state, LUA_REGISTRYINDEX, *held);
    delete held;
  });
}

lua_State* Function::push() const {
  if (current != state_) throw ScriptError("the script environment of this function is gone");
  lua_rawgeti(state_, LUA_REGISTRYINDEX, *reference_);
  return state_;
}

void pushFunction(lua_State* state, Callback function) {
  new (lua_newuserdatauv(state, sizeof(Callback), 0)) Callback(std::move(function));
  luaL_setmetatable(state, functionClass);
  lua_pushcclosure(state, safely<callFunction>, 1);
}

void pushObject(lua_State* state, Object* object) {
  if (!object) return lua_pushnil(state);
  new (lua_newuserdatauv(state, sizeof(Ref<Object>), 0)) Ref<Object>(object);
  luaL_setmetatable(state, objectClass);
}

Object* readObject(lua_State* state, int index) {
  const auto* handle = static_cast<Ref<Object>*>(luaL_testudata(state, index, objectClass));
  return handle ? handle->get() : nullptr;
}

void pushInstance(lua_State* state, void* instance, std::type_index type) {
  if (!instance) return lua_pushnil(state);
  new (lua_newuserdatauv(state, sizeof(Instance), 0)) Instance{instance, type};
  luaL_setmetatable(state, instanceClass);
}

void* readInstance(lua_State* state, int index, std::type_index type) {
  const auto* instance = static_cast<Instance*>(luaL_testudata(state, index, instanceClass));
  return instance && instance->type == type ? instance->at : nullptr;
}

}  // namespace script
