# Lists the constants of app/DispatcherName.h with their names, by which scripts know them.
set(header ${CMAKE_SOURCE_DIR}/src/app/DispatcherName.h)
set_property(DIRECTORY APPEND PROPERTY CMAKE_CONFIGURE_DEPENDS ${header})
file(READ ${header} text)
string(REGEX MATCHALL "constexpr char [^[]+" names "${text}")
list(TRANSFORM names REPLACE "constexpr char (.+)" "{\"\\1\", \\1},")
list(JOIN names "\n" text)
file(CONFIGURE OUTPUT ${CMAKE_BINARY_DIR}/generated/event_names.inc CONTENT "${text}\n")
