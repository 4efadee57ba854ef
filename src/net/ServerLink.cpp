#include "net/ServerLink.h"

#include <array>
#include <asio.hpp>
#include <chrono>
#include <cstring>
#include <list>
#include <mutex>
#include <thread>
#include <utility>

#include "engine/limit_silence.h"

namespace {

using asio::ip::tcp;

// Returns the asio context of the background thread, which serves all connections. The context is never destroyed, because a
// ServerLink that is destroyed at program exit still uses it to close its connection.
asio::io_context& background() {
  static auto& context = *[] {
    auto* made = new asio::io_context(1);
    std::thread([made] {
      const auto work = asio::make_work_guard(*made);
      made->run();
    }).detach();
    return made;
  }();
  return context;
}

constexpr std::chrono::seconds longestResolution{30}, longestConnect{10};  // the system's own timeouts can be much longer
constexpr std::size_t mostWaiting = 4'000'000;  // if poll() has more bytes than this to fetch, receiving pauses

}  // namespace

struct ServerLink::Socket : std::enable_shared_from_this<Socket> {
  // --- only used by the background thread
  tcp::socket socket{background()};
  std::list<tcp::socket> attempts;  // connect to different addresses of the server; the first that succeeds becomes `socket`
  std::size_t running = 0;          // number of attempts and name resolutions that haven't ended yet
  asio::error_code failure;         // why the latest of them failed
  tcp::resolver resolver{background()};
  asio::steady_timer connectTimeout{background()}, dataPause{background()};
  std::vector<NetBitStream> waiting, writing;
  std::array<std::byte, 65'536> chunk;
  bool closed = false;

  // --- shared by both threads
  std::mutex lock;
  State state = State::Connecting;
  std::string reason;
  std::vector<std::byte> received;
  bool paused = false;

  // Networks without IPv4 have another address for each IPv4 server, which the system's name resolution knows. So this function
  // tries the given address and the resolved ones at the same time. If the given address works, the connection doesn't wait for a
  // slow resolution.
  void connect(const tcp::endpoint& server) {
    limitTime(longestResolution);
    running = 1;
    attempt(server);
    resolver.async_resolve(server.address().to_string(), "", [self = shared_from_this(), server](const auto& error, auto found) {
      if (self->closed || self->socket.is_open()) return;
      self->limitTime(longestConnect);
      for (const tcp::endpoint each : found)
        if (each.address() != server.address()) self->attempt({each.address(), server.port()});
      self->failed(error);
    });
  }

  void limitTime(std::chrono::seconds longest) {
    connectTimeout.expires_after(longest);
    connectTimeout.async_wait([self = shared_from_this()](const asio::error_code& error) {
      if (!error && !self->closed && !self->socket.is_open()) self->end(asio::error::timed_out);
    });
  }

  void attempt(const tcp::endpoint& server) {
    ++running;
    auto& candidate = attempts.emplace_back(background());
    candidate.async_connect(server, [self = shared_from_this(), &candidate](const asio::error_code& error) {
      if (self->closed || self->socket.is_open()) return;
      if (error) return self->failed(error);
      self->socket = std::move(candidate);
      self->connected();
    });
  }

  void failed(const asio::error_code& error) {
    if (error) failure = error;
    if (--running == 0) end(failure);
  }

  void connected() {
    attempts.clear();
    resolver.cancel();
    connectTimeout.cancel();
    asio::error_code ignored;
    socket.set_option(tcp::no_delay(true), ignored);
    limitSilence(socket.native_handle());
    {
      const std::lock_guard hold(lock);
      state = State::Connected;
    }
    receive();
    write();
  }

