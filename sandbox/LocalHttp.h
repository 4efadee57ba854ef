#pragma once
// An HTTP server on loopback with its own threads. In a class, declare it after the members that its request handlers use.
// Then its destructor runs first, and waits for these handlers.
#include <httplib.h>

#include <stdexcept>
#include <string>
#include <thread>

class LocalHttp {
public:
  explicit LocalHttp(int port = 0) : port_(port ? port : server.bind_to_any_port("127.0.0.1")) {
    if (port && !server.bind_to_port("127.0.0.1", port))
      throw std::runtime_error("the port " + std::to_string(port) + " is already in use");
    server.set_keep_alive_max_count(1);  // closes each connection after one answer, because an idle one blocks a thread
  }
  ~LocalHttp() { server.stop(); }

  httplib::Server server;
  std::string url() const { return "http://127.0.0.1:" + std::to_string(port_) + "/"; }

  void listen() {  // starts the server; call it after registering all request handlers
    thread_ = std::jthread([this] { server.listen_after_bind(); });
    while (!server.is_running()) std::this_thread::yield();
  }

private:
  int port_;
  std::jthread thread_;
};
