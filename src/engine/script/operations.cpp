// What scripts do with the operations that the build has given a hook (operation.h): replace them, call the built-in one from
// the replacement, and call them as any other function.
#include "engine/script/operations.h"

#include <fmt/format.h>

#include <algorithm>
#include <deque>
#include <map>
#include <ranges>
#include <span>

#include "engine/log.h"
#include "engine/script/environment.h"
#include "engine/script/lent.h"
#include "engine/script/operation.h"
#include "engine/script/told.h"
#include "engine/script/variables.h"
#include "engine/type_name.h"

extern "C" {  // the linker's names for both ends of a section; none in programs without the game
extern script::Operation __start_operations[] __attribute__((weak)), __stop_operations[] __attribute__((weak));
}

namespace script {

namespace {

thread_local bool isScriptThread = false;
lua_State* attached = nullptr;

using ByName = std::multimap<std::string_view, Operation*>;
ByName& byName() {  // never destroyed: the environment may end after all static objects
  static ByName& all = *[] {
    auto* found = new ByName;
    for (auto* at = __start_operations; at != __stop_operations; ++at) found->emplace(at->name, at);
    return found;
  }();
  return all;
}

std::string_view lastName(std::string_view name) { return name.substr(std::min(name.find('.'), name.size())); }

// What stands in an operation's place, the latest last: original() is the one before.
using Replacements = std::vector<int>;
auto& replacements = *new std::map<const Operation*, Replacements>;
// Of operations that a class has inherited: "Page_Shop.OnInitHotFixUI".
auto& inherited = *new std::map<std::string, Replacements, std::less<>>;

struct Running {  // a replacement
  Operation& operation;
  void* const* arguments;
  const Type* type;             // of the result
  std::span<const int> before;  // what has stood in the operation's place earlier
  int tables = LUA_NOREF;       // what the script has for the arguments that it may change, kept for the interpreter
  bool original = false;        // the script has called the built-in operation
  Value result{};               // and this is what it gave
  Running* outer = std::exchange(innermost, this);

  static inline Running* innermost = nullptr;
  ~Running() {
    luaL_unref(attached, LUA_REGISTRYINDEX, tables);
    innermost = outer;
  }

