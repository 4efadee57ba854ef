// Web requests for scripts:
//
//   WebRequest.Get("https://example.com/news.txt", function(text, problem)
//     if not text then return UTLog.Warn(problem) end
//     ...
//   end)
//
// If the request fails, `text` is nil, and `problem` describes the failure. If the scripts are reloaded before the answer
// arrives, the request ends without a call.
#include "engine/http.h"
#include "engine/script/environment.h"
#include "engine/script/table.h"

namespace {

using PageCallback = std::function<void(std::optional<std::string> text, std::string problem)>;

Task<> receivePage(Scope&, HttpTransfer transfer, PageCallback received) {
  auto answer = co_await transfer;
  received(answer.ok() ? std::optional(std::move(answer.body)) : std::nullopt, answer.error());
}

void requestPage(std::string url, PageCallback received) {
  if (!received) throw script::ScriptError("WebRequest.Get: the second argument must be a function");
  receivePage(script::Environment::scope(), http().get(std::move(url)), std::move(received));
}

const script::Table<void> webRequests{"WebRequest", {{"Get", &requestPage}}};

}  // namespace
