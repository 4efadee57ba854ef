#include "engine/http.h"

#include <curl/curl.h>
#include <fmt/format.h>

#include <algorithm>
#include <atomic>
#include <cstdlib>
#include <map>
#include <mutex>
#include <optional>
#include <thread>
#include <utility>

#include "engine/engine.h"
#include "engine/files.h"
#include "engine/limit_silence.h"

constexpr std::uint64_t maxBytesInMemory = 4 << 20;

struct HttpTransfer::State {
  HttpRequest request;
  std::filesystem::path path;  // file that a download is saved to; empty for other requests
  std::weak_ptr<Waiting> waiting;
  std::atomic<bool> cancelled = false;
  std::atomic<std::uint64_t> received = 0, expected = 0;

  // --- used by the background thread until the answer is passed on
  std::shared_ptr<CURL> handle;
  std::shared_ptr<curl_slist> headers;
  std::optional<files::Draft> draft;
  std::uint64_t taken = 0;
  HttpAnswer answer;

  void prepare();
  void readStatus();
  void take(std::string_view bytes);
  void finish(CURLcode result);
  void handOver(std::shared_ptr<State> self);
};

namespace {

using State = HttpTransfer::State;

std::size_t onBody(char* bytes, std::size_t, std::size_t count, void* state) {
  auto& transfer = *static_cast<State*>(state);
  try {
    transfer.take({bytes, count});
    return count;
  } catch (const std::exception& error) {
    transfer.answer.transportError = error.what();
    return count + 1;  // returning a wrong number stops the transfer
  }
}

int onProgress(void* state, curl_off_t expected, curl_off_t received, curl_off_t, curl_off_t) {
  auto& transfer = *static_cast<State*>(state);
  transfer.expected = std::uint64_t(expected);
  transfer.received = std::uint64_t(received);
  return transfer.cancelled;
}

int onSocket(void*, curl_socket_t socket, curlsocktype) {
  limitSilence(socket);
  return CURL_SOCKOPT_OK;
}

std::string direct() {  // hosts that need no proxy: this machine, and those in the environment variable no_proxy
  const char* others = std::getenv("no_proxy");
  return std::string("localhost,127.0.0.1,::1") + (others ? std::string(",") + others : "");
}

}  // namespace

// --- one transfer -----------------------------------------------------------------------------------------------------

void State::prepare() {
  handle = {curl_easy_init(), curl_easy_cleanup};
  const auto set = [this](CURLoption option, auto value) { curl_easy_setopt(handle.get(), option, value); };
  set(CURLOPT_PRIVATE, this);
  set(CURLOPT_URL, request.url.c_str());
  set(CURLOPT_PROTOCOLS_STR, "http,https");
  set(CURLOPT_NOPROXY, direct().c_str());
  set(CURLOPT_NOSIGNAL, 1L);

  if (request.method != "GET") {
    set(CURLOPT_CUSTOMREQUEST, request.method.c_str());
    set(CURLOPT_POSTFIELDS, request.body.c_str());
    set(CURLOPT_POSTFIELDSIZE_LARGE, curl_off_t(request.body.size()));
    request.headers.push_back("Content-Type: application/json");
  }
  for (const auto& header : request.headers) {
    auto* list = curl_slist_append(headers.get(), header.c_str());
    if (!headers) headers = {list, curl_slist_free_all};
  }
  set(CURLOPT_HTTPHEADER, headers.get());
  // Requests with headers don't follow redirects, because a header may contain a token that only this server may see.
  set(CURLOPT_FOLLOWLOCATION, long(request.headers.empty()));
  set(CURLOPT_MAXREDIRS, 10L);

  // Includes the TLS handshake, for which a crowded server may need long. Downloads have a shorter limit, because limitSilence()
  // doesn't end their attempts to connect through a dead network.
  set(CURLOPT_CONNECTTIMEOUT, path.empty() ? 60L : 20L);
  set(CURLOPT_QUICK_EXIT, 1L);  // otherwise, a request that ends early blocks this thread until the server's name is resolved
  // Notices dead connections early. Downloads may be silent for longer, because they delay one another on a slow line.
  if (path.empty()) {
    set(CURLOPT_SOCKOPTFUNCTION, onSocket);
    set(CURLOPT_TCP_KEEPALIVE, 1L);  // limitSilence() has an effect only if the waiting request sends something
    set(CURLOPT_TCP_KEEPIDLE, 10L);
    set(CURLOPT_TCP_KEEPINTVL, 10L);
  }
  set(CURLOPT_TIMEOUT_MS, long(request.timeout * 1000));
  // The transfer fails after 60 seconds with hardly any data, for example if a phone has lost its network.
  set(CURLOPT_LOW_SPEED_LIMIT, 100L);
  set(CURLOPT_LOW_SPEED_TIME, 60L);

  set(CURLOPT_WRITEFUNCTION, onBody);
  set(CURLOPT_WRITEDATA, this);
  set(CURLOPT_XFERINFOFUNCTION, onProgress);
  set(CURLOPT_XFERINFODATA, this);
  set(CURLOPT_NOPROGRESS, 0L);
}

void State::readStatus() {
  long status = 0;
  curl_easy_getinfo(handle.get(), CURLINFO_RESPONSE_CODE, &status);
  answer.status = int(status);
}

void State::take(std::string_view bytes) {
  readStatus();
  const bool toFile = !path.empty() && answer.ok();
  const auto limit = request.limit ? request.limit : toFile ? std::uint64_t(-1) : maxBytesInMemory;
  if (toFile && !draft) draft.emplace(path);
  taken += bytes.size();
  if (taken > limit) throw std::runtime_error(fmt::format("the answer is longer than {} bytes", limit));
  toFile ? draft->write(bytes) : void(answer.body += bytes);
}