  void receive() {
    socket.async_read_some(asio::buffer(chunk), [self = shared_from_this()](const asio::error_code& error, std::size_t size) {
      if (self->closed) return;
      if (error) return self->end(error);
      self->allowSilence();
      {
        const std::lock_guard hold(self->lock);
        self->received.insert(self->received.end(), self->chunk.begin(), self->chunk.begin() + std::ptrdiff_t(size));
        self->paused = self->received.size() > mostWaiting;
        if (self->paused) return;
      }
      self->receive();
    });
  }

  // Lifts the limit for silence while data arrive. On a slow line, the server's confirmations wait behind these data, so they can
  // take minutes.
  void allowSilence() {
    limitSilence(socket.native_handle(), 0);
    dataPause.expires_after(std::chrono::seconds(10));
    dataPause.async_wait([self = shared_from_this()](const asio::error_code& error) {
      if (!error && !self->closed) limitSilence(self->socket.native_handle());
    });
  }

  // Sends all waiting messages in one write. Only one write runs at a time. Until the connection is open, messages wait.
  void write() {
    if (!writing.empty() || waiting.empty() || !socket.is_open()) return;
    writing.swap(waiting);
    std::vector<asio::const_buffer> buffers;
    for (const auto& frame : writing) buffers.emplace_back(asio::buffer(frame.frame().data(), frame.frame().size()));
    asio::async_write(socket, buffers, [self = shared_from_this()](const asio::error_code& error, std::size_t) {
      if (self->closed) return;
      if (error) return self->end(error);
      self->writing.clear();
      self->write();
    });
  }

  void end(const asio::error_code& error) {
    close();
    const std::lock_guard hold(lock);
    state = State::Ended;
    reason = error == asio::error::eof ? "the server has closed the connection" : error.message();
  }

  void close() {
    closed = true;
    attempts.clear();
    resolver.cancel();
    connectTimeout.cancel();
    dataPause.cancel();
    asio::error_code ignored;
    socket.shutdown(socket.shutdown_both, ignored);
    socket.close(ignored);
  }
};

ServerLink::ServerLink(const std::string& ip, int port) : socket_(std::make_shared<Socket>()) {
  if (port < 1 || port > 65'535) throw std::invalid_argument("there is no port " + std::to_string(port));
  const tcp::endpoint server(asio::ip::make_address(ip), asio::ip::port_type(port));
  asio::post(background(), [socket = socket_, server] { socket->connect(server); });
}

ServerLink::~ServerLink() { end(""); }

void ServerLink::send(NetBitStream frame) {
  asio::post(background(), [socket = socket_, frame = std::move(frame)]() mutable {
    if (socket->closed) return;
    socket->waiting.push_back(std::move(frame));
    socket->write();
  });
}

void ServerLink::poll() {
  if (ended()) return;
  received_.erase(received_.begin(), received_.begin() + std::ptrdiff_t(read_));
  read_ = 0;
  const std::lock_guard hold(socket_->lock);
  if (received_.empty()) received_.swap(socket_->received);
  else received_.insert(received_.end(), socket_->received.begin(), socket_->received.end());
  socket_->received.clear();
  state_ = socket_->state;
  reason_ = socket_->reason;
  if (std::exchange(socket_->paused, false)) asio::post(background(), [socket = socket_] { socket->receive(); });
}

// Each message starts with the length of its body.
std::optional<std::vector<std::byte>> ServerLink::next() {
  const auto left = std::span(received_).subspan(read_);
  std::int32_t length = 0;
  if (left.size() < sizeof length) return {};
  std::memcpy(&length, left.data(), sizeof length);
  if (length < 0 || length > longestBody) {
    end("the server has sent a message of " + std::to_string(length) + " bytes");
    return {};
  }
  const auto size = sizeof length + std::size_t(length);
  if (left.size() < size) return {};
  read_ += size;
  return std::vector(left.begin() + sizeof length, left.begin() + std::ptrdiff_t(size));
}

void ServerLink::end(std::string reason) {
  state_ = State::Ended;
  reason_ = std::move(reason);
  asio::post(background(), [socket = socket_] { socket->close(); });
}
