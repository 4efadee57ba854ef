#include "tools/Sandbox.h"

#include <fcntl.h>
#include <spawn.h>
#include <sys/file.h>
#include <sys/wait.h>
#include <unistd.h>

#include <sstream>
#include <stdexcept>
#include <string>
#include <thread>
#include <vector>

#include "engine/device.h"
#include "tools/standins/standins.h"

namespace {

struct Pipe {
  int read, write;
  Pipe() {
    int ends[2];
    if (pipe2(ends, O_CLOEXEC) != 0) throw std::runtime_error("no pipe to the stand-in servers");
    read = ends[0];
    write = ends[1];
  }
};

std::string readLine(int file) {
  std::string line;
  for (char letter; read(file, &letter, 1) == 1 && letter != '\n';) line += letter;
  return line;
}

}  // namespace

Sandbox::Sandbox(const std::filesystem::path& data, const std::filesystem::path& package) {
  std::filesystem::create_directories(data);
  lock_ = open((data / "addresses").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
  std::string addresses;
  if (flock(lock_, LOCK_EX | LOCK_NB) == 0) {
    const bool emptied = ftruncate(lock_, 0) == 0;
    addresses = start(data, package);
    if (!emptied || pwrite(lock_, (addresses + "\n").data(), addresses.size() + 1, 0) < 0)
      throw std::runtime_error("can't write to " + data.string());
  } else {
    for (int tries = 0; addresses.empty() && tries < 100; ++tries) {  // they may be starting
      std::this_thread::sleep_for(std::chrono::milliseconds(tries > 0 ? 100 : 0));
      addresses = readLine(lock_);
    }
  }
  std::string address, chat, publisher;
  std::istringstream(addresses) >> address >> chat >> publisher;
  if (address.empty()) throw std::runtime_error("the stand-in servers don't start");
  device().provide("ResourceServer", [address](const std::string&) { return address; });
  device().provide("ChatServer", [chat](const std::string&) { return chat; });
  standIns::install(publisher);
}

std::string Sandbox::start(const std::filesystem::path& data, const std::filesystem::path& package) {
  const auto program = std::filesystem::canonical("/proc/self/exe").parent_path() / "sandbox";
  std::vector<std::string> words{program, "--data", data, "--login", "0", "--game", "0", "--resources", "0", "--attached"};
  if (!package.empty()) words.insert(words.end(), {"--package", package});
  std::vector<char*> arguments;
  for (auto& word : words) arguments.push_back(word.data());
  arguments.push_back(nullptr);

  const Pipe input, output;
  posix_spawn_file_actions_t files;
  posix_spawn_file_actions_init(&files);
  posix_spawn_file_actions_adddup2(&files, input.read, STDIN_FILENO);
  posix_spawn_file_actions_adddup2(&files, output.write, STDOUT_FILENO);
  const int failure = posix_spawn(&process_, program.c_str(), &files, nullptr, arguments.data(), environ);
  posix_spawn_file_actions_destroy(&files);
  close(input.read);
  close(output.write);
  input_ = input.write;

  output_ = output.read;
  return failure ? "" : readLine(output_);
}

Sandbox::~Sandbox() {
  if (process_ > 0) {
    close(input_);
    waitpid(process_, nullptr, 0);
    close(output_);
  }
  close(lock_);
}

void Sandbox::misbehave(const std::string& fault) {
  if (process_ < 0) throw std::runtime_error("the stand-in servers obey the client that started them");
  const auto line = fault + "\n";
  if (write(input_, line.data(), line.size()) != ssize_t(line.size())) throw std::runtime_error("the stand-in servers are gone");
  readLine(output_);
}
