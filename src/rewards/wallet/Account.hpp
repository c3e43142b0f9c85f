#pragma once

#include "backend/INakamaService.hpp"
#include "engine/scopes/Inject.hpp"
#include "foundation/values/NotifiedProperty.hpp"

namespace Boot {
class IAnalyticService;
}

namespace Rewards {

// The server did not make a change; the balance is as it was.
class WalletRefusedError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

// One currency of the player. The balance is what the server last answered, without what the player is still
// to see.
class Account : public engine::Object {
    Foundation::NotifiedProperty<std::int64_t> _balance{-1};

public:
    explicit Account(std::string key) : _key(std::move(key)) {}

    const std::string& Key() const { return _key; }
    // Stays the same for the whole run, so it can be followed from the start. -1 while the server doesn't
    // know this currency.
    Foundation::IReadonlyProperty<std::int64_t>& Balance = _balance;

    // Takes the balance from the server's last answers.
    engine::Task<> Initialize();
    // These end when the server has answered. A refusal raises WalletRefusedError.
    engine::Task<> Add(std::int64_t amount, Foundation::MetaData metaData);
    engine::Task<> Sub(std::int64_t amount, Foundation::MetaData metaData);
    engine::Task<> Set(std::int64_t amount, Foundation::MetaData metaData);

    struct Winning {
        Account* Into = nullptr; // an account of the same wallet
        std::int64_t Amount = 0;
    };
    struct Change {
        std::int64_t Amount;
        Foundation::MetaData MetaData;
        // Booked in the same call: the change is made with all of them, or not at all. The player sees them
        // when their accounts are asked to ShowWinnings.
        std::vector<Winning> Winnings = {};
        // For a change that the next run would make again if this one ended before it could save it. Calls of
        // one id are made once.
        std::string CallId = {};
        Foundation::Turn Turn = Foundation::Turn::InOrder;
    };
    // None leaves the balance alone.
    using DecideChange = std::function<std::optional<Change>(std::int64_t balance)>;
    // For a change that depends on the balance, such as one with a maximum: it is decided when all changes
    // before it are answered, and those after it wait. True when something was changed.
    engine::Task<bool> AddDecided(DecideChange decide);

    // Adds to the balance what was won with another change.
    void ShowWinnings();
    // What that would add.
    std::int64_t Winnings() const { return _unseen; }
    // Takes a balance that came in another call's answer.
    void Update(std::int64_t updated, std::int64_t previous);

    auto operator<=>(std::int64_t amount) const { return Balance.Value() <=> amount; }

protected:
    // Gives a new player what he starts with. Most currencies start at nothing, which needs no server.
    virtual engine::Task<> ResolveDefaultValue();

private:
    engine::Task<> Send(engine::Task<> before, Change change);
    engine::Task<bool> SendDecided(engine::Task<> before, DecideChange decide);
    engine::Task<> Request(Change change);
    void TakeChange(const std::map<std::string, std::int64_t>& updated, std::int64_t amount,
                    const std::string& source);
    void Take(std::int64_t stored) { _balance.SetValue(stored - _unseen); }

    const std::string _key;
    std::int64_t _unseen = 0; // won and booked
    engine::Inject<BackEnd::INakamaService> _nakamaService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    // Both end without an error, whatever became of the change.
    engine::Task<> _lastChange;
    engine::Task<> _lastDecidedChange;
};

}
