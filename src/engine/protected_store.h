#pragma once
// Stores passwords and tokens in an encrypted file. Other users of the device can't read the encryption key. Never log these
// secrets.
#include <functional>
#include <map>
#include <span>
#include <string>
#include <string_view>

class ProtectedStore {
public:
  ProtectedStore() { load(); }
  ~ProtectedStore();

  std::string get(std::string_view key) const;  // "" if the key is missing
  // Stores a secret. The encrypted file is written in the background; files::finishWriting() waits until it is complete.
  void set(std::string_view key, std::string secret);
  void remove(std::string_view key);
  void clear(std::span<const std::string_view> exceptions = {});

private:
  std::map<std::string, std::string, std::less<>> secrets_;

  void load();
  void save() const;
};

ProtectedStore& protectedStore();
