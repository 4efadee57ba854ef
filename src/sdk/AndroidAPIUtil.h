#pragma once
// Calls methods of the Android activity. If a call fails, logs the error and returns an empty text.
#include <string>
#include <string_view>

#include "engine/device.h"
#include "sdk/record_json.h"

namespace AndroidAPIUtil {

template <class Record>
void CallAndroidMethod(std::string_view methodName, const Record& argument) {
  device().call(methodName, recordJson::write(argument));
}

inline std::string GetAndroidMethodValue(std::string_view methodName) { return device().call(methodName); }

}  // namespace AndroidAPIUtil
