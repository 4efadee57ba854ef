// Replaces the system's function in the tests' program, to simulate networks that resolve names in other ways.
#include <dlfcn.h>
#include <netdb.h>

#include <chrono>
#include <string_view>
#include <thread>

extern "C" int getaddrinfo(const char* host, const char* port, const addrinfo* wanted, addrinfo** found) {
  const auto next = reinterpret_cast<decltype(&getaddrinfo)>(dlsym(RTLD_NEXT, "getaddrinfo"));
  const std::string_view name = host ? host : "";
  // This network has another address for each IPv4 server. Returns an address where no server listens, and then that of the local
  // host.
  if (name == "127.0.0.9") {
    if (const int error = next("127.0.0.8", port, wanted, found)) return error;
    return next("127.0.0.1", port, wanted, &(*found)->ai_next);
  }
  if (name == "unknown.test") {  // this network's name server doesn't answer
    std::this_thread::sleep_for(std::chrono::seconds(8));
    return EAI_AGAIN;
  }
  return next(host, port, wanted, found);
}
