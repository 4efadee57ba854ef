#pragma once
// The phone that the game runs on. call("Name") returns the value of "Name" in content/build.json, unless provide() has set a
// function for this name.
#include <functional>
#include <map>
#include <string>
#include <string_view>

class Device {
public:
  Device();

  enum class Platform { Android, Ios };
  Platform platform() const;
  std::string uniqueId() const;    // identifies this installation; stored in the file device.id
  bool hasScreenKeyboard() const;  // false on computers, for example
  void quit() const;

  // Calls a method of the phone. If the method is missing or fails, logs the problem and returns an empty text.
  using Method = std::function<std::string(const std::string& argument)>;
  std::string call(std::string_view method, const std::string& argument = "") const;
  void provide(std::string method, Method run) { methods_[std::move(method)] = std::move(run); }

  void openUrl(const std::string& url) const { browser(url); }
  std::function<void(const std::string& url)> browser;  // opens a web page; tests replace it

private:
  std::map<std::string, Method, std::less<>> methods_;
  mutable std::string id_;  // uniqueId(), cached so that it stays the same even if its file can't be written
};

Device& device();
