#include "tools/Sandbox.h"

#include <fcntl.h>
#include <spawn.h>
#include <sys/wait.h>
#include <unistd.h>

#include <sstream>
#include <stdexcept>
#include <string>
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

  std::string address, chat, publisher;
  std::istringstream(failure ? "" : readLine(output.read)) >> address >> chat >> publisher;
  output_ = output.read;
  if (address.empty()) throw std::runtime_error("the stand-in servers don't start: " + program.string());
  device().provide("ResourceServer", [address](const std::string&) { return address; });
  device().provide("ChatServer", [chat](const std::string&) { return chat; });
  standIns::install(publisher);
}

Sandbox::~Sandbox() {
  close(input_);
  waitpid(process_, nullptr, 0);
  close(output_);
}

void Sandbox::misbehave(const std::string& fault) {
  const auto line = fault + "\n";
  if (write(input_, line.data(), line.size()) != ssize_t(line.size())) throw std::runtime_error("the stand-in servers are gone");
  readLine(output_);
}
