#pragma once
// Digests, signatures and the old cipher that stored files and peers still use. New secrets go into protected_store.h.
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

namespace digest {

std::string hex(std::string_view bytes);  // in lower case, like all digests here
std::string md5(std::string_view bytes);
std::string sha1(std::string_view bytes);
std::string sha256(std::string_view bytes);

std::string toBase64(std::string_view bytes);
std::optional<std::string> fromBase64(std::string_view text);  // blanks and line ends are skipped

std::string randomBytes(std::size_t count);  // fit for keys
std::string uniqueId();                      // 32 hexadecimal digits
std::int64_t randomId();                     // above 0

// Triple DES, ECB, PKCS #7; keys of 16 or 24 bytes. None where the key or the padding is wrong.
std::optional<std::string> encryptTripleDes(std::string_view plain, std::string_view key);
std::optional<std::string> decryptTripleDes(std::string_view cipher, std::string_view key);

// RSA signatures (PKCS #1 v1.5, SHA-1). The public key is a Base64 text: the public-key blob of CryptoAPI.
bool isSigned(std::string_view bytes, std::string_view signature, std::string_view publicKey);

// The build's side of it. The private key is a PEM text.
std::string newPrivateKey();
std::string publicKeyOf(std::string_view privateKey);
std::string sign(std::string_view bytes, std::string_view privateKey);

}  // namespace digest
