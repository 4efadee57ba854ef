#pragma once
#include <netinet/in.h>
#include <netinet/tcp.h>
#include <sys/socket.h>

constexpr int longestSilence = 30;  // seconds

// Ends the connection if the server's system doesn't confirm sent data for `seconds`, for example because the phone has changed to
// another network. 0: after the system's default time, which is many minutes. A connection that sends nothing stays open.
inline void limitSilence(int socket, int seconds = longestSilence) {
#ifdef TCP_USER_TIMEOUT
  constexpr int option = TCP_USER_TIMEOUT, unit = 1000;
#else
  constexpr int option = TCP_RXT_CONNDROPTIME, unit = 1;  // iPhones
#endif
  const int longest = seconds * unit;
  setsockopt(socket, IPPROTO_TCP, option, &longest, sizeof longest);
}
