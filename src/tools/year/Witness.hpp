#pragma once

#include "backend/MemoryTransport.hpp"
#include "engine/scopes/Scope.hpp"
#include "tools/year/PromiseBook.hpp"

#include <set>

namespace Tools {

// Compares what the player sees and is told with what the server does.
class Witness {
public:
    explicit Witness(BackEnd::ServerLine& line);

    // A game that has just been started, perhaps in place of one that was killed.
    void Follow(engine::Scope& game);
    // After each tap.
    void Look();
    // Whether the server has heard of everything.
    bool IsCalm() const;
    // At the table of a game that came back at once.
    void CompareBelongings();

    // What the player still waits for.
    std::vector<std::string> OpenPromises() const { return _book.Differences(); }
    // The first thing that was wrong; empty while nothing was.
    const std::string& Fault() const { return _fault; }
    // What has changed the purse, and how often.
    struct Source {
        int Times = 0;
        Purse Changes;
    };
    const std::map<std::string, Source>& Sources() const { return _sources; }

private:
    void HearServer(const GameServers::HttpRequest& request);
    void HearPayment(const std::string& name, const std::string& source, const Purse& change);
    void ReadPrices();
    void ComparePrice(Purse change);
    void CompareExchange(Purse change);
    // By the rates of the player's kingdom.
    Purse CoinsForCurrencies() const;
    void CompareHand();
    void ComparePurse();
    void NoteFault(const std::string& what);

    BackEnd::ServerLine& _line;
    engine::Subscription _serverListener, _handListener;
    engine::Scope* _game = nullptr;
    PromiseBook _book;
    std::map<std::string, Source> _sources;
    Purse _purse;                   // as the server has it
    Purse _hand;                    // what it has done for the hand that is still to be shown
    std::set<std::int64_t> _prices; // of buildings, as the player has last seen them
    Purse _belongings;              // the least that he has had since the server last had heard of everything
    std::string _fault;
};

}
