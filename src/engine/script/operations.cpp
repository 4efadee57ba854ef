// Lets scripts call and replace C++ functions that have a hook (operation.h).
#include "engine/script/operations.h"

#include <fmt/format.h>

#include <algorithm>
#include <deque>
#include <map>
#include <ranges>
#include <span>

#include "engine/engine.h"
#include "engine/log.h"
#include "engine/script/environment.h"
#include "engine/script/mistakes.h"
#include "engine/script/operation.h"
#include "engine/script/synced.h"
#include "engine/script/variables.h"
#include "engine/type_name.h"

namespace script {

namespace {

thread_local bool isScriptThread = false;

using ByName = std::multimap<std::string_view, Operation*>;
ByName& byName() {  // never destroyed, because the script environment may still use it after static objects are destroyed
  static ByName& all = *[] {
    auto* found = new ByName;
    for (auto* at = operationsBegin; at != operationsEnd; ++at) found->emplace(at->name, at);
    return found;
  }();
  return all;
}

std::string_view lastName(std::string_view name) { return name.substr(std::min(name.find('.'), name.size())); }

// The hotfixes of a function, oldest first. original() calls the previous hotfix, or the C++ code if there is none.
using Replacements = std::vector<Function>;
auto& replacements = *new std::map<const Operation*, Replacements>;
// Hotfixes of functions that a class inherits, such as "Page_Shop.OnInitHotFixUI". They affect objects of this class and of
// classes derived from it.
auto& inherited = *new std::map<std::string, Replacements, std::less<>>;

// A value that C++ code has passed to a script. Detects whether the script has changed it.
class Given {
public:
  Given() = default;
  Given(lua_State* state, int index) : state_(mainOf(state)) {
    lua_pushvalue(state, index), now_ = luaL_ref(state, LUA_REGISTRYINDEX);
    if (lua_istable(state, index)) synced::pushCopy(state, index), then_ = luaL_ref(state, LUA_REGISTRYINDEX);
  }
  Given(Given&& other) noexcept { *this = std::move(other); }
  Given& operator=(Given&& other) noexcept {
    std::swap(state_, other.state_), std::swap(now_, other.now_), std::swap(then_, other.then_);
    return *this;
  }
  ~Given() {
    for (const int reference : {now_, then_})
      if (reference != LUA_NOREF) luaL_unref(state_, LUA_REGISTRYINDEX, reference);
  }

  bool is(lua_State* state, int index) const {
    lua_rawgeti(state, LUA_REGISTRYINDEX, now_);
    const bool same = now_ != LUA_NOREF && lua_rawequal(state, index, -1);
    lua_pop(state, 1);
    return same;
  }

  // If the script has changed the value, writes the changes into the C++ value that `own` returns. Returns false if that isn't
  // possible.
  bool take(lua_State* state, const Type& type, auto own) {
    if (then_ == LUA_NOREF) return true;
    bool taken = true;
    const int now = lua_gettop(state) + 1;
    lua_rawgeti(state, LUA_REGISTRYINDEX, now_), lua_rawgeti(state, LUA_REGISTRYINDEX, then_);
    if (!synced::same(state, now, now + 1)) {
      void* const value = own();
      taken = value && read(state, now, type, value, now + 1);
      synced::pushCopy(state, now), lua_rawseti(state, LUA_REGISTRYINDEX, then_);
    }
    lua_settop(state, now - 1);
    return taken;
  }

  void show(lua_State* state, const Type& type, const void* value) {  // updates the script's table with the C++ value
    if (then_ == LUA_NOREF) return;
    const int now = lua_gettop(state) + 1;
    lua_rawgeti(state, LUA_REGISTRYINDEX, now_), push(state, type, value);
    synced::replaceContent(state, now, now + 1);
    synced::pushCopy(state, now), lua_rawseti(state, LUA_REGISTRYINDEX, then_);
    lua_settop(state, now - 1);
  }

private:
  lua_State* state_ = nullptr;
  // References in the Lua registry: now_ is the script's value. If it is a table, then_ is a copy that take() compares with it.
  int now_ = LUA_NOREF, then_ = LUA_NOREF;
};

Value copyOf(const Type& type, const void* value) {
  const auto* known = type.form == Type::Form::Class ? classOf(*type.key) : nullptr;
  if (known && known->make) return {known->make(value), &type, known->release};
  // returns an empty list or map instead of a copy: the caller fills it with all elements from the script
  return type.make ? Value(type.make(), &type, type.release) : Value();
}

struct Running {  // a hotfix that is running
  Operation& operation;
  void* const* callers;              // the caller's arguments
  const Type* type;                  // type of the result
  std::span<const Function> before;  // earlier hotfixes of the function
  std::vector<void*> arguments{};    // the caller's arguments, or copies with the script's changes
  std::vector<Given> given{};        // the arguments that the script received
  std::vector<Value> copies{};
  bool original = false;  // true if original() has called the replaced version
  Value result{};         // result of original()
  Given givenResult{};
  Running* outer = std::exchange(innermost, this);

