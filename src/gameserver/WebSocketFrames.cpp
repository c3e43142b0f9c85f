#include "gameserver/WebSocketFrames.hpp"

#include "gameserver/Base64.hpp"
#include "gameserver/GameServer.hpp"

#include <openssl/sha.h>

#include <cstdint>
#include <random>
#include <stdexcept>

namespace GameServers {

namespace {

constexpr unsigned char lastBit = 0x80, maskBit = 0x80, kindBits = 0x0f, lengthBits = 0x7f;
// Lengths that say how many bytes the true one takes.
constexpr std::size_t twoBytes = 126, eightBytes = 127;

std::string RandomBytes(std::size_t count) {
    std::random_device device;
    std::string bytes;
    while (bytes.size() < count)
        bytes += char(device());
    return bytes;
}

std::string BigEndian(std::uint64_t number, int byteCount) {
    std::string bytes;
    while (byteCount-- > 0)
        bytes += char(number >> (8 * byteCount));
    return bytes;
}

std::string HeadOf(const WebSocketFrame& frame, unsigned char mask) {
    const std::size_t size = frame.Content.size();
    std::string head{char(frame.Kind | (frame.IsLast ? lastBit : 0))};
    if (size < twoBytes)
        return head + char(size | mask);
    if (size <= 0xffff)
        return head + char(twoBytes | mask) + BigEndian(size, 2);
    return head + char(eightBytes | mask) + BigEndian(size, 8);
}

}

std::optional<WebSocketFrame> TakeFrame(std::string& arrived) {
    const auto byteAt = [&arrived](std::size_t place) { return static_cast<unsigned char>(arrived[place]); };
    if (arrived.size() < 2)
        return std::nullopt;
    std::size_t start = 2;
    std::uint64_t size = byteAt(1) & lengthBits;
    const std::size_t sizeBytes = size == twoBytes ? 2 : size == eightBytes ? 8 : 0;
    const std::size_t maskBytes = byteAt(1) & maskBit ? 4 : 0;
    if (arrived.size() < start + sizeBytes + maskBytes)
        return std::nullopt;
    if (sizeBytes)
        for (size = 0; start < 2 + sizeBytes; ++start)
            size = size << 8 | byteAt(start);
    if (size > GameServer::LargestBody)
        throw std::runtime_error("A message of " + std::to_string(size) + " bytes is too large");
    const std::string mask = arrived.substr(start, maskBytes);
    start += maskBytes;
    if (arrived.size() < start + size)
        return std::nullopt;
    WebSocketFrame frame{byteAt(0) & kindBits, (byteAt(0) & lastBit) != 0, arrived.substr(start, size)};
    for (std::size_t place = 0; maskBytes && place < size; ++place)
        frame.Content[place] ^= mask[place % maskBytes];
    arrived.erase(0, start + size);
    return frame;
}

std::string ServersFrame(const WebSocketFrame& frame) { return HeadOf(frame, 0) + frame.Content; }

std::string ClientsFrame(const WebSocketFrame& frame) {
    const std::string mask = RandomBytes(4);
    std::string bytes = HeadOf(frame, maskBit) + mask;
    for (std::size_t place = 0; place < frame.Content.size(); ++place)
        bytes += char(frame.Content[place] ^ mask[place % mask.size()]);
    return bytes;
}

std::string NewWebSocketKey() { return Base64(RandomBytes(16)); }

std::string AnswerToWebSocketKey(const std::string& key) {
    const std::string whole = key + "258EAFA5-E914-47DA-95CA-C5AB0DC85B11"; // the protocol's own text
    std::string digest(SHA_DIGEST_LENGTH, '\0');
    SHA1(reinterpret_cast<const unsigned char*>(whole.data()), whole.size(),
         reinterpret_cast<unsigned char*>(digest.data()));
    return Base64(digest);
}

}
