#pragma once

#include "backend/MemoryTransport.hpp"
#include "engine/scopes/Inject.hpp"

namespace Tools {

// What the game was told about its currencies since it began.
struct PurseBook {
    struct Entry {
        std::int64_t Amount = 0;
        std::int64_t Refused = 0;
        int Count = 0; // of the changes that were made
    };
    // By currency and reason: {"energy", "BlackJack"}
    std::map<std::pair<std::string, std::string>, Entry> Entries;

    std::int64_t Sum(const std::string& currency) const;
};

// Writes the book beside the line to the server. A call that is sent again counts once, as it should for the
// player.
class BookkeepingTransport final : public engine::Object, public BackEnd::IHttpTransport {
public:
    explicit BookkeepingTransport(PurseBook* book) : _book(*book) {}
    engine::Task<GameServers::HttpReply> Send(GameServers::HttpRequest request) override;

private:
    void Write(const std::string& request, const std::string& reply);

    PurseBook& _book;
    engine::Inject<BackEnd::MemoryTransport> _line;
};

}
