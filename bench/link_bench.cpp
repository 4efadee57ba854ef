// Measures how many messages per second the client can send, receive and handle over loopback. For comparison, also
// measures plain sockets that send the same bytes.
#include <benchmark/benchmark.h>

#include <asio.hpp>
#include <thread>

#include "app/AppMain.h"
#include "net/Handlers.h"
#include "net/send.h"
#include "protocol/social/Friend.h"

namespace {

using asio::ip::tcp;

constexpr int batch = 100;

G2C_Friend_List friends() {
  G2C_Friend_List list;
  for (int i = 0; i < 20; ++i) list.ListItem.push_back({.Uid = i, .Name = "some friend", .Signature = "hello"});
  return list;
}

// A server that sends all bytes back to its only client.
class Echo {
public:
  // Port 0 lets the system choose a free port, which port() then returns. The acceptor already
  // listens when the thread starts, so a client can connect at once. This relies on thread_ being
  // declared after io_ and acceptor_.
  Echo() : acceptor_(io_, {asio::ip::address_v4::loopback(), 0}), thread_([this] { run(); }) {}
  // Waits until run() returns, which happens only after a client has connected and its connection
  // has ended. The client's socket must therefore be closed before the Echo is destroyed;
  // plainSockets ensures this by declaring its socket after the Echo.
  ~Echo() { thread_.join(); }
  int port() const { return acceptor_.local_endpoint().port(); }

private:
  asio::io_context io_;
  tcp::acceptor acceptor_;
  std::thread thread_;

  void run() {
    auto socket = acceptor_.accept();
    socket.set_option(tcp::no_delay(true));
    std::vector<char> bytes(65'536);
    // With an error code, read_some returns 0 at the end of the connection instead of throwing,
    // and that ends the loop.
    asio::error_code error;
    while (const auto size = socket.read_some(asio::buffer(bytes), error)) asio::write(socket, asio::buffer(bytes, size), error);
  }
};

void plainSockets(benchmark::State& state) {
  Echo echo;
  asio::io_context io;
  tcp::socket socket(io);
  socket.connect({asio::ip::address_v4::loopback(), asio::ip::port_type(echo.port())});
  socket.set_option(tcp::no_delay(true));
  const auto frame = Codec<G2C_Friend_List>::encode(friends());
  const auto bytes = frame.frame();
  std::vector<std::byte> received(bytes.size());
  for (auto _ : state) {
    // Sends in a second thread while this one reads. If one thread sent the whole batch first, the
    // buffers in both directions could fill up, and client and server would wait for each other.
    std::thread sending([&] {
      for (int i = 0; i < batch; ++i) asio::write(socket, asio::buffer(bytes.data(), bytes.size()));
    });
    for (int i = 0; i < batch; ++i) asio::read(socket, asio::buffer(received));
    sending.join();
  }
  state.SetItemsProcessed(state.iterations() * batch);
}
// Uses elapsed time, because much of the work happens in other threads, which the CPU time of the
// main thread doesn't include.
BENCHMARK(plainSockets)->UseRealTime();

int handled = 0;
const Handlers handlers{"LinkBench", {on<G2C_Friend_List>("_list", [](const auto&) { ++handled; })}};

void linkAndHandlers(benchmark::State& state) {
  AppMain::mode = AppMode::Release;  // disables most log messages, as in the released game
  const auto message = friends();
  Echo echo;
  Handlers::install("LinkBench");
  NetWrapper::SetIP("127.0.0.1");
  NetWrapper::SetCPort(echo.port());
  NetWrapper::ConnectServer();
  while (!NetWrapper::IsSocketConnected()) NetWrapper::OnDispatcher();
  for (auto _ : state) {
    // Must be reset before the first send, because the loop below runs until the handler has
    // counted all 100 echoed messages.
    handled = 0;
    for (int i = 0; i < batch; ++i) send(message);
    while (handled < batch) NetWrapper::OnDispatcher();
  }
  state.SetItemsProcessed(state.iterations() * batch);
  NetWrapper::ClearNetSocket();
}
BENCHMARK(linkAndHandlers)->UseRealTime();

}  // namespace
