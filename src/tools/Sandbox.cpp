#include "tools/Sandbox.h"

#include <fcntl.h>
#include <spawn.h>
#include <sys/file.h>
#include <unistd.h>

#include <sstream>
#include <stdexcept>
#include <string>
#include <system_error>
#include <thread>
#include <vector>

#include "engine/device.h"
#include "engine/files.h"
#include "tools/standins/standins.h"

namespace {

struct Pipe {
  int read, write;
  Pipe() {
    int ends[2];
    if (pipe2(ends, O_CLOEXEC) != 0) throw std::runtime_error("can't create a pipe to the stand-in servers");
    read = ends[0];
    write = ends[1];
  }
};

std::string readLine(int file) {
  std::string line;
  for (char letter; read(file, &letter, 1) == 1 && letter != '\n';) line += letter;
  return line;
}

int openFile(const std::filesystem::path& path) {
  const int file = open(path.c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
  if (file < 0) throw std::system_error(errno, std::generic_category(), "can't write " + path.string());
  return file;
}

}  // namespace

// The servers' addresses are in a file that the servers keep locked. If a client can lock the file, no servers are running, so
// the client starts them.
Sandbox::Sandbox(const std::filesystem::path& data, const std::filesystem::path& package) : data_(data) {
  files::createFolder(data.string());
  present_ = openFile(data / "clients");
  flock(present_, LOCK_SH);  // marks this client as running; waits if another client is just ending the servers
  const int lock = openFile(data / "addresses");
  std::string addresses;
  if (flock(lock, LOCK_EX | LOCK_NB) == 0) {
    const bool emptied = ftruncate(lock, 0) == 0;
    addresses = start(lock, package);
    if (!emptied || pwrite(lock, (addresses + "\n").data(), addresses.size() + 1, 0) < 0)
      throw std::runtime_error("can't write to " + data.string());
  } else {
    for (int tries = 0; addresses.empty() && tries < 100; ++tries) {  // the servers may still be starting
      std::this_thread::sleep_for(std::chrono::milliseconds(tries > 0 ? 100 : 0));
      addresses = readLine(lock);
    }
  }
  close(lock);

  std::string address, chat, publisher, process;
  std::istringstream(addresses) >> address >> chat >> publisher >> process;
  if (process.empty()) throw std::runtime_error("the stand-in servers don't start");
  if (input_ < 0) {  // another client has started the servers
    input_ = open(("/proc/" + process + "/fd/0").c_str(), O_WRONLY | O_CLOEXEC);
    output_ = open(("/proc/" + process + "/fd/1").c_str(), O_RDONLY | O_CLOEXEC);
  }
  device().provide("ResourceServer", [address](const std::string&) { return address; });
  device().provide("ChatServer", [chat](const std::string&) { return chat; });
  standIns::install(publisher);
}

std::string Sandbox::start(int lock, const std::filesystem::path& package) {
  const auto program = std::filesystem::canonical("/proc/self/exe").parent_path() / "sandbox";
  std::vector<std::string> words{program, "--data", data_, "--login", "0", "--game", "0", "--resources", "0", "--attached"};
  if (!package.empty()) words.insert(words.end(), {"--package", package});
  std::vector<char*> arguments;
  for (auto& word : words) arguments.push_back(word.data());
  arguments.push_back(nullptr);

  const Pipe input, output;
  posix_spawn_file_actions_t files;
  posix_spawn_file_actions_init(&files);
  posix_spawn_file_actions_adddup2(&files, input.read, STDIN_FILENO);
  posix_spawn_file_actions_adddup2(&files, output.write, STDOUT_FILENO);
  posix_spawn_file_actions_adddup2(&files, lock, STDERR_FILENO + 1);
  posix_spawnattr_t apart;  // separate process group: Ctrl-C must not end the servers, because other clients may use them
  posix_spawnattr_init(&apart);
  posix_spawnattr_setflags(&apart, POSIX_SPAWN_SETPGROUP);
  pid_t process = 0;
  const int failure = posix_spawn(&process, program.c_str(), &files, &apart, arguments.data(), environ);
  posix_spawnattr_destroy(&apart);
  posix_spawn_file_actions_destroy(&files);
  close(input.read);
  close(output.write);
  input_ = input.write;
  output_ = output.read;
  return failure ? "" : readLine(output_) + " " + std::to_string(process);
}

// If no other client is running, waits until the servers have saved everything and released their lock.
Sandbox::~Sandbox() {
  close(input_);
  if (flock(present_, LOCK_EX | LOCK_NB) == 0) {
    const int lock = openFile(data_ / "addresses");
    flock(lock, LOCK_EX);
    // Clears the old addresses, because two clients may start next, and the second one would read them.
    [[maybe_unused]] const int failure = ftruncate(lock, 0);
    close(lock);
  }
  close(output_);
  close(present_);
}

void Sandbox::misbehave(const std::string& fault) {
  const auto line = fault + "\n";
  if (write(input_, line.data(), line.size()) != ssize_t(line.size()))
    throw std::runtime_error("the stand-in servers have ended");
  if (const auto problem = readLine(output_); !problem.empty()) throw std::runtime_error(problem);
}