void State::finish(CURLcode result) {
  readStatus();
  if (result != CURLE_OK && answer.transportError.empty()) answer.transportError = curl_easy_strerror(result);
  if (!path.empty() && answer.ok()) try {
      if (!draft) draft.emplace(path);  // creates an empty file if the answer has no body
      draft->finish();
    } catch (const std::exception& error) {
      answer.transportError = error.what();
    }
  draft.reset();
  handle = nullptr;
}

void State::handOver(std::shared_ptr<State> self) {
  engine().post([self = std::move(self)] {
    const auto waiting = self->waiting.lock();
    if (!waiting) return;
    waiting->done = true;
    waiting->answer(std::move(self->answer));
  });
}

HttpTransfer::HttpTransfer(std::shared_ptr<State> state, std::shared_ptr<Waiting> waiting)
    : state_(std::move(state)), waiting_(std::move(waiting)) {}

HttpTransfer::~HttpTransfer() {
  if (state_) state_->cancelled = true;
}

float HttpTransfer::progress() const {
  const auto expected = state_->expected.load();
  return expected ? std::min(1.0f, float(state_->received) / float(expected)) : 0;
}

std::string HttpAnswer::error() const {
  if (!transportError.empty()) return transportError;
  return ok() ? "" : fmt::format("the server answered with the status {}", status);
}

// --- the thread that runs the transfers -------------------------------------------------------------------------------

class Http::Worker {
public:
  ~Worker() {
    thread_.request_stop();
    curl_multi_wakeup(all_.get());
    thread_.join();
  }

  void begin(std::shared_ptr<State> transfer) {
    {
      const std::lock_guard lock(lock_);
      fresh_.push_back(std::move(transfer));
    }
    curl_multi_wakeup(all_.get());
  }

private:
  const std::shared_ptr<CURLM> all_{curl_multi_init(), curl_multi_cleanup};
  std::map<CURL*, std::shared_ptr<State>> running_;
  std::mutex lock_;
  std::vector<std::shared_ptr<State>> fresh_;
  std::jthread thread_{[this](std::stop_token stop) { run(stop); }};

  void run(std::stop_token stop) {
    while (!stop.stop_requested()) {
      beginFresh();
      int count = 0;
      curl_multi_perform(all_.get(), &count);
      while (const CURLMsg* message = curl_multi_info_read(all_.get(), &count))
        if (message->msg == CURLMSG_DONE) end(message->easy_handle, message->data.result);
      curl_multi_poll(all_.get(), nullptr, 0, 1000, nullptr);
    }
    while (!running_.empty()) end(running_.begin()->first, CURLE_ABORTED_BY_CALLBACK);
  }

  void beginFresh() {
    std::vector<std::shared_ptr<State>> fresh;
    {
      const std::lock_guard lock(lock_);
      fresh.swap(fresh_);
    }
    for (auto& transfer : fresh) {
      transfer->prepare();
      curl_multi_add_handle(all_.get(), transfer->handle.get());
      running_.emplace(transfer->handle.get(), transfer);
    }
  }

  void end(CURL* handle, CURLcode result) {
    const auto transfer = running_.extract(handle).mapped();
    curl_multi_remove_handle(all_.get(), handle);
    transfer->finish(result);
    transfer->handOver(transfer);
  }
};

Http::Http() {
  static const auto started = curl_global_init(CURL_GLOBAL_DEFAULT);
  if (started != CURLE_OK) logs::error("the network library doesn't start: {}", curl_easy_strerror(started));
}

Http::~Http() = default;

Http& http() { return engine().service<Http>(); }

HttpTransfer Http::send(HttpRequest request) {
  auto waiting = std::make_shared<HttpTransfer::Waiting>();
  auto state = std::make_shared<State>();
  state->waiting = waiting;
  state->request = std::move(request);
  try {
    // Headers and file names may come from servers, so they are checked.
    if (std::ranges::any_of(state->request.headers,
                            [](const auto& header) { return header.find_first_of("\r\n") != header.npos; }))
      throw std::runtime_error("a header must not contain a line break");
    if (!state->request.file.empty()) state->path = files::at(state->request.file);
    auto& worker = state->path.empty() ? requests_ : downloads_;
    if (!worker) worker = std::make_unique<Worker>();
    worker->begin(state);
  } catch (const std::exception& error) {
    state->answer.transportError = error.what();
    state->handOver(state);
  }
  return {std::move(state), std::move(waiting)};
}

HttpTransfer Http::get(std::string url, Headers headers) { return send({.url = std::move(url), .headers = std::move(headers)}); }
HttpTransfer Http::post(std::string url, std::string json, Headers headers) {
  return send({.url = std::move(url), .method = "POST", .body = std::move(json), .headers = std::move(headers)});
}
HttpTransfer Http::put(std::string url, std::string json, Headers headers) {
  return send({.url = std::move(url), .method = "PUT", .body = std::move(json), .headers = std::move(headers)});
}
HttpTransfer Http::remove(std::string url, std::string json, Headers headers) {
  return send({.url = std::move(url), .method = "DELETE", .body = std::move(json), .headers = std::move(headers)});
}
HttpTransfer Http::download(std::string url, std::string file, double timeout, std::uint64_t limit) {
  return send({.url = std::move(url), .timeout = timeout, .file = std::move(file), .limit = limit});
}
