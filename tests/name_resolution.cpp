// Replaces the system's name resolution in the tests' program, to simulate other networks.
#include <dlfcn.h>
#include <netdb.h>

#include <chrono>
#include <string_view>
#include <thread>

extern "C" int getaddrinfo(const char* host, const char* port, const addrinfo* wanted, addrinfo** found) {
  static const auto next = reinterpret_cast<decltype(&getaddrinfo)>(dlsym(RTLD_NEXT, "getaddrinfo"));
  const std::string_view name = host ? host : "";
  // A network that has another address for each IPv4 server: returns an address where no server listens, and then that of the
  // local host.
  if (name == "127.0.0.9") {
    if (const int error = next("127.0.0.8", port, wanted, found)) return error;
    return next("127.0.0.1", port, wanted, &(*found)->ai_next);
  }
  // A network in which a name is only given up after 8 seconds.
  if (name == "unknown.test") {
    std::this_thread::sleep_for(std::chrono::seconds(8));
    return EAI_AGAIN;
  }
  return next(host, port, wanted, found);
}
