#include "gameserver/HttpMessages.hpp"

#include "engine/reflection/Json.hpp"

#include <cstdint>
#include <string_view>

namespace GameServers {

namespace {

std::string Base64(std::string_view text) {
    static constexpr char letters[] = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";
    std::string result;
    for (std::size_t place = 0; place < text.size(); place += 3) {
        std::uint32_t bits = 0;
        for (std::size_t offset = 0; offset < 3; ++offset)
            bits = bits << 8 |
                   (place + offset < text.size() ? static_cast<unsigned char>(text[place + offset]) : 0);
        for (std::size_t letter = 0; letter < 4; ++letter)
            result += place + letter <= text.size() ? letters[bits >> (18 - 6 * letter) & 63] : '=';
    }
    return result;
}

}

std::string BasicAuthorization(const std::string& serverKey) { return "Basic " + Base64(serverKey + ":"); }

HttpReply ErrorAnswer(int status, const std::string& message) {
    const engine::Json answer{{"code", status}, {"message", message}};
    // The message may quote bytes of the request that are no text.
    return {status, answer.dump(-1, ' ', false, engine::Json::error_handler_t::replace)};
}

}
