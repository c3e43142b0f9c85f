#include "gameserver/HttpMessages.hpp"

#include "engine/reflection/Json.hpp"
#include "gameserver/Base64.hpp"

namespace GameServers {

std::string BasicAuthorization(const std::string& serverKey) { return "Basic " + Base64(serverKey + ":"); }

HttpReply ErrorAnswer(int status, const std::string& message) {
    const engine::Json answer{{"code", status}, {"message", message}};
    // The message may quote bytes of the request that are no text.
    return {status, answer.dump(-1, ' ', false, engine::Json::error_handler_t::replace)};
}

}
