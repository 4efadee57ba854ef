#pragma once
// Sends HTTP requests in the background:
//
//   const auto answer = co_await http().get(url);
//   if (!answer.ok()) co_return retry(answer.error());
//
// Answers arrive on the main thread. Destroying an HttpTransfer cancels the request, for example when the task that awaits it is
// destroyed.
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "engine/task.h"

struct HttpRequest {
  std::string url, method = "GET", body;
  std::vector<std::string> headers;  // "name: value"
  double timeout = 0;                // maximum duration in seconds; 0: unlimited, unless hardly any data arrives
  std::string file;                  // a file in the data folder, which receives the body of a successful answer
  std::uint64_t limit = 0;           // maximum size of the body in bytes; 0: unlimited when saved to `file`, otherwise 4 MB
};

struct HttpAnswer {
  int status = 0;  // HTTP status; 0 if no server answered
  std::string body;
  std::string transportError;  // error of the transfer, such as a timeout; empty if there was none

  bool ok() const { return transportError.empty() && status / 100 == 2; }
  std::string error() const;  // describes the failure; empty after a success
};

class HttpTransfer {
public:
  struct State;
  struct Waiting {
    Answer<HttpAnswer> answer;
    bool done = false;
  };

  HttpTransfer(std::shared_ptr<State> state, std::shared_ptr<Waiting> waiting);
  ~HttpTransfer();
  HttpTransfer(HttpTransfer&&) = default;
  HttpTransfer& operator=(HttpTransfer&&) = delete;

  bool done() const { return waiting_->done; }
  float progress() const;  // 0 to 1; 0 while the length of the body is unknown
  auto operator co_await() const { return waiting_->answer.later(); }

private:
  std::shared_ptr<State> state_;  // shared with the background thread
  std::shared_ptr<Waiting> waiting_;
};

class Http {
public:
  using Headers = std::vector<std::string>;

  Http();
  ~Http();

  HttpTransfer get(std::string url, Headers headers = {});
  HttpTransfer post(std::string url, std::string json, Headers headers = {});
  HttpTransfer put(std::string url, std::string json, Headers headers = {});
  HttpTransfer remove(std::string url, std::string json, Headers headers = {});  // sends a DELETE request
  HttpTransfer download(std::string url, std::string file, double timeout = 0, std::uint64_t limit = 0);
  HttpTransfer send(HttpRequest request);

private:
  class Worker;
  std::unique_ptr<Worker> requests_, downloads_;  // with connections of their own, because their limits for silence differ
};

Http& http();
