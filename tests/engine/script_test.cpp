#include "engine/script/class.h"
#include "engine/script/environment.h"
#include "engine/script/hook.h"
#include "engine_fixture.h"

namespace {

struct Goods {
  int Id{};
  std::vector<std::string> Names;
};

enum class Kind : std::int16_t { Silver = 2 };

class Shop : public Component {
public:
  int price(int id) {
    HOTFIX(this, id);
    return id * 10;
  }
  std::string describe(const Goods& goods) {
    HOTFIX(this, goods);
    return goods.Names.at(0);
  }
  static bool open(const std::string& name) {
    HOTFIX(name);
    return name == "open";
  }
  static int twice(std::function<int(int)> f, Kind kind) {
    HOTFIX(f, kind);
    return f(f(int(kind)));
  }
  void later(std::function<int(int)> callback) { callback_ = std::move(callback); }
  std::function<int(int)> callback_;
  int visitors = 1;
};

const script::Class<Shop> exposed{
    "Shop", {{"price", &Shop::price}, {"open", &Shop::open}, {"later", &Shop::later}, {"visitors", &Shop::visitors}}};
const bool knowsGoods = script::know<Goods>() && script::know<std::function<int(int)>>();

class Script : public WithEngine {
protected:
  std::map<std::string, std::string> modules;
  script::Environment environment{[this](const std::string& name) -> std::optional<std::string> {
    if (name == "unsigned") throw std::runtime_error(name + " has invalid signature!");
    return modules.contains(name) ? std::optional(modules[name]) : std::nullopt;
  }};
  Shop& shop = scene.addChild("shop").add<Shop>();
};

TEST_F(Script, ReplacesOperationsAndGivesThemBack) {
  EXPECT_EQ(shop.price(2), 20);
  environment.run(R"(
    hotfix("Shop.price", function(self, id) return id + 1 end)
    hotfix("Shop.describe", function(self, goods) return goods.Names[2] .. self:price(goods.Id) end)
    hotfix("Shop.open", function(name) return #name == 3 end))");
  EXPECT_EQ(shop.price(2), 3);
  EXPECT_EQ(shop.describe({7, {"a", "b"}}), "b8");
  EXPECT_TRUE(Shop::open("any"));
  environment.run(R"(hotfix("Shop.price"))");
  environment.run(R"(hotfix("Shop.twice", function(f, kind) return f(kind) + 1 end))");
  EXPECT_EQ(Shop::twice([](int n) { return n * 10; }, Kind::Silver), 21);
  EXPECT_EQ(shop.price(2), 20);
}

TEST_F(Script, CallsExposedOperationsAndKeepsCallbacks) {
  script::push(environment.state(), &shop);
  lua_setglobal(environment.state(), "shop");
  environment.run(
      R"(assert(shop:price(3) == 30 and Shop.open("open") and shop == shop); shop:later(function(n) return n * 2 end))");
  EXPECT_EQ(shop.callback_(21), 42);
  environment.run("shop.visitors = shop.visitors + 4");
  EXPECT_EQ(shop.visitors, 5);
  EXPECT_THROW(environment.run("shop.visitor = 5"), script::ScriptError);
  shop.node().destroy();
  frames(1);
  EXPECT_THROW(environment.run("shop:price(1)"), script::ScriptError);
}

TEST_F(Script, LoadsModulesThroughItsLoaderOnly) {
  modules["main"] = "value = require('other')";
  modules["other"] = "return 5";
  environment.run("require 'main' assert(value == 5)");
  const auto message = [&](const char* text) {
    try {
      environment.run(text);
    } catch (const script::ScriptError& error) {
      return std::string(error.what());
    }
    return std::string();
  };
  EXPECT_NE(message("require 'unsigned'").find("unsigned has invalid signature!"), std::string::npos);
  EXPECT_NE(message("require 'missing'").find("no script 'missing'"), std::string::npos);
  EXPECT_NE(message("error('here')").find("chunk:1: here"), std::string::npos);
}

}  // namespace
