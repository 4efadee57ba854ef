/*
 * Runs Lua scripts against a small Shop class to test how scripts read, call and replace C++ code.
 * Each replaceable function first asks whether a script has registered a hotfix for it. If so, the
 * hotfix runs and can reach the earlier behaviour through original(); otherwise the C++ body runs.
 * The fixture puts one shop into the interpreter and collects log entries. Errors inside a hotfix
 * are logged and the game continues, while errors in a script that is run directly are thrown.
 */
#include <cmath>

#include "engine/log.h"
#include "engine/script/environment.h"
#include "engine/script/operation.h"
#include "engine/script/table.h"
#include "engine_fixture.h"

namespace {

// A record that scripts see as a table with these field names. Wrong names or types are reported
// with the name of the record.
struct Goods {
  int Id{};
  std::vector<std::string> Names;
  double Weight{};
};

// Scripts get the number behind the value: Silver arrives as 2.
enum class Kind : std::int16_t { Silver = 2 };

// A class with functions that hotfix scripts can replace. This needs the macro OPERATION, which the build adds to the game's own
// functions automatically.
class Shop : public Component {
public:
  int price(int id) {
    // States the name and parameters that scripts see, whether the function needs an object, how
    // to call the original with the stored arguments, and the types. For a member function, the
    // object is the first argument, so id is all_[1]. The return must directly follow the macro,
    // because it is carried out only if there is a hotfix.
    OPERATION("Shop.price", "int id", true, (script::at<Shop*>(all_[0])->Shop::price(script::at<int>(all_[1]))), int, Shop*, int)
    return HookSignature_::replaced(operationHook_, this, id);
    return id * 10;
  }
  std::string describe(const Goods& goods) {
    OPERATION("Shop.describe", "const Goods& goods", true,
              (script::at<Shop*>(all_[0])->Shop::describe(script::at<const Goods&>(all_[1]))), std::string, Shop*, const Goods&)
    return HookSignature_::replaced(operationHook_, this, goods);
    return goods.Names.at(0);
  }
  static void restock(Goods& goods) {
    // Without an object, the numbering starts with the first parameter. The reference lets a
    // hotfix change the caller's goods.
    OPERATION("Shop.restock", "Goods& goods", false, (Shop::restock(script::at<Goods&>(all_[0]))), void, Goods&)
    return HookSignature_::replaced(operationHook_, goods);
    goods.Names.push_back("new");
  }
  static int twice(std::function<int(int)> f, Kind kind) {
    OPERATION("Shop.twice", "std::function<int(int)> f, Kind kind", false,
              (Shop::twice(script::at<std::function<int(int)>>(all_[0]), script::at<Kind>(all_[1]))), int,
              std::function<int(int)>, Kind)
    return HookSignature_::replaced(operationHook_, f, kind);
    return f(f(int(kind)));
  }
  // The overloads of find share one name and are told apart by their parameters. No C++ code calls
  // them, so without the attribute the compiler could drop them, and scripts wouldn't find them.
  [[gnu::used]] static std::string find(std::string_view name) {
    OPERATION("Shop.find", "std::string_view name", false, (Shop::find(script::at<std::string_view>(all_[0]))), std::string,
              std::string_view)
    return HookSignature_::replaced(operationHook_, name);
    return "by name";
  }
  [[gnu::used]] static std::string find(std::int64_t barcode) {
    OPERATION("Shop.find", "std::int64_t barcode", false, (Shop::find(script::at<std::int64_t>(all_[0]))), std::string,
              std::int64_t)
    return HookSignature_::replaced(operationHook_, barcode);
    return "by barcode";
  }
  [[gnu::used]] static std::string find(std::uint32_t id) {
    OPERATION("Shop.find", "std::uint32_t id", false, (Shop::find(script::at<std::uint32_t>(all_[0]))), std::string,
              std::uint32_t)
    return HookSignature_::replaced(operationHook_, id);
    return "by id";
  }
  [[gnu::used]] static std::string find(const Shop* other) {
    OPERATION("Shop.find", "const Shop* other", false, (Shop::find(script::at<const Shop*>(all_[0]))), std::string, const Shop*)
    return HookSignature_::replaced(operationHook_, other);
    return "by shop";
  }
  [[gnu::used]] static const char* motto(const char* other) {
    OPERATION("Shop.motto", "const char* other", false, (Shop::motto(script::at<const char*>(all_[0]))), const char*, const char*)
    return HookSignature_::replaced(operationHook_, other);
    return other;
  }
  std::vector<Goods>& goods() {
    OPERATION("Shop.goods", "", true, (script::at<Shop*>(all_[0])->Shop::goods()), std::vector<Goods>&, Shop*)
    return HookSignature_::replaced(operationHook_, this);
    return shelf_;
  }
  // The list can only be moved, so a hotfix has to hand on the same objects instead of copies.
  static std::vector<std::unique_ptr<Goods>> delivery(std::vector<std::unique_ptr<Goods>> ordered) {
    using Delivery = std::vector<std::unique_ptr<Goods>>;
    OPERATION("Shop.delivery", "Delivery ordered", false, (Shop::delivery(script::at<Delivery>(all_[0]))), Delivery, Delivery)
    return HookSignature_::replaced(operationHook_, ordered);
    return ordered;
  }
  // Keeps the function after the call has ended, so a callback from a script must stay valid when
  // that script is finished.
  void later(std::function<int(int)> callback) { callback_ = std::move(callback); }
  std::function<int(int)> callback_;
  int visitors = 1;

private:
  int till_ = 7;
  std::vector<Goods> shelf_{{.Id = 1, .Names = {"a"}}};

public:
  int till() const { return till_; }
  std::vector<Goods>& shelf() { return shelf_; }
};

class Branch : public Shop {};

// The names are in the same order as the member pointers in the instantiation below. Both lists
// must be changed together.
constexpr const char* names[]{"till_", "shelf_", "callback_", ""};

// Offers scripts members that aren't declared with OPERATION. The plus sign turns the lambda into
// a plain function pointer.
const script::Table<Shop> exposed{
    "Shop", {{"later", &Shop::later}, {"clear", +[](Shop& shop) { shop.shelf().clear(); }}, {"visitors", &Shop::visitors}}};
// Both registrations run while the program initializes its variables, before the first test
// creates an interpreter.
const bool known = script::registerRecord<Goods>() && script::registerObjects<Branch>();

}  // namespace
// C++ doesn't check access in an explicit instantiation, so private members can be named here. It
// must be in a namespace that encloses script, which is why the unnamed namespace is closed before
// it and opened again afterwards.
template struct script::Members<Shop, names, &Shop::till_, &Shop::shelf_, &Shop::callback_>;
namespace {

// Each test gets a new interpreter, in which the global "shop" is the object that the C++ side
// checks.
class Script : public WithEngine {
protected:
  std::map<std::string, std::string> modules;
  // Takes scripts from the map instead of files. An empty result means that there is no such
  // script, and an exception means that it was refused. The map is declared before the
  // interpreter, so it exists as long as the loader can be called.
  script::Environment environment{[this](const std::string& name) -> std::optional<std::string> {
    if (name == "unsigned") throw std::runtime_error(name + " has invalid signature!");
    return modules.contains(name) ? std::optional(modules[name]) : std::nullopt;
  }};
  Shop& shop = scene.addChild("shop").add<Shop>();
  std::string logged;  // collected log entries

