#pragma once
#include <string>

class LanguageManager {
public:
  static std::string GetTextByKey(const std::string& key);
};
