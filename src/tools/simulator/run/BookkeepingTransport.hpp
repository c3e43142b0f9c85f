#pragma once

#include "backend/MemoryTransport.hpp"
#include "engine/scopes/Inject.hpp"
#include "tools/simulator/run/PurseBook.hpp"

namespace Tools {

// Writes the book beside the line to the server. A call that is sent again counts once, as it should for the
// player.
class BookkeepingTransport final : public engine::Object, public BackEnd::IHttpTransport {
public:
    explicit BookkeepingTransport(PurseBook* book) : _book(*book) {}
    engine::Task<GameServers::HttpReply> Send(GameServers::HttpRequest request) override;

private:
    void Write(const std::string& id, const std::string& request, const std::string& reply);
    void WriteBatch(const std::string& id, const std::string& requests, const std::string& reply);

    PurseBook& _book;
    engine::Inject<BackEnd::MemoryTransport> _line;
};

}
