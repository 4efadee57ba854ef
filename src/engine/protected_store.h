#pragma once
// Passwords and tokens: encrypted, with a key that only this user of the device can read. Nothing of it is ever logged.
#include <functional>
#include <map>
#include <string>
#include <string_view>

class ProtectedStore {
public:
  ProtectedStore() { load(); }
  ~ProtectedStore();

  std::string get(std::string_view key) const;         // "" where there is none
  void set(std::string_view key, std::string secret);  // on the disk some milliseconds later, or after files::finishWriting()
  void remove(std::string_view key);
  void clear();

private:
  std::map<std::string, std::string, std::less<>> secrets_;

  void load();
  void save() const;
};

ProtectedStore& protectedStore();
