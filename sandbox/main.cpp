// Runs the stand-in servers.  sandbox --data DIR [--login PORT] [--game PORT] [--fault FAULT]...
// Each line on the standard input is a fault too, "half G2C_INFO_GETALL" for one: Fault.h has them all.
#include <csignal>
#include <cstdio>
#include <iostream>
#include <string_view>
#include <thread>
#include <vector>

#include "Server.h"

namespace {

int serve(int count, char** arguments) {
  Server::Settings settings{.folder = "sandbox-data", .loginPort = 12100, .gamePort = 12200};
  std::vector<Fault> faults;
  for (int i = 1; i < count; i += 2) {
    const std::string_view option = arguments[i];
    if (i + 1 == count) throw std::invalid_argument(std::string(option) + " needs a value");
    const std::string value = arguments[i + 1];
    if (option == "--data") settings.folder = value;
    else if (option == "--login") settings.loginPort = std::stoi(value);
    else if (option == "--game") settings.gamePort = std::stoi(value);
    else if (option == "--fault") faults.push_back(Fault::parse(value));
    else throw std::invalid_argument("unknown option " + std::string(option));
  }

  sigset_t ends;
  sigemptyset(&ends);
  for (const int signal : {SIGINT, SIGTERM, SIGHUP}) sigaddset(&ends, signal);
  pthread_sigmask(SIG_BLOCK, &ends, nullptr);

  Server server(settings);
  for (const auto& fault : faults) server.misbehave(fault);
  std::thread([&server] {
    for (std::string line; std::getline(std::cin, line);) try {
        if (!line.empty()) server.misbehave(Fault::parse(line));
      } catch (const std::exception& error) {
        std::cerr << error.what() << "\n";
      }
  }).detach();

  std::printf("login server on port %d, game server on port %d, data in %s\n", server.loginPort(), server.gamePort(),
              settings.folder.c_str());
  std::fflush(stdout);
  std::thread serving([&server] { server.run(); });
  int signal = 0;
  sigwait(&ends, &signal);
  server.stop();
  serving.join();
  std::_Exit(0);  // the other thread still waits for a line
}

}  // namespace

int main(int count, char** arguments) try {
  return serve(count, arguments);
} catch (const std::exception& error) {
  std::cerr << "sandbox: " << error.what() << "\n";
  return 1;
}