  static inline Running* innermost = nullptr;
  ~Running() {
    for (auto& copy : copies) keep(std::move(copy));
    innermost = outer;
  }

  void takeChanges(lua_State* state, bool inCopies) {
    for (std::size_t i = 0; i < given.size(); ++i) {
      const auto& [type, writable] = operation.parameters[i];
      if (!writable && !inCopies) continue;
      const bool taken = given[i].take(state, *type, [&]() -> void* {
        if (writable || arguments[i] != callers[i]) return arguments[i];
        Value copy = copyOf(*type, arguments[i]);
        if (!copy.at()) return nullptr;
        return arguments[i] = copies.emplace_back(std::move(copy)).at();
      });
      const int shown = int(i) + 1 - operation.member;
      if (!taken)
        reportMistake(state, fmt::format("{}({}): scripts can't change argument {}", operation.name, operation.declared, shown));
    }
  }
  void showChanges(lua_State* state) {
    for (std::size_t i = 0; i < given.size(); ++i)
      if (operation.parameters[i].writable) given[i].show(state, *operation.parameters[i].type, arguments[i]);
  }
  Value takeResult(lua_State* state) {
    const bool taken = !type || givenResult.take(state, *type, [&]() -> void* {
      if (result.isOwn() || result.isItself()) return result.at();
      Value copy = copyOf(*type, result.at());
      if (copy.at()) result = std::move(copy);
      return result.isOwn() ? result.at() : nullptr;
    });
    if (!taken) reportMistake(state, fmt::format("scripts can't change what {} returns", operation.name));
    return std::move(result);
  }
};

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

Value runLast(Operation& operation, void* const* arguments, const Type* result, std::span<const Function> functions);

Value runOriginal(Running& running, void* const* arguments) {
  running.original = true;
  return runLast(running.operation, arguments, running.type, running.before);
}

// Returns whether a parameter has a default value. All parameters after the first default value have one, too.
bool hasInitial(const Operation& operation, int number) {
  const std::string_view declared = operation.declared;
  const auto firstValue = declared.find(" = ");
  if (firstValue == std::string_view::npos) return false;
  int depth = 0;  // depth of nested brackets; only commas at depth 0 separate parameters
  for (const char c : declared.substr(0, firstValue)) {
    depth += (c == '(' || c == '{' || c == '<') - (c == ')' || c == '}' || c == '>');
    number -= c == ',' && depth == 0;
  }
  return number >= 0;
}

// Returns whether a script calls a static function on an object. This is allowed, because C++ allows it, too.
bool isCalledOnObject(lua_State* state, const Operation& operation, int first) {
  int count = 0;
  while (operation.parameters[count].type) ++count;
  return lua_isuserdata(state, first) &&
         (lua_gettop(state) - first + 1 > count || !mistake(state, first, *operation.parameters[0].type).empty());
}

// Calls a function with the script's arguments. For original(), `running` is the current hotfix; its arguments replace those that
// the script leaves out or can't create.
Value callWith(lua_State* state, Operation& operation, int first, Running* running) {
  std::vector<Value> values;
  std::vector<void*> arguments;
  const int last = lua_gettop(state);
  if (!operation.member && isCalledOnObject(state, operation, first)) ++first;
  for (int number = 0; operation.parameters[number].type; ++number) {
    const auto& type = *operation.parameters[number].type;
    const int shown = number + 1 - operation.member;  // argument number for error messages; the object itself isn't counted
    const int index = first + number;
    if (running && (index > last || running->given[number].is(state, index))) {
      arguments.push_back(running->arguments[number]);
      continue;
    }
    if (index > last && hasInitial(operation, shown - 1)) {
      arguments.push_back(nullptr);  // null means the default value
      continue;
    }
    if (const auto wrong = mistake(state, index, type); !wrong.empty())
      throw ScriptError(fmt::format("{}({}): argument {} {}", operation.name, operation.declared, shown, wrong));
    void* at = values.emplace_back(readArgument(state, index, type, running ? running->arguments[number] : nullptr)).at();
    if (!at && running) at = running->arguments[number];
    if (!at)
      throw ScriptError(
          fmt::format("{}({}): scripts can't create a value for argument {}", operation.name, operation.declared, shown));
    if (operation.member && number == 0 && !*static_cast<void**>(at))
      throw ScriptError(std::string(operation.name) +
                        " was called on nil, on a destroyed object or on an object of another class");
    arguments.push_back(at);
  }
  arguments.push_back(nullptr);
  synced::writeBack(state);
  Value result = running ? runOriginal(*running, arguments.data()) : operation.call(operation, arguments.data());
  if (result.at() && !result.isOwn())  // keeps the arguments, because the result may refer to them
    for (auto& value : values)
      if (value.at()) keep(std::move(value));
  return result;
}

int pushResult(lua_State* state, const Value& value) {
  if (!value.type()) return 0;
  if (value.isItself() && value.type()->form == Type::Form::Class) pushPointer(state, value.at(), *value.type()->key);
  else if (value.at()) push(state, *value.type(), value.at());
  else lua_pushnil(state);
  return 1;
}

// Returns whether an argument fits a parameter of this type. 2.5 doesn't fit an int, and "2" doesn't fit a number.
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

// Calls the overload of `chosen` that suits the arguments best.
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

// Implements original(...), which calls the version that the hotfix replaces. original() without arguments passes on the
// arguments of the hotfix.
int original(lua_State* state) {
  auto* running = Running::innermost;
  if (!running) throw ScriptError("original() only works while a hotfix runs");
  synced::writeBack(state);
  running->takeChanges(state, true);
  running->result =
      lua_gettop(state) ? callWith(state, running->operation, 1, running) : runOriginal(*running, running->arguments.data());
  running->showChanges(state);
  const int results = pushResult(state, running->result);
  running->givenResult = results ? Given(state, -1) : Given();
  return results;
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

// Implements operations(), which lists all functions that can be replaced. An entry of the list looks like this:
//   {name = "ShopData.getItemSalePriceByShopID", parameters = "std::int32_t id", unseen = "types that scripts can't see"}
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

// Pushes a Lua function that calls `operation`. If `object` isn't 0, a member function is called on the object at this stack
// index.
void pushOperation(lua_State* state, Operation& operation, int object = 0) {
  lua_pushlightuserdata(state, &operation);
  if (object && operation.member) lua_pushvalue(state, object);
  else lua_pushnil(state);
  lua_pushcclosure(state, safely<callOperation>, 2);
}

// Pushes the value of a field. If the value is a list or a record and the script changes it, the field changes, too.
void pushField(lua_State* state, const Field& field, void* at, std::string_view name) {
  if (!field.isConst) synced::writeBack(state, at);
  push(state, *field.type, at);
  if (!field.isConst) synced::connect(state, 1, name, at);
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
  if (name != "Instance" || !known || !known->instance)
    return reportMistake(state, owner + " has no field or operation " + name), 0;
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
  return read(state, 3, *field.type, at ? at : field.at(nullptr), lua_gettop(state) > 3 ? 4 : 0);
}

int assignClass(lua_State* state) {
  const auto owner = read<std::string>(state, lua_upvalueindex(1)), name = read<std::string>(state, 2);
  if (const auto* field = staticField(owner, name); field && !field->isConst) return assignField(state, *field, name), 0;
  lua_rawset(state, 1);
  return 0;
}

// Called when a script uses the name of a class or source file as a function: PopUpData() creates a record, lord() calls the
// function lord() of lord.cpp.
int callClass(lua_State* state) {
  const auto name = read<std::string>(state, lua_upvalueindex(1));
  if (const auto function = byName().find(name + "." + name); function != byName().end()) {
    lua_remove(state, 1);
    return callNamed(state, function->second);
  }
  const auto* known = classNamed(name);
  if (!known || !known->make) throw ScriptError("scripts can't create a " + name);
  const std::unique_ptr<void, void (*)(void*)> made(known->make(nullptr), known->release);
  return pushRecord(state, made.get(), *known->key), 1;
}

// Finds a function that belongs to no class, such as lordMisc(). Searches only files and namespaces with lower-case names.
// Returns null if several of them have a function with this name.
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

// Finds a function in the object's class, or else in the nearest base class that has it.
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

FoundField fieldOf(const Instance& instance, std::string_view name) {
  return findField(*instance.type, instance.object ? dynamic_cast<void*>(instance.object) : instance.at, name);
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
  if (const auto own = replacements.find(&operation); own != replacements.end()) functions = own->second;
  if (const auto* object = operation.member && !inherited.empty() ? objectOf(operation, arguments) : nullptr) {
    const std::string name(lastName(operation.name));
    // the object's class and its base classes; each of them can have hotfixes for functions that it inherits
    std::vector<const std::type_info*> classes{&typeid(*object)};
    for (const auto* known = nearestClass(typeid(*object)); known; known = baseOf(*known))
      if (*known->type != *classes.back()) classes.push_back(known->type);
    for (const auto* type : classes | std::views::reverse)
      if (const auto at = inherited.find(typeName(*type) + name); at != inherited.end())
        functions.insert(functions.end(), at->second.begin(), at->second.end());
  }
  return runLast(operation, arguments, result, functions);
}

std::string_view wrongType(lua_State* state, int index, const Type& type, const Value& read) {
  if (lua_isnil(state, index) && type.given != LUA_TNUMBER) return "";
  if (const auto wrong = mistake(state, index, type); !wrong.empty() || type.given != LUA_TNONE) return wrong;
  if (&type == typeOf<bool> || !read.at()) return "";
  push(state, type, read.at());
  const int given = lua_type(state, index), become = lua_type(state, -1);
  lua_pop(state, 1);
  const bool isRecord = given == LUA_TTABLE || given == LUA_TUSERDATA;  // in Lua, a record is a table or userdata
  return become == given || (isRecord && become != LUA_TNIL) ? "" : "must be of another type";
}

namespace {

Value runLast(Operation& operation, void* const* arguments, const Type* result, std::span<const Function> functions) {
  if (functions.empty()) return callBuiltIn(operation, arguments);
  lua_State* state = functions.back().state();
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
  running.arguments.assign(arguments, arguments + count);
  running.arguments.push_back(nullptr);
  for (int i = 1; i <= count; ++i) running.given.emplace_back(state, base + i);
  functions.back().push();
  for (int i = 1; i <= count; ++i) lua_pushvalue(state, base + i);
  try {
    call(state, count, LUA_MULTRET);
  } catch (const ScriptError& error) {  // after an error, returns the result of the version that the hotfix replaces
    logs::write(logs::Kind::Exception, std::string(operation.name) + ": " + error.what());
    if (running.original) return std::move(running.result);
    return runLast(operation, arguments, result, running.before);
  }
  const CheckingResult checking(functions.back());
  const int first = base + count + 1;
  running.takeChanges(state, false);
  const bool isSilent = lua_gettop(state) < first && (running.original || !result || result->given != LUA_TNUMBER);
  if (!result || isSilent || running.givenResult.is(state, first)) return running.takeResult(state);
  lua_settop(state, first);
  Value given = readArgument(state, first, *result);
  if (const auto wrong = wrongType(state, first, *result, given); !wrong.empty()) {
    reportMistake(state, fmt::format("what {} returns {}", operation.name, wrong));
    return running.original ? running.takeResult(state) : runLast(operation, arguments, result, running.before);
  }
  // if scripts can't create values of this type, returns the result of original(), or an empty value if the script hasn't called
  // original()
  return given.at() ? std::move(given) : std::move(running.result);
}

}  // namespace

void* keep(Value value) {
  static auto& kept = *new std::deque<std::pair<std::uint64_t, Value>>;  // values with the frame in which they were added
  void* const at = value.at();
  if (!at) throw ScriptError("the hotfix must return a value");
  if (!value.isOwn()) return at;
  const auto now = engine().frame();
  kept.emplace_back(now, std::move(value));
  while (kept.size() > 64 && now - kept.front().first > 1) {
    const auto gone = std::move(kept.front());
    kept.pop_front();
  }
  return at;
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

static std::vector<std::pair<std::string_view, std::string_view>>& successors() {
  static std::vector<std::pair<std::string_view, std::string_view>> all;
  return all;
}

operations::Successors::Successors(std::vector<std::pair<std::string_view, std::string_view>> classes) {
  successors() = std::move(classes);
}

bool operations::replace(std::string_view name, const Function& function) {
  const auto bracket = name.find('(');
  const auto owner = name.substr(0, bracket);
  const auto set = [&function](Operation& operation) {
    if (function) replacements[&operation].push_back(function);
    else replacements.erase(&operation);
    // classes that inherit the function may still have hotfixes
    operation.state = function || !inherited.empty() ? Operation::Replaced : Operation::BuiltIn;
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
  if (!operation || !operation->member)
    return std::ranges::any_of(successors(), [&](const auto& classes) {
      const auto& [before, now] = classes;
      return isOfClass(name, before) && replace(std::string(now).append(name.substr(before.size())), function);
    });
  if (function) inherited[std::string(owner)].push_back(function);
  else inherited.erase(std::string(owner));
  // Marks all member functions with this name, so that each call checks whether the object's class has a hotfix.
  for (const auto& [full, each] : byName())
    if (each->member && lastName(full) == lastName(owner) && each->state == Operation::BuiltIn) each->state = Operation::Replaced;
  return true;
}

void operations::end(const lua_State* state) {
  const auto withdraw = [state](auto& all) {
    for (auto& [name, functions] : all)
      std::erase_if(functions, [state](const Function& function) { return function.state() == state; });
    std::erase_if(all, [](const auto& entry) { return entry.second.empty(); });
  };
  withdraw(inherited), withdraw(replacements);
  if (inherited.empty())
    for (const auto& [name, operation] : byName())
      if (!replacements.contains(operation)) operation->state = Operation::BuiltIn;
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
