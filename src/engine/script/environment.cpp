#include "engine/script/environment.h"

#include <lualib.h>

#include <algorithm>
#include <chrono>
#include <map>
#include <typeindex>
#include <unordered_set>

#include "engine/log.h"
#include "engine/node.h"
#include "engine/script/mistakes.h"
#include "engine/script/operations.h"
#include "engine/script/synced.h"
#include "engine/script/table.h"
#include "engine/type_name.h"

namespace script {

namespace {

struct Exposed {
  std::string className;
  std::type_index type;
  bool (*matches)(Object*);
  Member member;
};

int instanceGeneration = 0;  // number of forgetInstances() calls

struct Held {  // a script's reference to an object whose class isn't derived from Object
  void* given;
  const Class* known;
  std::shared_ptr<void> kept{};
  int then = instanceGeneration;

  void* at() const { return known->instance && then != instanceGeneration ? known->instance() : given; }
};

// Functions and fields that C++ code has exposed to scripts with table.h, by name. Static objects add them before main() runs.
std::multimap<std::string, Exposed, std::less<>>& exposedByName() {
  static std::multimap<std::string, Exposed, std::less<>> all;
  return all;
}

struct Constant {
  std::string table, name;
  std::function<void(lua_State*)> push;
};
std::vector<Constant>& constants() {
  static std::vector<Constant> all;
  return all;
}

std::vector<lua_State*> interpreters;  // the game's interpreter, and another while a script plays the game (tools/PlayScript.h)
bool exists(const lua_State* state) { return std::ranges::count(interpreters, state) > 0; }

constexpr char objectClass[] = "object", instanceClass[] = "instance", functionClass[] = "function";

int callExposed(lua_State* state) {
  takeObject(state);
  synced::writeBack(state);
  return static_cast<const Exposed*>(lua_touserdata(state, lua_upvalueindex(1)))->member.call(state);
}

void pushExposed(lua_State* state, const Exposed& exposed, int object = 0) {
  lua_pushlightuserdata(state, const_cast<Exposed*>(&exposed));
  if (object && !exposed.member.isStatic) lua_pushvalue(state, object);
  else lua_pushnil(state);
  lua_pushcclosure(state, safely<callExposed>, 2);
}

const Exposed* memberOf(Object* object, const std::string& name) {
  for (auto [at, end] = exposedByName().equal_range(name); at != end; ++at)
    if (object && at->second.matches && at->second.matches(object)) return &at->second;
  return nullptr;
}

// Pushes the value that a script gets for object.name. Returns 0 if there is no such member.
int pushMember(lua_State* state, Object* object, const std::string& name) {
  if (const auto* exposed = memberOf(object, name)) {
    if (exposed->member.set) return exposed->member.call(state);
    return pushExposed(state, *exposed, 1), 1;
  }
  if (auto* member = object->scriptMember(name)) return pushObject(state, member), 1;
  return operations::push(state, {&typeid(*object), object}, name) ? 1 : 0;
}

// Called when a script reads object.name. Also searches the object's node and the node's components, because scripts use a
// control and its node as one object.
int indexObject(lua_State* state) {
  auto* object = readObject(state, 1);
  if (!object) throw ScriptError("the object was destroyed");
  const auto name = read<std::string>(state, 2);
  if (const int found = pushMember(state, object, name)) return found;
  const auto* component = dynamic_cast<Component*>(object);
  auto* node = component ? &component->node() : dynamic_cast<Node*>(object);
  if (const int found = node && component ? pushMember(state, node, name) : 0) return found;
  if (node)
    for (const auto& part : node->components())
      if (const int found = pushMember(state, part.get(), name)) return found;
  // Scripts may test whether a node has a control, such as Txt_title, or a member of a component. So such names aren't reported
  // as mistakes.
  const bool isControl = name.find('_', 1) < name.size() - 1;
  const bool asksForPart = node && exposedByName().contains(name);
  if (!isControl && !asksForPart) reportMistake(state, typeName(typeid(*object)) + " has no field or operation " + name);
  return 0;
}

int assignObject(lua_State* state) {
  const auto name = read<std::string>(state, 2);
  auto* object = readObject(state, 1);
  if (!object) throw ScriptError("the object was destroyed");
  if (const auto* exposed = memberOf(object, name); exposed && exposed->member.set) return exposed->member.set(state);
  if (!operations::assign(state, {&typeid(*object), object}, name)) throw ScriptError("there is no field " + name);
  return 0;
}

Held& heldBy(lua_State* state) { return *static_cast<Held*>(luaL_checkudata(state, 1, instanceClass)); }

int indexInstance(lua_State* state) {
  const auto& held = heldBy(state);
  const auto name = read<std::string>(state, 2);
  for (auto [row, end] = exposedByName().equal_range(name); row != end; ++row)
    if (row->second.type == *held.known->type) return pushExposed(state, row->second, 1), 1;
  if (operations::push(state, {held.known->type, nullptr, held.at()}, name)) return 1;
  return reportMistake(state, typeName(*held.known->type) + " has no field or operation " + name), 0;
}

int assignInstance(lua_State* state) {
  const auto& held = heldBy(state);
  const auto name = read<std::string>(state, 2);
  if (!operations::assign(state, {held.known->type, nullptr, held.at()}, name)) throw ScriptError("there is no field " + name);
  return 0;
}

int equalInstances(lua_State* state) {
  const auto* one = static_cast<Held*>(luaL_testudata(state, 1, instanceClass));
  const auto* other = static_cast<Held*>(luaL_testudata(state, 2, instanceClass));
  return lua_pushboolean(state, one && other && one->at() == other->at()), 1;
}

// Implements pairs(object). Loops over the object's fields, except those of a second base class.
int pushFields(lua_State* state, const Class* known, const Instance& instance) {
  lua_getglobal(state, "next");
  lua_newtable(state);
  for (; known; known = baseOf(*known))
    for (const auto& field : known->fields)
      if (!field.isStatic && operations::push(state, instance, field.name))
        lua_setfield(state, -2, std::string(field.name).c_str());
  return 2;
}

int pairsOfInstance(lua_State* state) {
  const auto& held = heldBy(state);
  return pushFields(state, held.known, {held.known->type, nullptr, held.at()});
}

int pairsOfObject(lua_State* state) {
  auto* object = readObject(state, 1);
  if (!object) throw ScriptError("the object was destroyed");
  return pushFields(state, nearestClass(typeid(*object)), {&typeid(*object), object});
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

// Implements hotfix("Class.operation", function), which replaces a C++ function. Inside the hotfix, original() calls the replaced
// version. hotfix("Class.operation") removes all hotfixes of this C++ function.
int hotfix(lua_State* state) {
  const auto operation = read<std::string>(state, 1);
  const auto function = lua_isfunction(state, 2) ? Function(state, 2) : Function();
  if (!function && lua_gettop(state) > 1) throw ScriptError("hotfix: the replacement of " + operation + " must be a function");
  if (!operations::replace(operation, function))
    logs::write(
        logs::Kind::Error,
        runningLine(state) + "hotfix: there is no operation " + operation +
            "; operations() lists them all. Templates and constructors can't be replaced: replace the functions that call them");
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

// Makes require("name") search package.preload first and then use `loader`, instead of Lua's search path.
void findModulesBy(lua_State* state, Environment::Loader& loader) {
  lua_getglobal(state, "package");
  lua_getfield(state, -1, "searchers");
  lua_pushlightuserdata(state, &loader);
  lua_pushcclosure(state, safely<findModule>, 1);
  lua_rawseti(state, -2, 2);
  for (int i = int(lua_rawlen(state, -1)); i > 2; --i) {
    lua_pushnil(state);
    lua_rawseti(state, -2, i);
  }
  lua_pop(state, 2);
}

void defineClass(lua_State* state, const char* name, std::initializer_list<luaL_Reg> functions) {
  luaL_newmetatable(state, name);
  for (const auto& [key, function] : functions) {
    lua_pushcfunction(state, function);
    lua_setfield(state, -2, key);
  }
  lua_pop(state, 1);
}

void pushClassTable(lua_State* state, const std::string& name) {
  if (lua_getglobal(state, name.c_str()) == LUA_TTABLE) return;
  lua_pop(state, 1);
  lua_newtable(state);
  operations::makeClass(state, name);
  lua_pushvalue(state, -1);
  lua_setglobal(state, name.c_str());
}

}  // namespace

void expose(std::string className, std::type_index type, bool (*matches)(Object*), Member member) {
  const auto name = member.name;
  exposedByName().emplace(name, Exposed{std::move(className), type, matches, std::move(member)});
}

void expose(std::string table, std::string name, std::function<void(lua_State*)> push) {
  constants().push_back({std::move(table), std::move(name), std::move(push)});
}

// --- endless loops ------------------------------------------------------------------------------------------------------

constexpr std::int64_t maxInstructions = 100'000'000;  // limit for one call()
static std::int64_t instructions = 0;                  // number of Lua instructions that the innermost call() has run
static int depth = 0;                                  // nesting depth: scripts can call C++ code that calls scripts

// Lua hook that ends a script at the limit. If the script catches the error, the next instruction raises it again. Instructions
// are counted instead of seconds, because slow phones need more time. But each 50 ns count as at least one instruction, so that a
// loop with slow function calls ends after 5 seconds. A single long pause, such as the time between two scripts, counts at most a
// tenth of the limit. Play scripts have no limit, because they don't run inside call().
static void countInstructions(lua_State* state, lua_Debug*) {
  using namespace std::chrono;
  static auto last = steady_clock::now();
  const auto now = steady_clock::now();
  const int interval = lua_gethookcount(state);
  instructions += std::clamp<std::int64_t>((now - std::exchange(last, now)) / 50ns, interval, maxInstructions / 10);
  const bool isOver = depth > 0 && instructions >= maxInstructions;
  if (const int next = isOver ? 1 : 100; next != interval) lua_sethook(state, countInstructions, LUA_MASKCOUNT, next);
  if (!isOver) return;
  push(state, runningLine(state) + "the script doesn't end");
  lua_error(state);
}

// --- the environment ----------------------------------------------------------------------------------------------------

Environment::Environment(Loader loader) : state_(luaL_newstate(), lua_close), loader_(std::move(loader)) {
  lua_State* state = state_.get();
  interpreters.push_back(state);
  lua_sethook(state, countInstructions, LUA_MASKCOUNT, 1);  // coroutines inherit the hook
  luaL_openlibs(state);
  defineClass(state, objectClass,
              {{"__index", safely<indexObject>},
               {"__newindex", safely<assignObject>},
               {"__eq", equalObjects},
               {"__pairs", safely<pairsOfObject>},
               {"__gc", release<Ref<Object>>}});
  defineClass(state, instanceClass,
              {{"__index", safely<indexInstance>},
               {"__newindex", safely<assignInstance>},
               {"__eq", equalInstances},
               {"__pairs", safely<pairsOfInstance>},
               {"__gc", release<Held>}});
  defineClass(state, functionClass, {{"__gc", release<Callback>}});
  lua_register(state, "hotfix", safely<hotfix>);
  operations::begin(state);
  findModulesBy(state, loader_);

  for (const auto& [name, exposed] : exposedByName()) {
    if (!exposed.member.isStatic) continue;
    pushClassTable(state, exposed.className);
    pushExposed(state, exposed);
    lua_setfield(state, -2, name.c_str());
    lua_pop(state, 1);
  }
  for (const auto& [table, name, push] : constants()) {
    pushClassTable(state, table);
    push(state);
    lua_setfield(state, -2, name.c_str());
    lua_pop(state, 1);
  }
}

Environment::~Environment() {
  forget();
  synced::disconnectAll();
  std::erase(interpreters, state());
}

void Environment::forget() {
  scope().end();
  operations::end(state());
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
  const auto outer = depth++ > 0 ? instructions : 0;
  instructions = 0;
  const int status = lua_pcall(state, arguments, results, base);
  // Counts at most a tenth of the limit for the outer script, so that it survives an endless loop in this call.
  instructions = outer + std::min(instructions, maxInstructions / 10);
  // If the outer script is now over its limit, ends it at once. Otherwise, a loop around endless calls might never end.
  if (instructions >= maxInstructions) lua_sethook(state, countInstructions, LUA_MASKCOUNT, 1);
  lua_remove(state, base);
  synced::writeBack(state);
  if (--depth == 0) synced::disconnectAll();
  if (status == LUA_OK) return;
  const auto message = read<std::string>(state, -1);
  lua_pop(state, 1);
  throw ScriptError(message);
}

// --- values -------------------------------------------------------------------------------------------------------------

lua_State* mainOf(lua_State* coroutine) {
  lua_rawgeti(coroutine, LUA_REGISTRYINDEX, LUA_RIDX_MAINTHREAD);
  lua_State* const state = lua_tothread(coroutine, -1);
  lua_pop(coroutine, 1);
  return state;
}

Function::Function(lua_State* coroutine, int index) {
  lua_State* const state = state_ = mainOf(coroutine);
  lua_pushvalue(coroutine, index);
  const int reference = luaL_ref(coroutine, LUA_REGISTRYINDEX);
  reference_ = std::shared_ptr<int>(new int(reference), [state](int* held) {
    if (exists(state)) luaL_unref(state, LUA_REGISTRYINDEX, *held);
    delete held;
  });
}

lua_State* Function::push() const {
  if (!exists(state_)) throw ScriptError("the Lua interpreter of this function has been closed");
  lua_rawgeti(state_, LUA_REGISTRYINDEX, *reference_);
  return state_;
}

bool Function::push(lua_State* state) const {
  if (mainOf(state) != state_) return false;
  lua_rawgeti(state, LUA_REGISTRYINDEX, *reference_);
  return true;
}

std::string_view keptText(lua_State* state, int index) {
  static auto& all = *new std::unordered_set<std::string>;
  return lua_isstring(state, index) ? std::string_view(*all.insert(read<std::string>(state, index)).first) : std::string_view();
}

void pushFunction(lua_State* state, Callback function) {
  new (lua_newuserdatauv(state, sizeof(Callback), 0)) Callback(std::move(function));
  luaL_setmetatable(state, functionClass);
  lua_pushcclosure(state, safely<callFunction>, 1);
}

const Callback* readFunction(lua_State* state, int index) {
  if (lua_tocfunction(state, index) != &safely<callFunction> || !lua_getupvalue(state, index, 1)) return nullptr;
  const auto* function = static_cast<const Callback*>(lua_touserdata(state, -1));
  lua_pop(state, 1);
  return function;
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

void pushInstance(lua_State* state, void* instance, const Class& known, std::shared_ptr<void> kept) {
  new (lua_newuserdatauv(state, sizeof(Held), 0)) Held{instance, &known, std::move(kept)};
  luaL_setmetatable(state, instanceClass);
}

void forgetInstances() { ++instanceGeneration; }

std::shared_ptr<void> readShared(lua_State* state, int index, const std::type_info& key) {
  const auto* held = static_cast<Held*>(luaL_testudata(state, index, instanceClass));
  return held && held->known == classOf(key) ? held->kept : nullptr;
}

void* readInstance(lua_State* state, int index, const Class& known) {
  const auto* held = static_cast<Held*>(luaL_testudata(state, index, instanceClass));
  for (const auto* each = held ? held->known : nullptr; each; each = baseOf(*each))
    if (each == &known) return held->at();
  return nullptr;
}

}  // namespace script