  Script() {
    logs::listen([this](const logs::Entry& entry) { logged += entry.text + "\n"; });
    script::push(environment.state(), &shop);
    lua_setglobal(environment.state(), "shop");
  }
  // The listener writes to a member of this fixture, so it must go before the members do.
  ~Script() override { logs::listen({}); }

  // Runs a script that should fail and returns its error. An empty text means that it ran without
  // one.
  std::string message(const char* text) {
    try {
      environment.run(text);
    } catch (const script::ScriptError& error) {
      return error.what();
    }
    return "";
  }
};

TEST_F(Script, HotfixesReplaceFunctionsUntilTheyAreRemoved) {
  EXPECT_EQ(shop.price(2), 20);
  // Without arguments, original() repeats those of the current call. So price(2) is 20 + 30 = 50.
  environment.run(R"(
    hotfix("Shop.price", function(self, id) return original() + original(self, id + 1) end)
    hotfix("Shop.describe", function(self, goods) return goods.Names[2] .. self:price(goods.Id) end)
    hotfix("Shop.restock", function(goods) original() goods.Id = 5 table.insert(goods.Names, "patched") end)
    hotfix("Shop.twice", function(f, kind) return f(kind) + 1 end))");
  EXPECT_EQ(shop.price(2), 50);
  // Lua counts from 1, so Names[2] is "b". The script's call of price goes through its hotfix too:
  // 70 + 80 = 150.
  EXPECT_EQ(shop.describe({7, {"a", "b"}}), "b150");
  // The hotfix calls the function once and adds 1: 2 * 10 + 1 = 21. The original would return 200.
  EXPECT_EQ(Shop::twice([](int n) { return n * 10; }, Kind::Silver), 21);
  Goods goods;
  Shop::restock(goods);
  EXPECT_EQ(goods.Id, 5);
  // The original runs first and adds "new", then the script adds its own entry to the same list.
  EXPECT_EQ(goods.Names, (std::vector<std::string>{"new", "patched"}));
  // A name without a function removes the hotfix.
  environment.run(R"(hotfix("Shop.price"))");
  EXPECT_EQ(shop.price(2), 20);
}

// A hotfix that only calls original() must not change any result.
TEST_F(Script, AHotfixThatChangesNothingKeepsObjectsAndValues) {
  // Both ways to pass the arguments on must give the same results. The hotfixes of the second
  // round wrap those of the first, so values then pass through two of them.
  for (const char* passing : {"original()", "original(...)"}) {
    environment.run(R"(
      for _, name in ipairs{"motto", "goods", "delivery", "describe", "restock"} do
        hotfix("Shop." .. name, function(...) return )" +
                    std::string(passing) + " end) end");
    const char* const motto = "fair";
    // Compares the addresses and not the letters: a text that a script only hands through must not
    // become a copy.
    EXPECT_EQ(Shop::motto(motto), motto);
    EXPECT_EQ(Shop::motto(nullptr), nullptr);
    EXPECT_EQ(&shop.goods(), &shop.shelf());
    std::vector<std::unique_ptr<Goods>> ordered;
    // The plain pointer is kept to recognize the object after its owner has passed through the
    // script and back.
    const auto* const silk = ordered.emplace_back(new Goods{.Id = 1}).get();
    ordered = Shop::delivery(std::move(ordered));
    ASSERT_EQ(ordered.size(), 1u);
    EXPECT_EQ(ordered[0].get(), silk);
    Goods goods{3, {"a"}};
    EXPECT_EQ(shop.describe(goods), "a");
    Shop::restock(goods);
    EXPECT_EQ(goods.Names, (std::vector<std::string>{"a", "new"}));
  }
  EXPECT_EQ(logged, "");
}

TEST_F(Script, ValuesChangedByAHotfixReachTheGame) {
  // The script changes goods before it calls original() without arguments, so the original must
  // see the changed value and not the one that was first passed in.
  environment.run(R"(
    hotfix("Shop.describe", function(self, goods) goods.Names[1] = "cheap " .. goods.Names[1] return original() end)
    hotfix("Shop.goods", function(self) local goods = original() table.insert(goods, {Id = 2}) return goods end)
    hotfix("Shop.motto", function(other) return other and other .. "!" end))");
  const Goods goods{3, {"a"}};
  EXPECT_EQ(shop.describe(goods), "cheap a");
  EXPECT_EQ(goods.Names[0], "a") << "the caller's object doesn't change";
  // The list that the original returns is the shop's own shelf, so the entry added by the script
  // is still there later.
  EXPECT_EQ(shop.goods().size(), 2u);
  EXPECT_EQ(shop.shelf().size(), 2u);
  const char* const motto = Shop::motto("fair");
  // The new text was made by Lua, which may free it as soon as no script uses it. The pointer held
  // by the game must survive that.
  environment.run("collectgarbage()");
  EXPECT_STREQ(motto, "fair!");
  EXPECT_EQ(Shop::motto(nullptr), nullptr);
}

TEST_F(Script, HotfixesOfOneFunctionCallEachOther) {
  environment.run(R"(
    hotfix("Shop.price", function(self, id) return original() + 1 end)
    hotfix("Shop.price", function(self, id) return original(self, id + 1) * 2 end))");
  // The latest hotfix runs first and passes 3 to the earlier one: (30 + 1) * 2 = 62.
  EXPECT_EQ(shop.price(2), 62);
  // Reading a field of a number's missing field is an error, so this hotfix fails each time it is
  // called.
  environment.run(R"(hotfix("Shop.price", function(self, id) return id.nothing.there end))");
  EXPECT_EQ(shop.price(2), 62) << "the earlier hotfix runs if the last one fails";
  environment.run(R"(hotfix("Shop.price"))");
  // One call removes all three hotfixes and not just the last.
  EXPECT_EQ(shop.price(2), 20);
}

TEST_F(Script, EndlessLoopsEndWithAnError) {
  environment.run(R"(
    function loop() while true do end end
    hotfix("Shop.price", function() loop() end)
    hotfix("Shop.price", function() return original() + 1 end)
    shop:later(loop))");
  // The outer hotfix calls the endless one, which is stopped. The C++ function takes its place, so
  // the result is 20 + 1.
  EXPECT_EQ(shop.price(2), 21) << "a harmless hotfix around an endless one still runs";
  // A callback has no original to fall back on, so here the error reaches the caller.
  EXPECT_THROW(shop.callback_(1), script::ScriptError);
  // These loops catch the error or start the endless part again. The limit must end the whole
  // script and not just the inner call.
  for (const char* endless : {"while true do pcall(loop) end", "while true do coroutine.resume(coroutine.create(loop)) end",
                              "while true do shop:price(2) end"}) {
    EXPECT_NE(message(endless).find("the script doesn't end"), std::string::npos) << endless;
    // A long but finite loop must still run to its end. It also shows that the limit starts anew
    // with each script.
    environment.run("for i = 1, 1000000 do i = i + 1 end");
  }
}

TEST_F(Script, AHotfixThatReturnsOrPassesTheWrongTypeRunsTheOriginal) {
  // Each entry takes the place of the returned value: a text, nothing, a table, no value at all,
  // an object, and a call that passes a number where the shop belongs.
  for (const char* wrong : {"'dear'", "nil", "{}", "", "self", "original(2)"}) {
    environment.run(fmt::format("hotfix('Shop.price', function(self) return {} end)", wrong));
    EXPECT_EQ(shop.price(2), 20) << wrong;
  }
  // In the second hotfix, original() has already succeeded when the wrong value is returned. The
  // caller must still get a proper text.
  environment.run(R"(
    hotfix("Shop.goods", function(self) return 5 end)
    hotfix("Shop.describe", function(self, goods) return original() and {} end))");
  EXPECT_EQ(&shop.goods(), &shop.shelf());
  EXPECT_EQ(shop.describe({7, {"a"}}), "a");
  EXPECT_NE(logged.find("what Shop.goods returns must be of another type"), std::string::npos) << logged;
}

// Play scripts, which operate the game like a player, and the game's hotfix scripts run in separate interpreters. Both can
// replace the same function.
TEST_F(Script, HotfixesOfTwoInterpretersWorkTogether) {
  {
    script::Environment play([](const std::string&) { return std::nullopt; });
    environment.run("hotfix('Shop.price', function(self, id) return original() + 1 end)");
    script::push(play.state(), &shop);
    lua_setglobal(play.state(), "shop");
    // The play script's hotfix wraps the one of the other interpreter: (20 + 1) * 2 = 42. The
    // counter shows that it runs once per call.
    play.run(R"(
      local shelf = shop.shelf_
      hotfix("Shop.price", function(self, id) calls = (calls or 0) + 1 return original() * 2 end)
      shop:later(function(n) return n + 1 end)
      assert(shop:price(2) == 42 and calls == 1)
      table.insert(shelf, {Id = 2}))");
    EXPECT_EQ(shop.shelf().size(), 2u);
    EXPECT_EQ(shop.callback_(1), 2);
    // Removes only the hotfixes of this interpreter, so the doubling stays: 20 * 2 = 40.
    environment.forget();
    EXPECT_EQ(shop.price(2), 40);
    environment.run("hotfix('Shop.price', function(self, id) return original() + 1 end)");
  }
  // The end of the block destroyed the play interpreter and its hotfix with it. What remains is 20
  // + 1.
  EXPECT_EQ(shop.price(2), 21);
  EXPECT_EQ(logged, "");
}

TEST_F(Script, AHotfixCanReplaceAnInheritedFunctionForOneClass) {
  auto& branch = scene.addChild("branch").add<Branch>();
  // The function belongs to Shop, but under the name of the derived class the hotfix applies to
  // branches only.
  environment.run(R"(hotfix("Branch.price", function(self, id) return original() + 1 end))");
  EXPECT_EQ(shop.price(2), 20);
  EXPECT_EQ(branch.price(2), 21);
  environment.run(R"(hotfix("Shop.price", function(self, id) return original() + 100 end))");
  // The hotfix for Branch runs first, and its original() reaches the one for Shop: 20 + 100 + 1 =
  // 121.
  EXPECT_EQ(branch.price(2), 121);
  environment.run(R"(hotfix("Shop.price"))");
  EXPECT_EQ(branch.price(2), 21);
}

TEST_F(Script, ChangesListsAndRecordsInPlace) {
  // The script works on the shop's own list and not on a copy. An inserted entry therefore counts
  // at once, and reading the field again gives an equal value.
  environment.run(R"(
    hotfix("Shop.price", function(self) return #self.shelf_ end)
    local shelf = shop.shelf_
    table.insert(shelf, {Id = 2})
    assert(shop:price(0) == 2 and shelf == shop.shelf_)
    shelf[1].Names[2] = "b")");
  ASSERT_EQ(shop.shelf().size(), 2u);
  EXPECT_EQ(shop.shelf()[0].Names, (std::vector<std::string>{"a", "b"}));
  // Both calls return the length of the shelf, 2, so the till becomes 4.
  environment.run("shop.till_ = shop.price(0) + shop.price(shop, 0)");  // shop.price(0) does the same as shop.price(shop, 0)
  EXPECT_EQ(shop.till(), 4);
  // In Lua, 0/0 isn't a number but still has the type number, so the field must accept it.
  environment.run("shop.shelf_[1].Weight = 0/0");
  EXPECT_TRUE(std::isnan(shop.shelf()[0].Weight));
  EXPECT_EQ(logged, "");
  // The script keeps the list from before the shop was cleared. The insertion must be refused and
  // logged, without ending the script, so both lengths are 0.
  environment.run("local shelf = shop.shelf_ shop:clear() table.insert(shelf, {}) assert(#shop.shelf_ == 0 and #shelf == 0)");
  EXPECT_EQ(logged, "chunk:1: the game has changed shelf_ since the script read it: read it again, then change it\n");
}

TEST_F(Script, ErrorsNameTheirLine) {
  modules["mend"] = R"(
    hotfix("Shop.prize", function() end)
    shop:describe{Id = "many", Names = {"a"}, Nmae = 1}
    hotfix("Shop.price", function() return "dear" end))";
  environment.run("require 'mend'");
  // The type of the returned value is known only when the hotfix runs, so the last mistake needs
  // this call.
  shop.price(2);
  for (const char* each : {"mend:2: hotfix: there is no operation Shop.prize", "mend:3: Goods.Id must be a number",
                           "mend:3: Goods has no field Nmae", "mend:4: what Shop.price returns must be a number"})
    EXPECT_NE(logged.find(each), std::string::npos) << each << " isn't in\n" << logged;
  EXPECT_NE(message("shop.till_ = 'full'").find("chunk:1: till_ must be a number"), std::string::npos);
  EXPECT_NE(message("hotfix('Shop.price', nothing)").find("chunk:1: hotfix"), std::string::npos);
}

TEST_F(Script, CallsTheOverloadThatFitsTheArguments) {
  // 12 fits both integer types and takes the smaller one, while 6901234567892 is above the limit
  // of 4294967295 and needs 64 bits. The text "12" stays a text, although Lua could convert it to
  // a number.
  environment.run(R"lua(
    assert(Shop.find("silk") == "by name" and Shop.find("12") == "by name")
    assert(Shop.find(12) == "by id" and Shop.find(6901234567892) == "by barcode")
    assert(Shop.find(shop) == "by shop"))lua");
}

TEST_F(Script, ListsReplaceableFunctionsAndTheirOverloads) {
  // The listed parameters can be added to the name in brackets, which selects one overload.
  environment.run(R"lua(
    for _, operation in ipairs(operations()) do
      if operation.name == "Shop.price" then parameters, unseen = operation.parameters, operation.unseen end
    end
    assert(parameters == "int id" and unseen == "")
    hotfix("Shop.price(int id)", function() return 1 end))lua");
  EXPECT_EQ(shop.price(2), 1);
}

TEST_F(Script, ReadsAndChangesFieldsIncludingPrivateOnes) {
  // The till is private and holds 7, and price(1) is 10, so it becomes 17.
  environment.run("shop.till_ = shop.till_ + shop:price(1) shop.visitors = shop.visitors + 4");
  EXPECT_EQ(shop.till(), 17);
  EXPECT_EQ(shop.visitors, 5);
  EXPECT_NE(message("shop.visitor = 5").find("no field visitor"), std::string::npos);
}

TEST_F(Script, CallbacksAreKeptAndDestroyedObjectsThrow) {
  environment.run("assert(shop == shop) twice = function(n) return n * 2 end shop:later(twice)");
  EXPECT_EQ(shop.callback_(21), 42);
  // Reading the field must return the very function that the script stored, not a new wrapper
  // around it.
  environment.run("assert(shop.callback_ == twice)");
  // The function is created inside a coroutine that has ended and may be collected. The callback
  // must not depend on the coroutine's own Lua state.
  environment.run("coroutine.wrap(function() shop:later(function(n) return n * 3 end) end)() collectgarbage()");
  EXPECT_EQ(shop.callback_(21), 63);
  shop.node().destroy();
  // The node is gone after the next frame. The script still holds its variable, so using it has to
  // raise an error instead of touching freed memory.
  frames(1);
  EXPECT_THROW(environment.run("shop:price(1)"), script::ScriptError);
}

TEST_F(Script, LoadsModulesOnlyThroughItsLoader) {
  // The first module loads the second, so the loader must also serve calls from inside a module.
  // The value that a module returns becomes the result of require.
  modules["main"] = "value = require('other')";
  modules["other"] = "return 5";
  environment.run("require 'main' assert(value == 5)");
  // The text of the loader's exception has to reach the script's error, so that a refused script
  // can be told from a missing one.
  EXPECT_NE(message("require 'unsigned'").find("unsigned has invalid signature!"), std::string::npos);
  EXPECT_NE(message("require 'missing'").find("no script 'missing'"), std::string::npos);
  EXPECT_NE(message("error('here')").find("chunk:1: here"), std::string::npos);
}

}  // namespace