  void keepTables(int first);
  void eachTable(lua_State* state, auto call) const;  // with the table on top, and the argument's number
  void giveTables(lua_State* state) const {           // what the script has changed
    eachTable(state, [&](int i) { read(state, -1, *operation.parameters[i].type, arguments[i]); });
  }
  void takeTables(lua_State* state) const {  // what the operation has changed
    eachTable(state, [&](int i) {
      push(state, *operation.parameters[i].type, arguments[i]);
      lent::refill(state, lua_gettop(state) - 1, lua_gettop(state));
      lua_pop(state, 1);
    });
  }
  bool isTable(lua_State* state, int index, int number) const {  // of that argument
    bool same = false;
    eachTable(state, [&](int i) { same = same || (i == number && lua_rawequal(state, index, -1)); });
    return same;
  }
};

void Running::keepTables(int first) {
  for (int i = 0; operation.parameters[i].type; ++i) {
    if (!operation.parameters[i].writable || !lua_istable(attached, first + i)) continue;
    if (tables == LUA_NOREF) lua_newtable(attached), tables = luaL_ref(attached, LUA_REGISTRYINDEX);
    lua_rawgeti(attached, LUA_REGISTRYINDEX, tables);
    lua_pushvalue(attached, first + i);
    lua_rawseti(attached, -2, i + 1);
    lua_pop(attached, 1);
  }
}

void Running::eachTable(lua_State* state, auto call) const {
  if (tables == LUA_NOREF) return;
  lua_rawgeti(state, LUA_REGISTRYINDEX, tables);
  for (int i = 0; operation.parameters[i].type; ++i) {
    if (lua_rawgeti(state, -1, i + 1) == LUA_TTABLE) call(i);
    lua_pop(state, 1);
  }
  lua_pop(state, 1);
}

Value callBuiltIn(Operation& operation, void* const* arguments) {
  const auto before = operation.state.load();
  if (before != Operation::BuiltIn) operation.state = Operation::BuiltInOnce;
  struct Restore {
    Operation& operation;
    Operation::State state;
    ~Restore() {
      if (operation.state == Operation::BuiltInOnce) operation.state = state;
    }
  } restore{operation, before == Operation::BuiltInOnce ? Operation::Replaced : before};
  return operation.call(operation, arguments);
}

Value runLast(Operation& operation, void* const* arguments, const Type* result, std::span<const int> functions);

std::string_view parameterAt(std::string_view declared, int number) {
  int depth = 0;  // of brackets: only commas outside of them part parameters
  std::size_t start = 0;
  for (std::size_t i = 0; i < declared.size(); ++i) {
    const char c = declared[i];
    depth += (c == '(' || c == '{' || c == '<') - (c == ')' || c == '}' || c == '>');
    if (c != ',' || depth > 0) continue;
    if (number-- == 0) return declared.substr(start, i - start);
    start = i + 1;
  }
  return number == 0 ? declared.substr(start) : "";
}

// What the sources write behind the parameter's "=", if scripts could write it, too.
bool pushDefault(lua_State* state, std::string_view parameter) {
  const auto equals = parameter.find(" = ");
  if (equals == parameter.npos) return false;
  const std::string value(parameter.substr(equals + 3));
  if (value == "true" || value == "false") return lua_pushboolean(state, value == "true"), true;
  if (value.starts_with('\'')) return push(state, std::string_view(value).substr(1, value.size() - 2)), true;
  return lua_stringtonumber(state, value.c_str()) != 0;
}

// The sources don't tell a static operation from another where they call it, so scripts may call both on the object.
bool isCalledOnObject(lua_State* state, const Operation& operation, int first) {
  int count = 0;
  while (operation.parameters[count].type) ++count;
  return lua_isuserdata(state, first) &&
         (lua_gettop(state) - first + 1 > count || !mistake(state, first, *operation.parameters[0].type).empty());
}

// Calls it with what the script gives. What scripts can't give comes from the running call, if it is of the same operation.
Value callWith(lua_State* state, Operation& operation, int first, const Running* running) {
  std::deque<Value> values;
  std::vector<void*> arguments;
  const int last = lua_gettop(state);
  if (!operation.member && isCalledOnObject(state, operation, first)) ++first;
  for (int number = 0; operation.parameters[number].type; ++number) {
    const auto& type = *operation.parameters[number].type;
    const int shown = number + 1 - operation.member;  // the object doesn't count
    int index = first + number;
    const bool isGiven = index <= last;
    if (!isGiven && pushDefault(state, parameterAt(operation.declared, shown - 1))) index = lua_gettop(state);
    if (const auto wrong = mistake(state, index, type); !wrong.empty() && (isGiven || !running))
      throw ScriptError(fmt::format("{}({}): argument {} {}", operation.name, operation.declared, shown, wrong));
    if (running && running->isTable(state, index, number)) {
      arguments.push_back(running->arguments[number]);
      continue;
    }
    void* at = values.emplace_back(readArgument(state, index, type)).at();
    if (!at && running) at = running->arguments[number];
    if (!at) throw ScriptError(fmt::format("{}({}): scripts can't give argument {}", operation.name, operation.declared, shown));
    if (operation.member && number == 0 && !*static_cast<void**>(at))
      throw ScriptError(std::string(operation.name) + " was called on nothing, on a destroyed object or on one of another class");
    arguments.push_back(at);
  }
  arguments.push_back(nullptr);
  lent::giveBack(state);
  return running ? runLast(operation, arguments.data(), running->type, running->before)
                 : operation.call(operation, arguments.data());
}

int pushResult(lua_State* state, const Value& value) {
  if (!value.type()) return 0;
  if (value.isItself() && value.type()->form == Type::Form::Class) pushPointer(state, value.at(), *value.type()->key);
  else if (value.at()) push(state, *value.type(), value.at());
  else lua_pushnil(state);
  return 1;
}

// Whether an operation would get there what the script gives, not what can be made of it.
bool suits(lua_State* state, int index, const Type& type) {
  const int given = lua_type(state, index);
  if (lua_isuserdata(state, index) && type.form != Type::Form::Value) return readPointer(state, index, *type.key);
  if (given != LUA_TSTRING && given != LUA_TNUMBER) return type.given == LUA_TNONE;
  if (given != type.given || given == LUA_TSTRING) return given == type.given;
  push(state, type, readArgument(state, index, type).at());
  const bool whole = lua_isinteger(state, -1), same = lua_rawequal(state, index, -1);
  lua_pop(state, 1);
  return same || !whole;
}

// Of several, the one that takes as many arguments, and such ones.
int callNamed(lua_State* state, Operation* chosen) {
  const auto [first, last] = byName().equal_range(chosen->name);
  const int given = lua_gettop(state);
  int most = -1;
  for (auto at = first; std::next(first) != last && at != last; ++at) {
    const auto* const parameters = at->second->parameters;
    int count = 0, suiting = 0;
    for (; parameters[count].type; ++count) suiting += count < given && suits(state, count + 1, *parameters[count].type);
    if (count != given || suiting < most) continue;
    chosen = at->second;
    most = suiting;
  }
  return pushResult(state, callWith(state, *chosen, 1, nullptr));
}

int callOperation(lua_State* state) {
  takeObject(state);
  return callNamed(state, static_cast<Operation*>(lua_touserdata(state, lua_upvalueindex(1))));
}

// original(...) inside a replacement: what stood in the operation's place before, with the given arguments, or with those of the
// call.
int original(lua_State* state) {
  auto* running = Running::innermost;
  if (!running) throw ScriptError("original() is for the time that a replacement runs");
  running->original = true;
  lent::giveBack(state);
  running->giveTables(state);
  running->result = lua_gettop(state) ? callWith(state, running->operation, 1, running)
                                      : runLast(running->operation, running->arguments, running->type, running->before);
  running->takeTables(state);
  return pushResult(state, running->result);
}

std::string unseen(const Operation& operation) {
  std::string types;
  for (const auto* parameter = operation.parameters; parameter->type; ++parameter) {
    const auto& type = *parameter->type;
    if (type.key ? !classOf(*type.key) : !type.push)
      types += (types.empty() ? "" : ", ") + (type.key ? typeName(*type.key) : "?");
  }
  return types;
}

// operations() lists what can be replaced: {name = "Page_Bag.price", parameters = "int id", unseen = "types that scripts can't
// see"}.
int listOperations(lua_State* state) {
  lua_createtable(state, int(byName().size()), 0);
  lua_Integer count = 0;
  for (const auto& [name, operation] : byName()) {
    lua_createtable(state, 0, 3);
    for (const auto& [key, text] :
         {std::pair{"name", std::string(name)}, {"parameters", operation->declared}, {"unseen", unseen(*operation)}}) {
      push(state, text);
      lua_setfield(state, -2, key);
    }
    lua_rawseti(state, -2, ++count);
  }
  return 1;
}

// Of the object at that index, or of a class.
void pushOperation(lua_State* state, Operation& operation, int object = 0) {
  lua_pushlightuserdata(state, &operation);
  if (object && operation.member) lua_pushvalue(state, object);
  else lua_pushnil(state);
  lua_pushcclosure(state, safely<callOperation>, 2);
}

// Lists and records go on as the field's own.
void pushField(lua_State* state, const Field& field, void* at, std::string_view name) {
  if (!field.isConst) lent::giveBack(state, at);
  push(state, *field.type, at);
  if (!field.isConst) lent::note(state, 1, name, at);
}

// --- a class as a global table: its static operations and fields, and its one instance --------------------------------------

bool isOfClass(std::string_view operation, std::string_view owner) {
  return operation.size() > owner.size() && operation.starts_with(owner) && operation[owner.size()] == '.';
}

const Field* staticField(std::string_view owner, std::string_view name) {
  const auto* known = classNamed(owner);
  if (known)
    if (const auto field = std::ranges::find(known->fields, name, &Field::name); field != known->fields.end() && field->isStatic)
      return &*field;
  return variableOf(owner, name);
}

int indexClass(lua_State* state) {
  const auto owner = read<std::string>(state, lua_upvalueindex(1)), name = read<std::string>(state, 2);
  if (const auto at = byName().find(owner + "." + name); at != byName().end()) return pushOperation(state, *at->second), 1;
  if (const auto* field = staticField(owner, name)) return pushField(state, *field, field->at(nullptr), name), 1;
  const auto* known = classNamed(owner);
  if (name != "Instance" || !known || !known->instance) return 0;
  lua_pushlightuserdata(state, const_cast<Class*>(known));
  lua_pushcclosure(state, safely<[](lua_State* state) {
                     const auto& known = *static_cast<const Class*>(lua_touserdata(state, lua_upvalueindex(1)));
                     return pushPointer(state, known.instance(), *known.key), 1;
                   }>,
                   1);
  return 1;
}

bool assignField(lua_State* state, const Field& field, std::string_view name, void* at = nullptr) {
  const auto wrong = lua_isnil(state, 3) ? "" : mistake(state, 3, *field.type);
  if (!wrong.empty()) throw ScriptError(fmt::format("{} {}", name, wrong));
  return read(state, 3, *field.type, at ? at : field.at(nullptr));
}

int assignClass(lua_State* state) {
  const auto owner = read<std::string>(state, lua_upvalueindex(1)), name = read<std::string>(state, 2);
  if (const auto* field = staticField(owner, name); field && !field->isConst) return assignField(state, *field, name), 0;
  lua_rawset(state, 1);
  return 0;
}

// PopUpData() is a new one, with its initial values; lord() a function that is named like its file.
int callClass(lua_State* state) {
  const auto name = read<std::string>(state, lua_upvalueindex(1));
  if (const auto function = byName().find(name + "." + name); function != byName().end()) {
    lua_remove(state, 1);
    return callNamed(state, function->second);
  }
  const auto* known = classNamed(name);
  if (!known || !known->make) throw ScriptError("scripts can't make a " + name);
  const std::unique_ptr<void, void (*)(void*)> made(known->make(), known->release);
  return pushRecord(state, made.get(), *known->key), 1;
}

// A function that belongs to no class: lordMisc(). Files that hold such ones are named in small letters.
Operation* functionNamed(const std::string& name) {
  static const auto all = [] {
    std::map<std::string_view, Operation*> found;
    for (const auto& [full, operation] : byName())
      if (!operation->member && full[0] >= 'a' && full[0] <= 'z')
        if (const auto [at, isNew] = found.emplace(lastName(full).substr(1), operation);
            !isNew && at->second && full != at->second->name)
          at->second = nullptr;
    return found;
  }();
  const auto at = all.find(name);
  return at == all.end() ? nullptr : at->second;
}

int indexGlobals(lua_State* state) {
  if (lua_type(state, 2) != LUA_TSTRING) return 0;
  const auto name = read<std::string>(state, 2);
  if (pushEnumeration(state, name)) {
    lua_pushvalue(state, -1);
    lua_setglobal(state, name.c_str());
    return 1;
  }
  const auto next = byName().lower_bound(name + ".");
  if (!classNamed(name) && (next == byName().end() || !isOfClass(next->first, name))) {
    auto* function = functionNamed(name);
    return function && (pushOperation(state, *function), true);
  }
  lua_newtable(state);
  operations::makeClass(state, name);
  lua_pushvalue(state, -1);
  lua_setglobal(state, name.c_str());
  return 1;
}

// The nearest operation of that name in the object's class and those it is made of.
Operation* operationOf(const std::type_info& type, std::string_view name) {
  const auto find = [&](const std::string& owner) -> Operation* {
    const auto at = byName().find(owner + "." + std::string(name));
    return at == byName().end() ? nullptr : at->second;
  };
  if (auto* own = find(typeName(type))) return own;
  for (const auto* known = nearestClass(type); known; known = baseOf(*known))
    if (auto* own = find(typeName(*known->type))) return own;
  return nullptr;
}

struct Found {
  const Field* field = nullptr;
  void* at = nullptr;
};
Found fieldOf(const Instance& instance, std::string_view name) {
  for (const auto* known = nearestClass(*instance.type); known; known = baseOf(*known))
    if (const auto field = std::ranges::find(known->fields, name, &Field::name); field != known->fields.end())
      return {&*field, field->at(instance.object ? known->fromObject(instance.object) : instance.at)};
  return {};
}

}  // namespace

static const Object* objectOf(const Operation& operation, void* const* arguments) {
  const auto* known = classOf(*operation.parameters[0].type->key);
  void* const self = *static_cast<void* const*>(arguments[0]);
  return known && known->toObject ? known->toObject(self) : nullptr;
}

bool Operation::passes() {
  if (!isScriptThread) return true;
  if (state != BuiltInOnce) return false;
  state = Replaced;
  return true;
}

Value run(Operation& operation, void* const* arguments, const Type* result) {
  Replacements functions;
  if (operation.function) functions = replacements.at(&operation);
  if (const auto* object = operation.member && !inherited.empty() ? objectOf(operation, arguments) : nullptr) {
    const std::string name(lastName(operation.name));  // a derived class's own, where it has inherited the operation
    std::vector<const std::type_info*> classes{&typeid(*object)};
    for (const auto* known = nearestClass(typeid(*object)); known; known = baseOf(*known))
      if (*known->type != *classes.back()) classes.push_back(known->type);
    for (const auto* type : classes | std::views::reverse)
      if (const auto at = inherited.find(typeName(*type) + name); at != inherited.end())
        functions.insert(functions.end(), at->second.begin(), at->second.end());
  }
  return runLast(operation, arguments, result, functions);
}

namespace {

Value runLast(Operation& operation, void* const* arguments, const Type* result, std::span<const int> functions) {
  if (functions.empty()) return callBuiltIn(operation, arguments);
  lua_State* state = attached;
  const int base = lua_gettop(state);
  struct Clean {
    lua_State* state;
    int top;
    ~Clean() { lua_settop(state, top); }
  } clean{state, base};
  luaL_checkstack(state, 40, "too many arguments");

  int count = 0;
  for (const auto* parameter = operation.parameters; parameter->type; ++parameter, ++count)
    push(state, *parameter->type, arguments[count]);
  Running running{operation, arguments, result, functions.first(functions.size() - 1)};
  running.keepTables(base + 1);
  lua_rawgeti(state, LUA_REGISTRYINDEX, functions.back());
  for (int i = 1; i <= count; ++i) lua_pushvalue(state, base + i);
  try {
    const Limit limit(state, operation.name);
    call(state, count, LUA_MULTRET);
  } catch (const ScriptError& error) {  // a bad replacement must not do more harm than the fault that it mends
    logs::write(logs::Kind::Exception, std::string(operation.name) + ": " + error.what());
    if (running.original) return std::move(running.result);
    return runLast(operation, arguments, result, running.before);
  }
  const Returning returning(functions.back());
  const int first = base + count + 1;
  running.giveTables(state);
  if (!result || lua_gettop(state) < first) return std::move(running.result);
  if (const auto wrong = lua_isnil(state, first) ? "" : mistake(state, first, *result); !wrong.empty())
    tell(state, fmt::format("what {} returns {}", operation.name, wrong));
  Value given = readArgument(state, first, *result);
  if (!given.at() || given.at() == running.result.at()) return std::move(running.result);  // handed on as it is: a Task, say
  return given;
}

}  // namespace

void* keep(Value value) {
  static std::deque<Value> kept;
  if (!value.at()) throw ScriptError("the replacement must return something");
  kept.push_back(std::move(value));
  if (kept.size() > 64) kept.pop_front();
  return kept.back().at();
}

void add(Operation& operation) { byName().emplace(operation.name, &operation); }

// --- for the environment ------------------------------------------------------------------------------------------------

void takeObject(lua_State* state) {
  const int object = lua_upvalueindex(2);
  if (lua_isnil(state, object) || (lua_gettop(state) > 0 && lua_compare(state, 1, object, LUA_OPEQ))) return;
  lua_pushvalue(state, object);
  lua_insert(state, 1);
}

void operations::begin(lua_State* state) {
  attached = state;
  isScriptThread = true;
  lua_register(state, "original", safely<original>);
  lua_register(state, "operations", safely<listOperations>);
  lua_pushglobaltable(state);
  lua_createtable(state, 0, 1);
  lua_pushcfunction(state, safely<indexGlobals>);
  lua_setfield(state, -2, "__index");
  lua_setmetatable(state, -2);
  lua_pop(state, 1);
}

void operations::makeClass(lua_State* state, const std::string& name) {
  lua_createtable(state, 0, 3);
  for (const auto& [key, function] :
       {std::pair{"__index", &safely<indexClass>}, {"__newindex", &safely<assignClass>}, {"__call", &safely<callClass>}}) {
    script::push(state, name);
    lua_pushcclosure(state, function, 1);
    lua_setfield(state, -2, key);
  }
  lua_setmetatable(state, -2);
}

bool operations::replace(std::string_view name, int function) {
  const auto bracket = name.find('(');
  const auto owner = name.substr(0, bracket);
  const auto set = [function](Operation& operation) {
    if (function) replacements[&operation].push_back(function);
    else replacements.erase(&operation);
    operation.state = function ? Operation::Replaced : Operation::BuiltIn;
    operation.function = function;
  };
  bool found = false;
  for (auto [at, end] = byName().equal_range(owner); at != end; ++at) {
    if (bracket != name.npos && name.substr(bracket) != "(" + std::string(at->second->declared) + ")") continue;
    set(*at->second);
    found = true;
  }
  if (found || owner.find('.') == owner.npos) return found;

  const auto* known = classNamed(owner.substr(0, owner.find('.')));
  auto* operation = known ? operationOf(*known->type, lastName(owner).substr(1)) : nullptr;
  if (!operation || !operation->member) return false;
  if (function) inherited[std::string(owner)].push_back(function);
  else inherited.erase(std::string(owner));
  for (const auto& [full, each] : byName())  // they ask for the object's class from now on
    if (each->member && lastName(full) == lastName(owner) && each->state == Operation::BuiltIn) each->state = Operation::Replaced;
  return true;
}

void operations::end() {
  inherited.clear();
  replacements.clear();
  for (const auto& [name, operation] : byName()) operation->state = Operation::BuiltIn, operation->function = 0;
}

bool operations::push(lua_State* state, const Instance& instance, std::string_view name) {
  if (auto* operation = operationOf(*instance.type, name)) return pushOperation(state, *operation, 1), true;
  const auto [field, at] = fieldOf(instance, name);
  return field && (pushField(state, *field, at, name), true);
}

bool operations::assign(lua_State* state, const Instance& instance, std::string_view name) {
  const auto [field, at] = fieldOf(instance, name);
  return field && !field->isConst && assignField(state, *field, name, at);
}

}  // namespace script
