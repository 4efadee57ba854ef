#pragma once
// The phone around the game. What its native side would answer stands in content/build.json, a text for each name.
#include <functional>
#include <map>
#include <string>
#include <string_view>

class Device {
public:
  Device();

  enum class Platform { Android, Ios };
  Platform platform() const;
  std::string uniqueId() const;  // of this installation, the same at every start
  void quit() const;

  // Calls the native side. A method that is missing or fails is logged, and answers nothing.
  using Method = std::function<std::string(const std::string& argument)>;
  std::string call(std::string_view method, const std::string& argument = "") const;
  void provide(std::string method, Method run) { methods_[std::move(method)] = std::move(run); }

  void openUrl(const std::string& url) const { browser(url); }
  std::function<void(const std::string& url)> browser;  // runs without a display only note the address

private:
  std::map<std::string, Method, std::less<>> methods_;
  mutable std::string id_;  // read once: on a full disk it can't be saved
};

Device& device();
