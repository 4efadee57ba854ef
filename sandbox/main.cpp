// Runs the stand-in servers, which replace the game's real servers for playing and testing. When they are ready, prints the
// addresses of three servers: resources, chat, and the publisher's services. The resource server tells clients the address of the
// login server.
//
//   sandbox [--data DIR] [--login PORT] [--game PORT] [--resources PORT] [--package DIR] [--fault FAULT]... [--attached]
//
// Reads commands from standard input, one per line. Commands such as "half G2C_INFO_GETALL" simulate faults; Fault.h lists them.
// "sleep 3600" moves the servers' clock forward by an hour. With --attached the servers end when standard input is closed, for
// example because the program that started them has ended.
#include <unistd.h>

#include <atomic>
#include <chrono>
#include <csignal>
#include <iostream>
#include <string_view>
#include <thread>
#include <vector>

#include "ChatServer.h"
#include "PublisherServer.h"
#include "ResourceServer.h"
#include "Server.h"
#include "engine/date_time.h"
#include "engine/log.h"

namespace {

struct Options {
  Server::Settings servers{.folder = "sandbox-data", .loginPort = 12100, .gamePort = 12200};
  ResourceServer::Settings resources{.package = std::filesystem::canonical("/proc/self/exe").parent_path() / "package",
                                     .port = 12300};
  std::vector<Fault> faults;
  bool attached = false;
};

Options parse(const std::vector<std::string>& arguments) {
  Options options;
  for (std::size_t i = 0; i < arguments.size(); ++i) {
    const auto& name = arguments[i];
    if (name == "--attached") {
      options.attached = true;
      continue;
    }
    if (i + 1 == arguments.size()) throw std::invalid_argument(name + " is unknown, or needs a value");
    const auto& value = arguments[++i];
    if (name == "--data") options.servers.folder = value;
    else if (name == "--login") options.servers.loginPort = std::stoi(value);
    else if (name == "--game") options.servers.gamePort = std::stoi(value);
    else if (name == "--resources") options.resources.port = std::stoi(value);
    else if (name == "--package") options.resources.package = value;
    else if (name == "--fault") options.faults.push_back(Fault::parse(value));
    else throw std::invalid_argument("unknown option " + name);
  }
  return options;
}

std::atomic<std::int64_t> ahead = 0;  // milliseconds by which the servers' clock is ahead of the real time

void obey(Server& server, const std::string& line) {
  if (!line.starts_with("sleep ")) return server.misbehave(Fault::parse(line)).get();
  ahead += std::int64_t(std::stod(line.substr(6)) * 1000);
  server.catchUp().get();
}

void serve(Options options) {
  using namespace std::chrono;
  DateTime::useClock([] { return duration_cast<milliseconds>(system_clock::now().time_since_epoch()).count() + ahead; });
  sigset_t ends;
  sigemptyset(&ends);
  for (const int signal : {SIGINT, SIGTERM, SIGHUP}) sigaddset(&ends, signal);
  pthread_sigmask(SIG_BLOCK, &ends, nullptr);  // only sigwait() below receives these signals

  Server server(options.servers);
  options.resources.loginPort = server.loginPort();
  const ResourceServer resources(options.resources);
  const ChatServer chat(options.servers.folder / "chat.json");
  const PublisherServer publisher(options.servers.folder / "publisher.json");
  for (const auto& fault : options.faults) server.misbehave(fault);

  std::thread([&server, attached = options.attached] {
    for (std::string line; std::getline(std::cin, line);) {
      std::string problem;
      try {
        obey(server, line);
      } catch (const std::exception& error) {
        problem = error.what();
      }
      std::cout << problem << std::endl;  // one line after each command; empty if the command has succeeded
    }
    if (attached) kill(getpid(), SIGTERM);
  }).detach();
  std::thread serving([&server] { server.run(); });
  logs::info("login server on port {}, game server on port {}, data in {}", server.loginPort(), server.gamePort(),
             options.servers.folder.string());
  std::cout << resources.url() << ' ' << chat.url() << ' ' << publisher.url() << std::endl;

  int signal = 0;
  sigwait(&ends, &signal);
  server.stop();
  serving.join();
  std::_Exit(EXIT_SUCCESS);  // doesn't wait for the thread that reads standard input
}

}  // namespace

int main(int count, char** arguments) {
  try {
    serve(parse({arguments + 1, arguments + count}));
  } catch (const std::exception& error) {
    std::cerr << "sandbox: " << error.what() << '\n';
    return EXIT_FAILURE;
  }
}
