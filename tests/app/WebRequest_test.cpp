// Tests the web requests of scripts.
#include <httplib.h>

#include <thread>

#include "app_fixture.h"
#include "engine/script/stack.h"
#include "resources/LuaScriptManager.h"

namespace {

// Runs a real HTTP server in its own thread, while the scripts and the engine are driven from the
// thread of the test. Scripts report through the global table `heard`.
class WebRequests : public WithApp {
protected:
  WebRequests() {
    server.Get("/news", [](const auto&, auto& answer) { answer.set_content("新闻", "text/plain"); });
    // The port is bound before the thread starts, so the address is known here and can be handed
    // to the scripts.
    address = "http://127.0.0.1:" + std::to_string(server.bind_to_any_port("127.0.0.1"));
    thread = std::thread([this] { server.listen_after_bind(); });
    while (!server.is_running()) std::this_thread::yield();
    lua.Init();
    lua.mLuaEnv->run("heard = {} address = '" + address + "'");
  }
  // The thread must be joined before its member is destroyed, otherwise std::terminate ends the
  // whole test program. It returns from listening only after stop().
  ~WebRequests() override {
    lua.mLuaEnv->forget();
    restartEngine();  // closes the client's connections, so that the server can stop
    server.stop();
    thread.join();
  }

  // Returns what the scripts have added to the table `heard`, once it has `count` entries or after two seconds.
  std::vector<std::string> heard(std::size_t count) {
    std::vector<std::string> all;
    for (int i = 0; i < 1000 && all.size() < count; ++i) {
      std::this_thread::sleep_for(std::chrono::milliseconds(2));
      engine().step(0.002);
      // This pushes the table onto the Lua stack, and the pop below removes it. Without the pop,
      // each round would leave one more value there.
      lua_getglobal(lua.mLuaEnv->state(), "heard");
      all = script::read<std::vector<std::string>>(lua.mLuaEnv->state(), -1);
      lua_pop(lua.mLuaEnv->state(), 1);
    }
    return all;
  }

  LuaScriptManager& lua = MainManager::Lua();
  httplib::Server server;
  std::thread thread;
  std::string address;
};

TEST_F(WebRequests, PassTheAnswerOrTheProblemToTheScript) {
  // Lua can't join nil to a text, so after a success `problem` must be an empty text.
  lua.mLuaEnv->run("WebRequest.Get(address .. '/news', function(text, problem) table.insert(heard, text .. problem) end)");
  EXPECT_EQ(heard(1), std::vector<std::string>{"新闻"});
  lua.mLuaEnv->run(R"(
    WebRequest.Get(address .. "/none", function(text, problem) table.insert(heard, tostring(text) .. problem) end))");
  EXPECT_EQ(heard(2).back(), "nilthe server answered with the status 404");
  EXPECT_THROW(lua.mLuaEnv->run("WebRequest.Get(address)"), script::ScriptError);
}

TEST_F(WebRequests, EndWhenScriptsAreReloaded) {
  lua.mLuaEnv->run("WebRequest.Get(address .. '/news', function() table.insert(heard, 'old') end)");
  // No frame has run yet, so the first request is still pending here. The globals `address` and
  // `heard` survive the reload, as the next script uses them, but the old callback must not run
  // any more.
  lua.ReInit();
  lua.mLuaEnv->run("WebRequest.Get(address .. '/news', function() table.insert(heard, 'new') end)");
  EXPECT_EQ(heard(1), std::vector<std::string>{"new"});
}

}  // namespace
