/*
 * Runs the engine's HTTP client against a small server in the same process and checks answers,
 * errors, redirects, downloads, time limits and cancelled requests. The server answers on a thread
 * of its own, while answerTo() starts a task that awaits the transfer and steps the engine until
 * the answer is there. The end follows a fixed order: tasks, client connections, server, thread.
 */
#include "engine/http.h"

#include <httplib.h>

#include <chrono>
#include <thread>

#include "engine_fixture.h"
#include "silence_limit.h"

namespace {

class HttpTest : public WithEngine {
protected:
  HttpTest() {
    server.Get("/hello", [](const auto& request, auto& answer) {
      answer.set_content("hello " + request.get_header_value("token"), "text/plain");
    });
    server.Get("/slow", [](const auto&, auto&) { std::this_thread::sleep_for(std::chrono::milliseconds(400)); });
    server.Get("/moved", [](const auto&, auto& answer) { answer.set_redirect("/hello"); });
    server.Get("/large", [](const auto&, auto& answer) { answer.set_content(std::string(100'000, 'x'), "text/plain"); });
    const auto echo = [](const auto& request, auto& answer) {
      answer.set_content(request.method + " " + request.body + " " + request.get_header_value("Content-Type"), "text/plain");
    };
    server.Post("/echo", echo);
    server.Put("/echo", echo);
    server.Delete("/echo", echo);
    // The system chooses a free port, so several runs don't get in each other's way.
    address = "http://127.0.0.1:" + std::to_string(server.bind_to_any_port("127.0.0.1"));
    thread = std::thread([this] { server.listen_after_bind(); });
    while (!server.is_running()) std::this_thread::yield();
  }
  ~HttpTest() override {
    scope.end();
    restartEngine();  // closes the client's connections, so that the server can stop
    server.stop();
    thread.join();
  }

  HttpAnswer answerTo(HttpTransfer transfer) {
    std::optional<HttpAnswer> got;
    // The task gets what it needs as parameters, because a coroutine keeps those in its own frame,
    // but not the captures of a lambda.
    const auto wait = [](Scope&, HttpTransfer transfer, std::optional<HttpAnswer>& got) -> Task<> { got = co_await transfer; };
    (void)wait(scope, std::move(transfer), got);
    // Waits at least 2000 x 2 ms = 4 seconds before giving up, while the engine's clock advances
    // by the same 2 ms per step.
    for (int i = 0; i < 2000 && !got; ++i) {
      std::this_thread::sleep_for(std::chrono::milliseconds(2));
      engine().step(0.002);
    }
    return got.value_or(HttpAnswer{.transportError = "the test waited in vain"});
  }

  httplib::Server server;
  std::thread thread;
  std::string address;
  Scope scope;
};

TEST_F(HttpTest, DistinguishesHttpErrorsAndConnectionErrors) {
  const auto hello = answerTo(http().get(address + "/hello", {"token: abc"}));
  EXPECT_TRUE(hello.ok());
  EXPECT_EQ(hello.body, "hello abc");

  const auto missing = answerTo(http().get(address + "/none"));
  EXPECT_FALSE(missing.ok());
  // An error status is still an answer, so transportError stays empty. In the cases below no
  // answer arrives, and the status is 0.
  EXPECT_EQ(missing.status, 404);
  EXPECT_EQ(missing.transportError, "");
  EXPECT_NE(missing.error(), "");

  for (const auto& url : {std::string("http://127.0.0.1:1/"), std::string("file:///etc/passwd"), std::string("no address")}) {
    const auto failed = answerTo(http().get(url));
    EXPECT_EQ(failed.status, 0) << url;
    EXPECT_NE(failed.transportError, "") << url;
  }
  EXPECT_NE(answerTo(http().send({.url = address + "/slow", .timeout = 0.1})).transportError, "");
  EXPECT_NE(answerTo(http().get(address + "/hello", {"token: a\r\nother: b"})).transportError, "");
}

TEST_F(HttpTest, DoesntSendTokensToOtherServers) {
  EXPECT_EQ(answerTo(http().post(address + "/echo", "{1}")).body, "POST {1} application/json");
  EXPECT_EQ(answerTo(http().put(address + "/echo", "{2}")).body, "PUT {2} application/json");
  EXPECT_EQ(answerTo(http().remove(address + "/echo", "{}")).body, "DELETE {} application/json");
  // The server's answer exceeds the size limit.
  EXPECT_FALSE(answerTo(http().post(address + "/echo", std::string(5'000'000, ' '))).ok());
  // Without headers of its own a request follows the redirect. With a token it stops at the 302,
  // so the token isn't passed on to an address that the caller didn't name.
  EXPECT_EQ(answerTo(http().get(address + "/moved")).body, "hello ");
  EXPECT_EQ(answerTo(http().get(address + "/moved", {"token: abc"})).status, 302);
}

TEST_F(HttpTest, AFailedDownloadKeepsTheOldFile) {
  EXPECT_TRUE(answerTo(http().download(address + "/large", "a/large", 60, 100'000)).ok());
  EXPECT_EQ(files::read("a/large")->size(), 100'000u);
  // A limit that is one byte too low and an answer of 404 both fail, and both must leave the file
  // of 100,000 bytes alone.
  for (const auto& [path, limit] : {std::pair("/large", 99'999), {"/none", 0}}) {
    EXPECT_FALSE(answerTo(http().download(address + path, "a/large", 60, std::uint64_t(limit))).ok());
    EXPECT_EQ(files::read("a/large")->size(), 100'000u);
  }
  EXPECT_FALSE(answerTo(http().download(address + "/large", "../large")).ok());
  // The finished file must be the only entry in the folder; a failed download leaves no partial
  // file behind.
  EXPECT_EQ(std::distance(std::filesystem::directory_iterator(folder / "a"), {}), 1);
}

TEST_F(HttpTest, OnlyDownloadsMayBeSilentForLong) {
  server.Get("/limit", [](const auto& request, auto& answer) {
    answer.set_content(std::to_string(silenceLimit(request.local_port, request.remote_port)), "text/plain");
  });
  EXPECT_TRUE(answerTo(http().download(address + "/limit", "limit")).ok());
  EXPECT_EQ(files::read("limit"), "0");
  // The order matters: the limit belongs to the request, so it must change from a download to a
  // get and back again.
  EXPECT_EQ(answerTo(http().get(address + "/limit")).body, "30000");
  EXPECT_TRUE(answerTo(http().download(address + "/limit", "limit")).ok());
  EXPECT_EQ(files::read("limit"), "0");
}

TEST_F(HttpTest, AnUnresolvedNameDelaysNeitherOtherRequestsNorTheExit) {
  const auto begin = std::chrono::steady_clock::now();
  EXPECT_NE(answerTo(http().send({.url = "http://unknown.test/", .timeout = 0.1})).transportError, "");
  EXPECT_TRUE(answerTo(http().get(address + "/hello")).ok());
  // Nobody awaits this one. It has no answer yet when the engine restarts, and the restart must
  // not wait for it.
  const auto unanswered = http().get("http://unknown.test/");
  EXPECT_TRUE(answerTo(http().get(address + "/hello")).ok());
  restartEngine();
  EXPECT_LT(std::chrono::steady_clock::now() - begin, std::chrono::seconds(4));
}

TEST_F(HttpTest, ARequestEndsWithTheTaskThatAwaitsIt) {
  const auto wait = [](Scope&, std::string url, bool& heard) -> Task<> {
    (void)co_await http().get(url);
    heard = true;
  };
  bool heard = false;
  (void)wait(scope, address + "/hello", heard);
  scope.end();
  // Gives the cancelled request time to be answered, so a wrong wake-up would show in `heard`.
  EXPECT_TRUE(answerTo(http().get(address + "/hello")).ok());
  EXPECT_FALSE(heard);
  (void)wait(scope, address + "/slow", heard);
  restartEngine();  // must not wait for the server's slow answer
}

}  // namespace
